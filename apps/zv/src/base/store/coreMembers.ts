/*
 * Registers the makers of the core members with `provide` and declares their types on
 * `StoreMembers`. The registrations run when the module is imported. Each maker that needs other
 * members reads them from the store it is given, which is how the services come to share one
 * `appState`.
 */
import {NetworkService} from '@/core/older/network/NetworkService'
import {UrlService} from '@/core/older/network/UrlService'
import {AppState} from '@/core/older/AppState'
import {AuthViewModel} from '../account/AuthViewModel'
import {UserManagementRemoteRepository} from '../account/UserManagementRemoteRepository'
import {DeveloperOptionsModel} from '../developer-options/DeveloperOptionsModel'
import {MockNetworkService} from '../developer-options/MockNetworkService'
import {provide} from './AppStore'
import '../developer-options/updateDeveloperOptions'

// What nearly every other member is made from.

declare module './AppStore' {
  // A member needs two entries under the same key: its type here and its maker below.
  interface StoreMembers {
    appState: AppState
    authModel: AuthViewModel
    developerOptionsModel: DeveloperOptionsModel
    networkService: NetworkService
    urlService: UrlService
    userManagementRepository: UserManagementRemoteRepository
  }
}

provide('appState', () => new AppState())
provide('developerOptionsModel', () => new DeveloperOptionsModel())

provide('urlService', store => {
  const urlService = new UrlService(store.appState)
  // The environment is read when the service is made and is not followed afterwards.
  urlService.data.environment = store.developerOptionsModel.environment
  return urlService
})

provide('networkService', store => {
  // `mockNetwork` decides the class at creation, so switching it later leaves an existing service
  // as it is.
  const Service = store.developerOptionsModel.mockNetwork ? MockNetworkService : NetworkService
  // `store.appState` is read when a block is reported, not when the service is made.
  return new Service({onCloudFlareError: block => store.appState.setCloudFlareError(block)})
})

provide('userManagementRepository', ({networkService, urlService, appState}) => {
  return new UserManagementRemoteRepository({networkService, urlService, appState})
})

provide('authModel', ({appState, userManagementRepository}) => new AuthViewModel({appState, userManagementRepository}))
