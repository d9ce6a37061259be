/*
 * Tests the project's screen inside the app, with a store whose network `get` is a mock. `open`
 * queues the answers in the order in which the screen is expected to ask, so a test that causes a
 * further request needs a further answer. The tests then press tabs and buttons, read the text of
 * the page, and compare the requests and tracked events.
 */
import {act, fireEvent, screen} from '@testing-library/react'
import {renderInApp} from '@zv/navigation/testing/renderInApp'
import type {PriceInsightsAnswer, ProjectAnswer} from './mapProjectInsights'
import {projectInsightMembers} from './projectInsightMembers'
import {loadProjectInsightScreen} from './ProjectInsightScreen'

/**
 * The highest price grows with the count, so the page itself tells which answer it shows: 2
 * listings give 100K – 200K, 4 give 100K – 400K. The one transaction has no contract date, which
 * the test about unknown dates relies on.
 */
const prices = (listingCount: number, further: Partial<PriceInsightsAnswer> = {}): PriceInsightsAnswer => ({
  isSuccess: true,
  listingPrice: {listingCount, highestListing: {price: listingCount * 1e5}, lowestListing: {price: 1e5}},
  transactions: {count: 1, data: [{transactedPrice: 7e5, contractDate: null}]},
  ...further,
})

/**
 * Its location has failed, so no location tab is offered unless a test puts `location` in.
 */
const project: ProjectAnswer = {
  data: {
    projectId: 53,
    overview: {isSuccess: true, data: {name: 'Amber Park', district: {code: 'D15', name: 'East Coast'}, completionYear: 2023}},
    location: {isSuccess: false},
    priceInsights: prices(2),
  },
}

/** With a station. */
const location = {
  isSuccess: true,
  data: {mrt: [{id: 'ns20', name: 'Novena', nearestPoi: {latitude: 1.32, longitude: 103.84, walkingDistanceInKm: 0.3}}]},
}

/** Answers one request after the other. */
async function open(params: object, ...answers: unknown[]) {
  const get = jest.fn()
  for (const answer of answers) get.mockImplementationOnce(async () => answer)
  const store = projectInsightMembers.newStore()
  // The mock has to be in place before rendering, because the screen asks for the project as soon
  // as it is mounted.
  Object.assign(store.networkService, {get})
  Object.assign(store.appState, {isProjectLocationInsightEnabled: true})
  const app = await renderInApp({PROJECT_INSIGHT_SCREEN: await loadProjectInsightScreen()}, {store, params: {projectId: 53, ...params}})
  // An empty async `act` lets the answer to the first request arrive and be rendered before the
  // test looks at the page.
  await act(async () => {})
  return {...app, asked: () => get.mock.calls.map(([{path, data}]) => ({path: path.split('/').at(-1), ...data}))}
}

const answer = (data: unknown) => ({data, status: 200})
/**
 * The prices lie two levels deep in the body, and `answer` adds the level of the network's result:
 * `{data: {data: {data: insights}}, status: 200}`.
 */
const pricesAnswer = (insights: PriceInsightsAnswer) => answer({data: {data: insights}})
const press = (role: string, name: string | RegExp) => act(async () => void fireEvent.click(screen.getByRole(role, {name})))
/**
 * Non-breaking spaces become plain ones, so expected texts can be typed with ordinary spaces.
 */
const shown = () => document.body.textContent.replaceAll('\u00a0', ' ')

test('asks for the prices of each kind of home once; rooms are only let', async () => {
  const {asked, events} = await open(
    {tab: 'price'},
    answer(project),
    pricesAnswer(prices(3)),
    pricesAnswer(prices(4)),
    pricesAnswer(prices(5)),
  )
  // These are the prices that came within the project's answer; no price request was needed for
  // them.
  expect(shown()).toContain('S$ 100K – S$ 200K')
  await press('tab', 'Rentals')
  await press('radio', 'Room')
  expect(shown()).toContain('S$ 100K – S$ 400K')
  await press('tab', 'Sales')
  expect(shown()).toContain('S$ 100K – S$ 200K')
  expect(screen.queryByText('Room')).toBeNull()
  // Four choices were shown with three requests, since the return to Sales finds its prices in the
  // cache and `prices(5)` is never taken. The length of the list is compared too, so one request
  // more would fail the test.
  expect(asked()).toMatchObject([
    {path: 'project', intent: 'sale', projectId: '53'},
    {path: 'price', intent: 'rent', bedrooms: undefined, districtCode: 'D15', completionYear: 2023},
    {path: 'price', intent: 'rent', bedrooms: -1},
  ])
  // `intentType` is the intent that was in force before the press: going to rentals reports
  // `sale`, going back reports `rent`.
  expect(events.map(([, event]) => event)).toMatchObject([
    {action: 'ClickForRent', intentType: 'sale', bed: 0},
    {action: 'ClickFilter', filterType: 'Bedroom', bed: -1},
    {action: 'ClickForSale', intentType: 'rent'},
  ])
})

test('a failure is no empty market, whoever reports it, and can be tried again', async () => {
  const failed = {...project, data: {...project.data, priceInsights: {isSuccess: false}}}
  // The first failure comes inside the project's answer, the second from the price request itself.
  // Only the third answer, reached by Retry, holds the 3 listings.
  await open({tab: 'price'}, answer(failed), pricesAnswer({isSuccess: false}), pricesAnswer(prices(3)))
  expect(shown()).not.toContain('No sales found')
  await press('button', 'Retry')
  expect(shown()).toContain('3 listings')
})

test('opens on what was pressed, says what its figures mean, and tells no date that nobody knows', async () => {
  const {events} = await open({tab: 'price', section: 'past-transaction'}, answer(project))
  expect(screen.queryByRole('tab', {name: 'Location'})).toBeNull()
  expect(shown()).not.toContain('Last sale')
  await press('button', 'About these prices')
  expect(shown()).toContain('registered when homes in this project were sold')
  expect(events).toMatchObject([['trackPriceInsights', {action: 'ClickTooltip', dataType: 'PastTransactions', info: 'PastTransaction'}]])
})

test('the way to the trains is open, whatever somebody came for', async () => {
  // The section belongs to the price tab, so the location tab opens without one and has to expand
  // the trains by itself.
  await open({tab: 'price', section: 'listing-price'}, answer({data: {...project.data, location}}))
  await press('tab', 'Location')
  expect(await screen.findByRole('button', {name: /^Trains/, expanded: true})).toBeTruthy()
})
