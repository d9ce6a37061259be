import type {ListingRecord} from '@zv/listings/ListingRecord'

/** Which card draws a listing. Projects keep the older one until they have a newer one of their own. */
export function cardOf({isDeveloperProject, isPremiumProjectListing, isPromoted}: ListingRecord) {
  if (isDeveloperProject || isPremiumProjectListing) return 'older'
  return isPromoted ? 'promoted' : 'ordinary'
}
