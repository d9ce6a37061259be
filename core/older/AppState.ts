import {makeAutoObservable, runInAction} from 'mobx'
import {languageOf} from '@/core/config/markets'
import type {RemoteSwitches} from '@/core/config/remoteConfig'
import {Messenger} from '@/core/enquiry/enquiryTypes'
import {getUserAgent} from '@/core/older/network/userAgent'
import {buildConfig} from '@/platform/build-config'
import {type AppStateData, initialData, initialSwitches} from './appStateData'
import {isWhatsappInstalled} from './isWhatsappInstalled'
import {persist, type Persisted} from './persist'

const defaultAction = {checkWhatsappInstalled: isWhatsappInstalled, initializeUserAgent: getUserAgent}

// The accessors below the class make good what this declares.
// oxlint-disable-next-line typescript/no-unsafe-declaration-merging
export interface AppState extends AppStateData, RemoteSwitches {}

/** What the whole main app shares: locale, remote switches, and what the user has already seen. */
// oxlint-disable-next-line typescript/no-unsafe-declaration-merging
export class AppState {
  /** The stored part. Its form is also read at start-up, before this object exists. */
  data: AppStateData = initialData()
  /** The remote configuration keeps them for the next start. */
  switches: RemoteSwitches = initialSwitches()
  appNavigationOnboardingStep = 0
  isWhatsappSupported = false
  shouldHighlightVeravAridu = false
  /** Sent with pictures and web pages. */
  userAgentHeader: {'User-Agent': string}
  private cloudFlareError: {rayId?: string} = {}
  private readonly action: typeof defaultAction
  private readonly persisted: Persisted

  constructor({action = defaultAction}: {action?: typeof defaultAction} = {}) {
    this.action = action
    this.userAgentHeader = action.initializeUserAgent()
    this.persisted = persist(this, 'locale', ['data'])
    makeAutoObservable<this, 'action' | 'persisted'>(this, {action: false, persisted: false}, {autoBind: true})
  }

  async init() {
    await this.hydrateStore()
    const isWhatsappSupported = await this.action.checkWhatsappInstalled()
    runInAction(() => {
      this.isWhatsappSupported = isWhatsappSupported
      this.userAgentHeader = this.action.initializeUserAgent()
    })
  }

  hydrateStore() {
    return this.persisted.hydrateStore()
  }

  get country() {
    return buildConfig.COUNTRY
  }
  get language() {
    return languageOf(this.locale)
  }
  get isInternal() {
    return buildConfig.FLAVOR === 'internal'
  }

  get isNewEnquiryFlowEnabled() {
    return this.enquiryVersion === 2
  }
  get isNewContactWidgetUIEnabled() {
    return this.contactWidgetVersion > 1
  }
  get isLeadPrivacyConsentEnabled() {
    return this.isLeadConsentFlowEnabled
  }
  /** Thailand's contact rows (LINE and call) predate the lead flow of the other markets. */
  get isLegacyLeadFlowSupported() {
    return this.country === 'th'
  }
  get supportedMessenger(): Messenger | null {
    if (this.country === 'th') return Messenger.Line
    return this.isWhatsappSupported ? Messenger.WhatsApp : null
  }
  get isNewRoomRentalVariant() {
    return this.data.roomRentalVariant === 'test'
  }

  get isVeravariduSupported() {
    return this.country !== 'th'
  }
  get isExplainerLabelAvailable() {
    return this.country !== 'th'
  }
  get isMarlixEnabled() {
    return this.country === 'my'
  }

  get isVerifiedListingIntroductionWidgetViewed() {
    return this.data.widgetsViewed.verified_listings_introduction
  }
  set isVerifiedListingIntroductionWidgetViewed(value) {
    this.data.widgetsViewed.verified_listings_introduction = value
  }
  get isVerifiedAgentIntroductionWidgetViewed() {
    return this.data.widgetsViewed.verified_agents_introduction
  }
  set isVerifiedAgentIntroductionWidgetViewed(value) {
    this.data.widgetsViewed.verified_agents_introduction = value
  }

  /** Names the last request that bot protection refused. */
  get rayId() {
    return this.cloudFlareError.rayId ?? null
  }
  setCloudFlareError(error: {rayId: string}) {
    this.cloudFlareError = error
  }
  resetCloudFlareError() {
    this.cloudFlareError = {}
  }
}

for (const [part, members] of [
  ['data', initialData()],
  ['switches', initialSwitches()],
] as const) {
  for (const member of Object.keys(members)) {
    Object.defineProperty(AppState.prototype, member, {
      configurable: true,
      get(this: AppState) {
        return Reflect.get(this[part], member)
      },
      set(this: AppState, value: unknown) {
        Reflect.set(this[part], member, value)
      },
    })
  }
}
