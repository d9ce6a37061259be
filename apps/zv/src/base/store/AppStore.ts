/*
 * Declares how the core members of the store are made and derives the store's type from them. The
 * makers are stacked in layers, each reading members of the layers before it: state and developer
 * options first, then the network services, then the user repository, then the auth model. A new
 * member belongs after everything it reads.
 */
import {getDefaultStore} from 'jotai'
import {firstValueFrom} from 'rxjs'
import {RenterProfileRepository} from '@/core/account/RenterProfileRepository'
import {getRootContainerAtom} from '@/core/container/rootContainer'
import {AppState} from '@/core/older/AppState'
import {NetworkService} from '@/core/older/network/NetworkService'
import {UrlService} from '@/core/older/network/UrlService'
import {Members, type StoreWith} from '@/core/store/Members'
import {AuthViewModel} from '../account/AuthViewModel'
import {UserManagementRemoteRepository} from '../account/UserManagementRemoteRepository'
import {DeveloperOptionsModel} from '../developer-options/DeveloperOptionsModel'
import {MockNetworkService} from '../developer-options/MockNetworkService'
import {updateDeveloperOptions} from '../developer-options/updateDeveloperOptions'

/** What nearly every other member is made from. */
export const coreMembers = new Members()
  .with({
    appState: () => new AppState(),
    developerOptionsModel: () => new DeveloperOptionsModel(),
  })
  .with({
    urlService({appState, developerOptionsModel}) {
      const urlService = new UrlService(appState)
      // Copied once, when the service is made; a later change of the option doesn't pass through
      // here.
      urlService.data.environment = developerOptionsModel.environment
      return urlService
    },
    networkService({appState, developerOptionsModel}) {
      // The choice between the mock and the real network is also made just once, at creation.
      const Service = developerOptionsModel.mockNetwork ? MockNetworkService : NetworkService
      // A Cloudflare block met by the network service is recorded in the shared `appState`.
      return new Service({onCloudFlareError: block => appState.setCloudFlareError(block)})
    },
    updateDeveloperOptions: store => updateDeveloperOptions(store.developerOptionsModel),
  })
  .with({
    userManagementRepository: ({networkService, urlService, appState}) =>
      new UserManagementRemoteRepository({networkService, urlService, appState}),
  })
  .with({
    authModel: ({appState, userManagementRepository}) =>
      new AuthViewModel({
        appState,
        userManagementRepository,
        // The container and its repository are looked up on each call, not when the auth model is
        // made. `firstValueFrom` takes the first profile emitted and unsubscribes; it rejects if
        // the stream ends without one.
        readUserProfile: async () =>
          firstValueFrom(getDefaultStore().get(getRootContainerAtom).get(RenterProfileRepository).observeRenterProfile()),
      }),
  })

export interface AppStore extends StoreWith<typeof coreMembers> {}
