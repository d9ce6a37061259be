import {useNavigation} from '@react-navigation/native'
import {webLink} from '@/core/enquiry/contactLinks'
import {AnalyticOrigin} from '@/core/constants/analytics'
import {captureException} from '@/core/report/captureException'
import {inAppBrowser} from '@/platform/in-app-browser'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import type {AppNavigation} from '@zv/navigation/ScreenProps'

/** Goes where an advertisement or a card leads: to a home's page within the app, or to a web page over it. Nothing else opens. */
export function useFollowLink() {
  const navigation = useNavigation<AppNavigation>()
  const {urlService} = useStore()
  return async (link?: string) => {
    const page = webLink(link)
    const id = page.startsWith(`${urlService.regionBaseUrl}/`) && /\/listing\/[^?#]*-(\d+)(?:[?#]|$)/.exec(page)?.[1]
    try {
      if (id) {
        navigation.navigate(ROUTES.LISTING_DETAILS_STACK, {listing: {id: Number(id)}, analyticsInfo: {originPage: AnalyticOrigin.HomePage}})
      } else if (page) await inAppBrowser.open(page)
    } catch (error) {
      captureException(error)
    }
  }
}
