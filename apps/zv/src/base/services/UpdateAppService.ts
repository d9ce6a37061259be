/*
 * Compares the running app with the store through the version check and opens the store page on
 * request. `isNeedToUpdate` answers true, false or undefined, and turns a failed check into
 * undefined after reporting it. `updateApp` doesn't look at that answer, so the caller decides
 * when to send people to the store.
 */
import {DeeplinkAppStore} from '@/core/app-store/DeeplinkAppStore'
import {captureException} from '@/core/report/captureException'
import {appInfo} from '@/platform/app-info'
import {buildConfig} from '@/platform/build-config'
import {checkVersionService} from '@/platform/version-check'

interface Dependencies {
  deeplinkAppStore: Pick<DeeplinkAppStore, 'link'>
  checkVersionService?: typeof checkVersionService
}

/** Whether the store has a newer version of the app. */
export class UpdateAppService {
  private readonly deeplinkAppStore: Dependencies['deeplinkAppStore']
  private readonly checkVersionService: typeof checkVersionService

  constructor(dependencies: Dependencies) {
    this.deeplinkAppStore = dependencies.deeplinkAppStore
    // Callers can hand in their own check, as the tests do; otherwise the platform's is used.
    this.checkVersionService = dependencies.checkVersionService ?? checkVersionService
  }

  /** Nothing when the store doesn't tell. */
  async isNeedToUpdate(): Promise<boolean | undefined> {
    const {APP_STORE_ID, APP_STORE_TEAM, COUNTRY} = buildConfig
    try {
      const answer = await this.checkVersionService.checkVersion({
        version: appInfo.version,
        iosStoreURL: `https://apps.apple.com/jp/app/${APP_STORE_TEAM}/id${APP_STORE_ID}`,
        androidStoreURL: new DeeplinkAppStore({platform: {OS: 'android'}}).getStoreUrl(),
        country: COUNTRY,
      })
      // A missing result falls through `&&` as undefined: 'new' gives true, 'same' gives false,
      // and no result stays undefined instead of reading as "up to date".
      return answer.result && answer.result === 'new'
    } catch (error) {
      captureException(error)
      return undefined
    }
  }

  updateApp() {
    return this.deeplinkAppStore.link()
  }
}
