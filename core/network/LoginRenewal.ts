import type {AuthRecord, TokenPair} from '@/core/storage/key-value/AuthRecord'
import {blockedByCloudflare, HTTPError} from './errors'
import {handOver} from './loginKeeper'
import {isRenewed, rememberRenewal} from './renewedTokens'

/** Renews the stored token pair, once for all the requests refused meanwhile. */
export class LoginRenewal {
  private pending?: Promise<string>

  constructor(
    private readonly login: AuthRecord,
    private readonly exchange: (refreshToken: string) => Promise<Partial<TokenPair>>,
  ) {}

  /** The token to send a request again with that was refused with this one; nothing when there is none. */
  async tokenInsteadOf(refused: string): Promise<string | undefined> {
    const {accessToken} = this.login.get()
    if (refused !== accessToken) return isRenewed(refused, accessToken) ? accessToken : undefined
    this.pending ??= this.renew().finally(() => {
      this.pending = undefined
    })
    return this.pending.catch(() => undefined)
  }

  private async renew() {
    const sent = this.login.get()
    const isStored = (refreshToken: string) => this.login.exist() && this.login.get().refreshToken === refreshToken
    try {
      const {accessToken, refreshToken} = await this.exchange(sent.refreshToken)
      if (!accessToken || !refreshToken) throw new Error('The auth service answered without tokens')
      // The user may have signed out, or somebody else in: that login is not ours to touch. The older layer may have stored our own.
      if (!isStored(sent.refreshToken) && !isStored(refreshToken)) throw new Error('The login has changed')
      rememberRenewal(sent.accessToken, accessToken)
      this.login.set({accessToken, refreshToken})
      void handOver({accessToken, refreshToken})
      return accessToken
    } catch (error) {
      if (refuses(error) && isStored(sent.refreshToken)) this.login.delete()
      throw error
    }
  }
}

/** Only the service's own refusal ends a login; a bad connection or a failing service says nothing about the token. */
function refuses(error: unknown) {
  return error instanceof HTTPError && [400, 401, 403].includes(error.response.status) && !blockedByCloudflare(error)
}
