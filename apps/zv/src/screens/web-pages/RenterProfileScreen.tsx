import {useEffect} from 'react'
import {AnalyticOrigin} from '@/core/constants/analytics'
import {profileUpdateSubject} from '@/core/change-streams/changeStreams'
import {captureException} from '@/core/report/captureException'
import {parseJson} from '@/core/storage/parseJson'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import type {NudgeLocation} from '@zv/analytics/trackedTypes'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {pageMembers} from './pageMembers'
import {SitePage} from './SitePage'

declare module '@zv/base/routes/routes' {
  interface RouteParams {
    RENTER_PROFILE_SCREEN: {analyticsInfo?: {originPage?: AnalyticOrigin; viewSource?: NudgeLocation}}
  }
}

/** What renters tell landlords of themselves. */
export function RenterProfileScreen({route, navigation}: ScreenProps<'RENTER_PROFILE_SCREEN'>) {
  const {originPage = AnalyticOrigin.HomePage, viewSource} = route.params?.analyticsInfo ?? {}
  const {renterProfileViewModel: model} = useStore(pageMembers)
  const {renterProfileVariant} = model
  const {trackViewScreen} = useAnalytics()
  useEffect(() => {
    const currentPage = AnalyticOrigin.UserRenterProfile
    trackViewScreen({currentPage, label: currentPage, originPage, viewSource, renterProfileVariant, category: 'ProfileEngagement'})
  }, [trackViewScreen, originPage, viewSource, renterProfileVariant])

  function hear(text: string) {
    const message = parseJson(text) as {action?: unknown} | null | undefined
    if (message?.action !== 'PROFILE_UPDATED') return
    profileUpdateSubject.next({viewSource})
    navigation.goBack()
  }
  return (
    <SitePage
      model={model}
      title={useLocale().t('renter_profile')}
      onMessage={hear}
      onFail={status => captureException(new Error(`The renter profile didn't open: ${status ?? 'no answer'}`))}
    />
  )
}
