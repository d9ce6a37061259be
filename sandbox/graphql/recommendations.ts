import {placesOf} from '../data/places.ts'
import type {Asker} from './Asker.ts'
import {channelOf} from './offer.ts'
import type {Topic} from './Topic.ts'

/** The districts with the most homes for sale, and their states. */
function locationRecommendations({count}: {count: number}, {world}: Asker) {
  const homes = world.markets.my.listings.filter(home => channelOf(home) === 'sale')
  const homesIn = (code: string) => homes.filter(({project}) => project.district === code).length
  const districts = placesOf.my.regions.flatMap(region =>
    region.districts.map(({code, name}) => ({code, name, region, homes: homesIn(code)})),
  )
  const popular = districts
    .filter(district => district.homes > 0)
    .toSorted((a, b) => b.homes - a.homes)
    .slice(0, count)
  return {
    channel: 'sale',
    type: 'popular',
    recommendations: [
      {
        locationType: 'city',
        items: popular.map(({code, name, region}) => ({
          id: code,
          title: name.en,
          locationLevel: 2,
          associateLocations: [{locationLevel: 1, name: {displayName: {enGB: region.name.en}}}],
        })),
      },
    ],
  }
}

/** Places for people who have none in mind. */
export const recommendations: Topic = {
  types: `
    type AssociateName { displayName: DisplayName }
    type AssociatePlace { locationLevel: Int, name: AssociateName }
    type RecommendedPlace { id: ID!, title: String, locationLevel: Int, associateLocations: [AssociatePlace!] }
    type RecommendedPlaces { locationType: String, items: [RecommendedPlace!] }
    type LocationRecommendations { channel: String, type: String, recommendations: [RecommendedPlaces!] }
    extend type Query { locationRecommendations(userId: String!, count: Int!): LocationRecommendations }
  `,
  answers: {locationRecommendations},
}
