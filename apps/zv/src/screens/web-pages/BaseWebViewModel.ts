import type {AppState} from '@/core/older/AppState'
import type {UrlService} from '@/core/older/network/UrlService'
import {SitePageModel} from '@/core/site-page/SitePageModel'
import type {AuthViewModel} from '@zv/base/account/AuthViewModel'
import type {DeveloperOptionsModel} from '@zv/base/developer-options/DeveloperOptionsModel'

export interface PageDependencies {
  appState: Pick<AppState, 'userAgentHeader' | 'renterProfileVariant'>
  authModel: Pick<AuthViewModel, 'isLoggedIn' | 'umstIds' | 'accessToken'>
  urlService: UrlService
  developerOptionsModel: Pick<DeveloperOptionsModel, 'featureGroup'>
}

/** A page of our web site as the older layer knows the user. */
export abstract class BaseWebViewModel extends SitePageModel {
  constructor(protected readonly dependencies: PageDependencies) {
    super()
  }

  protected get urls() {
    return this.dependencies.urlService
  }

  protected get userAgent() {
    return this.dependencies.appState.userAgentHeader['User-Agent']
  }

  protected get user() {
    const {isLoggedIn, umstIds, accessToken} = this.dependencies.authModel
    return isLoggedIn ? {umstid: umstIds ?? '', accessToken: accessToken ?? ''} : undefined
  }

  protected override get headers() {
    const {featureGroup} = this.dependencies.developerOptionsModel
    return {...super.headers, ...(featureGroup && {'X-Feature-Group': featureGroup})}
  }
}
