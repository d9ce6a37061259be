import {action, makeObservable, observable} from 'mobx'
import {belongsTo, type WebPageSource} from '@/platform/web-page'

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

  /** What every page hears of the app. */
  protected get headers(): Record<string, string> {
    return {}
  }

  /** Tells the site who is signed in. */
  protected abstract get identity(): Partial<Omit<WebPageSource, 'uri'>> | undefined

  get currentUrl() {
    return this.reached ?? this.baseUrl
  }

  get webViewSource(): WebPageSource {
    // Only for our own site: whoever gets it is the user.
    const identity = belongsTo(this.baseUrl, this.currentUrl) ? this.identity : undefined
    return {uri: this.currentUrl, ...identity, headers: {...this.headers, ...identity?.headers}}
  }

  setCurrentUrl(url: string) {
    this.reached = url
  }

  reset() {
    this.reached = undefined
  }
}
