import {captureException} from '@/core/report/captureException'
import {linking, type Linking} from '@/platform/linking'

interface Dependencies {
  platform?: {readonly OS: string}
  linking?: Pick<Linking, 'canOpenURL' | 'openURL'>
}

/** Opens an app's page in the phone's app store. */
export abstract class DeeplinkAnotherAppBase {
  abstract readonly appStoreAppId: string | undefined
  abstract readonly playStoreAppId: string | undefined
  private readonly platform: {readonly OS: string}
  private readonly linking: Pick<Linking, 'canOpenURL' | 'openURL'>

  constructor(dependencies: Dependencies = {}) {
    this.platform = dependencies.platform ?? {OS: 'android'}
    this.linking = dependencies.linking ?? linking
  }

  /** Browsers have no store, and a build may be in none. */
  get hasPage() {
    return Boolean({ios: this.appStoreAppId, android: this.playStoreAppId}[this.platform.OS])
  }

  getStoreUrl(): string {
    return this.addressBy({ios: 'https://apps.apple.com', android: 'https://play.google.com/store/apps/details'})
  }

  /** Opens the store's own app. */
  getStoreDeepLink(): string {
    return this.addressBy({ios: 'itms-apps://apps.apple.com', android: 'market://details'})
  }

  /** Never fails: without a store app the store's web page opens, and without a browser nothing. */
  async redirectToStore() {
    const storeDeepLink = this.getStoreDeepLink()
    try {
      if (!(await this.open(storeDeepLink))) await this.redirectToWebStore()
    } catch (error) {
      captureException(error, {extras: {storeDeepLink}})
    }
  }

  async redirectToWebStore() {
    const url = this.getStoreUrl()
    if (await this.linking.canOpenURL(url)) await this.linking.openURL(url)
  }

  private async open(url: string): Promise<boolean> {
    if (!(await this.linking.canOpenURL(url))) return false
    return this.linking.openURL(url).then(
      () => true,
      () => false,
    )
  }

  private addressBy(stores: {ios: string; android: string}): string {
    if (this.platform.OS === 'ios') return `${stores.ios}/us/app/apple-store/id${this.appStoreAppId}?mt=8`
    if (this.platform.OS === 'android') return `${stores.android}?id=${this.playStoreAppId}`
    return ''
  }
}
