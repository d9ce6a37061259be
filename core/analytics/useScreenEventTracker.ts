import {useCallback} from 'react'
import {useAnalyticsClient} from './AnalyticsClientProvider'
import {type ListingSubject, listingDataOf} from './listingData'

export interface ScreenEvent extends ListingSubject {
  /** The rating of the listing's agent. */
  averageRating?: number
  totalRating?: number
  /** Everything else is sent as it is. */
  [field: string]: unknown
}

/** How the shared features report: an event's name, its own fields, and the listing that it is about. */
export function useScreenEventTracker() {
  const client = useAnalyticsClient()
  return useCallback(
    (eventName: string, {listing, project, listingSearchInfo, averageRating, totalRating, ...event}: ScreenEvent = {}) => {
      const agentData = listing && {
        agentId: listing.agentId,
        agentName: listing.agentName,
        isVerified: listing.isAgentVerified,
        reviewCount: totalRating,
        ratingAverage: averageRating,
      }
      client.track(eventName, {...event, listingData: listingDataOf({listing, project, listingSearchInfo}), ...(agentData && {agentData})})
    },
    [client],
  )
}
