import {schoolsNear} from '../data/schools.ts'
import {kilometresBetween, placesOf, stationsNear} from '../data/places.ts'
import {propertyTypesOf} from '../data/projects.ts'
import {inLocale} from '../data/texts.ts'
import type {Listing, PlacedProject} from '../data/types.ts'
import type {Answering} from './answering.ts'
import {askedFor} from './insights.ts'
import {transactionsOf} from './transactions.ts'

const MOST = 10

interface Asked {
  project: PlacedProject
  /** All on offer in it. */
  homes: Listing[]
  isSale: boolean
  bedrooms?: number
}

const asListed = (home: Listing) => ({
  ...askedFor(home),
  bedrooms: home.bedrooms,
  sqft: home.floorArea,
  floorLevel: home.floor ? String(home.floor).padStart(2, '0') : null,
})

/** What homes in a project cost, and what was paid for those before. */
export function projectPrices({project, homes, isSale, bedrooms}: Asked, {now}: Answering) {
  const isMeant = (home: {bedrooms?: number | null}) => !bedrooms || Math.max(1, home.bedrooms ?? 0) === bedrooms
  const offered = homes
    .filter(home => (home.intent === 'SALE') === isSale && !home.room && isMeant(home))
    .toSorted((a, b) => a.price - b.price)
    .map(asListed)
  const past = transactionsOf(project, isSale ? 'SALE' : 'RENT', now).filter(isMeant)
  return {
    isSuccess: true,
    bedrooms: bedrooms ?? 0,
    listingPrice: {
      listingCount: offered.length,
      medianListings: offered.slice(Math.floor((offered.length - 1) / 2), Math.floor(offered.length / 2) + 1),
      lowestListing: offered[0],
      highestListing: offered.at(-1),
    },
    transactions: {count: past.length, data: past.slice(0, MOST)},
  }
}

/** All that is told of a project at once. */
export function projectInsights(asked: Asked, answering: Answering) {
  const {project, isSale} = asked
  const {market} = project
  const {locale} = answering
  const district = placesOf[market].district(project.district)
  const types = propertyTypesOf[market].find(({code}) => code === project.group)!.types
  return {
    data: {
      projectId: project.legacyId,
      intent: isSale ? 'sale' : 'rent',
      priceInsights: projectPrices(asked, answering),
      overview: {
        isSuccess: true,
        data: {
          name: inLocale(project.name, locale),
          district: {code: district.code, name: inLocale(district.name, locale)},
          completionYear: project.completed,
          propertyTypeCode: project.type,
          propertyTypeGroup: project.group,
          type: inLocale(types.find(({code}) => code === project.type)!.name, locale),
          floors: project.floors,
          units: project.units,
        },
      },
      location: {
        isSuccess: true,
        data: {
          mrt: stationsNear(market, project).map(({station, km}) => ({
            id: station.poiId,
            name: inLocale(station.name, locale),
            nearestPoi: {
              latitude: station.lat,
              longitude: station.lon,
              walkingDistanceInKm: km,
              walkingDuration: Math.max(1, Math.round(km * 12)),
              category: 'TRANSPORTATION',
              subcategory: 'MRT',
            },
          })),
          school: schoolsNear(market, project, 1.6).map(school => ({
            id: school.id,
            name: inLocale(school.name, locale),
            latitude: school.lat,
            longitude: school.lon,
            walkingDistanceInKm: kilometresBetween(project, school) * 1.25,
            category: 'EDUCATION',
            subcategory: 'SCHOOL',
          })),
        },
      },
    },
  }
}
