/*
 * Builds the callback that takes a home off the hidden list through the shared repository, with a
 * toast only on failure.
 */
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {Toast} from '@zv/kit/overlays/toast/Toast'
import {markMembers} from './markMembers'
import type {HidePlace} from './useHideAction'

/** Brings back a home that the user has hidden. */
export function useRestoreAction(place: HidePlace) {
  const {t} = useLocale()
  const {listingHideRepository} = useStore(markMembers)
  const {trackListingHide} = useAnalytics()
  return async () => {
    // Reported before the answer is known, so a restore that fails is counted as well.
    trackListingHide({...place, isHideAction: false})
    const {isSuccessful} = await listingHideRepository.restoreListings([place.listing.id])
    if (!isSuccessful) Toast.show({props: {message: t('restore_listing_failed')}})
  }
}
