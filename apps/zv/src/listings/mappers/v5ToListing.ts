import {VerifiedTypes} from '@/core/constants/agent'
import {LISTING_TYPE_GROUP_HDB, ListingTypeCode} from '@/core/market-data/codes'
import type {Market} from '@/core/market-data/types'
import type {AgentRecord, ListingRecord, MrtStationEntry} from '../ListingRecord'
import {extractAvailability, extractIsLanded, extractIsLandOnly, extractPrettyPrice} from './listingFacts'
import {extractAreaMeasurement, extractDimension, v5ExtractPricePerArea} from './sizes'
import {isDeveloperProject, v5ExtractUnitTypes, withCode} from './unitTypes'
import type {V5Lister, V5Listing, V5Station} from './V5Listing'
import {extractAndReplaceViewType, v5ExtractCoverImageUrl, v5ExtractProjectListingMedia} from './v5Media'

/** Which level of the location hierarchy is a market's region, district and area. */
const locationLevels: Record<Market, {region: string; district: string; area?: string}> = {
  my: {region: '300', district: '600', area: '700'},
  sg: {region: '200', district: '500'},
  th: {region: '300', district: '500', area: '600'},
}

/** A listing of the newer services as a listing record. Throws when the answer lacks a part that every listing has. */
export function v5ToListing(listing: V5Listing, language: string, country: Market): ListingRecord {
  const {listingType, location, price, dates, offerings, lease} = listing
  const {address} = location
  const project = listing.project.metaByType[listing.project.type]
  const unit = listing.unitDetails ?? {}
  const {configuration, dimensions, lift, electricity} = unit
  const group = project?.property?.type?.code
  const type = project?.property?.subType
  const finish = unit.condition?.code ? unit.condition : unit.furnishing
  const floor = address.floor ? parseInt(address.floor, 10) : undefined
  const unitTypes = v5ExtractUnitTypes(listing)
  const agent = v5ExtractAgent(listing)

  return {
    id: listing.id,
    statusCode: listing.statusCode,
    typeCode: listingType.code,
    typeText: listingType.text,
    isSale: listingType.code === ListingTypeCode.Sale,
    isRent: listingType.code === ListingTypeCode.Rent,
    subTypeCode: listingType.subTypeCode,
    isDeveloperProject: isDeveloperProject(listingType.subTypeCode, unitTypes),
    isNewLaunch: project?.newProject ?? false,
    isVerified: Boolean(listing.verification?.isVerified),
    isCorporateListing: agent.account?.accountType?.toLowerCase() === 'corporate',
    isDeveloperUnitListing: agent.account?.accountType === 'CORPORATE' && agent.account.accountSubtype === 'DEVELOPER',
    accountSubTypeCode: agent.account?.accountSubtype?.toLowerCase(),
    auctionTimestamp: dates.auction?.timestamp,
    url: listing.urls.listing.desktop ?? '',
    mobileUrl: listing.urls.listing.mobile,

    localizedTitle: listing.title?.[language],
    localizedHeadline: listing.headlines[0].text,
    localizedDescription: listing.descriptions[0].text,
    fullAddress: address.formatted,
    streetName1: location.street,
    postalCode: address.postalCode,
    unit: address.unit,
    block: address.block,
    floor,
    floorPosition: floor,
    latitude: location.point?.lat,
    longitude: location.point?.lon,
    isMaskedLocation: address.maskLocation,
    maskUnit: address.maskUnit,
    ...mapLocationLevels(location.levels, country),
    hdbEstateCode: location.hdbEstate?.code,
    hdbEstateText: location.hdbEstate?.text,
    mrtStationList: stationsOf(listing.pointOfInterest?.mrt),

    propertyId: project?.legacyId,
    projectId: project?.projectId == null ? undefined : String(project.projectId),
    propertyName: project?.name,
    propertyTypeCode: type?.code,
    propertyTypeText: type?.text,
    propertyTypeGroup: group,
    isHdb: group === LISTING_TYPE_GROUP_HDB,
    isCommercial: isCommercial(listing),
    isLanded: extractIsLanded(group),
    isLandOnly: extractIsLandOnly(group, type?.code),
    propertyDeveloper: project?.developer,
    propertyTenure: project?.tenure?.text,
    propertyTenureCode: project?.tenure?.code,
    propertyTopYear: project?.completionYear,
    propertyTopMonth: project?.completionMonth,
    totalUnits: project?.totalUnits,
    propertyAmenities: withCode(project?.facilities),
    propertyFeatures: withCode(unit.features),
    unitTypes,
    projectListingMedia: v5ExtractProjectListingMedia(listing.media),
    coverImageUrl: v5ExtractCoverImageUrl(listing.media),

    bedsCount: configuration?.bedrooms?.value,
    bedsText: configuration?.bedrooms?.text,
    bathsCount: configuration?.bathrooms?.value,
    extraBedCount: configuration?.extrarooms?.value,
    floorArea: extractDimension(dimensions?.floor?.size, price.perArea?.floor),
    landArea: extractDimension(dimensions?.land?.size, price.perArea?.land),
    floorSizeDimension: extractAreaMeasurement(dimensions?.floor),
    landAreaDimension: extractAreaMeasurement(dimensions?.land),
    furnishingCode: finish?.code,
    furnishingText: finish?.description,
    floorLevelCode: unit.floorLevel?.code,
    floorLevelText: unit.floorLevel?.description,
    hdbTypeCode: unit.hdbType?.code,
    titleType: unit.titleType?.code,
    isBumiLot: unit.isBumiLot,
    tenantedUntilDate: unit.tenancy?.tenantedUntilDate?.timestamp,
    leaseTermText: lease?.text,
    leaseRemaining: lease?.remaining,
    electricitySupply: electricity?.supply == null ? undefined : String(electricity.supply),
    electricityPhase: electricity?.phase?.code == null ? undefined : Number(electricity.phase.code),
    parkingSpaces: unit.parkingSpots,
    parkingFee: unit.parkingFee,
    ramp: unit.ramp,
    highCeiling: unit.isHighCeiling,
    floorLoading: unit.floorLoadingCategory?.description,
    liftCargo: lift?.cargo,
    liftPassenger: lift?.totalPassenger,
    liftCapacity: lift?.capacity,
    aircon: unit.centralAircon ? 'INC' : undefined,
    directionCode: unit.direction?.code,
    roomType: unit.roomType?.code,
    rentalType: unit.rentalType?.code,
    cookingType: unit.cookingType?.code,
    tenantGender: unit.tenantGender,
    maxTenants: unit.maxTenants,
    ownerStays: unit.ownerStays,
    wifiIncluded: unit.wifiIncluded,
    utilitiesIncluded: unit.utilitiesIncluded,
    visitorsAllowed: unit.visitorsAllowed,
    petFriendly: unit.petFriendly,
    isDiversityFriendly: unit.tenantEligibility,

    rawPrice: price.min == null ? undefined : String(price.min),
    prettyPrice: extractPrettyPrice(price.formatted, price.type?.text),
    priceType: price.type?.text,
    currency: price.currency,
    pricePerArea: v5ExtractPricePerArea(price.perArea),
    maintenanceFee: price.maintenanceFee == null ? undefined : String(price.maintenanceFee),
    availability: extractAvailability(listingType.code, dates.available?.timestamp),
    lastPosted: dates.lastPosted?.timestamp,
    firstPosted: dates.firstPosted?.timestamp,

    agent,
    faInfo: {isFeaturedAgent: offerings.isPropertySpecialistListing ?? false},
  }
}

export function isCommercial({project}: V5Listing) {
  return project.metaByType[project.type]?.categoryType?.code === 'C'
}

export function mapLocationLevels(levels: V5Listing['location']['levels'] = [], country: Market) {
  const at = (level?: string) => levels.findLast(entry => entry.level === level)
  const [region, district, area] = [locationLevels[country].region, locationLevels[country].district, locationLevels[country].area].map(at)
  return {
    regionCode: region?.id,
    regionText: region?.value,
    districtCode: district?.id,
    districtText: district?.value,
    areaCode: area?.id,
    areaText: area?.value,
  }
}

/** Distances count in whole kilometres. */
export function stationsOf(list?: V5Station[] | null): MrtStationEntry[] {
  return (list ?? []).map(station => ({...station, distanceKm: parseInt(String(station.distanceKm), 10)}))
}

function v5ExtractAgent({lister, organization, media}: V5Listing): AgentRecord {
  const entry = lister?.metaByType[lister.type]
  const contact = (type: string) => entry?.contacts?.findLast(contacts => contacts.type === type)?.value
  const photoUrl = extractAndReplaceViewType(media?.agent, 'V120B')
  return {
    id: entry?.id,
    name: entry?.name,
    mobileNumber: contact('mobile'),
    lineId: contact('lineId'),
    photoUrl,
    agentPhotoUrl: photoUrl,
    agencyId: organization?.id,
    agencyName: organization?.name,
    agencyLogo: extractAndReplaceViewType(media?.agencyLogos, 'V120'),
    developerLogo: extractAndReplaceViewType(media?.developerLogos, 'V120'),
    shouldShowAgentProfile: entry?.showProfile ?? false,
    licenseNumber: entry?.license,
    alternativeCeaRegistrationNo: lister?.metaByType.agent?.alternativeLicense,
    ceaLicenseNumber: organization?.license,
    agencyLicenseId: organization?.licenseId,
    badge: entry?.badges?.academy,
    entitlements: entry?.entitlements,
    verified: isVerifiedAgent(entry?.badges?.verification?.code),
    isVerified: entry?.isVerified ?? false,
    account: entry && accountOf(entry),
  }
}

/** Some answers name the account's kind by code. */
function accountOf({id, account}: V5Lister) {
  if (!account?.code) return account ?? undefined
  return {accountRuleCode: '', accountType: account.code, accountSubtype: account.subTypeCode, agentId: String(id ?? '')}
}

export function isVerifiedAgent(badgeCode?: string) {
  return badgeCode === VerifiedTypes.VerifiedAgent
}
