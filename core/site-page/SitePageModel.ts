import {action, makeObservable, observable} from 'mobx'
import {belongsTo} from '@/platform/web-page'

/** A page of our web site, and the place that somebody has reached from there. */
export abstract class SitePageModel {
  /** Runs in the page, before its own scripts. */
  readonly injectedJavascript?: string
  private reached?: string = undefined

  constructor() {
    makeObservable<this, 'reached'>(this, {reached: observable, setCurrentUrl: action, reset: action})
  }

  /** Where the page starts. */
  abstract get baseUrl(): string

  /** Names the app to the site. */
  protected abstract get userAgent(): string

  /** Who is signed in. */
  protected abstract get user(): {umstid: string; accessToken: string} | undefined

  get currentUrl() {
    return this.reached ?? this.baseUrl
  }

  protected get headers(): Record<string, string> {
    return {mobileapp: 'true', 'X-CLIENT': this.userAgent}
  }

  /** Only for our own site: whoever gets it is the user. */
  private get userHeaders(): Record<string, string> {
    const {user} = this
    if (!user || !belongsTo(this.baseUrl, this.currentUrl)) return {}
    return {umstid: user.umstid, authorization: `Bearer ${user.accessToken}`}
  }

  get webViewSource() {
    return {uri: this.currentUrl, headers: {...this.headers, ...this.userHeaders}}
  }

  setCurrentUrl(url: string) {
    this.reached = url
  }

  reset() {
    this.reached = undefined
  }
}
