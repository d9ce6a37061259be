/*
 * Decides whether one home fits the criteria of a search. The main test joins many small
 * conditions with "and", and leaves place, kind and room to a function each. Three helpers carry
 * the shared rule that a wish left out excludes nothing: one for ranges, one for lists, one for
 * single values. Once a wish is there, a home that lacks the value fails it. Nothing is changed or
 * remembered between homes; only the street numbers are worked out ahead, at load.
 */
import {FIVE_OR_MORE, PROPERTY_TYPE_GROUP_ALL_COMMERCIAL, PROPERTY_TYPE_GROUP_ALL_RESIDENTIAL} from '../../core/market-data/codes.ts'
import {lotOf} from '../data/homes.ts'
import {kilometresBetween, placesOf, stationsNear} from '../data/places.ts'
import {facilitiesOf, isOfType, projectsOf} from '../data/projects.ts'
import type {Listing, PlacedProject} from '../data/types.ts'
import type {Criteria} from './criteria.ts'

const SQM_PER_WAH = 4

/** How far people walk to a station they search by. */
const AT_STATION_KM = 1.2

/** A street has the number of the first building in it. */
const streetIds = new Map(
  Object.values(projectsOf)
    .flat()
    .toReversed()
    .map(({market, street, id}) => [`${market} ${street.en}`, id]),
)
/**
 * A Map keeps the last entry for a key, so the projects go in reversed to let the first one win:
 * with 3 and then 8 in one street, 8 is set first and 3 replaces it. The lookup holds only for
 * projects out of projectsOf; another one could yield undefined despite the type.
 */
export const streetId = ({market, street}: PlacedProject) => streetIds.get(`${market} ${street.en}`)!

/** Divides by the area that is shown with it: the land of a house, the floor of a flat. */
export const pricePerArea = ({price, floorArea, landArea}: Listing) => price / (landArea || floorArea || 1)

/**
 * Both ends count as inside. An unknown value passes while no bound is set and fails as soon as
 * one is: a home without a floor area drops out at a minimum of 50.
 */
const within = (value: number | undefined, min: number | undefined, max: number | undefined) =>
  (min === undefined && max === undefined) || (value !== undefined && value >= (min ?? -Infinity) && value <= (max ?? Infinity))

/**
 * An empty list means the same as none. Otherwise one hit is enough.
 */
const includes = <Value>(wanted: Value[] | undefined, value: Value | undefined) =>
  !wanted?.length || (value !== undefined && wanted.includes(value))

/**
 * Here false is a wish as well: hasWifi=false leaves out homes with wifi, while an absent hasWifi
 * leaves out none.
 */
const asked = <Value>(wanted: Value | undefined, value: Value | undefined) => wanted === undefined || wanted === value

function matchesPlace(home: Listing, criteria: Criteria): boolean {
  const {project, market} = home
  const {center_lat: lat, center_long: lon, mrtStations} = criteria
  // Both parameters hold area codes, so a home in any area of either list fits.
  const zones = [...(criteria.zoneIds ?? []), ...(criteria.subZoneIds ?? [])]
  // The circle counts only when both coordinates are there, and has a radius of 1 km unless told
  // otherwise. Homes without a point fail it however near their project is.
  const isNear =
    lat === undefined ||
    lon === undefined ||
    (!home.withoutPoint && kilometresBetween({lat, lon}, project) <= (criteria.distanceFromCentre ?? 1))
  const isInSight =
    within(project.lat, criteria.min_latitude, criteria.max_latitude) && within(project.lon, criteria.min_longitude, criteria.max_longitude)
  // A function, so that the search for stations runs only after the check that some were asked
  // for; the "!" depends on that order.
  const isAtStation = () =>
    stationsNear(market, project, AT_STATION_KM).some(({station}) => station.codes.some(code => mrtStations!.includes(code)))
  return (
    includes(criteria.regionCode, placesOf[market].regionOfDistrict(project.district).code) &&
    includes(criteria.districtCode, project.district) &&
    includes(criteria.areaCode, project.area) &&
    includes(zones, project.area) &&
    includes(criteria.hdbEstate, project.estate) &&
    asked(criteria.propertyId, project.legacyId) &&
    asked(criteria.street, criteria.street && streetId(project)) &&
    isNear &&
    isInSight &&
    // A station chosen as a place also carries its surroundings, and they decide.
    (!mrtStations?.length || lat !== undefined || isAtStation())
  )
}

function matchesKind({project, intent, subType}: Listing, criteria: Criteria): boolean {
  // The two groups for "all" match no project's own group, so they are taken out. If nothing else
  // was asked for, the list is empty and every group passes; isCommercial is what tells the two
  // halves apart.
  const groups = criteria.propertyTypeGroup?.filter(
    group => group !== PROPERTY_TYPE_GROUP_ALL_RESIDENTIAL && group !== PROPERTY_TYPE_GROUP_ALL_COMMERCIAL,
  )
  return (
    asked(criteria.listingType?.toUpperCase(), intent) &&
    asked(criteria.isCommercial, project.commercial) &&
    asked(criteria.listingSubType as string | undefined, subType ?? undefined) &&
    includes(groups, project.group) &&
    (!criteria.propertyTypeCode?.length || criteria.propertyTypeCode.some(type => isOfType(project, type))) &&
    includes(criteria.hdb_type, project.type)
  )
}

function matchesRoom({room, features, petFriendly}: Listing, criteria: Criteria): boolean {
  const {maxTenants} = criteria
  // Without a room, the lists for type, tenants and cooking exclude a home once used, while the
  // yes-or-no facts count as false. For tenants the smallest number decides: asked for 2 or 4, a
  // room for 3 fits, as 3 is at least 2. Gender needs its own check for an empty list, because
  // adding ANY would turn no wish into one.
  return (
    includes(criteria.roomType, room?.type) &&
    (!maxTenants?.length || (room !== undefined && maxTenants.some(count => room.maxTenants >= count))) &&
    // A room for anybody suits women and men alike.
    (!criteria.tenantGender?.length || includes(['ANY', ...criteria.tenantGender], room?.gender)) &&
    includes(criteria.cookingType, room?.cooking) &&
    asked(criteria.hasAircon, features.includes('AIRC')) &&
    asked(criteria.ownerStays, room?.ownerStays ?? false) &&
    asked(criteria.allowPets, petFriendly) &&
    asked(criteria.hasUtilities, room?.utilities ?? false) &&
    asked(criteria.hasWifi, room?.wifi ?? false) &&
    asked(criteria.allowVisitors, room?.visitors ?? false)
  )
}

export function matches(home: Listing, criteria: Criteria): boolean {
  const {project, bedrooms, bathrooms, market} = home
  const {minAvailabilityFrom: from, maxAvailabilityTo: to, distanceToMRT, listing_posted: posted, carPark} = criteria
  // Thai land sizes are asked for in square wah, 4 square metres each: 800 square metres are
  // compared as 200.
  const land = home.landArea && criteria._landAreaUnits === 'thai' ? home.landArea / SQM_PER_WAH : home.landArea
  // A project offers the bedrooms of its active unit types; only a home without such a list falls
  // back on its own number. If no type is active, any wish for bedrooms fails.
  const beds = home.unitTypes?.filter(unit => unit.active).map(unit => unit.bedrooms) ?? [bedrooms]
  // Most lists need one hit, but unit and project features must all be present. For distance to a
  // station and days since posting the largest choice decides, so 1 and 7 days mean 7; the length
  // checks matter, as the maximum of nothing is -Infinity. An availability of -1 is an open end.
  // The highest parking choice means that many or more. A completion year of 0 counts as unknown.
  // The checks written with "!" before a flag filter only when it is true.
  return (
    includes(criteria.listingId, home.id) &&
    !criteria.exclude_listing_id?.includes(home.id) &&
    asked(criteria.agent_id, home.agent.id) &&
    matchesKind(home, criteria) &&
    matchesPlace(home, criteria) &&
    within(home.price, criteria.minPrice, criteria.maxPrice) &&
    within(pricePerArea(home), criteria.minPricePerArea, criteria.maxPricePerArea) &&
    within(home.floorArea, criteria.minSize, criteria.maxSize) &&
    within(land, criteria.minSizeLand, criteria.maxSizeLand) &&
    within(project.completed || undefined, criteria.minTopYear, criteria.maxTopYear) &&
    (!criteria.bedrooms?.length || beds.some(count => includes(criteria.bedrooms, count))) &&
    includes(criteria.bathrooms, bathrooms) &&
    within(bedrooms, criteria.minbed, criteria.maxbed) &&
    within(bathrooms, criteria.minbath, undefined) &&
    includes(criteria.tenureCode, project.tenure) &&
    includes(criteria.floorLevel, home.floorLevel) &&
    (!criteria.furnishing?.length || (home.floorArea !== undefined && criteria.furnishing.includes(home.furnishing))) &&
    (criteria.unitFeatures ?? []).every(code => home.features.includes(code)) &&
    (criteria.projectFeatures ?? []).every(code => facilitiesOf(project).includes(code)) &&
    includes(criteria.propertyUnitType, lotOf(home)) &&
    (!carPark?.length || carPark.some(count => (count === Number(FIVE_OR_MORE) ? home.parking >= count : home.parking === count))) &&
    (!distanceToMRT?.length || stationsNear(market, project, Math.max(...distanceToMRT)).length > 0) &&
    (!posted?.length || home.postedDaysAgo <= Math.max(...posted)) &&
    (!criteria.lease_term?.length || criteria.lease_term.includes(`${home.leaseYears}YR`)) &&
    within(home.availableInDays, from === -1 ? undefined : from, to === -1 ? undefined : to) &&
    (!criteria.isVerified || home.verified) &&
    (!criteria.isListerVerified || home.agent.isVerified) &&
    (!criteria.isDiversityFriendly || home.diversityFriendly) &&
    (!criteria.withStream || home.videos.length > 0) &&
    (!criteria.withFloorplans || home.floorPlans > 0 || home.unitTypes !== undefined) &&
    (!criteria.isLiveTourAvailable || home.videos.includes('tour')) &&
    matchesRoom(home, criteria)
  )
}
