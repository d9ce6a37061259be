/*
 * Opens the real screen in the app harness with a fake network and checks what the reader sees,
 * which requests go out, where buttons lead and what is tracked. Insights passed in as known
 * should spare their requests; without them the fake answers are used up in the order of the
 * calls. The tests read the page as text and count graphs by their img role, one for each
 * comparison that has figures.
 */
import {act, fireEvent, screen, within} from '@testing-library/react'
import type {PriceInsightMetric} from '@/core/insights/comparison/priceInsights'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {renderInApp} from '@zv/navigation/testing/renderInApp'
import {insightMembers} from './insightMembers'
import {loadPriceInsightsScreen} from './PriceInsightsScreen'

/**
 * The two prices agree with each other: 1,100,000 over 1,000 square feet is 1,100 per square foot,
 * which is the subtitle expected below.
 */
const listing = {
  id: 7,
  propertyId: 53,
  propertyName: 'Amber Park',
  propertyTypeGroup: 'N',
  bedsCount: 2,
  rawPrice: '1100000',
  floorArea: {sqft: {area: 1000, pricePerArea: 1100}},
} as ListingRecord

/**
 * The listing's 1,100,000 lies 10% above the median of 1,000,000, hence the percentage and
 * 'higher'.
 */
const metric: PriceInsightMetric = {min: 800_000, median: 1_000_000, max: 1_200_000, percentage: 10, comparisonResult: 'higher'}
const similar = {count: 3, price: metric, psf: metric, lastUsedFilterLevel: 'propertyId', similarListingIds: [8, 9]}

/**
 * The fake get has to be in place before rendering, because the screen starts its loads in an
 * effect on mount.
 */
async function open(rawData?: object, get = jest.fn(), more: Partial<ListingRecord> = {}) {
  const store = insightMembers.newStore()
  Object.assign(store.networkService, {get})
  const app = await renderInApp(
    {PRICE_INSIGHTS_SCREEN: await loadPriceInsightsScreen()},
    {store, params: {listing: {...listing, ...more}, rawData: rawData && JSON.stringify(rawData)}},
  )
  // The first answers come at once.
  await act(async () => {})
  // Flattens each call into its path and query fields, so that a test can match both in one
  // object.
  return {...app, asked: () => get.mock.calls.map(([{path, data}]) => ({path, ...data}))}
}

/**
 * Prices are written with non-breaking spaces, which would not match the plain ones in the
 * expected texts.
 */
const shown = () => document.body.textContent.replaceAll('\u00a0', ' ')

test('shows what the listing page knew without asking again, and leads to the similar listings', async () => {
  // A count of 0 without a price metric isn't broken, so this comparison shows words and no graph,
  // and getByRole finds exactly one img.
  const past = {
    count: 0,
    lastTransactionMetric: {price: {value: 1_000_000, percentage: 10, comparisonResult: 'higher'}, date: '2024-03-05'},
  }
  const {asked, opened, events} = await open({
    similarListingPriceInsights: similar,
    pastTransactionPriceInsights: past,
    lastUsedLevel: 'propertyIdZorva',
  })
  expect(screen.getByRole('img').getAttribute('aria-label')!.replaceAll('\u00a0', ' ')).toBe(
    'This listing: S$ 1.10M, Lowest: S$ 800K, Median: S$ 1M, Highest: S$ 1.20M',
  )
  expect(shown()).toContain('S$ 1.10M / S$ 1,100 psf')
  expect(shown()).toContain('S$ 1M on 5 Mar 2024')
  // Both results were set from the known insights when the view model was built, so start() finds
  // neither still loading.
  expect(asked()).toEqual([])

  fireEvent.click(screen.getByRole('tab', {name: 'PSF'}))
  // The last one is there, only not by area.
  expect(shown()).toContain('We couldn’t compare the prices')
  fireEvent.click(screen.getByRole('button', {name: 'See similar listings'}))
  expect(opened()).toMatchObject([
    {params: {searchCriteria: {listing_id: ['8', '9'], listing_type: 'sale'}, headerTitle: 'Similar listings'}},
  ])
  expect(events).toMatchObject([
    ['trackPriceInsights', {label: 'ClickPSF'}],
    ['trackPriceInsights', {label: 'ClickSimilarListings', similarListings: '+10%', pastTransactions: 'no data available'}],
  ])
})

const press = (button: HTMLElement) => act(async () => void fireEvent.click(button))

test('what fails, comes as a web page or can’t be right offers to try again, all at once or one by one', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  const figures = {min: 1e6, median: 1e6, max: 1e6}
  // The view model asks for similar listings first and past transactions second, both on start and
  // on the common retry. So the first two answers fail the whole screen, the next two serve the
  // common retry, and the last serves the retry of a single block.
  const get = jest
    .fn()
    .mockRejectedValueOnce({message: 'down', status: 500})
    .mockResolvedValueOnce({data: '<html>', status: 200})
    .mockResolvedValueOnce({data: {count: 2, price: figures, psf: figures}, status: 200})
    .mockResolvedValueOnce({data: {count: 2, price: {...figures, median: 0}, psf: figures}, status: 200})
    .mockResolvedValue({data: {count: 2, price: figures, psf: figures}, status: 200})
  const {asked} = await open({lastUsedLevel: 'streetName'}, get)
  await press(await screen.findByRole('button', {name: 'Retry'}))
  // The third answer draws the similar listings, while the zero median in the fourth leaves the
  // past transactions failed on their own.
  expect(screen.getAllByRole('img')).toHaveLength(1)
  await press(within(screen.getByRole('alert')).getByRole('button'))
  expect(screen.getAllByRole('img')).toHaveLength(2)
  // No filter was passed in, so it is derived from the listing: two bedrooms become ['2'], and
  // 1,000 square feet give a minimum of 900.
  expect(asked().at(-1)).toMatchObject({
    path: '/v1/property-transactions/aggregated',
    region: 'sg',
    lastUsedLocationLevel: 'streetName',
    transactionType: 'sales',
    minSize: '900',
    bedrooms: ['2'],
  })
})

test('without a place to look in there is nothing to ask for again, and nobody says that there were no sales', async () => {
  // Without a level the past transactions start out as a successful count of 0, which is neither
  // loading nor broken, hence no button to retry.
  await open({similarListingPriceInsights: similar})
  expect(shown()).toContain('We couldn’t compare the prices')
  expect(shown()).not.toContain('No sales')
  expect(screen.queryByRole('button', {name: 'Retry'})).toBeNull()
})

test('nobody asks what was paid for rooms: they are never registered', async () => {
  // A rental with -1 bedrooms isn't supported for past transactions, so that block is left out and
  // its request isn't made even though a level is known. The one graph is that of the similar
  // listings.
  const {asked} = await open({similarListingPriceInsights: similar, lastUsedLevel: 'streetName'}, jest.fn(), {isRent: true, bedsCount: -1})
  expect(screen.getAllByRole('img')).toHaveLength(1)
  expect(asked()).toEqual([])
})

test('listings like one for business are searched among those', async () => {
  const {opened} = await open({similarListingPriceInsights: similar}, jest.fn(), {isCommercial: true})
  fireEvent.click(screen.getByRole('button', {name: 'See similar listings'}))
  expect(opened()).toMatchObject([{params: {searchCriteria: {market: 'commercial', listing_id: ['8', '9']}}}])
})
