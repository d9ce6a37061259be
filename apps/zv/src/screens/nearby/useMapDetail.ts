/*
 * Gives a screen a function that reports map actions, with the listing, page and sub-page filled
 * in.
 */
import type {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import type {MapPoiCategory} from '@zv/analytics/vocabulary/listingPage'
import type {ListingRecord} from '@zv/listings/ListingRecord'

/** Reports what people do with the places around a home. */
export function useMapDetail(listing: ListingRecord | undefined, subPage: AnalyticOrigin) {
  const {trackMapDetail} = useAnalytics()
  // A listing that is still undefined counts as 'ListingDetail'.
  const currentPage = listing?.isDeveloperProject ? 'ProjectListingDetail' : 'ListingDetail'
  return (label: string | undefined, poiCategory?: MapPoiCategory) => {
    // Without a label, or with an empty one, nothing is reported.
    if (label) trackMapDetail({currentPage, subPage, listing, label, poiCategory})
  }
}
