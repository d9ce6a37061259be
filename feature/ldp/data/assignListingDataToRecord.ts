/*
 * Merges a listing's answer, its interest rate and its prompts into the stored row. The answer is
 * used in two forms: read into facts, which rowOfFacts lays out as it does for cards, and stripped
 * of nulls, for the columns that rowOfAnswer fills and for rawString. What can be said about loans
 * is derived from the facts alone.
 */
import type {ListingPrompt} from '@/core/api/listing-feedback/ListingPromptApi'
import {BuildProfile, marketOf} from '@/core/config/BuildProfile'
import type {Locale} from '@/core/config/markets'
import {entryOf, type ListingAnswer} from '@/core/listing/ListingAnswer'
import type {ListingFacts} from '@/core/listing/ListingFacts'
import {readListing} from '@/core/listing/readListing'
import {stationsWithLines} from '@/core/listing/stations'
import {stopsOf} from '@/core/listing/stopsOf'
import {withoutNulls} from '@/core/listing/withoutNulls'
import type {ListingEntity, NearbyPoi} from '@/core/storage/in-memory/tables/ListingEntity'
import type {Draft} from '@/core/storage/records/StoredRecord'
import {getAffordabilityIsAvailable, getPriceFromListing, mapAmenities, mapProjectFacilities} from './fieldMappers'
import {rowOfFacts, type Values} from './rowOfFacts'

export interface ListingData {
  listing: ListingAnswer
  /** The rate in per cent a year; undefined while nobody could tell. */
  interestRate?: number
  /**
   * Undefined leaves the stored prompt as it is. An empty list does not: type and source are then
   * assigned as undefined.
   */
  prompts?: ListingPrompt[]
  buildProfile: BuildProfile
  language: Locale
}

/** Writes all that the services tell of a listing into its row. */
export function assignListingDataToRecord(
  row: Draft<ListingEntity>,
  {listing: answer, interestRate, prompts, buildProfile, language}: ListingData,
) {
  const listing = withoutNulls(answer)
  const facts = readListing(answer, {buildProfile, language})
  // The floor size is in square metres for Thailand and in square feet elsewhere, so the number
  // means nothing without the profile. The old interest rate is read from the row while this
  // object is built, before anything is assigned.
  row.assign({
    ...rowOfFacts(facts),
    ...rowOfAnswer(listing, facts),
    ...loanOf(facts, buildProfile),
    unitDetailsFloorSizeValue: facts.floorArea?.[buildProfile === BuildProfile.Thailand ? 'sqm' : 'sqft']?.area,
    mrtStations: stationsWithLines(facts.mrtStationList ?? [], stopsOf(marketOf(buildProfile))),
    // What a refresh can't find out stays as it was known.
    interestRate: interestRate ?? row.interestRate,
    ...(prompts && {listingPromptType: prompts[0]?.type, listingPromptSource: prompts[0]?.source}),
    rawString: JSON.stringify(listing),
  })
}

/** What only the page shows, the way the service tells it. */
function rowOfAnswer({price, project, location, offerings, ...listing}: ListingAnswer, facts: ListingFacts): Values {
  // Each level pairs a code with its text. A level without a code is left out below, one without a
  // text keeps an empty value: ['D1', undefined] for the district becomes {levelName: 'district',
  // id: 'D1', value: ''}. The order written here, from region down to area, is the order stored.
  const levels = {
    region: [facts.regionCode, facts.regionText],
    district: [facts.districtCode, facts.districtText],
    area: [facts.areaCode, facts.areaText],
  }
  // The casts check nothing at run time, so these values are stored in the shape the service sent.
  // Amenities describe the unit and stay empty for a developer's project, while facilities are
  // taken from the project's entry.
  return {
    priceTypeCode: price?.type?.code,
    priceMax: price?.max,
    pricePerAreaFloor: price?.perArea?.floor as Values['pricePerAreaFloor'],
    pricePerAreaLand: price?.perArea?.land as Values['pricePerAreaLand'],
    projectMetaDataByType: entryOf(project) as Values['projectMetaDataByType'],
    amenities: mapAmenities(listing.unitDetails?.features, Boolean(facts.isDeveloperProject)),
    projectFacilities: mapProjectFacilities(entryOf(project)?.facilities),
    locationAddressFloor: location?.address?.floor,
    locationLevels: Object.entries(levels).flatMap(([levelName, [id, value = '']]) => (id ? {levelName, id, value} : [])),
    poiSchools: listing.pointOfInterest?.schools as NearbyPoi[] | undefined,
    listerType: listing.lister?.type,
    isFeaturedAgent: offerings?.isPropertySpecialistListing,
    offeringsIsPremium: offerings?.isPremium,
    offeringsIsPremiumProjectListing: offerings?.isPremiumProjectListing,
    offeringsIsPromotedListing: offerings?.isPromoted,
    offeringsIsBoosted: offerings?.isBoosted,
    offeringsIsTurbo: offerings?.isTurbo,
    offeringsTier: offerings?.tier,
  }
}

/**
 * Answers three questions from the price and the kind of offer. A sale with a price of 500000 can
 * be borrowed for; a rental at 2000 can't, yet has isLoanEligibilityAvailable set; an auction that
 * isn't for rent gets neither. Affordability is stricter, as it also depends on the profile and
 * leaves out commercial listings.
 */
function loanOf(facts: ListingFacts, buildProfile: BuildProfile): Values {
  // The facts call the price rawPrice, but getAffordabilityIsAvailable reads priceMin, hence the
  // new name that is passed along with them.
  const {isRent, isAuction, rawPrice: priceMin} = facts
  const canBorrow = !isRent && !isAuction && getPriceFromListing(priceMin) > 0
  return {
    isAffordabilityAvailable: getAffordabilityIsAvailable({...facts, priceMin}, buildProfile),
    isMortgageBreakdownAvailable: canBorrow,
    // Homes for rent tell in the same place when they are free.
    isLoanEligibilityAvailable: isRent || canBorrow,
  }
}
