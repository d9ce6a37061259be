import {INACTIVE_LISTING_STATUS} from '@/core/constants/statuses'
import type {AnalyticOrigin} from '@/core/constants/analytics'
import {NO_NETWORK_STATUS} from '@/core/older/network/errorRecords'
import {useListingActionGating} from '@/feature/listing-actions/src'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import type {ShortlistEventLocation} from '@zv/analytics/vocabulary/positions'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {Toast} from '@zv/kit/overlays/toast/Toast'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {markMembers} from './markMembers'

interface HeartPlace {
  currentPage: AnalyticOrigin
  location?: ShortlistEventLocation
  searchId?: string
  recsysVariant?: string
}

const messages = {
  [INACTIVE_LISTING_STATUS]: 'inactive_listing_error',
  [NO_NETWORK_STATUS]: 'no_network_description',
} as const

/** The heart of a home, wherever it stands outside its own page. Its component is an observer. */
export function useShortlistAction(listing: ListingRecord, {location = 'ListingCard', ...page}: HeartPlace) {
  const {shortListRepository} = useStore(markMembers)
  const {t} = useLocale()
  const {trackShortlist} = useAnalytics()
  const handleListingAction = useListingActionGating()
  const isShortListed = shortListRepository.shortlistedIds.has(listing.id)

  async function turnOver() {
    trackShortlist({...page, location, listing, isShortlistAction: !isShortListed})
    const {isSuccessful, status} = await shortListRepository.setShortlisted(listing, !isShortListed)
    if (!isSuccessful) Toast.show({props: {message: t(messages[status as keyof typeof messages] ?? 'shortlist_failed')}})
  }
  return {
    isShortListed,
    label: t(isShortListed ? 'remove_from_shortlist' : 'add_to_shortlist'),
    /** Who signs in on the way wants to keep the home, whatever their list says. */
    press: handleListingAction && (() => handleListingAction({productSource: 'Shortlist', action: () => void turnOver()})),
  }
}
