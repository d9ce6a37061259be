/*
 * Builds one page of result rows. `v5Map` pairs the listings with their places and hands them to
 * `v5ToSrpListing`, which takes the base listing from `v5ToListing` and lays promotion marks, ad
 * links and the place in the page over it. Language and country are read from shared state for
 * each listing, so a change shows in the next rows mapped, not in those already made.
 */
import {DateService} from '@/core/dates/DateService'
import type {ListingAnswer, SearchAnswer} from '@/core/listing/ListingAnswer'
import {withoutNulls} from '@/core/listing/withoutNulls'
import {readEach} from '@/core/report/readEach'
import {appLanguage} from '@/platform/app-language'
import {buildConfig} from '@/platform/build-config'
import type {ListingRecord, PaginatedListings} from '../ListingRecord'
import {extractDeveloperFloorPlanCount, extractFlagType, extractPremiumActions, generateListId} from './resultMarks'
import {v5ToListing} from './v5ToListing'

/** Turns answers of the search into the rows of a result list. One listing that can't be read is left out. */
export class V5PaginatedListingsMapper {
  v5Map({listings: told, page = 1, total = 0, totalPages = 0}: SearchAnswer): PaginatedListings {
    // The answer may say `listings: null`, which a default in the pattern would not catch, as that
    // fills in for undefined only.
    const listings = told ?? []
    // Places are taken before anything is left out. If the first of two listings can't be read,
    // the second still gets `rankingInPage` 2 and `limit` 2.
    return {
      totalPages,
      totalItems: total,
      items: readEach([...listings.entries()], ([index, listing]) => this.v5ToSrpListing(listing, page, index, listings.length)),
      page,
    }
  }

  v5ToSrpListing(told: ListingAnswer, page: number, index: number, limit: number): ListingRecord {
    const answer = withoutNulls(told)
    const {offerings = {}, media} = answer
    const listing = v5ToListing(told, appLanguage.current, buildConfig.COUNTRY)
    const promotedType = offerings.promotedType ?? undefined
    // The base listing is spread first, so a field named below wins over one of the same name.
    // `auctionTimestamp` is in seconds, hence the 1000; zero or missing gives no `auctionDate`.
    return {
      ...listing,
      listId: generateListId(listing.id),
      tier: offerings.tier ?? 0,
      isPremium: offerings.isPremium ?? false,
      isRankedSpotlight: offerings.isRankedSpotlight ?? false,
      isTurbo: offerings.isTurbo ?? false,
      isTurboPro: offerings.isTurboPro ?? false,
      isBoosted: offerings.isBoosted ?? false,
      isPromoted: offerings.isPromoted ?? false,
      isPremiumProjectListing: offerings.isPremiumProjectListing ?? false,
      isFeaturedListing: offerings.isFeaturedListing ?? false,
      flagType: extractFlagType(listing, offerings),
      promotedType,
      promotedTypes: promotedType && [promotedType],
      trackingRefTypes: offerings.tracking?.refType?.split('-'),
      developerFloorPlanCount: extractDeveloperFloorPlanCount(media?.unitTypes?.listing),
      premiumActions: extractPremiumActions(answer.kevelActions, offerings.clickUrl, offerings.impressionUrl),
      analyticsInfo: {page, rankingInPage: index + 1, limit},
      recycsInfo: {rankingScore: answer.dulmMeta?.recsysScore},
      explainerLabel: answer.explainerLabel,
      auctionDate: listing.auctionTimestamp ? DateService.format(listing.auctionTimestamp * 1000, 'ddd D MMM') : undefined,
    }
  }
}
