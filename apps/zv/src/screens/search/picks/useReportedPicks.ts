import {useMemo} from 'react'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {recommenderOf} from '@zv/listing-card/actions/useListActions'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {PicksViewModel} from './PicksViewModel'

/** Reports the picks, and each of them, once somebody has had them in view. */
export function useReportedPicks(picks: PicksViewModel) {
  const {trackProductImpression, trackViewListingCard} = useAnalytics()
  return useMemo(() => {
    let searchId = ''
    let seen = new Set<number>()
    return (listings: ListingRecord[]) => {
      const list = {
        currentPage: 'VeravAridu',
        param: picks.getSearchCriteriaParam(),
        resultCount: picks.itemCount,
        ...recommenderOf(picks, 'VeravAridu'),
      } as const
      if (listings.length && searchId !== picks.searchId) {
        searchId = picks.searchId
        seen = new Set()
        trackProductImpression({...list, searchId, listings: picks.data})
      }
      for (const listing of listings) {
        if (seen.has(listing.id)) continue
        seen.add(listing.id)
        trackViewListingCard({...list, screenLoadId: searchId, listing})
      }
    }
  }, [picks, trackProductImpression, trackViewListingCard])
}
