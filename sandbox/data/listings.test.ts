/*
 * Checks the generated homes as whole lists: that each market covers its places for buyers and
 * tenants, and that the adverts say nothing that contradicts their home. The full lists are built
 * once, while the module loads, and shared by the tests, so no test may change them.
 */
import type {Market} from '../../core/market-data/types'
import {FULL_COUNT, makeListings} from './listings'
import {kilometresBetween, placesOf} from './places'
import {schoolsOf} from './schools'
import {descriptionOf, headlineOf} from './texts'
import type {Listing} from './types'

const markets: Market[] = ['sg', 'my', 'th']
const full = Object.fromEntries(markets.map(market => [market, makeListings(market, FULL_COUNT).listings])) as Record<Market, Listing[]>

test.each(markets)('%s: wherever people look there are homes to buy and homes to rent', market => {
  const {regions, estates, stations, regionOfDistrict} = placesOf[market]
  const districts = regions.flatMap(region => region.districts)
  const places = [...regions, ...districts, ...districts.flatMap(({areas}) => areas), ...estates]
  for (const intent of ['SALE', 'RENT']) {
    const projects = [...new Set(full[market].filter(home => home.intent === intent && !home.project.commercial).map(home => home.project))]
    const codes = new Set(projects.flatMap(({district, area, estate}) => [regionOfDistrict(district).code, district, area, estate]))
    // Gathering what is missing, instead of stopping at the first gap, lets a failure name each
    // place. Areas are matched by code, stations and schools by a home's building within one
    // kilometre in a straight line.
    const withoutHomes = [
      ...places.filter(({code}) => !codes.has(code)),
      ...[...stations, ...schoolsOf[market]].filter(point => !projects.some(project => kilometresBetween(project, point) < 1)),
    ]
    expect(withoutHomes.map(({name}) => name.en)).toEqual([])
  }
})

test.each<[string, (home: Listing) => boolean, RegExp]>([
  ['a home that nobody has lived in', ({project, floorArea}) => Boolean(project.isNew) || !floorArea, /owner|renovated|สภาพดี|เจ้าของ/i],
  ['a studio or a room', ({bedrooms}) => bedrooms === 0 || bedrooms === -1, /maid|แม่บ้าน|room for everyone/i],
  ['any home', () => true, /undefined|NaN|\bnull\b/],
])('the advert of %s claims nothing that can not be true', (_, isSuch, claim) => {
  // At most 400 homes per market, each in two languages, so no more than 2,400 adverts for a case.
  const adverts = Object.values(full)
    .flatMap(homes => homes.filter(isSuch).slice(0, 400))
    .flatMap(home => (['en', 'th'] as const).map(locale => `${headlineOf(home, locale)}\n${descriptionOf(home, locale)}`))
  // Without this, a case that matches no homes would pass the next check with nothing tested.
  expect(adverts.length).toBeGreaterThan(20)
  expect(adverts.filter(advert => claim.test(advert))).toEqual([])
})
