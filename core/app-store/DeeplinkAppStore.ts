import {buildConfig} from '@/platform/build-config'
import {DeeplinkAnotherAppBase} from './DeeplinkAnotherAppBase'

/** This app's own page in the store. */
export class DeeplinkAppStore extends DeeplinkAnotherAppBase {
  readonly appStoreAppId = buildConfig.APP_STORE_ID
  readonly playStoreAppId = buildConfig.GOOGLE_PLAY_ID

  link() {
    return this.redirectToStore()
  }
}
