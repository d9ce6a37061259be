/*
 * Turns one raw listing answer into the flat record of facts. Nulls are removed first, then the
 * values that several facts share are worked out: market, kind, project, agent and unit types. The
 * record is put together from these and from helpers for place, media, areas and prices, and
 * passes through `plainTexts` as the last step. The raw answer stays in use for the two facts in
 * which null has a meaning.
 */
import {marketOf, type BuildProfile} from '@/core/config/BuildProfile'
import {sidesOf, sizesOf} from './areas'
import {kindOf} from './kind'
import {isCorporate, isDeveloper, listerOf} from './lister'
import {entryOf, type ListingAnswer} from './ListingAnswer'
import type {ListingFacts} from './ListingFacts'
import {coverOf, firstPicture, mediaOf} from './media'
import {placeOf} from './place'
import {plainTexts} from './plainTexts'
import {pricePerAreaOf, priceTextOf} from './prices'
import {stationsOf} from './stations'
import {unitFactsOf} from './unit'
import {unitTypesOf, withCode} from './unitTypes'
import {withoutNulls} from './withoutNulls'

export interface Reader {
  buildProfile: BuildProfile
  /** The language of the texts that come in several. */
  language: string
}

/** What a listing's answer tells, part by part. Nothing else reads these parts: cards, pages and pins take the facts. */
export function readListing(answer: ListingAnswer, {buildProfile, language}: Reader): ListingFacts {
  // The helpers rely on this step: defaults such as `projectFloorPlans = []` in `mediaOf` apply to
  // undefined only, and spreading a null list would throw.
  const listing = withoutNulls(answer)
  const {location, price, dates, urls, title} = listing
  const address = location?.address ?? {}
  // Profiles can share a market: 'kvt' reads places by the same levels as 'my'.
  const market = marketOf(buildProfile)
  const kind = kindOf(listing, market)
  const project = entryOf(listing.project) ?? {}
  const type = project.property?.subType
  const unit = listing.unitDetails ?? {}
  const lease = listing.lease ?? {}
  const {configuration, dimensions} = unit
  // `parseInt` keeps the leading digits, so '12A' gives 12; a missing or empty floor stays
  // undefined.
  const floor = address.floor ? parseInt(address.floor, 10) : undefined
  // Needed before the record, since the developer, corporate and account subtype facts are read
  // from its account.
  const agent = listerOf(listing, buildProfile)
  // The same list serves as a fact and as the guide for floor plans, so a type left out here gets
  // no plans either. When it is empty, `unitTypeFloorPlanMedia` is undefined.
  const unitTypes = unitTypesOf(listing.unitTypes, language)

  // `plainTexts` unescapes strings at the top level only; the names inside `agent` were already
  // done by `listerOf`. `subTypeCode` must stay below `...kind` to win over a field of that name.
  // The closing `satisfies` demands a key for each fact, even an optional one, which is why
  // `auctionDay` is written out as undefined.
  return plainTexts({
    id: listing.id,
    statusCode: listing.statusCode,
    ...kind,
    // Two nulls speak: it is no project, and nobody has said whether it is a Bumi lot.
    subTypeCode: answer.listingType?.subTypeCode,
    isDeveloperUnitListing: isDeveloper(agent.account),
    isCorporateListing: isCorporate(agent.account),
    accountSubTypeCode: agent.account?.accountSubtype?.toLowerCase(),
    isVerified: Boolean(listing.verification?.isVerified),
    url: urls?.listing?.desktop ?? '',
    mobileUrl: urls?.listing?.mobile,

    localizedTitle: title?.[language] ?? title?.en,
    localizedHeadline: listing.headlines?.[0]?.text,
    localizedDescription: listing.descriptions?.[0]?.text,
    fullAddress: address.formatted,
    streetName1: location?.street,
    postalCode: address.postalCode,
    unit: address.unit,
    block: address.block,
    floor,
    floorPosition: floor,
    latitude: location?.point?.lat,
    longitude: location?.point?.lon,
    isMaskedLocation: address.maskLocation,
    maskUnit: address.maskUnit,
    ...placeOf(location?.levels, market),
    hdbEstateCode: location?.hdbEstate?.code,
    hdbEstateText: location?.hdbEstate?.text,
    mrtStationList: stationsOf(listing.pointOfInterest?.mrt),

    propertyId: project.legacyId,
    projectId: textOf(project.projectId),
    propertyName: project.name,
    propertyTypeCode: type?.code,
    propertyTypeText: type?.text,
    propertyTypeGroup: project.property?.type?.code,
    propertyDeveloper: project.developer,
    propertyTenure: project.tenure?.text,
    propertyTenureCode: project.tenure?.code,
    propertyTopYear: project.completionYear,
    propertyTopMonth: project.completionMonth,
    totalUnits: project.totalUnits,
    propertyAmenities: withCode(project.facilities),
    propertyFeatures: withCode(unit.features),
    unitTypes,
    projectListingMedia: mediaOf(listing.media, buildProfile, unitTypes),
    coverImageUrl: coverOf(listing.media, buildProfile),
    projectLogo: firstPicture(listing.media?.projectLogos, 'V150', buildProfile),

    bedsCount: configuration?.bedrooms?.value,
    bedsText: configuration?.bedrooms?.text,
    bathsCount: configuration?.bathrooms?.value,
    extraBedCount: configuration?.extrarooms?.value,
    floorArea: sizesOf(dimensions?.floor?.size, price?.perArea?.floor),
    landArea: sizesOf(dimensions?.land?.size, price?.perArea?.land),
    floorSizeDimension: sidesOf(dimensions?.floor),
    landAreaDimension: sidesOf(dimensions?.land),
    isBumiLot: answer.unitDetails?.isBumiLot,
    leaseTermText: lease.text,
    leaseRemaining: lease.remaining,
    ...unitFactsOf(unit),

    rawPrice: textOf(price?.min),
    prettyPrice: priceTextOf(price?.formatted, price?.type?.text),
    priceType: price?.type?.text,
    currency: price?.currency,
    pricePerArea: pricePerAreaOf(price?.perArea),
    maintenanceFee: textOf(price?.maintenanceFee),

    auctionTimestamp: dates?.auction?.timestamp,
    auctionDay: undefined,
    tenantedUntilDate: unit.tenancy?.tenantedUntilDate?.timestamp,
    availability: kind.isRent ? dates?.available?.timestamp : null,
    lastPosted: dates?.lastPosted?.timestamp,
    firstPosted: dates?.firstPosted?.timestamp,

    agent,
  } satisfies Record<keyof ListingFacts, unknown>)
}

/**
 * The loose comparison catches null and undefined but not zero, so a fee of 0 becomes '0' instead
 * of vanishing.
 */
const textOf = (value?: string | number | null) => (value == null ? undefined : String(value))
