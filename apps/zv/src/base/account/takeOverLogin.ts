import {login} from '@/core/account/login'
import {parseJson} from '@/core/storage/parseJson'
import {asyncStorage} from '@/platform/async-storage'
import type {AuthData} from './AuthUser'

/**
 * The first versions kept the tokens beside the user, and nowhere else; later ones may have shared them without saying whose they are. To be
 * called before anybody reads that entry.
 */
export function takeOverLogin() {
  const kept = (parseJson(asyncStorage.getItemNow('auth')) ?? {}) as {data?: Partial<AuthData> | null}
  const {accessToken, refreshToken, user} = kept.data ?? {}
  const shared = login.tokens()
  const tokens = shared ?? (accessToken && refreshToken ? {accessToken, refreshToken} : undefined)
  if (tokens && !(shared && login.owner())) login.keep(tokens, user?.umstid)
  // Left there, they would sign in again whoever has left.
  if (accessToken) void asyncStorage.setItem('auth', JSON.stringify({...kept, data: {user}}))
}
