/*
 * Holds the shared services of a repository and derives from them what its requests carry: token,
 * region, device id and client headers. Nothing is computed in the constructor; every getter and
 * method reads the current state, so a sign-in, a change of language or another environment counts
 * from the next request on. Subclasses spread the results into the requests they give to the
 * network service.
 */
import {Platform} from 'react-native'
import {CLIENT_INFO} from '@/core/config/clientInfo'
import {installationId} from '@/core/config/installationId'
import {type LocaleCode, languageOf} from '@/core/config/markets'
import {buildConfig} from '@/platform/build-config'
import type {NetworkService} from './NetworkService'
import type {UrlService} from './UrlService'

/** What requests need of the sign-in; the main app's auth model fills it. */
export interface AuthModel {
  readonly accessToken?: string | null
  readonly isLoggedIn: boolean
  readonly userId?: string | number | null
  readonly umstIds?: string | null
  readonly data?: {readonly user?: any} | null
}

/**
 * A repository that needs more of the app state than its locale names a wider type here.
 */
export interface RemoteRepositoryDependencies<AppState extends {readonly locale: LocaleCode} = {readonly locale: LocaleCode}> {
  networkService: NetworkService
  urlService: UrlService
  authModel?: AuthModel
  appState: AppState
  /**
   * Left out, it is the real `Platform`; a caller may pass another to act as a different system.
   */
  platform?: Pick<typeof Platform, 'OS' | 'select'>
}

/** Ground of every remote repository of the older layer: the pieces that most of their requests carry. */
export class BaseRemoteRepository<AppState extends {readonly locale: LocaleCode} = {readonly locale: LocaleCode}> {
  protected readonly networkService: NetworkService
  protected readonly urlService: UrlService
  protected readonly authViewModel?: AuthModel
  protected readonly appState: AppState
  protected readonly platform: Pick<typeof Platform, 'OS' | 'select'>

  constructor({networkService, urlService, authModel, appState, platform = Platform}: RemoteRepositoryDependencies<AppState>) {
    this.networkService = networkService
    this.urlService = urlService
    this.authViewModel = authModel
    this.appState = appState
    this.platform = platform
  }

  /**
   * Without an auth model the record is empty, so spreading it into request options leaves the
   * network service's own token in force. With one, `authToken` is there even when null, and then
   * replaces that token.
   */
  get authenticationData(): {authToken?: string | null} {
    return this.authViewModel ? {authToken: this.authViewModel.accessToken} : {}
  }

  /**
   * The language alone, not the whole locale: `en-TH` gives `en`, while the region stays that of
   * the build.
   */
  get regionData() {
    return {region: buildConfig.COUNTRY, locale: languageOf(this.appState.locale)}
  }

  getDeviceId(): string {
    return installationId()
  }

  /** Headers for form bodies. */
  createDefaultHeaders() {
    // The network service goes by this content type: with it `data` is encoded as a form, without
    // it as JSON.
    return {'Content-Type': 'application/x-www-form-urlencoded', ...this.createClientHeaders()}
  }

  /** Headers for JSON bodies. */
  createClientHeaders() {
    // An unset environment means production, just as in `UrlService`, so the secret always belongs
    // to the environment that the address points to.
    const {clientId, clientSecret} = CLIENT_INFO[buildConfig.COUNTRY][this.urlService.data.environment ?? 'Production']
    return {'X-CLIENTID': clientId, 'X-CLIENTSECRET': clientSecret}
  }
}
