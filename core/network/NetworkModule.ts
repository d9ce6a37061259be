import {buildProfileId} from '@/core/config/BuildProfile'
import {ContainerModule} from '@/core/container/Container'
import {LocaleRecord} from '@/core/storage/key-value/LocaleRecord'
import {createHttpClient} from './createHttpClient'
import {HttpClient} from './HttpClient'

export const NetworkModule = new ContainerModule(({bind}) => {
  bind(HttpClient)
    .toResolvedValue((buildProfile, locale) => createHttpClient({buildProfile, locale}), [buildProfileId, LocaleRecord])
    .inSingletonScope()
})
