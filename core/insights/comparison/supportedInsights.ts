import {isRoomRental} from '@/core/listing/kind'
import type {AnyListing} from '@/core/listing/ListingFacts'
import {LISTING_TYPE_GROUP_CONDO} from '@/core/market-data/codes'
import type {Market} from '@/core/market-data/types'

/** Only Singapore's condominiums are alike enough to be compared. */
export function supportsSimilarListingPriceInsights(listing: AnyListing, market: Market): boolean {
  return market === 'sg' && !listing.isDeveloperProject && listing.propertyTypeGroup === LISTING_TYPE_GROUP_CONDO
}

/** Rooms are not registered when they are let. */
export function supportsPastTransactionPriceInsights(listing: AnyListing, market: Market): boolean {
  return supportsSimilarListingPriceInsights(listing, market) && !listing.isCommercial && !(listing.isRent && isRoomRental(listing))
}
