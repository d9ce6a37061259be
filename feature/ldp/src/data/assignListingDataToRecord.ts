import type {ListingPrompt} from '@/core/api/listing-feedback/ListingPromptApi'
import {BuildProfile} from '@/core/config/BuildProfile'
import type {Locale} from '@/core/config/markets'
import {VerifiedTypes} from '@/core/constants/agent'
import {
  BEDROOMS_STUDIO,
  LISTING_TYPE_GROUP_HDB,
  LISTING_TYPE_GROUP_LAND,
  LISTING_TYPE_LAND_ONLY,
  LISTING_TYPE_LANDED_LIST,
  ListingTypeCode,
  StatusCode,
  SubTypeCodes,
} from '@/core/market-data/codes'
import type {CodedText, ListingEntity, ListingMedia, NearbyPoi} from '@/core/storage/app/tables/ListingEntity'
import type {Draft, Fields} from '@/core/storage/records/StoredRecord'
import {
  getAffordabilityIsAvailable,
  getAvailabilityTimestamp,
  getPriceFromListing,
  mapAmenities,
  mapAreaDimension,
  mapLocationLevels,
  mapProjectFacilities,
} from './fieldMappers'
import {type AnswerCode, type AnswerUnitType, entryOf, type ListingAnswer} from './ListingAnswer'
import {mapMrtLines, stationsOf} from './mapMrtLines'
import {extractAndReplaceViewType, extractCoverImageUrl, getGalleryMedia, getTransformMedias} from './media'

export interface ListingData {
  listing: ListingAnswer
  /** Per cent a year; undefined while nobody could tell. */
  interestRate?: number
  prompts?: ListingPrompt[]
  buildProfile: BuildProfile
  language: Locale
}

type Values = Fields<ListingEntity>

/** Writes all that the services tell of a listing into its row. */
export function assignListingDataToRecord(row: Draft<ListingEntity>, data: ListingData) {
  const kind = kindOf(data)
  row.assign({
    ...kind,
    ...textsOf(data),
    ...priceOf(data, kind),
    ...projectOf(data, kind),
    ...locationOf(data),
    ...unitOf(data),
    ...mediaOf(data),
    ...listerOf(data),
    ...offeringsOf(data),
    rawString: JSON.stringify(data.listing),
  })
}

function kindOf({listing, buildProfile}: ListingData) {
  const {code, text, subTypeCode} = listing.listingType ?? {}
  const project = entryOf(listing.project)
  const group = project?.property?.type?.code ?? ''
  const isSingapore = buildProfile === BuildProfile.Singapore
  const isRent = code === ListingTypeCode.Rent
  return {
    listingId: Number(listing.id),
    listingTypeCode: code,
    listingTypeText: text,
    isRent,
    isSale: code === ListingTypeCode.Sale,
    isAuction: subTypeCode === SubTypeCodes.Auction,
    isCommercial: project?.categoryType?.code === 'C',
    isDeveloperProject: subTypeCode === SubTypeCodes.Project && unitTypesOf(listing).length > 0,
    isRoomRental: isRent && listing.unitDetails?.rentalType?.code === 'ROOM',
    isStudio: listing.unitDetails?.configuration?.bedrooms?.value === BEDROOMS_STUDIO,
    isHdb: group === LISTING_TYPE_GROUP_HDB,
    isLand: isSingapore ? group === LISTING_TYPE_GROUP_LAND : LISTING_TYPE_LANDED_LIST.includes(group),
    isLandOnly: isSingapore ? project?.property?.subType?.code === LISTING_TYPE_LAND_ONLY : group === LISTING_TYPE_GROUP_LAND,
  }
}

type Kind = ReturnType<typeof kindOf>

function textsOf({listing, language}: ListingData): Values {
  const title = listing.title?.[language] ?? listing.title?.en
  return {
    listingTitle: title,
    localizedTitle: title,
    localizedHeadline: listing.headlines?.[0]?.text,
    localizedDescription: listing.descriptions?.[0]?.text,
    urlsListingMobile: listing.urls?.listing?.mobile,
    urlsListingDesktop: listing.urls?.listing?.desktop,
  }
}

function priceOf({listing: {price}, interestRate, buildProfile}: ListingData, {isRent, isAuction, isCommercial}: Kind): Values {
  const amount = getPriceFromListing(price?.min)
  const canBorrow = !isRent && !isAuction && amount > 0
  return {
    // Without a price its type is all there is to say, such as "Price on request".
    priceFormatted: price?.formatted || price?.type?.text,
    priceTypeText: price?.formatted ? price.type?.text : undefined,
    priceTypeCode: price?.type?.code,
    priceMin: amount || undefined,
    priceMax: price?.max,
    propertyPrice: amount || undefined,
    pricePerAreaFloor: price?.perArea?.floor as Values['pricePerAreaFloor'],
    pricePerAreaLand: price?.perArea?.land as Values['pricePerAreaLand'],
    interestRate,
    isAffordabilityAvailable: getAffordabilityIsAvailable({priceMin: amount, isRent, isAuction, isCommercial}, buildProfile),
    isMortgageBreakdownAvailable: canBorrow,
    // Homes for rent tell in the same place when they are free.
    isLoanEligibilityAvailable: isRent || canBorrow,
  }
}

function projectOf({listing}: ListingData, {isDeveloperProject}: Kind): Values {
  const project = entryOf(listing.project)
  return {
    unitTypesJson: unitTypesOf(listing).map(({configuration, priceType, minPrice, maxPrice}) => ({
      bedroom: configuration?.bedrooms?.value,
      bathroom: configuration?.bathrooms?.value,
      priceType: codedText(priceType),
      minPrice: {text: minPrice?.text ?? ''},
      maxPrice: {text: maxPrice?.text ?? ''},
    })),
    projectMetaDataByType: project as Values['projectMetaDataByType'],
    amenities: mapAmenities(listing.unitDetails?.features, isDeveloperProject),
    projectFacilities: mapProjectFacilities(project?.facilities),
  }
}

const unitTypesOf = ({unitTypes}: ListingAnswer): AnswerUnitType[] =>
  (unitTypes ?? []).filter(({statusCode}) => statusCode === StatusCode.Act)

const codedText = ({code = '', text = ''}: AnswerCode = {}): CodedText => ({code, text})

function locationOf({listing: {location, pointOfInterest}, buildProfile}: ListingData): Values {
  const {address, point, hdbEstate} = location ?? {}
  const levels = mapLocationLevels(location?.levels, buildProfile)
  return {
    ...levels,
    locationAddressFormatted: address?.formatted,
    locationAddressMaskLocation: address?.maskLocation,
    locationAddressMaskUnitNumber: address?.maskUnit,
    locationAddressBlock: address?.block,
    locationAddressFloor: address?.floor,
    locationAddressUnit: address?.unit,
    floorPosition: address?.floor ? parseInt(address.floor, 10) : undefined,
    locationStreet: location?.street,
    locationPointLat: point?.lat,
    locationPointLon: point?.lon,
    locationRegionText: levels.regionText,
    locationDistrictId: levels.districtCode,
    locationDistrictText: levels.districtText,
    locationAreaText: levels.areaText,
    locationHdbEstateCode: hdbEstate?.code,
    locationHdbEstateText: hdbEstate?.text,
    mrtStations: mapMrtLines(pointOfInterest?.mrt, buildProfile),
    poiMrtList: stationsOf(pointOfInterest?.mrt),
    poiSchools: pointOfInterest?.schools as NearbyPoi[] | undefined,
  }
}

function unitOf({listing, buildProfile}: ListingData): Values {
  const unit = listing.unitDetails ?? {}
  const {configuration, dimensions, electricity, floorLevel} = unit
  const perArea = listing.price?.perArea
  const floorArea = mapAreaDimension(dimensions?.floor?.size, perArea?.floor)
  return {
    unitDetailsBedroomsValue: configuration?.bedrooms?.value,
    unitDetailsBedroomsText: configuration?.bedrooms?.text,
    unitDetailsBathroomsValue: configuration?.bathrooms?.value,
    unitDetailsExtraroomsValue: configuration?.extrarooms?.value,
    unitDetailsFloorSizeValue: floorArea?.[buildProfile === BuildProfile.Thailand ? 'sqm' : 'sqft']?.area,
    floorArea,
    landArea: mapAreaDimension(dimensions?.land?.size, perArea?.land),
    unitDetailsHdbTypeCode: unit.hdbType?.code,
    unitDetailsRentalTypeCode: unit.rentalType?.code,
    unitDetailsRoomType: unit.roomType?.code,
    unitDetailsMaxTenants: unit.maxTenants,
    unitDetailsTenantGender: unit.tenantGender,
    unitDetailsAircon: unit.centralAircon == null ? undefined : unit.centralAircon ? 'INC' : 'EXC',
    unitDetailsElectricityPhaseCode: electricity?.phase?.code as string | undefined,
    unitDetailsElectricitySupply: electricity?.supply as number | undefined,
    unitDetailsParkingLot: unit.parkingSpots,
    unitDetailsParkingFee: unit.parkingFee as string | undefined,
    unitDetailsTenantUtilTimestamp: unit.tenancy?.tenantedUntilDate?.timestamp,
    unitDetailsFloorLevelCode: floorLevel?.code,
    unitDetailsFloorLevelDescription: floorLevel?.description,
    isBumiLot: unit.isBumiLot,
    listingAvailabilityTimestamp: getAvailabilityTimestamp(listing),
  }
}

const entryOfMedia = ({id, mediaType, url}: ListingMedia) => ({id, mediaType, url})

function mediaOf({listing, buildProfile}: ListingData): Values {
  const medias = getGalleryMedia(listing, buildProfile)
  return {
    mediaCover: extractCoverImageUrl(listing.media ?? {}, buildProfile),
    medias: getTransformMedias({medias}),
    listingImages: medias.image.map(entryOfMedia),
    floorplans: medias.floor_plan.map(entryOfMedia),
    videos: medias.video.map(entryOfMedia),
    virtualTour: medias.virtual_tour.map(entryOfMedia),
  }
}

function listerOf({listing: {lister, organization, media}, buildProfile}: ListingData): Values {
  const agent = entryOf(lister)
  const {accountType, accountSubtype} = agent?.account ?? {}
  const contact = (type: string) => agent?.contacts?.findLast(entry => entry.type === type)?.value
  return {
    listerType: lister?.type,
    agentId: agent?.id,
    agentName: agent?.name,
    agentPhoto: extractAndReplaceViewType({medias: media?.agent, viewType: 'V120B', buildProfile}),
    agentPhone: contact('mobile'),
    agentMobile: contact('mobile'),
    lineId: contact('lineId'),
    agentLicense: agent?.license,
    agentBadge: agent?.badges?.academy as string | undefined,
    agentAccountSubTypeCode: accountSubtype,
    agentShowProfile: agent?.showProfile,
    agencyLogo: extractAndReplaceViewType({medias: media?.agencyLogos, viewType: 'V120', buildProfile}),
    organizationName: organization?.name,
    organizationLicense: organization?.license,
    isAgentVerified: agent?.isVerified,
    isAgentBadgeVerified: agent?.badges?.verification?.code === VerifiedTypes.VerifiedAgent,
    isCorporateListing: accountType?.toLowerCase() === 'corporate',
    isDeveloperUnitListing: accountType === 'CORPORATE' && accountSubtype === 'DEVELOPER',
  }
}

function offeringsOf({listing: {offerings, verification}, prompts}: ListingData): Values {
  return {
    verificationIsVerified: verification?.isVerified,
    isFeaturedAgent: offerings?.isPropertySpecialistListing,
    offeringsIsPremium: offerings?.isPremium,
    offeringsIsPremiumProjectListing: offerings?.isPremiumProjectListing,
    offeringsIsPromotedListing: offerings?.isPromoted,
    offeringsIsBoosted: offerings?.isBoosted,
    offeringsIsTurbo: offerings?.isTurbo,
    offeringsTier: offerings?.tier,
    listingPromptType: prompts?.[0]?.type,
    listingPromptSource: prompts?.[0]?.source,
  }
}
