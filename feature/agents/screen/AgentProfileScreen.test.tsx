/*
 * Renders whole profile screens against a container of mocked services, and checks what the user
 * reads, what the service is asked and what is recorded as contact. Each test calls open, which
 * makes a new container and store, draws one page per set of parameters and returns the mocks with
 * a lookup by page.
 */
import {NavigationContext, type NavigationProp, type ParamListBase} from '@react-navigation/native'
import {act, fireEvent, render, screen, waitFor, within} from '@testing-library/react'
import {createStore, Provider} from 'jotai'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {of} from 'rxjs'
import {AccountRepository} from '@/core/account/AccountRepository'
import {login} from '@/core/account/login'
import {AgentProfileApi} from '@/core/api/marketplace-bff/AgentProfileApi'
import {ListingsApi} from '@/core/api/marketplace-bff/ListingsApi'
import {buildProfileId} from '@/core/config/BuildProfile'
import {Container} from '@/core/container/Container'
import {setUpContainer} from '@/core/container/rootContainer'
import {initializeI18n} from '@/core/i18n/modular/t'
import {offerRoutes} from '@/core/navigation/offeredRoutes'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {ConnectionError} from '@/core/network/errors'
import {NonPersistentDatabase} from '@/core/storage/in-memory/NonPersistentDatabase'
import {linking} from '@/platform/linking'
import {AgentEnquiries} from '../contact/AgentEnquiries'
import {AgentRatingRepository} from '../data/AgentRatingRepository'
import type {AgentProfileRouteParams} from '../state/params'
import {AgentProfileScreen, withTexts} from './AgentProfileScreen'

// The recorder is shared by the tests, so its calls are forgotten before each one.
beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation()
  record.mockClear()
})
// Elements are looked up by their English texts, which needs the language and the feature's
// namespace. No screen is wanted from the call, hence undefined.
beforeAll(async () => {
  await initializeI18n('en-SG')
  await withTexts(undefined)
})

const names: Record<string, string> = {1: 'Ann', 2: 'Bo'}

/**
 * An answer built from the agent's id: for 2 the licence is R2, the mobile 90000002 and the
 * highlighted home 72.
 */
const answerAbout = (id: string) => ({
  data: {
    agent: {id: Number(id), firstName: names[id], lastName: 'Lee', licenseId: `R${id}`},
    contact: {mobile: `9000000${id}`, mobileCountry: '65'},
    highlightedListings: [{id: 70 + Number(id), localizedTitle: `Home of ${names[id]}`}],
  },
})

const record = jest.fn(async () => {})

/** Draws a profile for each of the given parameters, as a stack does. */
function open(pages: AgentProfileRouteParams[], prepare?: (api: {getAgentProfile: jest.Mock; getActiveListings: jest.Mock}) => void) {
  const getAgentProfile = jest.fn(async ({agentId}: {agentId: string}): Promise<unknown> => answerAbout(agentId))
  // Three homes for sale and none to let, whatever the query, which is why the tabs read Sale (3)
  // and Rent (0).
  const getActiveListings = jest.fn(async (_query: Record<string, string>) => ({listings: [], counts: {sale: 3, rent: 0}}))
  // Runs before anything is drawn, so that even the first request gets the changed answer.
  prepare?.({getAgentProfile, getActiveListings})
  const container = new Container()
  container.bind(NonPersistentDatabase).toConstantValue(new NonPersistentDatabase('app'))
  container.bind(buildProfileId).toConstantValue('sg')
  container.bind(AgentProfileApi).toConstantValue({getAgentProfile} as never)
  container.bind(ListingsApi).toConstantValue({getActiveListings} as never)
  container.bind(AccountRepository).toConstantValue({observeCurrentUser: () => of(undefined)} as never)
  container.bind(AgentEnquiries).toConstantValue({record} as never)
  // Completes without emitting a rating.
  container.bind(AgentRatingRepository).toConstantValue({observeAgentRating: () => of()} as never)
  const store = createStore()
  setUpContainer(store, container)
  const navigation = {
    canGoBack: () => true,
    setOptions() {},
    goBack: jest.fn(),
    dispatch: jest.fn(),
    isFocused: () => true,
    addListener: () => () => {},
  } as unknown as NavigationProp<ParamListBase>
  // The pages share one store, so their independence rests on the atoms that each screen hydrates.
  render(
    <NavigationContext value={navigation}>
      <SafeAreaProvider initialMetrics={{frame: {x: 0, y: 0, width: 390, height: 844}, insets: {top: 0, right: 0, bottom: 0, left: 0}}}>
        <Provider store={store}>
          {pages.map((params, index) => (
            <div key={index} data-testid={`page-${index}`}>
              <AgentProfileScreen route={{params}} />
            </div>
          ))}
        </Provider>
      </SafeAreaProvider>
    </NavigationContext>,
  )
  return {getAgentProfile, getActiveListings, page: (index: number) => within(screen.getByTestId(`page-${index}`))}
}

// The title comes from the route's parameters and is checked without waiting; the sections need
// the answer.
test('who it is stands there at once, and the rest when the service has answered', async () => {
  const {page} = open([{agentId: 1, agentName: 'Ann Lee', agent: {companyName: 'Northgate'}}])
  expect(page(0).getByTestId('profile-title').textContent).toBe('Ann Lee')
  expect(page(0).queryByText('Highlighted listings')).toBeNull()
  await page(0).findByText('Highlighted listings')
  expect(page(0).getByText('CEA Registration: R1')).toBeTruthy()
})

test('without a connection the page keeps what is known, and tries again when asked', async () => {
  // Only the first request fails, so the retry gets the ordinary answer.
  const {page} = open([{agentId: 1, agentName: 'Ann Lee'}], api => api.getAgentProfile.mockRejectedValueOnce(new ConnectionError()))
  fireEvent.click(await page(0).findByText('Retry'))
  await page(0).findByText('Highlighted listings')
})

test('two open profiles ask once each, and a filter of one leaves the other alone', async () => {
  // The first and third page show the same agent, and still each asks for itself.
  const {page, getAgentProfile, getActiveListings} = open([{agentId: 1}, {agentId: 2}, {agentId: 1}])
  for (const index of [0, 1, 2]) await page(index).findByText('Sale (3)')
  expect(getAgentProfile).toHaveBeenCalledTimes(3)
  expect(getActiveListings).toHaveBeenCalledTimes(3)

  fireEvent.click(page(0).getByText('Rent (0)'))
  // Opening made three requests, and the filter adds one for each page of that agent: 3 + 2 = 5.
  await waitFor(() => expect(getActiveListings).toHaveBeenCalledTimes(5))
  // Lets pending work finish, so that a stray request of the other agent's page would show up
  // below.
  await act(async () => {})
  const asked = getActiveListings.mock.calls.slice(3).map(([{agentId, listingType}]) => `${agentId} ${listingType}`)
  // Both pages of the agent follow.
  expect(asked).toEqual(['1 rent', '1 rent'])
  expect(page(1).getByText('Sale (3)').closest('[aria-pressed=true]')).toBeTruthy()
})

test('an agent who only lets homes shows those, until somebody asks for others', async () => {
  // Nothing for sale and two homes to let, so the page moves on from sale to rent by itself.
  const {page, getActiveListings} = open([{agentId: 1}], api => api.getActiveListings.mockResolvedValue({counts: {sale: 0, rent: 2}}))
  const typesAsked = () => getActiveListings.mock.calls.map(([{listingType}]) => listingType)
  await waitFor(() => expect(typesAsked()).toEqual(['sale', 'rent']))
  fireEvent.click(await page(0).findByText('Sale (0)'))
  await waitFor(() => expect(typesAsked()).toEqual(['sale', 'rent', 'sale']))
  await page(0).findByText('Sale (0)')
  // The user's choice of an empty type stands: no fourth request goes back to rent.
  expect(getActiveListings).toHaveBeenCalledTimes(3)
})

test('a late answer fills the page of its own agent, and one about somebody else fills none', async () => {
  // Keeps the resolver of each request by agent id, so the test decides when and with what each is
  // answered.
  const answers: Record<string, (answer: unknown) => void> = {}
  const {page} = open([{agentId: 1}, {agentId: 2}], ({getAgentProfile}) =>
    getAgentProfile.mockImplementation(({agentId}) => new Promise(resolve => (answers[agentId] = resolve))),
  )
  await waitFor(() => expect(Object.keys(answers)).toEqual(['1', '2']))
  await act(async () => answers[2](answerAbout('2')))
  await page(1).findByText('Highlighted listings')
  expect(page(0).queryByText('Contact')).toBeNull()
  // The request for agent 1 is answered about agent 2. The page must treat that as a failure, and
  // the other page must stay as it was.
  await act(async () => answers[1](answerAbout('2')))
  await page(0).findByText('Retry')
  expect(page(0).queryByText('Contact')).toBeNull()
  expect(page(1).getByTestId('profile-title').textContent).toBe('Bo Lee')
})

test('where nothing can call, the number is shown and nobody counts as reached', async () => {
  login.keep({accessToken: 'a', refreshToken: 'r'}, 'u1')
  // Opening the link fails once, so the alert has to give the number with its country code: 65 and
  // 90000001.
  jest.spyOn(linking, 'openURL').mockRejectedValueOnce(new Error())
  open([{agentId: 1}])
  fireEvent.click(await screen.findByRole('button', {name: 'Contact'}))
  fireEvent.click(await screen.findByRole('button', {name: 'Call'}))
  expect((await screen.findByRole('alert')).textContent).toContain('+6590000001')
  expect(record).not.toHaveBeenCalled()
})

test('who has called an agent to sell a home can write to them as a seller, too', async () => {
  login.keep({accessToken: 'a', refreshToken: 'r'}, 'u1')
  jest.spyOn(linking, 'openURL').mockResolvedValueOnce(undefined)
  open([{agentId: 1}])
  fireEvent.click(await screen.findByRole('button', {name: 'Contact'}))
  fireEvent.click(await screen.findByRole('radio', {name: 'Sell'}))
  fireEvent.click(await screen.findByRole('button', {name: 'Call'}))
  await waitFor(() => expect(record.mock.calls).toEqual([[{agentId: '1', leadIntent: 'SELL'}, 'Call']]))
  // Real time passes here, so that what follows the call can happen before the choice is checked.
  await act(() => new Promise(resolve => setTimeout(resolve, 400)))
  expect(screen.getByRole('radio', {name: 'Sell', checked: true})).toBeTruthy()
})

test('the service hears of a form that opens, whatever becomes of it', async () => {
  login.keep({accessToken: 'a', refreshToken: 'r'}, 'u1')
  offerRoutes([SHARED_ROUTES.ENQUIRY_STACK])
  open([{agentId: 1}])
  fireEvent.click(await screen.findByRole('button', {name: 'Contact'}))
  fireEvent.click(await screen.findByRole('button', {name: 'Send enquiry'}))
  // Navigation is a mock and no form is filled in, yet the contact is recorded.
  await waitFor(() => expect(record.mock.calls).toEqual([[expect.objectContaining({agentId: '1'}), 'contact_form']]))
})
