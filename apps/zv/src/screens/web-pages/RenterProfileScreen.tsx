/*
 * Shows the page where renters describe themselves, and reacts when it reports a change. Until
 * then a subscription keeps the latest known profile in before. On PROFILE_UPDATED the screen
 * closes, while welcome chooses a toast by the former profile, reloads the profile in both layers
 * and tracks the success. Other messages go to the common actions.
 */
import {useStore as useAtomStore} from 'jotai'
import {observer} from 'mobx-react-lite'
import {type RefObject, useEffect, useRef} from 'react'
import {isRenterProfileEmpty} from '@/core/account/isRenterProfileEmpty'
import {OwnPage} from '@/core/account/OwnPage'
import {RenterProfileRepository, type UserProfile} from '@/core/account/RenterProfileRepository'
import {useAudience} from '@/core/account/useAudience'
import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {getRootContainerAtom} from '@/core/container/rootContainer'
import {captureException} from '@/core/report/captureException'
import {parseJson} from '@/core/storage/parseJson'
import type {WebPageHandle} from '@/platform/web-page'
import type {NudgeLocation} from '@zv/analytics/trackedTypes'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {Toast} from '@zv/kit/overlays/toast/Toast'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {pageMembers} from './pageMembers'
import {SitePage} from './SitePage'
import {useWebViewActions} from './useWebViewActions'

declare module '@zv/base/routes/routes' {
  interface RouteParams {
    RENTER_PROFILE_SCREEN: {analyticsInfo?: {originPage?: AnalyticOrigin; viewSource?: NudgeLocation; listing?: ListingRecord}}
  }
}

const currentPage = AnalyticOrigin.UserRenterProfile

/** What renters tell landlords of themselves. */
export const RenterProfileScreen = observer(function RenterProfileScreen({route, navigation}: ScreenProps<'RENTER_PROFILE_SCREEN'>) {
  // A screen opened without parameters counts as opened from the home page.
  const {originPage = AnalyticOrigin.HomePage, viewSource, listing} = route.params?.analyticsInfo ?? {}
  const {authModel, renterProfileViewModel: model} = useStore(pageMembers)
  const {renterProfileVariant} = model
  const atoms = useAtomStore()
  const {t} = useLocale()
  const {trackViewScreen, trackViewRentProfileNudgeSuccess} = useAnalytics()
  // Tracked on opening, and once more whenever a listed value changes, such as a variant that
  // becomes known later.
  useEffect(() => {
    trackViewScreen({currentPage, label: currentPage, originPage, viewSource, renterProfileVariant, category: 'ProfileEngagement'})
  }, [trackViewScreen, originPage, viewSource, renterProfileVariant])

  /** What they had told before. Asked for once the page has changed it, it would be the new one. */
  const before = useRef<UserProfile>(undefined)
  const repository = atoms.get(getRootContainerAtom).get(RenterProfileRepository)
  useEffect(() => {
    // A ref is enough, as nothing on the screen is drawn from it. After an error it keeps the last
    // value, and the page stays usable.
    const profile = repository.observeRenterProfile().subscribe({next: value => (before.current = value), error: captureException})
    return () => profile.unsubscribe()
  }, [repository])

  const {handleWebViewMessage} = useWebViewActions(authModel)

  function hear(text: string, page: RefObject<WebPageHandle | null>) {
    // The text may be anything the page sends, so the result can be null and the action of any
    // type. What doesn't match is handed on unread.
    const message = parseJson(text) as {action?: unknown} | null | undefined
    // Guests log in from there.
    if (message?.action !== 'PROFILE_UPDATED') return void handleWebViewMessage(text, page)
    // The former profile is passed as a value, since the subscription may put the new one into the
    // ref while welcome is running. It isn't awaited: the screen goes back at once, and the
    // reloading goes on without it.
    welcome(before.current).catch(captureException)
    navigation.goBack()
  }

  /** Both layers read what has changed, and the user hears that it has arrived. */
  async function welcome(old?: UserProfile) {
    const isFirst = isRenterProfileEmpty(old?.renting)
    // Title and message are chosen apart. Someone who had a profile but didn't share it gets the
    // title for an update with the message for a first profile.
    const title = t(isFirst ? 'title_set_preferences' : 'title_updated_preferences')
    // Agents see them only while they are shared.
    const message = t(isFirst || !old?.shareProfile ? 'message_set_preferences' : 'message_updated_preferences')
    // Shown before the requests, so that the user doesn't wait for them. If one of them fails, the
    // toast stands, the error is reported and the success isn't tracked.
    Toast.show({type: 'preferenceUpdated', props: {title, message}})
    await repository.refresh()
    await authModel.fetchUserProfileInfo()
    // Read only after both reloads, so that the event carries the new answers and not those in
    // old. Without a profile both values are undefined.
    const {renting: renterProfile, shareProfile} = authModel.userProfile ?? {}
    trackViewRentProfileNudgeSuccess({currentPage, originPage, viewSource, listing, renterProfile, shareProfile})
  }
  return (
    <OwnPage>
      <SitePage
        model={model}
        title={t('renter_profile')}
        audience={useAudience()}
        onMessage={hear}
        onFail={status => captureException(new Error(`The renter profile didn't open: ${status ?? 'no answer'}`))}
      />
    </OwnPage>
  )
})
