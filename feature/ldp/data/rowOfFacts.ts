/*
 * Lays out the facts of a listing as columns of its row. Cards and full answers both pass through
 * here, so a page can draw the loose row of a card and later the stored one in the same way. A
 * fact that the input lacks comes out as undefined, which is how a card's row stays partial. The
 * gallery is worked out once, and the lists by kind are cut from it.
 */
import {isRoomRental, isStudio} from '@/core/listing/kind'
import type {AnyListing} from '@/core/listing/ListingFacts'
import type {ListingEntity, ListingMediaType} from '@/core/storage/in-memory/tables/ListingEntity'
import type {Fields} from '@/core/storage/records/StoredRecord'
import {mediasOf} from './mediasOf'

export type Values = Fields<ListingEntity>

/** Where a listing's row keeps its facts. A result's card knows some of them, the service's answer all. */
export function rowOfFacts(listing: AnyListing & {id: number | string}): Values {
  // A listing may come without an agent; all the columns taken from the agent are then undefined.
  const {agent, rawPrice, prettyPrice, priceType, coverImageUrl} = listing
  // No price is undefined here, not 0 as in getPriceFromListing: '500000' gives 500000, while '0',
  // a missing price and 'on request' (NaN) all give undefined.
  const price = Number(rawPrice) || undefined
  const medias = mediasOf(listing)
  // Picks the pages of one kind in gallery order and keeps three of their fields; the empty array
  // makes flatMap skip the rest. The url is the one that mediasOf chose, so for a video it can be
  // the address of a still.
  const entries = (kind: ListingMediaType) => medias.flatMap(({id, mediaType, url}) => (mediaType === kind ? {id, mediaType, url} : []))
  // Several facts fill two columns, such as localizedTitle, the price, regionText, districtCode
  // and the agent's mobileNumber, so a change to one of a pair has to reach the other. The
  // priceTypeText is emptied when it equals the formatted price: if both say 'Negotiable', only
  // priceFormatted keeps the word. In unitTypesJson, a unit's priceType becomes the code of a pair
  // whose text is priceTypeText. The id becomes a number in listingId, '123' giving 123; the row's
  // own id isn't among these values and is set by whoever creates the row.
  return {
    listingId: Number(listing.id),
    listingTypeCode: listing.typeCode,
    listingTypeText: listing.typeText,
    listingTitle: listing.localizedTitle,
    localizedTitle: listing.localizedTitle,
    localizedHeadline: listing.localizedHeadline,
    localizedDescription: listing.localizedDescription,
    urlsListingMobile: listing.mobileUrl,
    urlsListingDesktop: listing.url,

    isRent: listing.isRent,
    isSale: listing.isSale,
    isAuction: listing.isAuction,
    isCommercial: listing.isCommercial,
    isDeveloperProject: listing.isDeveloperProject,
    isDeveloperUnitListing: listing.isDeveloperUnitListing,
    isCorporateListing: listing.isCorporateListing,
    isRoomRental: isRoomRental(listing),
    isStudio: isStudio(listing),
    isHdb: listing.isHdb,
    isLand: listing.isLanded,
    isLandOnly: listing.isLandOnly,
    isBumiLot: listing.isBumiLot,
    verificationIsVerified: listing.isVerified,

    priceFormatted: prettyPrice,
    priceTypeText: prettyPrice === priceType ? '' : priceType,
    priceMin: price,
    propertyPrice: price,

    unitTypesJson: listing.unitTypes?.map(
      ({bedroom, bathroom, priceType: code = '', priceTypeText = '', minPrice = '', maxPrice = ''}) => ({
        bedroom,
        bathroom,
        priceType: {code, text: priceTypeText},
        minPrice: {text: minPrice},
        maxPrice: {text: maxPrice},
      }),
    ),

    locationAddressFormatted: listing.fullAddress,
    locationAddressMaskLocation: listing.isMaskedLocation,
    locationAddressMaskUnitNumber: listing.maskUnit,
    locationAddressBlock: listing.block,
    locationAddressUnit: listing.unit,
    floorPosition: listing.floorPosition,
    locationStreet: listing.streetName1,
    locationPointLat: listing.latitude,
    locationPointLon: listing.longitude,
    regionCode: listing.regionCode,
    regionText: listing.regionText,
    districtCode: listing.districtCode,
    districtText: listing.districtText,
    areaCode: listing.areaCode,
    areaText: listing.areaText,
    locationRegionText: listing.regionText,
    locationDistrictId: listing.districtCode,
    locationDistrictText: listing.districtText,
    locationAreaText: listing.areaText,
    locationHdbEstateCode: listing.hdbEstateCode,
    locationHdbEstateText: listing.hdbEstateText,
    poiMrtList: listing.mrtStationList,

    unitDetailsBedroomsValue: listing.bedsCount,
    unitDetailsBedroomsText: listing.bedsText,
    unitDetailsBathroomsValue: listing.bathsCount,
    unitDetailsExtraroomsValue: listing.extraBedCount,
    unitDetailsHdbTypeCode: listing.hdbTypeCode,
    unitDetailsRentalTypeCode: listing.rentalType,
    unitDetailsRoomType: listing.roomType,
    unitDetailsMaxTenants: listing.maxTenants,
    unitDetailsTenantGender: listing.tenantGender,
    unitDetailsAircon: listing.aircon,
    unitDetailsElectricityPhaseCode: textOf(listing.electricityPhase),
    unitDetailsElectricitySupply: Number(listing.electricitySupply) || undefined,
    unitDetailsParkingLot: listing.parkingSpaces,
    unitDetailsParkingFee: textOf(listing.parkingFee),
    unitDetailsTenantUtilTimestamp: listing.tenantedUntilDate,
    unitDetailsFloorLevelCode: listing.floorLevelCode,
    unitDetailsFloorLevelDescription: listing.floorLevelText,
    floorArea: listing.floorArea,
    landArea: listing.landArea,
    listingAvailabilityTimestamp: listing.availability,

    mediaCover: coverImageUrl,
    medias,
    listingImages: entries('image'),
    floorplans: entries('floor_plan'),
    videos: entries('video'),
    virtualTour: entries('virtual_tour'),

    agentId: agent?.id,
    agentName: agent?.name,
    agentPhoto: agent?.photoUrl,
    agentPhone: agent?.mobileNumber,
    agentMobile: agent?.mobileNumber,
    lineId: agent?.lineId,
    agentLicense: agent?.licenseNumber,
    agentBadge: agent?.badge as string | undefined,
    agentAccountSubTypeCode: agent?.account?.accountSubtype,
    agentShowProfile: agent?.shouldShowAgentProfile,
    agencyLogo: agent?.agencyLogo,
    organizationName: agent?.agencyName,
    organizationLicense: agent?.ceaLicenseNumber,
    isAgentVerified: agent?.isVerified,
    isAgentBadgeVerified: agent?.verified,
  }
}

/**
 * Numbers are stored as text, 3 as '3'. An empty text and 0 become undefined, just like a value
 * that wasn't given.
 */
const textOf = (value?: string | number) => (value ? String(value) : undefined)
