import type {ListingRecord} from '@zv/listings/ListingRecord'

/**
 * Promoted rows carry the marks of the row before them, so that a run of them looks alike; one that opens the whole list is a turbo.
 * The rows are new and nobody shows them yet, so the marks are written onto them.
 */
export function markPromotions(page: ListingRecord[], lastShown: ListingRecord | undefined) {
  let previous = lastShown
  for (const listing of page) {
    if (listing.isPromoted && previous) Object.assign(listing, {isBoosted: previous.isBoosted, isTurbo: previous.isTurbo})
    else if (listing.isPromoted) listing.isTurbo = true
    previous = listing
  }
}
