import {placesOf} from '../data/places.ts'
import type {Listing} from '../data/types.ts'
import type {World} from '../state/World.ts'
import type {Asker} from './Asker.ts'
import {channelOf} from './offer.ts'
import {type NamedPlace, placeOfProject, placesById} from './places.ts'
import {levelOf, locationOf, placesAround, snapshotOf} from './sales.ts'
import type {Topic} from './Topic.ts'

/** The homes that somebody has opened, the last one first, as the app's analytics tells. */
function viewedBy(userId: string, {events, everListing}: World): Listing[] {
  const told = events as {kind: string; name?: string; anonymousId?: string; properties?: {listing_id?: string}}[]
  return told
    .filter(
      ({kind, name, anonymousId}) => kind === 'analytics' && /^(view_item|select_content)$/.test(name ?? '') && anonymousId === userId,
    )
    .flatMap(({properties}) => everListing(Number(properties?.listing_id)) ?? [])
    .filter(({market}) => market === 'my')
    .toReversed()
}

/** Every value once, those that come up most often first. */
function byFrequency(values: string[]): string[] {
  const counts = new Map<string, number>()
  for (const value of values) counts.set(value, (counts.get(value) ?? 0) + 1)
  return [...counts].toSorted(([, a], [, b]) => b - a).map(([value]) => value)
}

/** A place under both its ids: homes are searched by the one, past sales by the other. */
function recommended(place: NamedPlace) {
  const {id: globalId, name, locationType, associateLocations} = locationOf(place)
  const around = new Map(placesAround(place).map(parent => [parent.nanoId, parent]))
  return {
    id: place.placeId,
    globalId,
    type: place.names.level50 ? 'property' : 'location',
    title: name.displayName.enGB,
    label: place.names.level50 ? 'Building' : 'Area',
    locationType,
    locationLevel: levelOf(place),
    multilanguageTitle: name.displayName,
    associateLocations: associateLocations.map(location => {
      const parent = around.get(location.id)
      return {...location, legacyId: parent?.placeId, legacyPlaceId: parent?.placeId, locationLevel: parent && levelOf(parent)}
    }),
  }
}

const isNear = (home: Listing, viewed?: Listing) => home.project.district === viewed?.project.district

/** Places like those of the homes that somebody has looked at; for everybody else the areas with the most homes for sale. */
function locationRecommendations({userId, count = 6}: {userId: string; count?: number}, {world}: Asker) {
  const viewed = viewedBy(userId, world)
  const channel = viewed[0] && channelOf(viewed[0]) === 'rent' ? 'rent' : 'sale'
  const regionOf = ({project}: Listing) => placesOf.my.regionOfDistrict(project.district)
  const regions = viewed.map(regionOf)
  const homes = world.markets.my.listings.filter(
    home => channelOf(home) === channel && (!viewed.length || regions.includes(regionOf(home))),
  )
  // Those in the same district as what was viewed last come first.
  const near = homes.toSorted((a, b) => Number(isNear(b, viewed[0])) - Number(isNear(a, viewed[0])))
  const projects = [...new Set(near.map(({project}) => project))]
  // People say "George Town", not "Timur Laut".
  const areas = byFrequency(homes.flatMap(({project}) => project.area ?? [])).slice(0, count)
  const cities = areas.map(code => recommended(placesById.get(code)!))
  const buildings = projects.slice(0, count).map(project => recommended(placeOfProject(project)))
  const groups = [...(viewed.length ? [{locationType: 'property', items: buildings}] : []), {locationType: 'city', items: cities}]
  return {
    channel,
    type: viewed.length ? 'recommended' : 'popular',
    recommendations: groups,
    /** Of the places that come first, in their order; a place without sales has an empty one. */
    transactions: ({transactionConfig}: {transactionConfig: {propertyCategoryType: string}}) => ({
      items: groups[0].items.map(({globalId}) => snapshotOf({locationId: globalId, propertyConfig: transactionConfig}) ?? {}),
    }),
  }
}

/** Places for people who have none in mind. */
export const recommendations: Topic = {
  types: `
    type PlaceNearby { id: ID, legacyId: String, locationType: String, legacyPlaceId: String, locationLevel: Int, name: SoldTitle }
    type RecommendedPlace {
      id: ID, globalId: String, type: String, title: String, label: String, locationType: String, locationLevel: Int
      multilanguageTitle: Words, associateLocations: [PlaceNearby]
    }
    type RecommendedPlaces { locationType: String, items: [RecommendedPlace] }
    type RecommendedFigures { price: SoldSpread, pricePerSqft: SoldSpread, transactionWindow: SoldWindow }
    type AllRecommendedFigures { items: [RecommendedFigures] }
    input TransactionConfigInput { propertyCategoryType: String }
    type Recommendations {
      channel: String, type: String, recommendations: [RecommendedPlaces]
      transactions(transactionConfig: TransactionConfigInput!): AllRecommendedFigures
    }
    extend type Query { locationRecommendations(userId: String!, count: Int): Recommendations }
  `,
  answers: {locationRecommendations},
}
