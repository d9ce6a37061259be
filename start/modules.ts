/*
 * Gathers the modules and builds the one container that the start works with. The list is put
 * together when this code loads, so the build's flavour is settled before install runs. The start
 * calls install once the installation id is there, then gets the database and the initialisers
 * from the container it returns.
 */
import {getDefaultStore} from 'jotai'
import {apiModules, internalApiModules} from '@/core/api/apiModules'
import {EnvModule} from '@/core/config/EnvModule'
import {Container} from '@/core/container/Container'
import {setUpContainer} from '@/core/container/rootContainer'
import {NetworkModule} from '@/core/network/NetworkModule'
import {StorageModule} from '@/core/storage/StorageModule'
import {AgentsModule} from '@/feature/agents/AgentsModule'
import {ListingDetailModule} from '@/feature/ldp/ListingDetailModule'
import {ListingActionsModule} from '@/feature/listing-actions/ListingActionsModule'
import {buildConfig} from '@/platform/build-config'
import {InternalW3Module} from './appleSignInRedirect'
import {AppInitializerModule} from './initialisers/AppInitializerModule'

/** What the modular layer is made of. */
export const Modules = {
  list: [
    EnvModule,
    NetworkModule,
    StorageModule,
    AppInitializerModule,
    ListingDetailModule,
    ListingActionsModule,
    AgentsModule,
    ...apiModules,
    // Internal builds talk to the environment chosen in the developer options, as the older layer does.
    ...(buildConfig.FLAVOR === 'internal' ? [...internalApiModules, InternalW3Module] : []),
  ],

  // Callers pass this on as a bare function, so it reads Modules.list: `this` would be undefined
  // there.
  install(): Container {
    const container = new Container()
    container.load(...Modules.list)
    setUpContainer(getDefaultStore(), container)
    return container
  },
}
