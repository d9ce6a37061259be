import {fireEvent, screen} from '@testing-library/react'
import {offerRoutes} from '@/core/navigation/offeredRoutes'
import {buildConfig} from '@/platform/build-config'
import {ROUTES, type RouteKey} from '@zv/base/routes/routes'
import {searchIntentMembers} from '@zv/criteria/SearchIntent'
import {renderInApp} from '@zv/navigation/testing/renderInApp'
import {navigationTexts} from '@zv/navigation/texts/navigationTexts'
import {getMoreTabOptions} from './getMoreTabOptions'
import {MoreScreen} from './MoreScreen'

beforeAll(() => navigationTexts.load())

const {COUNTRY} = buildConfig
afterEach(() => void (buildConfig.COUNTRY = COUNTRY))

const offer = (...keys: RouteKey[]) => offerRoutes(keys.map(key => ROUTES[key]))

test('leads only to what the app has, and to a new search each time', async () => {
  offer('SEARCH_RESULT_HOME_STACK', 'MY_WATCHLISTS_SCREEN')
  const {opened, events} = await renderInApp({MORE_TAB: MoreScreen})
  expect(screen.queryByText('Find agents')).toBeNull()
  expect(screen.queryByText('Watch lists')).toBeNull()
  fireEvent.click(screen.getByText('Commercial'))
  expect(opened()).toMatchObject([{name: ROUTES.SEARCH_RESULT_HOME_STACK, params: {storedCriteria: {market: 'commercial'}}}])
  expect(events).toEqual([['trackClickBottomMenu2', {currentPage: 'More', label: 'Commercial'}]])
})

test('whoever looks for something to rent goes on doing so in the other parts', async () => {
  offer('SEARCH_RESULT_HOME_STACK')
  const store = searchIntentMembers.newStore()
  store.searchIntent.choose('rent')
  const {opened} = await renderInApp({MORE_TAB: MoreScreen}, {store})
  fireEvent.click(screen.getByText('Commercial'))
  fireEvent.click(screen.getByText('Residential'))
  const search = {listing_type: 'rent'}
  expect(opened()).toMatchObject([{params: {storedCriteria: search}}, {params: {storedCriteria: search}}])
})

test.each([
  ['sg', false, 'residential commercial new_launches entry_point_sell home_value find_agents loan_approval home_finance'],
  ['my', true, 'residential commercial new_launches mortgages home_finance find_agents watch_lists'],
  ['th', true, 'residential commercial new_launches find_agents'],
] as const)('the parts of %s, for an agent: %s', (country, isAgent, expected) => {
  offer('MORTGAGE_BENEFITS_SCREEN', 'HOME_FINANCE_SCREEN')
  offer('NEW_HOMES_SCREEN', 'FIND_AGENT_STACK_NAVIGATOR', 'ELIGIBILITY_TOOL_SCREEN', 'HOME_VALUE_TOOL_SCREEN', 'HOME_SELLER_SCREEN')
  buildConfig.COUNTRY = country
  expect(getMoreTabOptions(isAgent).join(' ')).toBe(expected)
})
