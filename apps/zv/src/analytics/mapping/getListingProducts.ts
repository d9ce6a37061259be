/*
 * Checks a listing against one of two sets of candidates, one for developer projects and one for
 * the rest. Each check yields a product code or a falsy value, and the falsy ones are filtered
 * out.
 */
import {PromotedType} from '@zv/listings/listingConstants'
import type {ListingRecord} from '@zv/listings/ListingRecord'

/** What was paid for to have the listing seen, or null. */
export function getListingProducts(listing: ListingRecord): string[] | null {
  const {isHeroVideoProjectListing, isPremiumProjectListing, promotedType, faInfo} = listing
  // 'project_listing' stands alone: a hero video, premium or any promotedType rules it out. A hero
  // video with Type1 gives ['hero_video_project_listing', 'dsl_type1'].
  const candidates = listing.isDeveloperProject
    ? [
        isHeroVideoProjectListing && 'hero_video_project_listing',
        isPremiumProjectListing && 'developer-premium-feature',
        !isHeroVideoProjectListing && !isPremiumProjectListing && !promotedType && 'project_listing',
        promotedType === PromotedType.Type1 && 'dsl_type1',
        promotedType === PromotedType.Type3 && 'dsl_type3',
      ]
    : [
        faInfo?.isFeaturedAgent && faInfo.code,
        listing.isPromoted && 'Promote',
        listing.isBoosted && 'Boost',
        listing.isTurbo && 'Turbo',
        listing.isTurboPro && 'TurboPro',
      ]
  const products = candidates.filter(product => typeof product === 'string' && product !== '') as string[]
  return products.length ? products : null
}
