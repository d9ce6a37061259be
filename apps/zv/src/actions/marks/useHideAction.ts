import {useNavigation} from '@react-navigation/native'
import {isLoginOver} from '@/core/account/endedLogin'
import {login} from '@/core/account/login'
import {useListingActionGating} from '@/core/account/useListingActionGating'
import type {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import type {Result} from '@/core/older/network/OlderResult'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import type {CoreProductSource, HideEventLocation} from '@zv/analytics/vocabulary/positions'
import {useAlertDialog} from '@zv/base/hooks/useAlertDialog'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {Toast} from '@zv/kit/overlays/toast/Toast'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {AppNavigation} from '@zv/navigation/ScreenProps'
import {markMembers} from './markMembers'

export interface HidePlace {
  currentPage: AnalyticOrigin
  location: HideEventLocation
  searchId?: string
  /** Which way of recommending brought the home here. */
  recsysVariant?: string
  productSource?: CoreProductSource
  listing: ListingRecord
}

/** Hides a home of a list, once somebody is signed in and has room for one more. `hide` is the list's own way. */
export function useHideAction(place: HidePlace, hide: () => Promise<Result>) {
  const {listingHideRepository} = useStore(markMembers)
  const {t} = useLocale()
  const {trackListingHide, trackListingHideLimitWarning} = useAnalytics()
  const navigation = useNavigation<AppNavigation>()
  const alert = useAlertDialog()
  const handleListingAction = useListingActionGating()

  function showLimit() {
    trackListingHideLimitWarning(place)
    const manage = () => {
      alert.dismiss()
      navigation.navigate(ROUTES.HIDDEN_PROPERTIES, {})
    }
    alert.show({
      title: t('cant_hide_this_listing'),
      message: t('hidden_listings_limit_description'),
      buttonList: [
        {title: t('cancel'), onPress: alert.dismiss},
        {title: t('hid_view_desc'), onPress: manage},
      ],
    })
  }

  async function action(method?: string) {
    // Who has signed in on the way has a list of their own.
    await listingHideRepository.ready()
    if (listingHideRepository.hiddenIds.has(place.listing.id)) {
      if (method) Toast.show({props: {message: t('already_hid_listing')}})
      return
    }
    if (listingHideRepository.isHiddenLimitReached()) return showLimit()
    trackListingHide({...place, isHideAction: true})
    const owner = login.owner()
    const {isSuccessful} = await hide()
    // Whoever has logged in meanwhile knows nothing of it.
    if (isSuccessful || login.owner() !== owner) return
    if (isLoginOver()) return false
    Toast.show({props: {message: t('hide_listing_failed')}})
  }
  return handleListingAction && (() => handleListingAction({productSource: 'HideListing', action}))
}
