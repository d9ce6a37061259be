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

  async function tokenInsteadOf(refused?: string) {
    const current = accessToken()
    if (!refused || !current) return undefined
    if (running?.refused === refused) return running.token
    if (refused !== current) return isRenewed(refused, current) ? current : undefined
    running = {refused, token: refresh()}
    try {
      const token = await running.token
      if (token) rememberRenewal(refused, token)
      return token
    } finally {
      running = undefined
    }
  }

  return (resume, oldToken) => void tokenInsteadOf(oldToken).then(resume, () => resume())
}
