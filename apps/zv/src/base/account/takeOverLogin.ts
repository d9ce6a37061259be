import {login} from '@/core/account/login'
import {parseJson} from '@/core/storage/parseJson'
import {asyncStorage} from '@/platform/async-storage'
import type {AuthData} from './AuthUser'

/** The first versions kept the tokens beside the user, and nowhere else. To be called before anybody reads that entry: it loses them then. */
export function takeOverLogin() {
  const {data} = (parseJson(asyncStorage.getItemNow('auth')) ?? {}) as {data?: Partial<AuthData> | null}
  if (login.tokens() || !data?.accessToken || !data.refreshToken) return
  login.keep({accessToken: data.accessToken, refreshToken: data.refreshToken}, data.user?.umstid)
}
