import {action, makeObservable, observable} from 'mobx'
import type {AppState} from '@/core/older/AppState'
import type {UrlService} from '@/core/older/network/UrlService'
import {belongsTo} from '@/platform/web-page'
import type {AuthViewModel} from '@zv/base/account/AuthViewModel'
import type {DeveloperOptionsModel} from '@zv/base/developer-options/DeveloperOptionsModel'

export interface PageDependencies {
  appState: Pick<AppState, 'userAgentHeader' | 'renterProfileVariant'>
  authModel: Pick<AuthViewModel, 'isLoggedIn' | 'umstIds' | 'accessToken'>
  urlService: UrlService
  developerOptionsModel: Pick<DeveloperOptionsModel, 'featureGroup'>
}

/** A page of our web site, and the place that somebody has reached from there. */
export abstract class BaseWebViewModel {
  private reached?: string = undefined

  constructor(protected readonly dependencies: PageDependencies) {
    makeObservable<this, 'reached'>(this, {reached: observable, setCurrentUrl: action, reset: action})
  }

  /** Where the page starts. */
  abstract get baseUrl(): string

  get currentUrl() {
    return this.reached ?? this.baseUrl
  }

  protected get urls() {
    return this.dependencies.urlService
  }

  get baseHeader(): Record<string, string> {
    return {mobileapp: 'true', 'X-CLIENT': this.dependencies.appState.userAgentHeader['User-Agent']}
  }

  /** Only for our own site: whoever gets it is the user. */
  get userHeader(): Record<string, string> {
    const {isLoggedIn, umstIds, accessToken} = this.dependencies.authModel
    if (!isLoggedIn || !belongsTo(this.baseUrl, this.currentUrl)) return {}
    return {umstid: umstIds ?? '', authorization: `Bearer ${accessToken}`}
  }

  get featureGroupHeader(): Record<string, string> {
    const {featureGroup} = this.dependencies.developerOptionsModel
    return featureGroup ? {'X-Feature-Group': featureGroup} : {}
  }

  get webViewSource() {
    return {uri: this.currentUrl, headers: {...this.baseHeader, ...this.userHeader, ...this.featureGroupHeader}}
  }

  setCurrentUrl(url: string) {
    this.reached = url
  }

  reset() {
    this.reached = undefined
  }
}
