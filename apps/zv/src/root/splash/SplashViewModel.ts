import {makeAutoObservable, runInAction} from 'mobx'
import type {RemoteSwitches, RoomRentalVariant, SrpFdlSlot1Variant} from '@/core/config/remoteConfig'
import type {AppState} from '@/core/older/AppState'
import {FetchInfo} from '@/core/older/FetchInfo'
import {captureException} from '@/core/report/captureException'
import {buildConfig} from '@/platform/build-config'
import {engagement} from '@/platform/engagement'
import {linking} from '@/platform/linking'
import {coreMembers} from '@zv/base/store/AppStore'

export const splashMembers = coreMembers.with({splashViewModel: ({appState}) => new SplashViewModel({appState})})

interface Dependencies {
  appState: AppState
}

/** The start of the main app as its screens see it: the link that opened it, and the remote switches on their way into the app state. */
export class SplashViewModel {
  initialUrl: string | null = null
  isLoading = true
  error: unknown = null
  wasMetricsSubmitted = false
  private readonly featureFetchInfo = new FetchInfo()
  private readonly appState: AppState

  constructor({appState}: Dependencies) {
    this.appState = appState
    makeAutoObservable<this, 'appState' | 'featureFetchInfo'>(this, {appState: false, featureFetchInfo: false}, {autoBind: true})
    void this.init()
  }

  private async init() {
    try {
      const url = await this.getInitialUrl()
      runInAction(() => {
        this.initialUrl = url
        this.endInitialUrlLoading()
      })
    } catch (error) {
      captureException(error)
      this.endInitialUrlLoading(error)
    }
  }

  /** The link that opened the app, or that of the message that did. */
  async getInitialUrl(): Promise<string | null> {
    return (await linking.getInitialURL()) ?? (await engagement.getInitialPushPayload())?.url ?? null
  }

  private endInitialUrlLoading(error: unknown = null) {
    this.isLoading = false
    this.error = error
  }

  /** Links of the attribution service are opened by the service itself. */
  shouldHandleURLChange(url?: string | null): boolean {
    if (!url) return true
    try {
      return new URL(url).host !== buildConfig.APPSFLYER_HOST
    } catch {
      return true
    }
  }

  /** While it is true, the screens wait. */
  get isFeatureLoading() {
    return this.featureFetchInfo.isLoading
  }
  startFeatureLoading() {
    this.featureFetchInfo.startLoading()
  }
  endFeatureLoading(error: unknown = null) {
    this.featureFetchInfo.endLoading(error)
  }

  setFeatureData(switches: RemoteSwitches) {
    this.appState.switches = switches
  }

  setExperiments({roomRentalVariant, srpFdlSlot1Variant}: {roomRentalVariant: RoomRentalVariant; srpFdlSlot1Variant: SrpFdlSlot1Variant}) {
    Object.assign(this.appState.data, {roomRentalVariant, srpFdlSlot1Variant})
  }

  /** Experiments run in Singapore only. */
  get isStatsigEnabled() {
    return this.appState.country === 'sg'
  }

  updateVeravAriduState() {
    if (this.appState.isVeravAriduOnboarded) this.appState.shouldHighlightVeravAridu = true
  }

  get cloudFlareRayId() {
    return this.appState.rayId
  }
  get locale() {
    return this.appState.locale
  }

  /** To be told once in a run. */
  submitMetrics() {
    this.wasMetricsSubmitted = true
  }
}
