import {placesOf} from '../data/places.ts'
import type {Listing, PlacedProject} from '../data/types.ts'
import type {World} from '../state/World.ts'
import type {Asker} from './Asker.ts'
import {channelOf} from './offer.ts'
import {namesAround, placesById} from './places.ts'
import {snapshotOf} from './sales.ts'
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

const levels = ['level1', 'level2', 'level3'] as const

function placeItem(id: string, locationLevel: number, title: string, project: PlacedProject) {
  const names = namesAround(project)
  const around = levels.slice(0, locationLevel - 1).flatMap((level, index) => {
    const name = names[level]
    return name ? {id: `${level}-${name}`, locationLevel: index + 1, name: {displayName: {enGB: name}}} : []
  })
  return {id, globalId: id, title, locationLevel, associateLocations: around}
}

const isNear = (home: Listing, viewed?: Listing) => home.project.district === viewed?.project.district

/** Places like those of the homes that somebody has looked at; for everybody else the areas with the most homes for sale. */
function locationRecommendations({userId, count}: {userId: string; count: number}, {world}: Asker) {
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
  const cities = areas.map(code => {
    const inside = projects.find(({area}) => area === code)!
    return placeItem(code, 3, placesOf.my.area(code)!.name.en, inside)
  })
  const buildings = projects.slice(0, count).map(project => placeItem(String(project.id), 4, project.name.en, project))
  const groups = [...(viewed.length ? [{locationType: 'property', items: buildings}] : []), {locationType: 'city', items: cities}]
  return {
    channel,
    type: viewed.length ? 'recommended' : 'popular',
    recommendations: groups,
    /** Of the places that come first, in their order; a place without sales has an empty one. */
    transactions: ({transactionConfig}: {transactionConfig: {propertyCategoryType: string}}) => ({
      items: groups[0].items.map(({id}) =>
        placesById.has(id) ? (snapshotOf({locationId: id, propertyConfig: transactionConfig}) ?? {}) : {},
      ),
    }),
  }
}

/** Places for people who have none in mind. */
export const recommendations: Topic = {
  types: `
    type AssociateName { displayName: DisplayName }
    type AssociatePlace { id: String, locationLevel: Int, name: AssociateName }
    type RecommendedPlace { id: ID!, globalId: String, title: String, locationLevel: Int, associateLocations: [AssociatePlace] }
    type RecommendedPlaces { locationType: String, items: [RecommendedPlace] }
    type TransactionSnapshots { items: [TransactionSnapshot] }
    input TransactionConfigInput { propertyCategoryType: String! }
    type LocationRecommendations {
      channel: String, type: String, recommendations: [RecommendedPlaces]
      transactions(transactionConfig: TransactionConfigInput!): TransactionSnapshots
    }
    extend type Query { locationRecommendations(userId: String!, count: Int!): LocationRecommendations }
  `,
  answers: {locationRecommendations},
}
