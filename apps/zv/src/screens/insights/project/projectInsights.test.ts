/*
 * Checks how a project's answer is read, how its prices and trends are worded, and how the view
 * model copes with answers out of order. The reading tests go through read, which fixes the page
 * template, and the wording tests through t, which answers with bits of its input. No network is
 * used: the last test hands the view model a repository whose promises it settles itself.
 */
import {Result} from '@/core/older/network/OlderResult'
import {mapProjectInsights, type PriceInsights, type ProjectAnswer} from './mapProjectInsights'
import {mapListingPriceToInfoDetailsRow, priceRange} from './prices'
import {ProjectInsightViewModel} from './ProjectInsightViewModel'
import {changeText, growthOf} from './trends'

/**
 * Gives back a price just as it came, and otherwise the last part of the key with the count behind
 * it: "project_insight.between_listings" with a count of 2 becomes "between_listings 2". Expected
 * rows can therefore be written without real wording.
 */
const t = ((key: string, {price, count}: Record<string, unknown> = {}) =>
  key === 'currency_sign' ? '฿' : (price ?? [key.split('.').at(-1), count].filter(part => part !== undefined).join(' '))) as never

const template = 'https://site.example/project/{{projectName}}-{{projectId}}'
const poi = {latitude: 1.3, longitude: 103.8}

const read = (data: ProjectAnswer['data']) => mapProjectInsights({data}, template)

test('a project is read with its page, its stations by distance and the floors of its sales', () => {
  const {overview, location, priceInsights} = read({
    projectId: 53,
    overview: {isSuccess: true, data: {name: 'Alder Court &amp; Riverbend', district: {code: 'D26', name: 'Mandai &#x2F; Upper Thomson'}}},
    location: {
      isSuccess: true,
      data: {
        mrt: [
          {id: 'far', name: 'Far', nearestPoi: {...poi, walkingDistanceInKm: 1.2}},
          {id: 'nowhere', name: 'Nowhere'},
          {id: 'near', name: 'Near', lines: [{poiCode: 'NS1', routeColor: '#f00'}], nearestPoi: {...poi, walkingDistanceInKm: 0.4}},
        ],
      },
    },
    priceInsights: {
      isSuccess: true,
      transactions: {count: 9, data: ['07', 'B1', null].map(floorLevel => ({transactedPrice: 1, floorLevel}))},
      trends: {recentYearProject: {medianPsf: 0}},
    },
  })
  // Entities are decoded before the address is made. The "&" then turns into a hyphen between two
  // spaces that do the same, hence three hyphens in a row.
  expect(overview).toMatchObject({
    name: 'Alder Court & Riverbend',
    district: {name: 'Mandai / Upper Thomson'},
    url: 'https://site.example/project/alder-court---riverbend-53',
  })
  // toMatchObject also compares the length of arrays, so this fails if the station without a
  // position is kept. Distances go from kilometres to metres, 0.4 to 400.
  expect(location!.train).toMatchObject([
    {id: 'near', walkingDistance: 400, badges: [{name: 'NS1', color: '#f00'}]},
    {id: 'far', walkingDistance: 1200},
  ])
  // "07" loses its zero, while "B1" and null both come out as undefined.
  expect(priceInsights.transactions.data.map(({floorLevel}) => floorLevel)).toEqual(['7', undefined, undefined])
  expect(priceInsights.trends).toBeUndefined()
})

test('what the service couldn’t tell isn’t taken for nothing', () => {
  const {overview, location, priceInsights} = read({overview: {isSuccess: false}, location: {isSuccess: false}})
  expect([overview, location, priceInsights.isSuccess]).toEqual([undefined, undefined, false])
})

const home = (price: number, psf?: number) => ({price, psf})

// In the last case the price of 0 is left out of the average. Counted in, it would give 450,000
// instead of 900,000.
test.each<[string, Partial<PriceInsights['listingPrice']>, string[]]>([
  ['none', {listingCount: 0}, []],
  ['one', {listingCount: 1, medianListings: [home(9e5)], highestListing: home(9e5, 1234.567)}, ['list_price 900000 ฿1,235']],
  [
    'two in the middle, of which one has no price',
    {listingCount: 2, medianListings: [home(0), home(9e5)], highestListing: home(9e5), lowestListing: home(8e5)},
    ['median_price 900000', 'highest_price 900000', 'lowest_price 800000'],
  ],
])('asking prices with %s on offer', (_, listingPrice, rows) => {
  // The defaults come first, so a case names just the fields that matter to it.
  const found = mapListingPriceToInfoDetailsRow({listingCount: 0, medianListings: [], ...listingPrice}, t)
  expect(found.map(({title, price, psf}) => [title, price, psf].filter(Boolean).join(' '))).toEqual(rows)
})

test('a range of one price is that price', () => {
  // Equal texts fall together in a Set, and a null price adds no text, so neither range has a
  // dash.
  expect([priceRange(2000, 2000, t), priceRange(null, 2000, t)]).toEqual(Array(2).fill('฿2,000'))
})

test('differences are those of the figures that people read', () => {
  const growth = growthOf({projectPsfChange: -3.25, districtPsfChange: 2.04, percentageGainPsf: 0})
  // The difference is taken from the rounded figures, −3.3 less 2. A gap of 0 is a known value and
  // stays.
  expect(growth).toEqual({project: -3.3, district: 2, difference: -5.3, gap: 0})
  // The minus in the last text is the typographic sign, not the hyphen on the keyboard.
  expect([changeText(4.5), changeText(0), changeText(-2)]).toEqual(['+4.5%', '0%', '−2%'])
  // One null among the three leaves two known figures, and so no growth.
  expect(growthOf({projectPsfChange: 1, districtPsfChange: null, percentageGainPsf: 2})).toBeUndefined()
})

test('the nearest place is the one with the shortest drive, and a late answer shows for no other kind of home', async () => {
  // Ids equal positions, so the shortest drive, 700, belongs to id 2. The place without a distance
  // must not win.
  const savedLocations = [9000, undefined, 700, 4000].map((travelDistance, index) => ({id: index, transit: {car: {travelDistance}}}))
  // Holds the resolver of each request in the order of asking, so that the test decides which
  // answer comes first.
  const answers: ((bedroom: number) => void)[] = []
  const fetchProjectPriceInsights = () =>
    new Promise<any>(resolve => {
      answers.push(bedroom => resolve(new Result(true, {isSuccess: true, bedroom}, 200)))
    })
  const repository = {fetchProjectPriceInsights, fetchProjectInsights: jest.fn()}
  const viewModel = new ProjectInsightViewModel(
    {projectInsightsRepository: repository, mapPoiService: {savedLocations} as never},
    {projectId: 53, bedroom: '5+'},
  )
  expect([viewModel.nearestSavedLocation?.id, viewModel.cacheKey]).toEqual([2, 'sale-5'])

  // Two requests are now open. The second is answered first, and the late answer for one bedroom
  // must not replace it.
  viewModel.setBedroomCount(1)
  viewModel.setBedroomCount(2)
  answers[1](2)
  answers[0](1)
  // Lets the callbacks of the settled promises run before anything is checked.
  await new Promise(process.nextTick)
  expect(viewModel.currentPriceInsights?.bedroom).toBe(2)
  viewModel.setBedroomCount(1)
  // Three requests for three changes: creating the view model sends none, and the late answer for
  // one bedroom wasn't kept, so it is asked for again.
  expect([viewModel.priceInsights.result.status, answers.length]).toEqual(['loading', 3])
})
