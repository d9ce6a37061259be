import {placesOf, kilometresBetween} from '../data/places.ts'
import {isOfType, propertyTypesOf} from '../data/projects.ts'
import type {Listing, PlacedProject} from '../data/types.ts'
import {pricePerArea} from '../search/matches.ts'
import {sortedBy} from '../search/sortedBy.ts'
import {aboutText} from '../search/words.ts'
import {known} from './known.ts'
import {type Channel, channelOf, hasDeal, hasTour, isTransacted, tierOf, typesOnOffer} from './offer.ts'
import {isBuiltBy} from './organisations.ts'
import {placesById} from './places.ts'

interface Range<Value> {
  min?: Value | null
  max?: Value | null
}

/** As the schema names them. */
interface Filters {
  propertyTypes?: string[]
  priceRange?: Range<number>
  builtupSizeRange?: Range<number>
  landSizeRange?: Range<number>
  bedroomRange?: Range<string>
  bathroomRange?: Range<string>
  carParkRange?: Range<string>
  roomType?: string
  furnishing?: string
  floorZone?: string
  tenure?: string
  transactedIncluded?: boolean
  rentalType?: string
  auction?: boolean
  hasGreatDeal?: boolean
  hasThreeSixtyImages?: boolean
}

export interface ListingSearch {
  channels?: Channel[]
  customTexts?: string[]
  placeIds?: string[]
  nanoIds?: string[]
  globalIds?: string[]
  developerId?: string
  organisationId?: string
  listerId?: string
  poiIds?: string[]
  /** Kilometres around a station. */
  distance?: number
  sortBy?: string
  filters?: Filters
}

/** A new project has a span of each, and fits when some of its homes do. */
const spans = {
  price: (home: Listing) => [home.price, ...typesOnOffer(home).map(unit => unit.maxPrice)],
  floor: (home: Listing) => [home.floorArea ?? NaN, ...typesOnOffer(home).map(unit => unit.maxArea)],
  bedrooms: (home: Listing) => [home.bedrooms ?? NaN, ...typesOnOffer(home).map(unit => unit.bedrooms)],
  bathrooms: (home: Listing) => [home.bathrooms ?? NaN, ...typesOnOffer(home).map(unit => unit.bathrooms)],
}

function within(values: number[], range?: Range<number | string>): boolean {
  const {min, max} = range ?? {}
  if (min == null && max == null) return true
  return Math.max(...values) >= Number(min ?? -Infinity) && Math.min(...values) <= Number(max ?? Infinity)
}

/** What this service finds by a code of its own. */
const kinds: Record<string, (project: PlacedProject) => boolean> = {
  AR: ({commercial}) => !commercial,
  AC: ({commercial}) => commercial,
  G: ({type}) => type.endsWith('LAND'),
}

const typeCodes = [...Object.keys(kinds), ...propertyTypesOf.my.flatMap(({code, types}) => [code, ...types.map(type => type.code)])]

const isOfKind = ({project}: Listing, type: string) => kinds[type]?.(project) ?? (project.group === type || isOfType(project, type))

/** New projects are told apart by digits. */
const tenures: Record<string, string> = {F: 'F', L: 'L', M: 'M', 1: 'F', 2: 'L', 3: 'M'}

function fits(home: Listing, filters: Filters): boolean {
  const {propertyTypes, tenure, auction, rentalType, roomType, furnishing, floorZone, transactedIncluded} = filters
  return (
    (!propertyTypes?.length || propertyTypes.some(type => isOfKind(home, type))) &&
    within(spans.price(home), filters.priceRange) &&
    within(spans.floor(home), filters.builtupSizeRange) &&
    within([home.landArea ?? NaN], filters.landSizeRange) &&
    within(spans.bedrooms(home), filters.bedroomRange) &&
    within(spans.bathrooms(home), filters.bathroomRange) &&
    within([home.parking], filters.carParkRange) &&
    (!tenure || home.project.tenure.startsWith(tenures[tenure] ?? '-')) &&
    (!auction || home.subType === 'AUC') &&
    (!filters.hasGreatDeal || hasDeal(home)) &&
    (!filters.hasThreeSixtyImages || hasTour(home)) &&
    (rentalType !== 'ROOM' || home.room !== undefined) &&
    (!roomType || home.room?.type === roomType) &&
    (!furnishing || (home.floorArea !== undefined && home.furnishing === furnishing)) &&
    (!floorZone || home.floorLevel === floorZone) &&
    (transactedIncluded || !isTransacted(home))
  )
}

function isMeant({poiIds, distance = 1, ...asked}: ListingSearch): (home: Listing) => boolean {
  const ids = [asked.placeIds, asked.nanoIds, asked.globalIds].flatMap(list => list ?? [])
  const places = ids.map(id => placesById.get(id))
  const stations = placesOf.my.stations.filter(({poiId}) => poiIds?.includes(poiId))
  const texts = (asked.customTexts ?? []).map(aboutText)
  const developer = asked.developerId ?? asked.organisationId
  return home =>
    (!places.length || places.some(place => place?.holds(home.project))) &&
    (!poiIds?.length || (!home.withoutPoint && stations.some(station => kilometresBetween(station, home.project) <= distance))) &&
    texts.every(isAbout => isAbout(home)) &&
    (!developer || isBuiltBy(home, developer)) &&
    (!asked.listerId || String(home.agent.id) === asked.listerId)
}

const sizeOf = ({floorArea, landArea}: Listing) => floorArea ?? landArea ?? 0

const orders: Record<string, (home: Listing) => number> = {
  'posted-desc': home => home.postedDaysAgo,
  'price-desc': home => -home.price,
  'price-asc': home => home.price,
  'builtup-desc': home => -sizeOf(home),
  'builtup-asc': sizeOf,
  popular: pricePerArea,
}

/** Who pays more stays on top for longer. */
const bestFirst = (home: Listing) => home.postedDaysAgo / tierOf(home)

/** All homes that fit, in the order asked for. */
export function searched(homes: Listing[], asked: ListingSearch): Listing[] {
  const {channels = ['sale'], filters = {}, sortBy} = asked
  for (const channel of channels) known(['sale', 'rent', 'new'], channel, 'channels')
  for (const type of filters.propertyTypes ?? []) known(typeCodes, type, 'propertyTypes')
  known(Object.keys(orders), sortBy, 'sortBy')
  known(Object.keys(tenures), filters.tenure, 'tenure')
  known(['ROOM'], filters.rentalType, 'rentalType')
  const isAskedFor = isMeant(asked)
  // A search for homes of owners. With new projects beside them, or among an agent's homes, auctions belong to the rest.
  const isOfOwners = !filters.auction && !asked.listerId && channels.join() === 'sale'
  const found = homes.filter(
    home => channels.includes(channelOf(home)) && fits(home, filters) && isAskedFor(home) && !(isOfOwners && home.subType === 'AUC'),
  )
  return sortedBy(found, orders[sortBy ?? ''] ?? bestFirst)
}
