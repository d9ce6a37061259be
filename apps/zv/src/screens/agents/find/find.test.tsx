/*
 * Runs the search screens inside a test app, and the view model by itself, with functions in place
 * of the services they load from. Where categories matter, the country is set before rendering,
 * because it is read while the screens render. openResults gathers the setup for the results
 * screen, and page wraps agents in a successful answer. Where a press leads is checked against the
 * routes that opened() has recorded.
 */
import {act, fireEvent, screen} from '@testing-library/react'
import {when} from 'mobx'
import {offerRoutes} from '@/core/navigation/offeredRoutes'
import {noNetworkError} from '@/core/older/network/errorRecords'
import {failedResult, Result} from '@/core/older/network/OlderResult'
import {buildConfig} from '@/platform/build-config'
import {ROUTES} from '@zv/base/routes/routes'
import {referenceDataMembers} from '@zv/base/store/referenceDataMembers'
import type {Agent} from '@zv/listings/agents/Agent'
import {agentMembers} from '@zv/listings/agents/agentMembers'
import {agentSearches} from '@zv/listings/agents/AgentSearchCriteria'
import {listingMembers} from '@zv/listings/listingMembers'
import {renderInApp} from '@zv/navigation/testing/renderInApp'
import {loadAgentSearchResultsScreen} from './AgentSearchResultsScreen'
import {AgentSearchResultsViewModel} from './AgentSearchResultsViewModel'
import {loadAgentSubcategoryScreen} from './AgentSubcategoryScreen'
import {loadFindAgentLandingScreen} from './FindAgentLandingScreen'

// An agent opens on one of these two routes, depending on isAgentProfileV2Enabled.
beforeAll(() => offerRoutes([ROUTES.AGENT_DETAILS_HOME_STACK, ROUTES.AGENT_DETAILS_HOME_STACK_V2]))

/**
 * The totals are fixed whatever the items: a second page is left to load, and 31 cannot be
 * mistaken for the number of rows.
 */
const page = (...items: Agent[]) => new Result(true, {items, totalPages: 2, totalItems: 31}, 200)

// The same press has to fill different criteria: a district code in one market, a type of
// specialist in the other.
test.each([
  ['sg', 'en-SG', 'D09 Orchard / River Valley', {district_code: 'D09', intent: 'sell'}],
  ['th', 'th-TH', 'ตัวแทนแนะนำ แนวรถไฟฟ้า', {property_specialist_type_code: 'TRANSIT'}],
] as const)('in %s %s people choose %s', async (country, locale, name, criteria) => {
  jest.replaceProperty(buildConfig, 'COUNTRY', country)
  const {opened} = await renderInApp({FIND_AGENT_LANDING_SCREEN: await loadFindAgentLandingScreen()}, {locale})
  fireEvent.click(screen.getByText(name))
  expect(opened()).toMatchObject([{name: ROUTES.AGENT_SEARCH_RESULTS_SCREEN, params: {agentSearchCriteria: criteria}}])
})

test('who types a place where a name is asked for finds it among the districts, before and after the search', async () => {
  jest.replaceProperty(buildConfig, 'COUNTRY', 'sg')
  const landing = await renderInApp({FIND_AGENT_LANDING_SCREEN: await loadFindAgentLandingScreen()})
  fireEvent.change(screen.getByLabelText('Name or agency'), {target: {value: 'tampi'}})
  // The pattern fits each district, so a single match proves that the others were filtered out.
  expect(screen.getAllByText(/^D\d\d /).map(({textContent}) => textContent)).toEqual(['D18 Pasir Ris / Tampines'])
  landing.unmount()

  const ann = page({agentId: 7, agentName: 'Ann'})
  // Free text finds nobody and other criteria find Ann, so she can appear only after the district
  // has been chosen.
  const search = jest.fn(async ({freetext}: {freetext?: string}) => (freetext ? new Result(true, {items: [], totalPages: 0}, 200) : ann))
  // "Tampines" begins a word of D18, so that district is offered below the field although no agent
  // has the name.
  await openResults(search, agentSearches.newFreeTextSearch('Tampines'))
  await act(async () => void fireEvent.click(await screen.findByText('D18 Pasir Ris / Tampines')))
  expect(await screen.findByText('Ann')).toBeTruthy()
})

test('the places of a category narrow down while one types', async () => {
  const store = referenceDataMembers.newStore()
  // Answers for estates alone, which the screen asks for because the category in the params is
  // hdb. Code and name are equal, so the expected criteria can be read off the list.
  store.referenceDataService.getEstates = async () =>
    ['Ang Mo Kio', 'Bedok', 'Bishan'].map(description => ({code: description, description}))
  const screens = {AGENT_SUBCATEGORY_SCREEN: await loadAgentSubcategoryScreen()}
  const {opened} = await renderInApp(screens, {store, params: {item: {code: 'hdb', description: 'HDB specialists'}}})
  await screen.findByText('Ang Mo Kio')
  const field = screen.getByLabelText('Name or agency')
  fireEvent.change(field, {target: {value: 'b'}})
  // The pattern would fit Ang Mo Kio too; it is missing because none of its words begins with "b".
  expect(screen.getAllByText(/^[AB]/).map(({textContent}) => textContent)).toEqual(['Bedok', 'Bishan'])
  fireEvent.click(screen.getByText('Bishan'))
  expect(opened()).toMatchObject([{params: {agentSearchCriteria: {hdb_estate: 'Bishan'}}}])
  // No estate has a word that begins with "Lee", yet the field still offers the search by name.
  fireEvent.change(field, {target: {value: 'Lee'}})
  fireEvent.click(screen.getByText('Search for “Lee”'))
  expect(opened().at(-1)).toMatchObject({params: {agentSearchCriteria: {freetext: 'Lee'}}})
})

test('in Malaysia people type a name, and blanks are none', async () => {
  jest.replaceProperty(buildConfig, 'COUNTRY', 'my')
  const {opened} = await renderInApp({FIND_AGENT_LANDING_SCREEN: await loadFindAgentLandingScreen()}, {locale: 'en-MY'})
  const field = screen.getByLabelText('Name or agency')
  // The locale has a list of specialists, but the country my leaves it out, and without categories
  // the field takes the focus.
  expect([document.activeElement, screen.queryByText(/Specialists/)]).toEqual([field, null])
  // Both texts are submitted, but the blanks must open nothing. The single route expected below
  // shows that, and also that " Lee " was trimmed.
  for (const text of ['  ', ' Lee ']) {
    fireEvent.change(field, {target: {value: text}})
    fireEvent.keyDown(field, {key: 'Enter'})
  }
  expect(opened()).toMatchObject([{params: {agentSearchCriteria: {freetext: 'Lee'}}}])
})

/**
 * Opens the results screen in sg, by default for district D09 and with the older profile route.
 * The search function is the test's own, so each test decides who is found.
 */
async function openResults(search: jest.Mock, criteria = agentSearches.districtSearch('D09'), isAgentProfileV2Enabled = false) {
  jest.replaceProperty(buildConfig, 'COUNTRY', 'sg')
  const store = agentMembers.newStore()
  store.appState.isAgentProfileV2Enabled = isAgentProfileV2Enabled
  store.agentRepository.search = search
  // No ratings come back, so the agents stay as the search returned them.
  listingMembers.of(store).listingsRepository.getRatingsAndReviews = async () => new Result(true, {data: {}}, 200)
  const screens = {
    AGENT_SEARCH_RESULTS_SCREEN: await loadAgentSearchResultsScreen(),
    AGENT_DETAILS_HOME_STACK: null,
    AGENT_DETAILS_HOME_STACK_V2: null,
  }
  // The search starts in an effect; the asynchronous act lets its answer arrive before the test
  // looks at the screen.
  return act(async () => renderInApp(screens, {store, params: {agentSearchCriteria: criteria}}))
}

test('an agent who comes again on the next page is listed once, and says how others found them', async () => {
  // The index serves as the id: Ann is 0, Ben 1 and Cy 2. An id of 0 is thus covered too.
  const [ann, ben, cy] = ['Ann', 'Ben', 'Cy'].map((agentName, agentId) => ({agentId, agentName}))
  const rating = {averageRating: 4.6, reviewsReceived: 47}
  const list = new AgentSearchResultsViewModel(
    {search: async (_, number) => (number === 1 ? page(ann, ben) : page(ben, cy))},
    {getRatingsAndReviews: async ids => new Result(true, {data: ids.includes(cy.agentId) ? {[cy.agentId]: rating} : {}}, 200)},
  )
  await list.search(agentSearches.districtSearch('D09'))
  await list.loadMore()
  // loadMore does not wait for ratings, so the test waits until the last agent has one.
  await when(() => Boolean(list.data.at(-1)?.rating))
  // Four agents came and three are listed, while itemCount keeps the total of 31 that the pages
  // reported.
  expect(list).toMatchObject({data: [ann, ben, {...cy, rating}], itemCount: 31})
})

test.each([
  [false, ROUTES.AGENT_DETAILS_HOME_STACK],
  [true, ROUTES.AGENT_DETAILS_HOME_STACK_V2],
])('with the new pages %p an agent opens on %s, once', async (isNew, name) => {
  const {opened} = await openResults(
    jest.fn(async () => page({agentId: 7, agentName: 'Ann'})),
    undefined,
    isNew,
  )
  // The heading is found by categoryOf from the district code in the default criteria.
  expect(screen.getByRole('heading', {name: 'D09 Orchard / River Valley'})).toBeTruthy()
  const row = screen.getByText('Ann')
  // Two quick presses on the same row: the list of opened routes below must still hold one entry.
  fireEvent.click(row)
  fireEvent.click(row)
  expect(opened()).toMatchObject([{name, params: {agentId: 7, agentName: 'Ann', leadIntent: 'BUY'}}])
})

test('whom nobody knows by that name is searched by another', async () => {
  const nobody = new Result(true, {items: [], totalPages: 0, totalItems: 0}, 200)
  // Only the exact name "Lee" finds somebody, so the first search for "Lea" ends on the empty
  // state, where the field stands.
  const search = jest.fn(async ({freetext}: {freetext: string}) => (freetext === 'Lee' ? page({agentId: 7, agentName: 'Lee'}) : nobody))
  await openResults(search, agentSearches.newFreeTextSearch('Lea'))
  const field = await screen.findByDisplayValue('Lea')
  fireEvent.change(field, {target: {value: 'Lee'}})
  await act(async () => void fireEvent.keyDown(field, {key: 'Enter'}))
  expect(await screen.findByText('Lee')).toBeTruthy()
})

test('without a connection the page says so, and tries again', async () => {
  const search = jest.fn(async () => page({agentId: 7, agentName: 'Ann'}))
  // Applies to the first call alone; the retry falls back to the answer with Ann. The cast is
  // needed because the mock is typed by its successful answer.
  search.mockResolvedValueOnce(failedResult(noNetworkError) as never)
  await openResults(search)
  await act(async () => void fireEvent.click(screen.getByRole('button', {name: 'Retry'})))
  expect(screen.getByText('Ann')).toBeTruthy()
})
