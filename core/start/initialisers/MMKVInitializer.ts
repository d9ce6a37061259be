import {injectable} from '@/core/container/injectable'
import {migrateAuthToken, migrateUserId} from '@/core/change-streams/changeStreams'
import {AppInitializer, attempt} from './AppInitializer'
import {storedEntry} from './storedEntry'

interface OlderLogin {
  data?: {accessToken?: string; refreshToken?: string; user?: {umstid?: string}} | null
}

interface SecondAppTokens {
  auth_at?: string
  auth_rt?: string
}

/** Takes the sign-in of earlier runs over from whoever keeps it. */
@injectable()
export class MMKVInitializer extends AppInitializer {
  async execute() {
    await attempt(() => {
      const {accessToken, refreshToken, user} = storedEntry<OlderLogin>('auth').data ?? {}
      if (!accessToken || !refreshToken) return
      migrateAuthToken(accessToken, refreshToken)
      if (user?.umstid) migrateUserId(user.umstid)
    })
    await attempt(() => {
      const {auth_at: accessToken, auth_rt: refreshToken} = storedEntry<SecondAppTokens>('@storage:authToken')
      if (accessToken && refreshToken) migrateAuthToken(accessToken, refreshToken)
    })
  }
}
