import {orUnknown} from '@/core/async/orUnknown'
import {DateService} from '@/core/dates/DateService'
import {Load} from '@/core/loading/Load'
import {succeededOr} from '@/core/network/Result'
import type {AppState} from '@/core/older/AppState'
import {captureException} from '@/core/report/captureException'
import {buildConfig} from '@/platform/build-config'
import {type ContentCard, engagement} from '@/platform/engagement'
import {patient} from '@/platform/pace'
import {ofTheUser} from '../account/ofTheUser'
import {coreMembers} from '../store/AppStore'

/** Tastes change. */
const DAYS_VALID = 30
/** Milliseconds after which the app does without what isn't known of them. */
const PATIENCE = patient(3000)

/** Cards that the service for messages has for the user: notes, and what it knows of their taste. */
export class ContentCards {
  readonly load = new Load(() => engagement.getContentCards())

  constructor(private readonly appState: Pick<AppState, 'isVeravariduSupported'>) {}

  reset() {
    this.load.reset()
  }

  /** Asks for the newest, and waits for them only while the user's taste isn't known. */
  async ready() {
    if (this.contextualData) return void this.load.again()
    await orUnknown(this.load.start(), PATIENCE)
  }

  /** Those that the developers' page lists. */
  getNotificationsCards(): ContentCard[] {
    return this.cards.filter(
      ({extras}) =>
        extras?.bu === 'consumer' &&
        extras.marketplace === buildConfig.COUNTRY &&
        extras.widgetType === 'notification' &&
        extras.app === 'true',
    )
  }

  /** What the user likes, for the service that recommends homes. */
  get contextualData(): object | undefined {
    if (!this.appState.isVeravariduSupported) return undefined
    const oldest = DateService.startOf(DateService.sub(Date.now(), DAYS_VALID, 'day'), 'day').valueOf()
    for (const {extras} of this.cards) {
      if (extras?.widgetType !== 'segfw_intent_pref' || extras.marketplace !== buildConfig.COUNTRY || !extras.recsys_context) continue
      try {
        const {prefDate, prefData} = JSON.parse(extras.recsys_context)
        if (Date.parse(prefDate) >= oldest) return prefData
      } catch (error) {
        // One broken card doesn't hide the next.
        captureException(error)
      }
    }
    return undefined
  }

  get cards(): ContentCard[] {
    return succeededOr(this.load.result, [])
  }
}

export const contentCardMembers = coreMembers.with({
  contentCards: ({appState, authModel}) => ofTheUser(new ContentCards(appState), authModel),
})
