import {useScreenEventTracker} from '@/core/analytics/useScreenEventTracker'
import type {ListingFacts} from '@/core/listing/ListingFacts'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {usePush} from '@/core/navigation/usePush'
import {AGENT_PROFILE_CATEGORY} from '../../trackedAs'

/** Opens the page of one of the agent's homes above the profile, with what its card knows. */
export function useOpenListing(originPage: string, action: string) {
  const track = useScreenEventTracker()
  const push = usePush(SHARED_ROUTES.LISTING_DETAILS_STACK)
  return (listing: ListingFacts) => {
    track(AGENT_PROFILE_CATEGORY, {action, eventData: {listingId: listing.id}})
    push?.({
      listing: {...listing, isShortListed: false, faInfo: {isFeaturedAgent: false, code: '', isPrioritized: false}},
      analyticsInfo: {originPage},
      unitTypeIndex: 0,
      isFromDeeplink: false,
    })
  }
}
