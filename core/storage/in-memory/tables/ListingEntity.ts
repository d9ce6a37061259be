/*
 * Lays out one row of the `listings` table: a wide, flat record with plain columns for single
 * values and JSON columns for nested ones. The interfaces type what most of those JSON columns
 * hold, and `recordOf` turns the scheme into the class that the rest of the program reads and
 * writes. Those type arguments exist only at compile time, so JSON of another shape is not caught
 * by them. Columns wrapped in `optional` may have no value, and a reader has to allow for that.
 */
import type {SizeMap, Station} from '@/core/listing/ListingFacts'
import {boolean, json, number, optional, text} from '../../records/columns'
import {recordOf, tableScheme} from '../../records/StoredRecord'

/** A code of the back-end with its display text. */
export interface CodedText {
  code: string
  text: string
}

/**
 * Each field may be missing, and so may each part of `property`, so read step by step, as in
 * `property?.type?.text`. A month can be there without a year.
 */
export interface ProjectMetaData {
  projectId?: number
  legacyId?: number
  name?: string
  newProject?: boolean
  completionMonth?: number
  completionYear?: number
  categoryType?: {code: string}
  property?: {type?: CodedText; subType?: CodedText}
  tenure?: CodedText
}

/**
 * Room counts come as numbers or as strings, so convert them before comparing or adding: `'2' + 1`
 * gives '21'. The two prices carry text only and can't be sorted as amounts.
 */
export interface UnitType {
  bedroom?: number | string
  bathroom?: number | string
  priceType?: CodedText
  minPrice?: {text: string}
  maxPrice?: {text: string}
}

export interface ListingFeature {
  code: string
  description: string
}

export interface LocationLevel {
  levelName: string
  id: string
  value: string
}

/**
 * `min` is the number to calculate with. The unit may be missing, so don't compare two rates
 * before checking that both have the same `uom`.
 */
export interface PricePerArea {
  uom?: string
  min: number
  text: string
}

/**
 * The distances are in kilometres, whereas `PoiEntity` keeps its `walkingDistance` in metres: 0.45
 * here is 450 there. The three measures are optional one by one, so a distance may come without a
 * duration.
 */
export interface NearbyPoi {
  id: string
  name: string
  point: {lat: number; lon: number}
  walkingDistanceKm?: number
  walkingDurationMins?: number
  distanceKm?: number
}

export type ListingMediaType = 'image' | 'floor_plan' | 'video' | 'virtual_tour'

/**
 * Check `viewType` before using `url`: embed code handed to an image view is no address.
 */
export interface ListingMedia {
  id: number | string
  mediaType: ListingMediaType
  /** Address of a still picture or, for an "iframe", embed code. */
  url: string
  viewType: 'image' | 'iframe'
  caption?: string
  /**
   * JSON turns the key 800 into the string "800", and `resizeUrl[800]` still finds it, since
   * property names are strings in JavaScript. Either size may be missing even when the object is
   * there.
   */
  resizeUrl?: {800?: string; full?: string}
  thumb?: string
}

/**
 * The short form for the columns that hold media as bare entries, such as `videos`. It lacks
 * `viewType`, so an entry alone doesn't tell whether its `url` is an address or embed code.
 */
type MediaEntry = Pick<ListingMedia, 'id' | 'mediaType' | 'url'>

/**
 * The keys are the field names of `ListingEntity`, so renaming one affects its readers and writers
 * too. The flags are independent columns: nothing here keeps `isRent` and `isSale` from both being
 * true, or `priceMin` from exceeding `priceMax`. Region, district and area have columns with and
 * without the `location` prefix, and filling one set doesn't fill the other.
 */
const listingTableScheme = tableScheme('listings', {
  listingId: number(),
  listingTypeCode: text(),
  listingTypeText: text(),
  listingTitle: text(),
  localizedTitle: text(),
  localizedHeadline: text(),
  localizedDescription: text(),
  urlsListingMobile: text(),
  urlsListingDesktop: text(),
  /** The whole listing answer as JSON text. */
  rawString: text(),

  isRent: boolean(),
  isSale: boolean(),
  isAuction: boolean(),
  isCommercial: boolean(),
  isDeveloperProject: boolean(),
  isDeveloperUnitListing: boolean(),
  isCorporateListing: boolean(),
  isRoomRental: boolean(),
  isStudio: boolean(),
  isHdb: boolean(),
  isLand: boolean(),
  isLandOnly: boolean(),
  /** Null: reserved or not is not said. Undefined: the question does not arise. */
  isBumiLot: optional(json(value => value as boolean | null | undefined)),

  priceFormatted: text(),
  priceTypeText: text(),
  priceTypeCode: text(),
  priceMin: optional(number()),
  priceMax: optional(number()),
  propertyPrice: optional(number()),
  pricePerAreaFloor: optional(json<PricePerArea[]>()),
  pricePerAreaLand: optional(json<PricePerArea[]>()),
  /** The rate in per cent a year, 0 when no rate was found. */
  interestRate: number(),
  isAffordabilityAvailable: boolean(),
  isMortgageBreakdownAvailable: boolean(),
  isLoanEligibilityAvailable: boolean(),

  unitTypesJson: optional(json<UnitType[]>()),
  projectMetaDataByType: optional(json<ProjectMetaData>()),
  amenities: optional(json<ListingFeature[]>()),
  projectFacilities: optional(json<ListingFeature[]>()),

  locationAddressFormatted: text(),
  locationAddressMaskLocation: boolean(),
  locationAddressMaskUnitNumber: boolean(),
  locationAddressBlock: text(),
  locationAddressFloor: text(),
  locationAddressUnit: text(),
  locationStreet: text(),
  /** With a longitude of 0 as well, the listing has no place on the map. */
  locationPointLat: number(),
  locationPointLon: number(),
  locationRegionText: text(),
  locationDistrictId: text(),
  locationDistrictText: text(),
  locationAreaText: text(),
  locationHdbEstateCode: text(),
  locationHdbEstateText: text(),
  locationLevels: optional(json<LocationLevel[]>()),
  regionCode: text(),
  regionText: text(),
  districtCode: text(),
  districtText: text(),
  areaCode: text(),
  areaText: text(),
  mrtStations: optional(json<Station[]>()),
  /** Stations and schools as the listing answer names them. */
  poiMrtList: optional(json<Station[]>()),
  poiSchools: optional(json<NearbyPoi[]>()),

  unitDetailsBedroomsValue: optional(number()),
  unitDetailsBedroomsText: text(),
  unitDetailsBathroomsValue: optional(number()),
  unitDetailsExtraroomsValue: optional(number()),
  unitDetailsFloorSizeValue: optional(number()),
  unitDetailsHdbTypeCode: text(),
  unitDetailsRentalTypeCode: text(),
  unitDetailsRoomType: text(),
  unitDetailsMaxTenants: optional(number()),
  unitDetailsTenantGender: text(),
  unitDetailsAircon: text(),
  unitDetailsElectricityPhaseCode: text(),
  unitDetailsElectricitySupply: optional(number()),
  unitDetailsParkingLot: optional(number()),
  unitDetailsParkingFee: text(),
  /** The time in seconds, as is the time from which the listing is available. */
  unitDetailsTenantUtilTimestamp: optional(number()),
  unitDetailsFloorLevelCode: text(),
  unitDetailsFloorLevelDescription: text(),
  floorPosition: optional(number()),
  floorArea: optional(json<SizeMap>()),
  landArea: optional(json<SizeMap>()),
  listingAvailabilityTimestamp: optional(number()),

  mediaCover: text(),
  medias: optional(json<ListingMedia[]>()),
  listingImages: optional(json<MediaEntry[]>()),
  floorplans: optional(json<MediaEntry[]>()),
  videos: optional(json<MediaEntry[]>()),
  virtualTour: optional(json<MediaEntry[]>()),

  agentId: optional(number()),
  agentName: text(),
  agentPhoto: text(),
  agentPhone: text(),
  agentMobile: text(),
  agentLicense: text(),
  agentBadge: text(),
  agentAccountSubTypeCode: text(),
  agentShowProfile: boolean(),
  agencyLogo: text(),
  organizationName: text(),
  organizationLicense: text(),
  lineId: text(),
  listerType: text(),
  isAgentVerified: boolean(),
  isAgentBadgeVerified: boolean(),
  isFeaturedAgent: boolean(),

  verificationIsVerified: boolean(),
  offeringsIsPremium: boolean(),
  offeringsIsPremiumProjectListing: boolean(),
  offeringsIsPromotedListing: boolean(),
  offeringsIsBoosted: boolean(),
  offeringsIsTurbo: boolean(),
  /** The tier in the second app: 1 standard, 2 featured, 3 premium. */
  offeringsTier: optional(number()),
  listingPromptType: text(),
  listingPromptSource: text(),
})

/** A listing whose details page was opened; its id is the listing's id as text. */
export class ListingEntity extends recordOf(listingTableScheme) {}
