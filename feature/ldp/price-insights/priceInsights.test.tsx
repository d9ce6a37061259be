/*
 * Renders the price insights section with mocked APIs and checks its texts, events, retries and
 * handover to the next screen. Section shows the component only when the visibility atom allows
 * it, so the tests cover that decision as well. `open` builds a listing answer from a few options,
 * binds the mocks and returns the page together with the calls worth checking. The expected
 * percentages follow from the listing's price and area price set there and the medians in the
 * mocked answers.
 */
import {act, fireEvent, screen} from '@testing-library/react'
import {useAtomValue, useSetAtom} from 'jotai'
import {useEffect} from 'react'
import {PastTransactionsApi} from '@/core/api/mobile-bff/PastTransactionsApi'
import {PriceInsightsApi} from '@/core/api/mobile-bff/PriceInsightsApi'
import {offerRoutes} from '@/core/navigation/offeredRoutes'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {NonPersistentDatabase} from '@/core/storage/in-memory/NonPersistentDatabase'
import {crashReporter} from '@/platform/crash-reporter'
import {selectedTabIdAtom} from '../price-history/pastTransactionsAtoms'
import {readTexts} from '../sections/testing/listingOf'
import {renderSection} from '../sections/testing/renderSection'
import {PriceInsights} from './PriceInsights'
import {priceInsightsUiAtom} from './priceInsightsUiAtom'

beforeAll(() => readTexts())
beforeEach(() => offerRoutes([SHARED_ROUTES.PRICE_INSIGHTS_SCREEN]))

/** Somebody looks at rentals below. */
function Section() {
  // The rent tab is chosen although most listings here are for sale, to prove that the comparison
  // follows the listing and not the tab.
  const selectTab = useSetAtom(selectedTabIdAtom)
  useEffect(() => selectTab('rent'), [selectTab])
  return useAtomValue(priceInsightsUiAtom).visibility ? <PriceInsights /> : null
}

/**
 * A median of 1,000,000 gives a range from 800,000 to 1,200,000.
 */
const figures = (median: number) => ({min: median * 0.8, max: median * 1.2, median})
const similar = {count: 4, price: figures(1_000_000), psf: figures(2000), lastUsedFilterLevel: 'uberLevel8', similarListingIds: [8, 9]}

/**
 * The home's own area price: 2010 against the similar median of 2000 is 0.5% more, which reads as
 * about the same.
 */
const byArea = [{uom: 'sqft', min: 2010, text: ''}]

async function open({
  past,
  type = 'N',
  price = 1_100_000,
  floor = byArea,
  isRoom = false,
  firstSimilar = similar,
}: {
  /**
   * Typed as unknown so that a test can pass a broken answer, too.
   */
  past: unknown
  type?: string
  price?: number
  floor?: object[]
  isRoom?: boolean
  firstSimilar?: object
}) {
  // The one past sale costs 1,250,000 for 1202 sqft, so it is both dearer and larger than the
  // default home of 1000 sqft.
  const getPastTransactions = jest.fn(async () => ({
    transactions: [{contractDate: '2024-03-05', transactedPrice: 1_250_000, psf: 1040, areaSqft: 1202, bedrooms: 2}],
    lastUsedLocationLevel: 'propertyIdZorva',
  }))
  // The first request gets firstSimilar and later ones get `similar`, so a broken first answer is
  // mended by a retry.
  const getSimilarListingsPriceInsights = jest.fn(async (): Promise<object> => similar).mockResolvedValueOnce(firstSimilar)
  const insights = {getSimilarListingsPriceInsights, getPastTransactionPriceInsights: jest.fn(async () => past)}
  const page = await renderSection(Section, {
    answer: {
      listingType: {code: isRoom ? 'RENT' : 'SALE'},
      price: {min: price, perArea: {floor}},
      project: {legacyId: 53, name: 'Amber Park', property: {type: {code: type}}},
      unitDetails: {configuration: {bedrooms: {value: isRoom ? -1 : 2}}, dimensions: {floor: {size: [{uom: 'sqft', value: 1000}]}}},
    },
    services(container) {
      container.bind(NonPersistentDatabase).toConstantValue(new NonPersistentDatabase('app'))
      container.bind(PastTransactionsApi).toConstantValue({getPastTransactions} as unknown as PastTransactionsApi)
      container.bind(PriceInsightsApi).toConstantValue(insights as unknown as PriceInsightsApi)
    },
  })
  return {...page, getPastTransactions, askedPast: insights.getPastTransactionPriceInsights}
}

/**
 * Texts contain non-breaking spaces and hyphens; replacing them lets the expectations be typed
 * with plain ones.
 */
const said = (block: string) => screen.getByTestId(`${block}-text`).textContent.replaceAll('\u00a0', ' ').replaceAll('\u2011', '-')

test('says how the price stands, by area too, and hands on what it knows', async () => {
  const past = {count: 3, price: figures(1_105_000), psf: figures(2500), lastUsedDuration: 'LAST_1_YEAR'}
  const {askedPast, opened, events} = await open({past})
  await screen.findByTestId('similarListing-text')
  // 1,100,000 against a median of 1,000,000 is 10% more.
  expect(said('similarListing')).toBe('10% higher than the median of S$ 1M for other 2-bedroom condos within 500 m')
  // How large the others are is not told.
  expect(screen.getByText('By area, it’s about the same.')).toBeTruthy()
  // 1,100,000 is about 0.5% below 1,105,000, too little to be called lower.
  expect(said('pastTransaction')).toBe(
    'About the same as the median of S$ 1.11M paid for 2-bedroom condos in Amber Park in the last 12 months',
  )
  // The sizes lie 10% either side of the home's 1000 sqft, and the type is sale in spite of the
  // rent tab.
  expect(askedPast).toHaveBeenCalledWith(
    expect.objectContaining({
      lastUsedLocationLevel: 'propertyIdZorva',
      transactionFilter: {transactionType: 'sale', bedroom: ['2'], minSize: '900', maxSize: '1100'},
    }),
  )
  fireEvent.click(screen.getByRole('button', {name: 'About “Compared with past sales”'}))
  await screen.findByText(/^The median price of registered sales/)
  fireEvent.click(screen.getByRole('tab', {name: 'PSF'}))
  // 2010 against 2500 is 19.6% less, rounded to 20%.
  expect(said('pastTransaction')).toMatch(/^20% lower than the median of S\$ 2,500 psf paid /)
  fireEvent.click(screen.getByRole('button', {name: 'See more insights'}))
  const [{name, params}] = opened()
  expect(name).toBe(SHARED_ROUTES.PRICE_INSIGHTS_SCREEN)
  expect(JSON.parse(params.rawData)).toMatchObject({
    priceInsightType: 'psf',
    similarListingPriceInsights: {similarListingIds: [8, 9], price: {percentage: 10}},
    lastUsedLevel: 'propertyIdZorva',
  })
  // toMatchObject wants arrays of equal length, so opening the explanation must not have added an
  // event. The 0.5% by area is sent rounded up, as "1%".
  expect(events()).toMatchObject([
    {action: 'Click_PSF', similarListings: '1%', pastTransactions: '-20%'},
    {action: 'Click_SeeMore', priceType: 'psf'},
  ])
  // What is chosen there holds here, too.
  act(() => void params.handlers.onTypeChange('price'))
  expect(screen.getByRole('tab', {name: 'S$', selected: true})).toBeTruthy()
})

test('where too few were sold lately, the last sale counts, whatever is looked at in the history', async () => {
  await open({past: {count: 0, price: null, psf: null}, floor: [{uom: 'sqft', min: 1100, text: ''}]})
  await screen.findByTestId('pastTransaction-text')
  // 1,100,000 is 12% below the 1,250,000 of the last sale.
  expect(said('pastTransaction')).toBe('12% lower than the last price paid for 2-bedroom condos in Amber Park: S$ 1.25M on 5 Mar 2024')
  // By area it turns round: 1100 against 1040 is 5.8% more, shown as 6%.
  expect(document.body.textContent).toContain('This home is smaller than that one. By area, it’s 6% higher.')
})

test('a broken figure is no "0 %", and a broken answer takes no other comparison with it', async () => {
  // A count of 5 promises a comparison, but with a median of 0 no percentage can be worked out.
  await open({past: {count: 5, price: {...figures(9), median: 0}, psf: figures(2500)}})
  await screen.findByTestId('pastTransaction-text')
  expect(said('pastTransaction')).toBe('We couldn’t compare the prices.')
  // Empties the page so that the queries below can't find the first rendering.
  document.body.innerHTML = ''
  jest.spyOn(console, 'warn').mockImplementation()
  const {askedPast} = await open({past: {}})
  // Replaces the answer for the retry; the first request has to fail on the empty object, as the
  // report checked below shows.
  askedPast.mockResolvedValue({count: 0})
  await screen.findByTestId('similarListing-text')
  expect(crashReporter.reports).toMatchObject([{message: 'A price insight without a count'}])
  fireEvent.click(screen.getByRole('button', {name: 'Retry'}))
  await screen.findByTestId('pastTransaction-text')
  expect(screen.queryByRole('button', {name: 'Retry'})).toBeNull()
})

test('a room, whose rents nobody registers, is compared once more on request, too', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  // With no past comparison to fall back on, the broken first answer fails the whole section, so
  // this Retry belongs to the section and not to a block.
  await open({past: {}, price: 1200, isRoom: true, firstSimilar: {}})
  fireEvent.click(await screen.findByRole('button', {name: 'Retry'}))
  expect(await screen.findByTestId('similarListing-text')).toBeTruthy()
})

test('without a price by area of its own a home is compared by its whole price only', async () => {
  // With no area price there is nothing to switch between, so the toggle shows no tabs.
  await open({past: {count: 0}, floor: []})
  await screen.findByTestId('pastTransaction-text')
  expect(screen.queryByRole('tab')).toBeNull()
})

test.each([
  ['a house', {type: 'L'}],
  ['a home without a price', {price: 0}],
])('%s has no such section, and nobody asks for it', async (_, home) => {
  // The section isn't mounted in either case, so nothing reads the atoms that would load the
  // transactions.
  const {getPastTransactions} = await open({past: {}, ...home})
  expect([document.body.textContent, getPastTransactions.mock.calls]).toEqual(['', []])
})
