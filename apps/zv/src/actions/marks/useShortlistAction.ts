import {login} from '@/core/account/login'
import {useListingActionGating} from '@/core/account/useListingActionGating'
import type {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import type {CoreProductSource, ShortlistEventLocation} from '@zv/analytics/vocabulary/positions'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {Toast} from '@zv/kit/overlays/toast/Toast'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {markMembers} from './markMembers'
import {shortlistErrorOf} from './shortlistErrorOf'

interface HeartPlace {
  currentPage: AnalyticOrigin
  location?: ShortlistEventLocation
  searchId?: string
  recsysVariant?: string
  /** What brought the home here, if it was no search. */
  productSource?: CoreProductSource
}

/** The heart of a home, wherever it stands outside its own page. Its component is an observer. */
export function useShortlistAction(listing: ListingRecord, {location = 'ListingCard', ...page}: HeartPlace) {
  const {shortListRepository} = useStore(markMembers)
  const {t} = useLocale()
  const {trackShortlist} = useAnalytics()
  const handleListingAction = useListingActionGating()
  const isShortListed = shortListRepository.shortlistedIds.has(listing.id)

  async function turnOver() {
    trackShortlist({...page, location, listing, isShortlistAction: !isShortListed})
    const owner = login.owner()
    const result = await shortListRepository.setShortlisted(listing, !isShortListed)
    // Whose login has run out is asked for it, and the heart waits for them. Whoever has logged in meanwhile knows nothing of it.
    if (!result.isSuccessful && login.tokens() && login.owner() === owner) Toast.show({props: {message: t(shortlistErrorOf(result))}})
  }
  return {
    isShortListed,
    label: t(isShortListed ? 'remove_from_shortlist' : 'add_to_shortlist'),
    /** Who signs in on the way wants to keep the home, whatever their list says. */
    press: handleListingAction && (() => handleListingAction({productSource: 'Shortlist', action: () => void turnOver()})),
  }
}
