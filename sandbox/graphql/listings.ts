import {placesOf} from '../data/places.ts'
import type {Listing} from '../data/types.ts'
import {type Asker, ServiceRefusal} from './Asker.ts'
import {listingRecord} from './listingRecord.ts'
import {type ListingSearch, searched} from './listingSearch.ts'
import {channelOf} from './offer.ts'
import {developers} from './organisations.ts'
import {namesAround, placesById} from './places.ts'
import {stationInfoOf} from './suggestions.ts'
import type {Topic} from './Topic.ts'

const PAGE_SIZE = 20

interface Asked extends ListingSearch {
  pageToken?: string | null
  pageSize?: number | null
  isIncludeListingSummary?: boolean
}

/** How many there are of each, the most first. */
function counted<Value>(list: Value[], keyOf: (value: Value) => string | undefined): [string, number][] {
  const counts = new Map<string, number>()
  for (const key of list.map(keyOf)) if (key) counts.set(key, (counts.get(key) ?? 0) + 1)
  return [...counts].toSorted(([, a], [, b]) => b - a)
}

function summaryOf(homes: Listing[], asker: Asker) {
  return {
    propertyTypes: counted(homes, home => listingRecord(home, asker).propertyType).map(([value, count]) => ({value, count})),
    locations: counted(homes, ({project}) => {
      const {level1, level2} = namesAround(project)
      return `${level2}|${level1}`
    }).map(([names, count]) => {
      const [title, subtitle] = names.split('|')
      return {type: 'level2', title, subtitle, label: `${title}, ${subtitle}`, count}
    }),
    totalCount: homes.length,
  }
}

/** The states that some homes are in. */
const statesOf = (homes: Listing[]) =>
  placesOf.my.regions
    .filter(({districts}) => homes.some(({project}) => districts.some(({code}) => code === project.district)))
    .map(({code, name}) => ({id: code, type: 'location', resolution: 'Level_1', title: name.en}))

function ascListings({pageToken, pageSize: size, isIncludeListingSummary, ...asked}: Asked, asker: Asker) {
  const homes = asker.world.markets.my.listings
  const found = searched(homes, asked)
  // The token is the number of a page.
  const page = Number(pageToken ?? 1)
  if (!Number.isSafeInteger(page) || page < 1) throw new ServiceRefusal(400, `"${pageToken}" is no page`)
  const pageSize = size ?? PAGE_SIZE
  const end = page * pageSize
  const summary = (channel: string) => () =>
    summaryOf(
      found.filter(home => channelOf(home).replace('new', 'sale') === channel),
      asker,
    )
  const placeIds = [asked.placeIds, asked.nanoIds].flatMap(ids => ids ?? [])
  return {
    items: () => found.slice(end - pageSize, end).map(home => listingRecord(home, asker)),
    totalCount: found.length,
    nextPageToken: end < found.length ? String(page + 1) : null,
    searchToken: `search-${found.length}`,
    multilanguagePlaces: placeIds.flatMap(id => {
      const place = placesById.get(id)
      return place ? {...place, enGB: place.names} : []
    }),
    poiSuggestions: placesOf.my.stations
      .filter(({poiId}) => asked.poiIds?.includes(poiId))
      .map(station => ({id: station.poiId, type: 'transportationStation', additionalInfo: stationInfoOf(station)})),
    developerSuggestion: developers.find(({id}) => id === asked.developerId),
    listingSummary: isIncludeListingSummary
      ? {sale: summary('sale'), rent: summary('rent'), new: () => ({locations: statesOf(found)})}
      : null,
  }
}

function ascListing({id}: {id: string}, asker: Asker) {
  const home = asker.world.listing(Number(id))
  if (home?.market !== 'my') throw new ServiceRefusal(404, 'Listing not found')
  return listingRecord(home, asker)
}

/** Homes: the search and each by its id. */
export const listings: Topic = {
  types: `
    type Media { url: String, urlTemplate: String, thumbnailUrl: String }
    type FormattedTitle { actual: String, preview: String }
    type ListingPrice {
      type: String, currency: String, label: String, symbol: String, min: Float, max: Float, unifiedType: String
      minPricePerSizeUnitByBuiltUp: Float, maxPricePerSizeUnitByBuiltUp: Float
    }
    type ListingAddress { formattedAddress: String, lat: Float, lng: Float, hideMarker: Boolean, locality: String }
    type Image360 { roomType: String, url: String }
    type Electricity { phase: String, supply: String }
    type Lift { cargo: Int, totalPassenger: Int, capacity: Int }
    "A text or a number."
    scalar Amount
    type ListingAttributes {
      bedroom: String, extraroom: Int, bathroom: Amount, carPark: Amount, maidRooms: String, maidBathroom: String
      builtUp: String, landArea: String, sizeUnit: String, sizeUnitLandArea: String, builtUpDimension: String, landAreaDimension: String
      pricePSF: Amount, pricePerSizeUnit: Amount, pricePerSizeUnitBuiltUp: Amount, pricePerSizeUnitLandArea: Amount
      minimumPricePerSizeUnit: Amount, maximumPricePerSizeUnit: Amount
      furnishing: String, floorZone: String, floors: String, storeys: String, unitType: String, layout: String, facingDirection: String
      tenure: String, titleType: String, landTitleType: String, unexpiredLeaseYear: String, isBumiLot: Boolean, bumiDiscount: String
      buildingAge: String, propertyCondition: String, occupancy: String, maintenanceFee: Amount, aircond: String, phoneLine: String
      availableDate: String, auctionDate: String, minimumStay: String, promotion: String, highlight: String
      totalUnits: String, completionDate: String, projectStage: String, certificate: String, electricity: String
      image360: String, image360s: [Image360], threeDUrl: String
      hideBuildingName: Boolean, block: String, unit: String, buildingId: Int, township: String
      unifiedElectricity: Electricity, lift: Lift
      roomType: String, maxTenants: String, tenantGender: String, ownerStays: Boolean, cookingType: String
      petFriendly: Boolean, wifiIncluded: Boolean, utilitiesIncluded: Boolean, visitorsAllowed: Boolean
    }
    type OfficePhone { number: String, label: String }
    type OfficeReach { phones: [OfficePhone], emails: [String] }
    type OfficeAddress { formattedAddress: String }
    type ListingOrganisation {
      id: ID, type: String, name: String, displayName: String, license: String, email: String, website: String, description: String
      color: String, logo: Media, address: OfficeAddress, contact: OfficeReach
    }
    type ListerPhone { number: String, label: String, via: String }
    type ListerReach { phones: [ListerPhone] }
    type ListingLister {
      id: ID, type: String, name: String, license: String, image: Media, website: String, contact: ListerReach, createdAt: String
    }
    type RatePrice { min: Float, max: Float, type: String }
    type Rate { builtUp: String, landArea: String, layout: String, sizeUnit: String, price: RatePrice }
    type ThreeLevels { level1: String, level2: String, level3: String }
    type ListingPlace { enGB: ThreeLevels }
    type DealType { valueCode: String, description: String, displayOrder: Int }
    type DealOnCard { dealTag: String, title: String, dealTypes: [DealType], dealStartDate: String, dealEndDate: String }
    type RoomFacts { rentalType: String, roomType: String, maxTenants: Int, tenantGender: String }
    type Feature { code: String, description: Words }
    type Listing {
      id: ID, channels: [String], kind: String, locationTitle: String, title: String, formattedTitle: FormattedTitle, subtitle: String
      shareLink: String, tier: Int, isPremiumPlus: Boolean, updatedAt: String, publishedAt: String, categoryTypeCode: String
      propertyType: String, description: String, featureDescription: String, unitFeatures: [Feature], buildingFacilities: [Feature]
      referenceCode: String, agencyPropertyNumber: String, isSaleableAreaVerified: Boolean
      prices: [ListingPrice], cover: Media, medias: [Media], youtubeIds: [String], floorPlanImages: [Media], address: ListingAddress
      attributes: ListingAttributes, organisations: [ListingOrganisation], listers: [ListingLister], rates: [Rate], transacted: Boolean
      multilanguagePlace: ListingPlace, logo: Media, greatDeal: DealOnCard, isLiveTourAvailable: Boolean, lcv3Fields: RoomFacts
    }

    type AllLevels {
      level1: String, level2: String, level3: String, level10: String, level20: String, level30: String, level40: String, level50: String
    }
    type SearchedPlace { placeId: String, enGB: AllLevels }
    type SearchedStation { id: ID, type: String, additionalInfo: SuggestionAdditionalInfo }
    type SearchedDeveloper { id: ID, name: String }
    type TypeCount { value: String, count: Int }
    type LocationCount { type: String, title: String, subtitle: String, label: String, count: Int }
    type ListingSummary { propertyTypes: [TypeCount], locations: [LocationCount], totalCount: Int }
    type PlaceOption { id: ID, type: String, resolution: String, title: String }
    type PlaceOptions { locations: [PlaceOption] }
    type ChannelListingSummary { sale: ListingSummary, rent: ListingSummary, new: PlaceOptions }
    type ListingPage {
      items: [Listing], totalCount: Int, nextPageToken: String, searchToken: String, listingSummary: ChannelListingSummary
      multilanguagePlaces: [SearchedPlace], poiSuggestions: [SearchedStation], developerSuggestion: SearchedDeveloper
    }

    input NumberRange { min: Float, max: Float }
    input CountRange { min: String, max: String }
    input ListingFilter {
      propertyTypes: [String], priceRange: NumberRange, builtupSizeRange: NumberRange, landSizeRange: NumberRange
      bedroomRange: CountRange, bathroomRange: CountRange, carParkRange: CountRange
      roomType: String, furnishing: String, floorZone: String, tenure: String, transactedIncluded: Boolean, rentalType: String
      auction: Boolean, hasGreatDeal: Boolean, hasThreeSixtyImages: Boolean
    }
    extend type Query {
      ascListings(
        channels: [String!], customTexts: [String], placeIds: [String], nanoIds: [String], globalIds: [String]
        developerId: String, organisationId: String, listerId: String, poiIds: [String], distance: Int
        sortBy: String, filters: ListingFilter, pageToken: String, pageSize: Int, isIncludeListingSummary: Boolean
      ): ListingPage
      ascListing(id: String!, shouldUseV5: Boolean): Listing
    }
  `,
  answers: {ascListings, ascListing},
}
