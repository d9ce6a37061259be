/*
 * Translates between the app's criteria and the flat record of the older service. `alertParamsOf`
 * makes what is sent, and the repository also compares searches by it; `savedSearchOfAlert` goes
 * the other way and gives a saved search with web parameters. The two don't mirror each other:
 * bedrooms go out as a list and come back as a range, and the type of a place isn't kept, so
 * `placeTypeOf` works it out from the fields that are filled.
 */
import {Platform} from 'react-native'
import {ListingIntent, SearchMarket} from '@/core/market-data/codes'
import {RentalType} from '@zv/criteria/config/filterCodes'
import type {WebSearchParameters} from '@zv/criteria/criteriaOfWebSearch'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {SuggestionObjectType as Type} from '@zv/criteria/SuggestionObjectType'
import {mapArray} from '@zv/criteria/valueMappers'
import {savedTypes} from '../savedPlace'
import type {SavedSearch} from '../savedSearch'

/** A search as the older service keeps it. Lists are texts with commas. */
export interface Alert {
  id: number
  alertName?: string
  statusCode: SavedSearch['status']
  createdAt?: string
  listingType?: string
  propertyType?: string
  propertyTypeCode?: string
  /**
   * Missing isn't the same as false: missing becomes the market 'All', false the residential one.
   */
  isCommercial?: boolean
  regionCode?: string
  districtCodes?: string
  latitude?: number
  longitude?: number
  distance?: number
  propertyId?: number | string
  minPrice?: number
  maxPrice?: number
  minSize?: number
  maxSize?: number
  minLandSize?: number
  maxLandSize?: number
  minPsf?: number
  maxPsf?: number
  minTop?: number
  maxTop?: number
  /**
   * To rent, 0 means studios, and -1 without a `maxBed` means any home.
   */
  minBed?: number
  maxBed?: number
  tenure?: string
  furnishing?: string
  leaseTerm?: string
  /**
   * It is sent as 1 or 0, and on the way back just its truth counts.
   */
  hasStream?: boolean | number
  freetext?: string
}

/**
 * Larger counts are left out of what is sent, and a range that begins with studios ends here at
 * the latest.
 */
const MOST_ROOMS = 5

/** What a search looks for, as far as an alert can hold it. */
export function alertParamsOf(criteria: SearchCriteria) {
  const place = criteria.getSearchCriteriaParamFromAutoSuggestion()
  // A text in any case: 12 becomes '12'. Without a property it is empty, and is filtered out at
  // the end.
  const propertyId = String(place.property_id ?? criteria.property_id ?? '')
  // Neighbourhoods, estates and stations are beyond it: they are looked for by their names.
  const isHeld = place.region_code ?? place.district_code ?? place.center_lat ?? place.property_id
  // The name of the suggestion goes along just when the place has no region, district, point or
  // property. The station Jurong East is sent as that text, while Selangor is sent as 'SEL'
  // without one.
  const freetext = place.freetext ?? criteria.freetext ?? (isHeld === undefined ? criteria.autoSuggestionItem?.displayText : undefined)
  const {listingFeatures} = criteria
  // Takes a list or a single value: ['F', 'L'] gives 'F,L', and 'F' stays 'F'. An empty list gives
  // an empty text, which is dropped at the end like undefined.
  const joined = (list?: unknown) => (list === undefined ? undefined : [list].flat().join(','))
  // One entry may hold several counts: ['1,2'] gives 1 and 2. What isn't a number becomes NaN,
  // fails the comparison and is left out.
  const beds = (mapArray(criteria.beds) ?? []).map(Number).filter(count => count <= MOST_ROOMS)
  const params = {
    listingType: criteria.listing_type,
    statusCode: 'ACT',
    propertyType: criteria.property_type,
    propertyTypeCode: joined(criteria.property_type_code),
    latitude: place.center_lat,
    longitude: place.center_long,
    distance: place.distance && Number(place.distance),
    regionCode: place.region_code,
    districtCodes: joined(place.district_code),
    condo: propertyId,
    propertyId,
    minPrice: criteria.minprice,
    maxPrice: criteria.maxprice,
    minSize: criteria.minsize,
    maxSize: criteria.maxsize,
    minLandSize: criteria.minsize_land,
    maxLandSize: criteria.maxsize_land,
    minPsf: criteria.minPricePerArea,
    maxPsf: criteria.maxPricePerArea,
    beds: criteria.rentalType === RentalType.RoomOnly ? '-1' : joined(beds.sort((a, b) => a - b)),
    minTop: criteria.mintop,
    maxTop: criteria.maxtop,
    furnishing: joined(criteria.furnishing),
    tenure: joined(criteria.tenure),
    leaseTerm: joined(criteria.lease_term),
    hasStream: listingFeatures && Number(listingFeatures.includes('with_stream')),
    freetext,
    application: Platform.OS === 'ios' ? 'IOS' : 'ANDRD',
  }
  // Compared with null and the empty text and not by truth, because 0 has to stay: `hasStream` 0
  // says that the features were chosen without a stream. The order of the keys is kept, on which
  // the text that the repository makes of them depends.
  return Object.fromEntries(Object.entries(params).filter(([, value]) => value != null && value !== ''))
}

/** An alert as a saved search; its place goes by the name that is found for it. */
export function savedSearchOfAlert(alert: Alert, placeName = ''): SavedSearch {
  const {latitude, longitude, regionCode, freetext} = alert
  const districts = alert.districtCodes?.split(',').filter(Boolean) ?? []
  // With a `maxBed` of -1 as well it is a room, and that range is passed on.
  const isAnywhereToRent = alert.listingType === ListingIntent.Rent && alert.minBed === -1 && alert.maxBed == null
  const hasStudios = alert.listingType === ListingIntent.Rent && alert.minBed === 0
  // The first district is enough, since it matters only whether there is one.
  const type = placeTypeOf({
    hasPoint: latitude != null && longitude != null,
    regionCode,
    district: districts[0],
    freetext,
    propertyId: alert.propertyId,
  })
  // Studios need the range spelt out: `minBed` 0 and `maxBed` 2 give the beds [0, 1, 2], a
  // `maxBed` of 8 stops at 5, and none at all gives [0]. Any home to rent gets no field for rooms,
  // neither a list nor a range.
  const searchParams: WebSearchParameters = {
    listing_type: alert.listingType,
    market: alert.isCommercial == null ? SearchMarket.All : alert.isCommercial ? SearchMarket.Commercial : SearchMarket.Residential,
    property_type: alert.propertyType,
    property_type_code: alert.propertyTypeCode?.split(','),
    region_code: regionCode,
    district_code: districts.length ? districts : undefined,
    center_lat: latitude,
    center_long: longitude,
    distance: alert.distance,
    property_id: alert.propertyId,
    minprice: alert.minPrice,
    maxprice: alert.maxPrice,
    minsize: alert.minSize,
    maxsize: alert.maxSize,
    minsize_land: alert.minLandSize,
    maxsize_land: alert.maxLandSize,
    minPricePerArea: alert.minPsf,
    maxPricePerArea: alert.maxPsf,
    mintop: alert.minTop,
    maxtop: alert.maxTop,
    // The fewest and the most rooms of a saved search leave out studios.
    ...(hasStudios
      ? {beds: Array.from({length: Math.min(alert.maxBed ?? 0, MOST_ROOMS) + 1}, (_, count) => count)}
      : !isAnywhereToRent && {minbed: alert.minBed, maxbed: alert.maxBed}),
    tenure: alert.tenure,
    furnishing: alert.furnishing,
    lease_term: alert.leaseTerm,
    with_stream: alert.hasStream ? 1 : undefined,
    freetext,
  }
  // Without a name for the place its free text serves as the label. A type that `savedTypes`
  // doesn't list is kept as it is, and an alert without a place has none.
  return {
    saveSearchId: String(alert.id),
    alertName: alert.alertName,
    status: alert.statusCode,
    createdOn: alert.createdAt,
    searchParams,
    mobileParams: {locationLabel: placeName || freetext, locationType: type && (savedTypes[type] ?? type)},
  }
}

interface Place extends Pick<Alert, 'regionCode' | 'freetext' | 'propertyId'> {
  /**
   * Whether both coordinates are there. They are compared with null, since 0 is a coordinate too.
   */
  hasPoint: boolean
  district?: string
}

/**
 * The order decides, because an alert may fill several of these. Selangor with Petaling has the
 * region 'SEL' and the district 'PJ' and has to open as a state, so the region is asked before the
 * district. The district comes last, and without one there is no type.
 */
function placeTypeOf({hasPoint, regionCode, district, freetext, propertyId}: Place) {
  if (hasPoint) return Type.Location
  if (regionCode) return Type.State
  if (propertyId) return Type.Property
  if (freetext) return Type.FreeText
  return district && Type.OstrelDistrict
}
