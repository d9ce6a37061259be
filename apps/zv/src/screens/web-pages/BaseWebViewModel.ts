/*
 * Holds what web pages of the site have in common: the addresses they choose from, the headers
 * that describe the app, and the user's sign-in. A subclass adds its baseUrl, usually read from
 * urls.
 */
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

  protected override get headers() {
    const {appState, developerOptionsModel} = this.dependencies
    const {featureGroup} = developerOptionsModel
    // An unset or empty feature group spreads nothing, so the header is left out instead of being
    // sent empty.
    return {mobileapp: 'true', 'X-CLIENT': appState.userAgentHeader['User-Agent'], ...(featureGroup && {'X-Feature-Group': featureGroup})}
  }

  /**
   * Guests have no identity at all. For users, a missing id or token becomes an empty text, so
   * that the word undefined doesn't end up in a header.
   */
  protected get identity() {
    const {isLoggedIn, umstIds, accessToken} = this.dependencies.authModel
    return isLoggedIn ? {headers: {umstid: umstIds ?? '', authorization: `Bearer ${accessToken ?? ''}`}} : undefined
  }
}
