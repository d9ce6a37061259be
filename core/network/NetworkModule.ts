import {ContainerModule} from '@/core/container/Container'
import {AuthEndpoint} from '@/core/api/auth/authService'
import {buildProfileId} from '@/core/config/BuildProfile'
import {XClientAuth} from '@/core/config/XClientAuth'
import {AuthRecord} from '@/core/storage/key-value/AuthRecord'
import {LocaleRecord} from '@/core/storage/key-value/LocaleRecord'
import {createHttpClient} from './createHttpClient'
import {HttpClient} from './HttpClient'

export const NetworkModule = new ContainerModule(({bind}) => {
  bind(HttpClient)
    .toResolvedValue(
      (buildProfile, login, authEndpoint, clientAuth, locale) => createHttpClient({buildProfile, login, authEndpoint, clientAuth, locale}),
      [buildProfileId, AuthRecord, AuthEndpoint, XClientAuth, LocaleRecord],
    )
    .inSingletonScope()
})
