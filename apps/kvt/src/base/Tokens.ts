import {claimsOf} from '@/core/account/claimsOf'
import {login} from '@/core/account/login'
import {parseJson} from '@/core/storage/parseJson'
import {asyncStorage} from '@/platform/async-storage'
import type {Cookies} from '@/platform/login-cookies/cookies'

/** The login in the words of the data service, which reads and renews it in cookies. */
export interface TokenRecord {
  auth_at: string
  auth_rt: string
  auth_idt: string
}

/** Where earlier versions kept the tokens, readable by everybody. */
const FORMER_KEY = '@storage:authToken'

/** `login` keeps them, for this app and for the screens that it shares. */
export const Tokens = {
  /** Takes over the login of an earlier version, or what `login` lacks of it: both apps shared all but the ID token. */
  async initialize() {
    const former = parseJson(asyncStorage.getItemNow(FORMER_KEY)) as TokenRecord | undefined
    const tokens = login.owner() && login.tokens()
    try {
      if (!tokens && former) Tokens.save(former)
      if (tokens && !tokens.idToken && former?.auth_idt) login.keep({...tokens, idToken: former.auth_idt})
    } finally {
      await asyncStorage.removeItem(FORMER_KEY)
      // Tokens that name nobody sign nobody in, and every service would refuse them one day.
      if (login.tokens() && !login.owner()) await login.end()
    }
  },

  get(): Cookies {
    const tokens = login.tokens()
    if (!tokens) return {}
    return {auth_at: tokens.accessToken, auth_rt: tokens.refreshToken, ...(tokens.idToken && {auth_idt: tokens.idToken})}
  },

  hasValue: () => login.tokens() !== undefined,

  /** The access token names its user. It fails for one that can't be read. */
  save({auth_at: accessToken, auth_rt: refreshToken, auth_idt: idToken}: TokenRecord) {
    login.keep({accessToken, refreshToken, idToken}, claimsOf(accessToken).umstid)
  },

  invalidate: () => login.end(),
}
