/*
 * Gathers the figures and surroundings of one project: asking prices, past transactions, price
 * trends, an overview, and nearby stations, schools and offices. projectInsights is the outermost
 * call and passes its question on to projectPrices, which can also be used alone. There a single
 * test for the number of bedrooms is built and applied to offers, past transactions and the
 * trends, so that they speak of the same homes. The transactions come from transactionsOf, newest
 * first, and the code below relies on that order.
 */
import {tenure} from '../../core/market-data/filterValues.ts'
import {flatTypeNames} from '../../core/market-data/flatTypes.ts'
import {kilometresBetween, placesOf, stationsNear, walkBetween} from '../data/places.ts'
import {facilitiesOf, projectsOf, propertyTypesOf} from '../data/projects.ts'
import {schoolsNear} from '../data/schools.ts'
import {facilityName, inLocale} from '../data/texts.ts'
import type {Listing, PlacedProject} from '../data/types.ts'
import type {Answering} from './answering.ts'
import {escaped} from './escaped.ts'
import {askedFor, paidFor, priceInsight} from './insights.ts'
import {sized, template} from './media.ts'
import {type Transaction, transactionsOf} from './transactions.ts'

/**
 * Limits the transactions that are listed, not the count that is told beside them.
 */
const MOST = 10
/**
 * In milliseconds and without leap days, so a "year" here is exactly 365 days.
 */
const YEAR = 365 * 86400000

interface Asked {
  project: PlacedProject
  /** All on offer in it. */
  homes: Listing[]
  isSale: boolean
  /** -1 is a room, 5 stands for all larger homes; without it all are meant. */
  bedrooms?: number
}

const asListed = (home: Listing) => ({
  ...askedFor(home),
  bedrooms: home.bedrooms,
  sqft: home.floorArea,
  floorLevel: home.floor ? String(home.floor).padStart(2, '0') : null,
})

/**
 * Rentals known only by a range of sizes have no exact area, so the upper end of the range stands
 * in for it.
 */
const asPaid = (transaction: Transaction) => ({
  transactedPrice: transaction.transactedPrice,
  psf: paidFor(transaction).psf,
  areaSqft: transaction.areaSqft ?? transaction.areaSqftMax,
  bedrooms: transaction.bedrooms,
  contractDate: transaction.contractDate,
  floorLevel: transaction.floor,
})

/**
 * Squeezes a number of bedrooms into 1 to 5: a studio with 0 counts as 1, and a home with 7 as 5.
 */
const sizeOf = (bedrooms: number) => Math.min(5, Math.max(1, bedrooms))

/** What homes in a project cost, what was paid for those before, and what has become of the prices. */
export function projectPrices({project, homes, isSale, bedrooms = 0}: Asked, {now}: Answering) {
  // With 0 bedrooms asked for, everything passes. A home without a known number is treated as 0
  // and so falls under 1. For -1 no transaction matches, since sizeOf gives nothing below 1.
  const isMeant = (home: {bedrooms?: number | null}) => !bedrooms || sizeOf(home.bedrooms ?? 0) === bedrooms
  // Rooms are offered only when -1 is asked for, and are kept out otherwise, even when all sizes
  // are meant; their low prices would distort the range. The rising order is what makes the
  // median, lowest and highest below correct.
  const offered = homes
    .filter(home => (home.intent === 'SALE') === isSale && (bedrooms === -1 ? home.room : !home.room && isMeant(home)))
    .toSorted((a, b) => a.price - b.price)
    .map(asListed)
  // The register is newest first and filtering keeps that order, so the first ten are the latest
  // ten.
  const past = transactionsOf(project, isSale ? 'SALE' : 'RENT', now).filter(
    one => isMeant(one) && now.getTime() - Date.parse(one.contractDate ?? '') < YEAR,
  )
  // An odd count has one median listing and an even count two: 5 offers give slice(2, 3), 4 give
  // slice(1, 3). Without offers the list is empty, and lowest and highest are undefined.
  return {
    isSuccess: true,
    bedrooms,
    listingPrice: {
      listingCount: offered.length,
      medianListings: offered.slice(Math.floor((offered.length - 1) / 2), Math.floor(offered.length / 2) + 1),
      lowestListing: offered[0],
      highestListing: offered.at(-1),
    },
    transactions: {count: past.length, data: past.slice(0, MOST).map(asPaid)},
    trends: trendsOf(project, isSale, isMeant, now),
  }
}

const rounded = (value: number) => Math.round(value * 10) / 10
/**
 * Change in percent with one decimal: 1100 after 1000 gives 10. The earlier value must not be 0,
 * which the callers check first.
 */
const gain = (now: number, before: number) => rounded((now / before - 1) * 100)

/** The project beside its district, in the last year and in the third last. */
function trendsOf(project: PlacedProject, isSale: boolean, isMeant: (home: Transaction) => boolean, now: Date) {
  // The median price per area over the given projects, for transactions whose age in whole years
  // is yearsAgo. Something sold 100 days ago has age 0, and 800 days ago age 2.
  const medianOf = (projects: PlacedProject[], yearsAgo: number) => {
    const ages = projects
      .flatMap(place => transactionsOf(place, isSale ? 'SALE' : 'RENT', now))
      .filter(({contractDate}) => contractDate && Math.floor((now.getTime() - Date.parse(contractDate)) / YEAR) === yearsAgo)
    return priceInsight(ages.filter(isMeant).map(paidFor)).psf?.median
  }
  // The project itself is among its district's, and only those of its own property group are
  // compared.
  const district = projectsOf[project.market].filter(({district, group}) => district === project.district && group === project.group)
  const [projectNow, projectThen] = [0, 2].map(age => medianOf([project], age))
  const [districtNow, districtThen] = [0, 2].map(age => medianOf(district, age))
  // Without a median for the last year on both sides there is nothing to compare, so the whole
  // trend is null. Missing older figures blank only the changes that need them.
  if (!projectNow || !districtNow) return null
  // percentageGainPsf is no change over time: it sets the project against its district today, so
  // 1200 beside 1000 gives 20.
  return {
    recentYearProject: {medianPsf: projectNow},
    recentYearDistrict: {medianPsf: districtNow},
    thirdYearProject: {medianPsf: projectThen ?? null},
    thirdYearDistrict: {medianPsf: districtThen ?? null},
    projectPsfChange: projectThen ? gain(projectNow, projectThen) : null,
    districtPsfChange: districtThen ? gain(districtNow, districtThen) : null,
    percentageGainPsf: gain(projectNow, districtNow),
  }
}

/** Large projects have several, numbered like houses in a street. */
const blocksOf = ({units = 0, id}: PlacedProject) =>
  Array.from({length: Math.max(1, Math.round(units / 150))}, (_, index) => String(2 + (id % 40) + index * 2))

/** Which blocks stand near enough to a school for it to take their children first. */
function blocksNear(project: PlacedProject, km: number) {
  // Made afresh from units and id, so the numbers agree wherever they are used: 600 units and id
  // 45 give 4 blocks, 7, 9, 11 and 13.
  const blocks = blocksOf(project)
  if (km < 0.9) return {within1km: ['all']}
  // Between 0.9 and 1.1 km the line of one kilometre runs through the project and its blocks are
  // split. A single block can't be split and counts as the further kind.
  if (km > 1.1 || blocks.length === 1) return {within2km: ['all']}
  // The nearer half gets the odd one: of 5 blocks, the first 3 are within one kilometre and the
  // last 2 within two.
  const half = Math.ceil(blocks.length / 2)
  return {within1km: blocks.slice(0, half), within2km: blocks.slice(half)}
}

const overviewOf = (project: PlacedProject, homes: Listing[], {locale, origin}: Answering) => {
  const {market, id} = project
  const district = placesOf[market].district(project.district)
  // The project's group must be among the property types of its market, or this throws.
  const types = propertyTypesOf[market].find(({code}) => code === project.group)!.types
  const term = tenure[market].find(({code}) => code === project.tenure)
  // These are sale prices even when rentals were asked for. Rooms are left out.
  const prices = homes.filter(({intent, room}) => intent === 'SALE' && !room).map(({price}) => price)
  // Only group N is rated, from 3.6 to 4.9 by id: 17 gives 3.6 + 0.3 = 3.9. The price is null
  // without sales, as the minimum of nothing would be Infinity.
  return {
    name: inLocale(project.name, locale),
    picture: sized(template(origin, `project-${id}`, 'tower-1'), 'V550').V550,
    address: escaped(inLocale(project.street, locale)),
    point: {lat: project.lat, lon: project.lon},
    rating: project.group === 'N' ? {overall: 3.6 + (id % 14) / 10, totalReviews: id % 40} : null,
    district: {code: district.code, name: escaped(inLocale(district.name, locale))},
    tenure: term && {code: term.code, name: inLocale(term.name, locale)},
    completionYear: project.completed,
    propertyTypeCode: project.type,
    propertyTypeGroup: project.group,
    type: (project.group === 'H' && flatTypeNames[project.type]) || inLocale(types.find(({code}) => code === project.type)!.name, locale),
    price: prices.length > 0 ? {min: Math.min(...prices), max: Math.max(...prices)} : null,
    blocks: blocksOf(project).length,
    floors: project.floors,
    units: project.units,
    facilities: facilitiesOf(project).map(code => ({code, name: facilityName(code, locale)})),
    developer: project.developer && inLocale(project.developer, locale),
  }
}

/** Where many go to work: Singapore's only centre of offices. */
function popularPlacesFor(project: PlacedProject, {locale}: Answering) {
  const centre = placesOf.sg.area('N0102')
  // Other markets get undefined here rather than an empty list.
  if (project.market !== 'sg' || !centre) return undefined
  const {km, minutes} = walkBetween(project, centre)
  // Driving is taken to be a tenth longer than walking and is rounded to one decimal: 5 km on foot
  // become 5.5.
  return [
    {
      id: 'sg-centre',
      name: inLocale(centre.name, locale),
      point: {lat: centre.lat, lon: centre.lon},
      walkingDistanceKm: km,
      walkingDurationMins: minutes,
      drivingDistanceKm: Math.round(km * 11) / 10,
      category: 'BUSINESS',
      subcategory: 'FINANCIAL DISTRICT',
    },
  ]
}

/** All that is told of a project at once. */
export function projectInsights(asked: Asked, answering: Answering) {
  const {project, isSale, homes} = asked
  const {market} = project
  const {locale} = answering
  // A station can be on several lines, and the poiId ties its entries together. Each match yields
  // its own code with the colour of its line.
  const {lines} = placesOf[market]
  // Schools are sorted by the walk, but which blocks are near is decided by kilometresBetween, so
  // the two distances may differ. The kind of school is read from the English name in any
  // language: one with "Primary" in it becomes "PRIMARY SCHOOL", and one with neither word
  // "SCHOOL".
  return {
    data: {
      projectId: project.legacyId,
      intent: isSale ? 'sale' : 'rent',
      priceInsights: projectPrices(asked, answering),
      overview: {isSuccess: true, data: overviewOf(project, homes, answering)},
      location: {
        isSuccess: true,
        data: {
          mrt: stationsNear(market, project).map(({station, km, minutes}) => ({
            id: station.poiId,
            name: inLocale(station.name, locale),
            lines: lines.flatMap(({color, stations}) =>
              stations.filter(({poiId}) => poiId === station.poiId).map(({code}) => ({poiCode: code, routeColor: color})),
            ),
            nearestPoi: {
              latitude: station.lat,
              longitude: station.lon,
              walkingDistanceInKm: km,
              walkingDuration: minutes,
              category: 'TRANSPORT',
              subcategory: 'MRT',
            },
          })),
          school: schoolsNear(market, project, 2)
            .map(school => ({school, ...walkBetween(project, school)}))
            .toSorted((a, b) => a.km - b.km)
            .map(({school, km, minutes}) => ({
              id: school.id,
              name: inLocale(school.name, locale),
              latitude: school.lat,
              longitude: school.lon,
              walkingDistanceInKm: km,
              walkingDuration: minutes,
              category: 'EDUCATION',
              subcategory: /Primary|Secondary/.exec(school.name.en)?.[0].concat(' School').toUpperCase() ?? 'SCHOOL',
              buildingBlocks: blocksNear(project, kilometresBetween(project, school)),
            })),
          popularPlaces: popularPlacesFor(project, answering),
        },
      },
    },
  }
}
