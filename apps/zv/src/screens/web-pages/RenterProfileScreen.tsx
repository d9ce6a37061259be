import {useStore as useAtomStore} from 'jotai'
import {observer} from 'mobx-react-lite'
import {type RefObject, useEffect} from 'react'
import {RenterProfileRepository} from '@/core/account/RenterProfileRepository'
import {AnalyticOrigin} from '@/core/constants/analytics'
import {profileUpdateSubject} from '@/core/change-streams/changeStreams'
import {getRootContainerAtom} from '@/core/container/rootContainer'
import {captureException} from '@/core/report/captureException'
import {parseJson} from '@/core/storage/parseJson'
import type {WebPageHandle} from '@/platform/web-page'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import type {NudgeLocation} from '@zv/analytics/trackedTypes'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {pageMembers} from './pageMembers'
import {SitePage} from './SitePage'
import {useWebViewActions} from './useWebViewActions'

declare module '@zv/base/routes/routes' {
  interface RouteParams {
    RENTER_PROFILE_SCREEN: {analyticsInfo?: {originPage?: AnalyticOrigin; viewSource?: NudgeLocation}}
  }
}

/** What renters tell landlords of themselves. */
export const RenterProfileScreen = observer(function RenterProfileScreen({route, navigation}: ScreenProps<'RENTER_PROFILE_SCREEN'>) {
  const {originPage = AnalyticOrigin.HomePage, viewSource} = route.params?.analyticsInfo ?? {}
  const {authModel, renterProfileViewModel: model} = useStore(pageMembers)
  const {renterProfileVariant} = model
  const atoms = useAtomStore()
  const {trackViewScreen} = useAnalytics()
  useEffect(() => {
    const currentPage = AnalyticOrigin.UserRenterProfile
    trackViewScreen({currentPage, label: currentPage, originPage, viewSource, renterProfileVariant, category: 'ProfileEngagement'})
  }, [trackViewScreen, originPage, viewSource, renterProfileVariant])

  const {handleWebViewMessage} = useWebViewActions(authModel)

  function hear(text: string, page: RefObject<WebPageHandle | null>) {
    const message = parseJson(text) as {action?: unknown} | null | undefined
    // Guests log in from there.
    if (message?.action !== 'PROFILE_UPDATED') return void handleWebViewMessage(text, page)
    void atoms.get(getRootContainerAtom).get(RenterProfileRepository).refresh().then(authModel.fetchUserProfileInfo).catch(captureException)
    profileUpdateSubject.next({viewSource})
    navigation.goBack()
  }
  return (
    <SitePage
      model={model}
      title={useLocale().t('renter_profile')}
      audience={authModel.isLoggedIn}
      onMessage={hear}
      onFail={status => captureException(new Error(`The renter profile didn't open: ${status ?? 'no answer'}`))}
    />
  )
})
