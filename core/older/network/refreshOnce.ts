import {isRenewed, rememberRenewal} from '@/core/network/renewedTokens'
import type {UnauthorizedRequestHandler} from './refreshAuth'

interface Login {
  accessToken(): string | null | undefined
  /** Renews the login and gives its new access token, or nothing when that failed. */
  refresh(): Promise<string | undefined>
}

/** The handler that a root store gives the network service: one refresh for all the requests refused meanwhile, and none left waiting. */
export function refreshOnce({accessToken, refresh}: Login): UnauthorizedRequestHandler {
  let running: {refused: string; token: Promise<string | undefined>} | undefined

  async function renew(refused: string) {
    const token = await refresh()
    if (token) rememberRenewal(refused, token)
    return successorOf(refused)
  }

  // The modular layer may have renewed the login as well, and sooner.
  function successorOf(refused: string) {
    const current = accessToken()
    return current && isRenewed(refused, current) ? current : undefined
  }

  async function tokenInsteadOf(refused?: string) {
    if (!refused) return undefined
    if (running?.refused === refused) return running.token
    if (refused !== accessToken()) return successorOf(refused)
    running = {
      refused,
      token: renew(refused).finally(() => {
        running = undefined
      }),
    }
    return running.token
  }

  return (resume, oldToken) => void tokenInsteadOf(oldToken).then(resume, () => resume())
}
