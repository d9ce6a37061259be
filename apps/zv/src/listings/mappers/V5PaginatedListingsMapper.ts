import {SubTypeCodes} from '@/core/market-data/codes'
import {buildConfig} from '@/platform/build-config'
import type {ListingRecord, PaginatedListings} from '../ListingRecord'
import {extractDeveloperFloorPlanCount, extractFlagType, extractPremiumActions, formatDate, generateListId} from './listingFacts'
import {extractAndReplaceViewType} from './v5Media'
import {isCommercial, v5ToListing} from './v5ToListing'
import type {V5Listing, V5SearchAnswer} from './V5Listing'

/** Turns answers of the search into the rows of a result list. One listing that can't be read fails the whole answer. */
export class V5PaginatedListingsMapper {
  v5Map({listings = [], page = 1, total = 0, totalPages = 0}: V5SearchAnswer): PaginatedListings {
    return {
      totalPages,
      totalItems: total,
      items: listings.map((listing, index) => this.v5ToSrpListing(listing, page, index, listings.length)),
      page,
    }
  }

  v5ToSrpListing(listing: V5Listing, page: number, index: number, limit: number): ListingRecord {
    const {offerings, listingType, media, dates} = listing
    const account = listing.lister?.metaByType[listing.lister.type]?.account
    return {
      ...v5ToListing(listing, buildConfig.LOCALE, buildConfig.COUNTRY),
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
      flagType: extractFlagType({
        isFeaturedListing: offerings.isFeaturedListing,
        isPropertySpecialistListing: offerings.isPropertySpecialistListing,
        isCommercial: isCommercial(listing),
        accountTypeCode: account?.accountType,
        accountSubTypeCode: account?.accountSubtype,
        subTypeCode: listingType.subTypeCode,
      }),
      promotedType: offerings.promotedType,
      promotedTypes: offerings.promotedType && [offerings.promotedType],
      trackingRefTypes: offerings.tracking?.refType?.split('-'),
      projectLogo: extractAndReplaceViewType(media?.projectLogos, 'V150'),
      developerFloorPlanCount: extractDeveloperFloorPlanCount(media?.unitTypes?.listing),
      premiumActions: extractPremiumActions(listing.kevelActions, offerings.clickUrl, offerings.impressionUrl),
      analyticsInfo: {page, rankingInPage: index + 1, limit},
      recycsInfo: {rankingScore: listing.dulmMeta?.recsysScore},
      explainerLabel: listing.explainerLabel,
      isAuction: listingType.subTypeCode === SubTypeCodes.Auction,
      auctionDate: dates.auction ? formatDate(dates.auction.timestamp * 1000) : undefined,
    }
  }
}
