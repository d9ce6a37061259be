import {orUnknown} from '@/core/async/orUnknown'
// What counts is what the service takes and gives.
// oxlint-disable-next-line no-restricted-imports
import {createSandbox} from '@/sandbox/server'
import {searchParameters} from '@kvt/search/searchParameters'
import {
  MALAYSIA_ROOT_LOCATION,
  newPropertyConfig,
  newTransactionSearch,
  propertyCategoryTypes,
  type TransactionSearch,
} from '@kvt/search/TransactionSearch'
import {filterFieldsOf, typeOptions} from './filterFields'
import {offersIn, salesOf, TransactionList} from './PastSales'
import {salesAround} from './salesAround'
import {placeOf, type RollUpTransactionItem, suggestLocations, transactionSnapshot} from './transactionQueries'
import {scaleOf} from './TrendChart'

let sandbox: Awaited<ReturnType<typeof createSandbox>>
beforeAll(async () => {
  sandbox = await createSandbox({inMemory: true})
  globalThis.fetch = async (input, init) => sandbox.fetch(new Request(input, init))
})
const steer = (settings: object) => sandbox.request('/sandbox/switches', {method: 'POST', body: JSON.stringify(settings)})
const {signal} = new AbortController()

async function listOf(search: TransactionSearch) {
  const list = new TransactionList(search)
  await list.loadFirst()
  return list
}
const medians = (list: TransactionList) => list.data.map(item => (item as RollUpTransactionItem).medianPrice!)

test('another order comes with its rows, or not at all', async () => {
  const list = await listOf(newTransactionSearch(MALAYSIA_ROOT_LOCATION))
  const before = list.data
  jest.spyOn(console, 'warn').mockImplementationOnce(() => {})
  await steer({failing: ['graphql']})
  const sorting = list.sort('median-price-desc')
  expect(list.order).toBe('median-price-desc')
  await sorting
  expect([list.order, list.data, list.hasRefreshFailed]).toEqual(['transaction-count-desc', before, true])
  await steer({})
  await list.again()
  await list.loadMore()
  expect([list.order, list.data.length]).toEqual(['median-price-desc', 40])
  expect(medians(list)).toEqual(medians(list).toSorted((a, b) => b - a))
})

test.each(propertyCategoryTypes)('a project sold as %s opens with its own sales, and its types leave none out', async category => {
  const country = newTransactionSearch(MALAYSIA_ROOT_LOCATION, {...newPropertyConfig(category), maxPrice: 50_000_000})
  const projects = await listOf(country)
  const [project] = projects.data as RollUpTransactionItem[]
  const sales = await listOf(salesOf(project, country))
  expect(sales.itemCount).toBe(project.transactionCount)
  const ofTypes = typeOptions(category).map(({id: buildingTypeGroupSlug}) =>
    listOf({...country, propertyConfig: {...country.propertyConfig, buildingTypeGroupSlug}}),
  )
  const counts = (await Promise.all(ofTypes)).map(({itemCount}) => itemCount)
  if (counts.length) expect(counts.reduce((sum, count) => sum + count)).toBe(projects.itemCount)
})

test.each([
  [['Condominium'], ['FREEHOLD'], 'Condominium, freehold'],
  [['Condominium'], ['FREEHOLD', 'LEASEHOLD'], 'Condominium'],
  [['Condominium'], ['N/A'], 'Condominium'],
  [['N/A'], ['FREEHOLD'], 'Freehold'],
])('a building with %j that is %j is headed "%s"', (buildingTypes, tenures, kind) => {
  const project = {
    location: {id: '1', locationType: 'PROPERTY_NAME' as const},
    buildingTypes,
    tenures,
    transactionCount: 2,
  }
  expect(salesOf(project, newTransactionSearch(MALAYSIA_ROOT_LOCATION)).kind).toBe(kind)
})

test('where nothing was sold the list is empty, and no failure', async () => {
  const list = await listOf(newTransactionSearch(MALAYSIA_ROOT_LOCATION, {...newPropertyConfig(), maxPrice: 1}))
  expect([list.failure, list.isLoaded, list.itemCount]).toEqual([undefined, true, 0])
})

test('places are offered where any of that kind were sold', async () => {
  const found = await Promise.all(['RESIDENTIAL', 'AGRICULTURE'].map(category => suggestLocations('vista', category, signal)))
  const [homes, farms] = found.map(places => places.map(({id}) => id))
  expect(homes.length).toBeGreaterThan(farms.length)
  const building = found[0].map(placeOf).find(({locationType}) => locationType === 'PROPERTY_NAME')!
  expect(building.kind).toMatch(/^\S.+, (freehold|leasehold)$/)
})

test.each([
  ['a newer service', true, {place: [{placeId: 'nano', title: 'Bangsar'}]}],
  ['an older one', false, {global: {globalId: 'sold', title: 'Bangsar'}}],
])('%s is asked for homes on offer by the id that it knows the place by', (_, lsotEnabled, target) => {
  const sales = newTransactionSearch({locationId: 'sold', nanoId: 'nano', name: 'Bangsar', locationType: 'CITY', locationLevel: 3})
  const search = offersIn(sales, 'buy', lsotEnabled)
  expect(search).toMatchObject(target)
  expect(searchParameters(search)).toMatchObject({listing_search_filters_location_level_3: 'bangsar'})
})

test('a home leads to the sales of its building, or of the place where its page found some', async () => {
  const home = {propertyName: 'Bandar Puteri Lestari', areaText: 'Puchong', districtText: 'Petaling', regionText: 'Selangor'}
  const places = await Promise.all([
    salesAround(home, 'propertyIdZorva'),
    salesAround(home, 'city'),
    salesAround({...home, propertyName: 'Nowhere'}),
    salesAround({...home, regionText: 'Johor'}),
    // Its last sale is too long ago, and no other terraced house has sold in Ipoh.
    salesAround({propertyName: 'Desa Rembulani', areaText: 'Ipoh', districtText: 'Kinta', regionText: 'Perak', propertyTypeGroup: 'T'}),
  ])
  expect(places.map(place => place?.name)).toEqual(['Bandar Puteri Lestari', 'Petaling', 'Puchong', undefined, 'Ipoh'])
  // Around it, only what is like it says something of its price.
  const kinds = await Promise.all(
    [
      {propertyTypeGroup: 'T', propertyTypeCode: 'TERRA'},
      {propertyTypeGroup: 'D', propertyTypeCode: 'SHOPO'},
    ].map(kind => salesAround({...home, ...kind}, 'city')),
  )
  expect(kinds.map(place => place?.propertyConfig)).toMatchObject([
    {propertyCategoryType: 'RESIDENTIAL', buildingTypeGroupSlug: 'T'},
    {propertyCategoryType: 'COMMERCIAL', buildingTypeGroupSlug: 'SHOPO'},
  ])
})

const refusal = (statusCode?: number) => Response.json({data: null, errors: [{message: 'No such type', statusCode}]})

test.each([
  [
    'a refusal of its type',
    'what else was sold around it',
    () => refusal(400),
    {name: 'Puchong', propertyConfig: {buildingTypeGroupSlug: null}},
  ],
  [
    'a refusal in words alone',
    'what else was sold around it',
    () => refusal(),
    {name: 'Puchong', propertyConfig: {buildingTypeGroupSlug: null}},
  ],
  ['a failure of the service', 'no other sales', () => refusal(500), 'failed'],
  ['a busy service', 'no other sales', () => new Response('', {status: 503}), 'failed'],
  ['a broken line', 'no other sales', () => Response.error(), 'failed'],
])('after %s a home leads to %s', async (_, __, answer, expected) => {
  const {fetch} = globalThis
  globalThis.fetch = async (input, init) => {
    const request = new Request(input, init)
    return (await request.clone().text()).includes('"buildingTypeGroupSlug":"T"') ? answer() : fetch(request)
  }
  const place = await salesAround({areaText: 'Puchong', regionText: 'Selangor', propertyTypeGroup: 'T'}).catch(() => 'failed')
  globalThis.fetch = fetch
  expect([place]).toMatchObject([expected])
})

test('who finds sales in the building waits for no farther place', async () => {
  const home = {propertyName: 'Bandar Puteri Lestari', areaText: 'Puchong', districtText: 'Petaling', regionText: 'Selangor'}
  const {fetch} = globalThis
  let searches = 0
  globalThis.fetch = async (input, init) => {
    const request = new Request(input, init)
    const isLate = (await request.clone().text()).includes('transactionSearch(') && searches++ > 0
    return isLate ? new Promise(() => {}) : fetch(request)
  }
  const place = await orUnknown(salesAround(home))
  globalThis.fetch = fetch
  expect([place?.name, searches]).toEqual(['Bandar Puteri Lestari', 3])
})

test.each([
  ['a change of 2.6 %', [410, 421], [400, 450]],
  ['no change', [400, 400], [400, 450]],
  ['a doubling', [300, 610], [300, 700]],
  ['farmland', [8, 9], [8, 9]],
])('the chart gives %s as much room as it deserves', (_, medians, scale) => expect(scaleOf(medians)).toEqual(scale))

test('a year in which dear buildings sold well is no rise', async () => {
  const {price, pricePerSqft} = await transactionSnapshot(newTransactionSearch(MALAYSIA_ROOT_LOCATION), signal)
  for (const {yoy} of [price!, pricePerSqft!]) expect(Math.abs(yoy!)).toBeLessThan(8)
})

test.each([
  ['STATE', 'RESIDENTIAL', 'type tenure price'],
  ['CITY', 'COMMERCIAL', 'type tenure price land floors'],
  ['TOWNSHIP', 'RESIDENTIAL', 'type tenure land bedrooms floors'],
  ['TOWNSHIP', 'LAND', 'type tenure land'],
  ['PROPERTY_NAME', 'RESIDENTIAL', 'builtUp bedrooms'],
  ['PROPERTY_NAME', 'AGRICULTURE', 'land'],
] as const)('the sales of a %s that are %s are narrowed by %s', (place, category, fields) =>
  expect(filterFieldsOf(place, category).join(' ')).toBe(fields),
)
