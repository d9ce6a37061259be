import {isRoomRental} from '@/core/listing/kind'
import type {AnyListing} from '@/core/listing/ListingFacts'
import type {Market} from '@/core/market-data/types'

/** Whether anything like this home is registered when it is sold or let. */
export function isTransactionHistoryEnabled(listing: AnyListing, market: Market): boolean {
  if (market === 'th' || listing.isDeveloperProject || listing.isCommercial) return false
  // Malaysia's rooms come without a number of bedrooms.
  const isRoom = isRoomRental(listing) || (market === 'my' && listing.bedsCount == null)
  if (listing.isRent && isRoom) return false
  return market !== 'sg' || !listing.isLandOnly
}
