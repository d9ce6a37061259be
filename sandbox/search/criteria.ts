/*
 * Decides which parameters a search may carry in each market and how each is read. One table of
 * checks is built per market, with the allowed codes taken from the same places, property types
 * and filter values the rest of the sandbox uses, so a new district there is accepted here without
 * an edit. The three tables become readers once, when the module loads, and a request only picks
 * its market's reader. The type of the result comes from the checks themselves, so a new field
 * shows up in it by itself.
 */
import {
  LISTING_TYPE_GROUP_HDB,
  PROPERTY_TYPE_GROUP_ALL_COMMERCIAL,
  PROPERTY_TYPE_GROUP_ALL_RESIDENTIAL,
  SortField,
  SubTypeCodes,
} from '../../core/market-data/codes.ts'
import {
  cookingRules,
  facilities,
  floorLevels,
  furnishing,
  propertyUnitTypes,
  roomTypes,
  tenantGenders,
  tenure,
  unitFeatures,
} from '../../core/market-data/filterValues.ts'
import type {Market} from '../../core/market-data/types.ts'
import {placesOf} from '../data/places.ts'
import {propertyTypesOf} from '../data/projects.ts'
import {anything, type Check, flag, list, number, oneOf, optional, record, text, wholeNumber} from '../http/checks.ts'

const codesOf = (values: {code: string}[]) => values.map(({code}) => code)
/**
 * Optional goes around the whole list: the parameter may be left out, but a value that is given
 * has to be one of the codes.
 */
const listOf = (...values: string[]) => optional(list(oneOf(...values)))

/**
 * The market decides the codes but not the names of the fields. All three tables have the same
 * keys, and the shared Criteria type relies on that.
 */
const fields = (market: Market) => {
  const {regions, estates, stations} = placesOf[market]
  // Places nest as regions, districts and areas; flattening them gives one list of codes per
  // level.
  const districts = regions.flatMap(region => region.districts)
  const areas = codesOf(districts.flatMap(district => district.areas))
  const groups = propertyTypesOf[market]
  // The market is part of the test, so a group with this code counts as public flats in Singapore
  // only. Elsewhere no group passes: hdb_type then has no codes to offer, and propertyTypeCode
  // takes the types of every group.
  const isOfFlats = ({code}: {code: string}) => market === 'sg' && code === LISTING_TYPE_GROUP_HDB
  const typesOf = (those: typeof groups) => codesOf(those.flatMap(group => group.types))
  // The keys are the names as they arrive, in two styles of spelling, and the matching reads them
  // under the same names. Both zoneIds and subZoneIds take area codes. A station may have several
  // codes, and each of them is accepted. The closing satisfies checks the table yet keeps the
  // exact type of each check; a plain annotation would widen them all and leave Criteria without
  // its field types.
  return {
    page: optional(wholeNumber),
    limit: optional(wholeNumber),
    statusCode: optional(oneOf('ACT')),
    region: optional(oneOf('sg', 'my', 'th', 'kvt')),
    locale: optional(oneOf('en', 'th')),
    brand: optional(oneOf('zv', 'wdx', 'kvt')),
    sort: optional(oneOf(...Object.values(SortField))),
    order: optional(oneOf('asc', 'desc')),

    listingType: optional(oneOf('sale', 'rent')),
    isCommercial: optional(flag),
    listingSubType: optional(oneOf(SubTypeCodes.Project, SubTypeCodes.Auction)),
    propertyTypeGroup: listOf(...codesOf(groups), PROPERTY_TYPE_GROUP_ALL_RESIDENTIAL, PROPERTY_TYPE_GROUP_ALL_COMMERCIAL),
    // The kinds of public flats have a list of their own.
    propertyTypeCode: listOf(...typesOf(groups.filter(group => !isOfFlats(group)))),
    hdb_type: listOf(...typesOf(groups.filter(isOfFlats))),
    propertyId: optional(wholeNumber),
    listingId: optional(list(wholeNumber)),
    exclude_listing_id: optional(list(wholeNumber)),
    agent_id: optional(wholeNumber),

    regionCode: listOf(...codesOf(regions)),
    districtCode: listOf(...codesOf(districts)),
    areaCode: listOf(...areas),
    zoneIds: listOf(...areas),
    subZoneIds: listOf(...areas),
    hdbEstate: listOf(...codesOf(estates)),
    mrtStations: listOf(...stations.flatMap(station => station.codes)),
    street: optional(wholeNumber),
    center_lat: optional(number),
    center_long: optional(number),
    distanceFromCentre: optional(number),
    min_latitude: optional(number),
    max_latitude: optional(number),
    min_longitude: optional(number),
    max_longitude: optional(number),
    freetext: optional(text),

    minPrice: optional(number),
    maxPrice: optional(number),
    minPricePerArea: optional(number),
    maxPricePerArea: optional(number),
    minSize: optional(number),
    maxSize: optional(number),
    minSizeLand: optional(number),
    maxSizeLand: optional(number),
    minTopYear: optional(number),
    maxTopYear: optional(number),
    bedrooms: optional(list(wholeNumber)),
    bathrooms: optional(list(wholeNumber)),
    minbed: optional(wholeNumber),
    maxbed: optional(wholeNumber),
    minbath: optional(wholeNumber),
    tenureCode: listOf(...codesOf(tenure[market])),
    floorLevel: listOf(...codesOf(floorLevels)),
    furnishing: listOf(...codesOf(furnishing)),
    unitFeatures: listOf(...codesOf(unitFeatures)),
    projectFeatures: listOf(...codesOf(facilities)),
    carPark: optional(list(wholeNumber)),
    propertyUnitType: listOf(...codesOf(propertyUnitTypes)),
    distanceToMRT: optional(list(number)),
    listing_posted: optional(list(wholeNumber)),
    lease_term: optional(list(text)),
    minAvailabilityFrom: optional(wholeNumber),
    maxAvailabilityTo: optional(wholeNumber),
    isVerified: optional(flag),
    isListerVerified: optional(flag),
    isDiversityFriendly: optional(flag),
    withStream: optional(flag),
    withFloorplans: optional(flag),
    isLiveTourAvailable: optional(flag),

    roomType: listOf(...codesOf(roomTypes)),
    maxTenants: optional(list(wholeNumber)),
    tenantGender: listOf(...codesOf(tenantGenders)),
    cookingType: listOf(...codesOf(cookingRules)),
    hasAircon: optional(flag),
    ownerStays: optional(flag),
    allowPets: optional(flag),
    hasUtilities: optional(flag),
    hasWifi: optional(flag),
    allowVisitors: optional(flag),

    // Sent along, without a say in what is found.
    _includePhotos: optional(flag),
    _floorAreaUnits: optional(oneOf('sqft', 'sqm')),
    _floorLengthUnits: optional(oneOf('ft', 'm')),
    _landAreaUnits: optional(oneOf('sqft', 'thai')),
    _landLengthUnits: optional(oneOf('ft', 'm')),
    columns: optional(text),
    tracker: optional(text),
    freetext_placeholder: optional(text),
    poi_id: anything,
    isPoiSearch: optional(flag),
    premiumProjectListingLimit: optional(wholeNumber),
  } satisfies Record<string, Check<any>>
}

/**
 * Built while the module loads, so the places and property types must be complete by then; codes
 * added later would be refused.
 */
const checks = {sg: record(fields('sg')), my: record(fields('my')), th: record(fields('th'))}

/**
 * Taken from the Singapore reader but used for all markets. This holds because codes are typed as
 * plain strings, so the tables differ in the values they accept and not in type.
 */
export type Criteria = ReturnType<(typeof checks)['sg']>

/** Reads the parameters of a search; an unknown one, or one that can't be, is refused by name. */
export function criteriaOf(market: Market, params: unknown, name = 'searchParams'): Criteria {
  // The name is handed on to the reader along with the parameters, so a caller reading them from
  // elsewhere can pass its own.
  return checks[market](params, name)
}
