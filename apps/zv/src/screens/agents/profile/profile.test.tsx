/*
 * Tests the agent's page and the screen of reviews as people meet them: the app is rendered with a
 * real store, whose repositories are given set answers. Most tests go through open, then press
 * buttons and look at texts, opened routes or tracked events. Those that need a rating or a
 * profile to be late hold its promise back and settle it by hand. The last ones call backdropOf
 * and clusterPoints directly, without a screen.
 */
import {act, fireEvent, screen, within} from '@testing-library/react'
import {offerRoutes} from '@/core/navigation/offeredRoutes'
import {noNetworkError} from '@/core/older/network/errorRecords'
import {failedResult, Result} from '@/core/older/network/OlderResult'
import {buildConfig} from '@/platform/build-config'
import {linking} from '@/platform/linking'
import {ROUTES} from '@zv/base/routes/routes'
import type {ProfileAnswer} from '@zv/listings/agents/AgentAnswers'
import {agentMembers} from '@zv/listings/agents/agentMembers'
import type {AgentReview} from '@zv/listings/agents/AgentReview'
import {readAgentProfile} from '@zv/listings/agents/readAgents'
import {listingMembers} from '@zv/listings/listingMembers'
import {renderInApp} from '@zv/navigation/testing/renderInApp'
import {navigationTexts} from '@zv/navigation/texts/navigationTexts'
import {TopLevelNavigationService} from '@zv/navigation/TopLevelNavigationService'
import {loadAgentReviewsScreen} from '../reviews/AgentReviewsScreen'
import {loadAgentProfileScreen} from './AgentProfileScreen'
import {backdropOf} from './Backdrop'
import {clusterPoints} from './clusterPoints'

jest.mock('@/platform/map', () => ({MapView: () => null, Marker: () => null}))

/**
 * Makes an answer as the server gives it, before readAgentProfile. What is passed as more is
 * spread last and replaces whole fields: a new webUser takes the name and the number with it. The
 * 3 homes for rent are what "3 for rent" refers to further down.
 */
const agent = (agentId: number, name: string, mobile: string, more: object = {}): ProfileAnswer => ({
  agentId,
  profile: {
    showProfile: true,
    webUser: {person: {firstname: name, contactInformation: {mobile: {countryCode: '65', subscriberNumber: mobile}}}},
    ...more,
  },
  listings: {resSaleListingCount: 0, resRentalListingCount: 3},
})
const ann = agent(1, 'Ann', '90010001')
const ben = agent(2, 'Ben', '90010002')
/**
 * The average of 4.25 is shown with one decimal, hence the 4.3 that tests look for.
 */
const rating = {averageRating: 4.25, totalRating: 2, ratingSplit: {5: 1, 3: 1}}
const review = (id: string, comment: string): AgentReview => ({
  id,
  comment,
  customerName: 'Cy',
  overallRating: 5,
  receivedOn: '',
  replies: [],
})
const answer = <Data,>(data: Data) => new Result(true, data, 200)

/**
 * Renders the page of agent 1. A plain answer is read and wrapped here, while a mock is used as it
 * is, which lets a test fail or delay the profile. Every stub is in place before rendering, as the
 * page starts to load at once. The repository is returned so that later answers can be exchanged.
 */
async function open(profile: ProfileAnswer | jest.Mock) {
  const store = agentMembers.newStore()
  const {agentRepository} = store
  Object.assign(store.appState, {isARREnabled: true})
  jest.spyOn(listingMembers.of(store).listingsRepository, 'fetchListings').mockResolvedValue(answer({items: []}) as never)
  const getProfile = typeof profile === 'function' ? profile : jest.fn(async () => answer(readAgentProfile(profile)))
  agentRepository.getAgentProfileInfo = getProfile as never
  agentRepository.getAgentOverallRating = jest.fn(async () => answer(rating)) as never
  agentRepository.getAgentReviews = jest.fn(async () =>
    answer({items: [review('1', 'Kind'), review('2', 'Quick')], totalPages: 1}),
  ) as never
  // The routes for reviews and login have null in place of a screen; tests check that they were
  // opened, not what they show.
  const screens = {AGENT_PROFILE_SCREEN: await loadAgentProfileScreen(), AGENT_REVIEWS_STACK_NAVIGATOR: null, LOGIN_STACK_NAVIGATOR: null}
  const app = await act(async () => renderInApp(screens, {store, params: {agentId: 1}}))
  return {...app, agentRepository}
}

// Nobody is signed in here, so a press on Call leads to the login. The flag in the table is the
// showLeadSuccessScreen expected among its params.
test.each([
  ['sg', false],
  ['th', true],
] as const)('%s: whoever signs in to call an agent is told that all is set: %p', async (country, isTold) => {
  jest.replaceProperty(buildConfig, 'COUNTRY', country)
  offerRoutes([ROUTES.LOGIN_STACK_NAVIGATOR])
  const {opened} = await open(ann)
  await act(async () => void fireEvent.click(screen.getAllByRole('button', {name: 'Call'})[0]))
  expect(opened()).toMatchObject([{name: ROUTES.LOGIN_STACK_NAVIGATOR, params: {leadType: 'Call', showLeadSuccessScreen: isTold}}])
})

// Only the clicks differ by country: Singapore expects two, Thailand just the one from the bar.
// The leads are the same in both.
test.each([
  ['sg', ['Bottom Card', 'Sticky Card']],
  ['th', ['Sticky Card']],
] as const)('%s: the operator learns from which card an agent was written to', async (country, clicks) => {
  jest.replaceProperty(buildConfig, 'COUNTRY', country)
  await navigationTexts.load()
  const {events, store} = await open(ann)
  await act(async () => store.authModel.setAuthData({accessToken: 'a', refreshToken: 'r'}))
  // Takes the last button of that name, since there may be several at once. After "Contact agent"
  // the same words "Send enquiry" can thus mean another button than before.
  const press = (name: string) => act(async () => void fireEvent.click(screen.getAllByRole('button', {name}).at(-1)!))
  await press('Send enquiry')
  await press('Contact agent')
  await press('Send enquiry')
  const told = (event: string) => events.filter(([name]) => name === event).map(([, record]) => record)
  // toMatchObject compares the length of an array too, so a third lead would fail here just as a
  // missing one would.
  expect(told('trackLead')).toMatchObject([{location: 'Middle Card'}, {location: 'Bottom Card'}])
  expect(told('trackClickEmailEnquiry')).toMatchObject(clicks.map(pagePosition => ({pagePosition})))
})

// Keeps the resolver of each request under its agentId, so the test decides when and in which
// order the answers come.
test('a late answer never puts one agent’s number under another’s name', async () => {
  const waiting = new Map<number, (profile: unknown) => void>()
  const {store} = await open(jest.fn(({agentId}: {agentId: number}) => new Promise(resolve => waiting.set(agentId, resolve))))
  // Changes the agent on the open screen while the request for agent 1 is still waiting. Ben's
  // answer comes first and Ann's after it, and hers must change nothing.
  await act(async () => TopLevelNavigationService.navigationRef.setParams({agentId: 2} as never))
  const arrive = (profile: ProfileAnswer) => act(async () => waiting.get(profile.agentId)!(answer(readAgentProfile(profile))))
  await arrive(ben)
  await arrive(ann)
  expect([screen.queryByText('Ann'), screen.getAllByText('Ben').length > 0]).toEqual([null, true])

  // A right name isn't enough, so the number that is dialled is checked as well: 65 and 90010002
  // are Ben's. Signing in comes first, as Call would otherwise lead to the login.
  const called: string[] = []
  jest.spyOn(linking, 'openURL').mockImplementation(async url => void called.push(url))
  await act(async () => store.authModel.setAuthData({accessToken: 'a', refreshToken: 'r'}))
  await act(async () => void fireEvent.click(screen.getAllByRole('button', {name: 'Call'})[0]))
  expect(called).toEqual(['tel:+6590010002'])
})

// The badges lie beside the profile in the answer and not within it, so they are spread here
// instead of being passed to agent as more.
test('an older check marks an agent at the top, on their card and on the bar below the page', async () => {
  await open({...ann, badges: {verification: {code: 'VA'}}} as ProfileAnswer)
  expect(screen.getAllByText('Verified agent')).toHaveLength(3)
})

// The click on the text "Quick" bubbles up to its card, which passes on its id; that is why the
// second review is the focused one.
test('people read what others say, and open all of it at what they pressed', async () => {
  const {opened} = await open(ann)
  expect(screen.getAllByText('4.3').length).toBeGreaterThan(0)
  fireEvent.click(screen.getByText('Quick'))
  expect(opened()).toMatchObject([
    {name: ROUTES.AGENT_REVIEWS_STACK_NAVIGATOR, params: {agent: {agentId: 1}, agentRating: rating, focusedReviewId: '2'}},
  ])
})

// The columns after the fields say whether a rating is asked for and whether the agent can be
// contacted. The two cases are opposites although both hide the profile: a person is rated but
// can't be reached, a company can be reached but isn't rated.
test.each<[string, object, boolean, boolean]>([
  ['who keeps to themselves', {showProfile: false}, true, false],
  ['that is a company', {showProfile: false, webUser: {accountRule: {accountType: 'CORPORATE'}}}, false, true],
])('an agent %s: %j', async (_, more, isRated, mayBeReached) => {
  const {agentRepository} = await open(agent(1, 'Ann', '90010001', more))
  expect(jest.mocked(agentRepository.getAgentOverallRating).mock.calls.length > 0).toBe(isRated)
  expect(screen.queryAllByRole('button', {name: 'Contact agent'}).length > 0).toBe(mayBeReached)
  expect(screen.queryByText('3 for rent') !== null).toBe(mayBeReached)
})

// The first load fails so that Retry appears; the answers are then exchanged before it is pressed.
// The profile now comes and the rating doesn't, which has to stay apart from a total of 0, the one
// case in which Highlights speaks of no reviews.
test('an agent whose rating can’t be read isn’t called one without reviews', async () => {
  const {agentRepository} = await open(jest.fn(async () => failedResult(noNetworkError)))
  agentRepository.getAgentProfileInfo = jest.fn(async () => answer(readAgentProfile(ann))) as never
  agentRepository.getAgentOverallRating = jest.fn(async () => failedResult(noNetworkError)) as never
  await act(async () => void fireEvent.click(screen.getByRole('button', {name: 'Retry'})))
  expect([screen.getAllByText('Ann').length > 0, screen.queryByText('No reviews yet')]).toEqual([true, null])
})

// The failure is queued for one call only, after which the mock falls back to Ann. Seeing "Kind"
// shows that the reviews were fetched after the second try and weren't given up with the first.
test('ratings follow once a failed page has come after all', async () => {
  const profile = jest.fn(async () => answer(readAgentProfile(ann)))
  profile.mockResolvedValueOnce(failedResult(noNetworkError) as never)
  await open(profile)
  await act(async () => void fireEvent.click(screen.getByRole('button', {name: 'Retry'})))
  expect(screen.getByText('Kind')).toBeTruthy()
})

// Opens the reviews with nothing but an agentId, so the screen has to fetch the rating itself.
// Until it does, arrive is an empty function; the request puts its resolver there, and calling it
// later lets the rating come.
test('whoever is quicker than the rating reads the reviews all the same, and sees it once it has come', async () => {
  const store = agentMembers.newStore()
  let arrive = (_rating: unknown) => {}
  store.agentRepository.getAgentOverallRating = jest.fn(() => new Promise(resolve => (arrive = resolve))) as never
  store.agentRepository.getAgentReviews = jest.fn(async () => answer({items: [review('1', 'Kind')], totalPages: 1})) as never
  const screens = {AGENT_REVIEWS_SCREEN: await loadAgentReviewsScreen()}
  await act(async () => renderInApp(screens, {store, params: {agent: {agentId: 1}}}))
  expect([screen.queryByText('Kind') !== null, screen.queryByText('4.3')]).toEqual([true, null])
  await act(async () => arrive(answer(rating)))
  expect(screen.getByText('4.3')).toBeTruthy()
})

// The review comes in with the params and the fetch fails. Both getBy queries throw when they find
// nothing, so they are the real check, and the length only sums them up. The button is looked for
// within the alert, so one elsewhere on the screen doesn't count.
test('reviews that are known stay when newer ones don’t come', async () => {
  const store = agentMembers.newStore()
  store.agentRepository.getAgentReviews = jest.fn(async () => failedResult(noNetworkError))
  const params = {agent: {agentId: 1}, agentRating: rating, reviews: [review('1', 'Kind')]}
  const screens = {AGENT_REVIEWS_SCREEN: await loadAgentReviewsScreen()}
  await act(async () => renderInApp(screens, {store, params}))
  expect([screen.getByText('Kind'), within(screen.getByRole('alert')).getByRole('button')]).toHaveLength(2)
})

// In the names that are understood the third part gives the kind and the fourth the colour. The
// fallback replaces both at once: the constructor row ends up grey although its name says red.
test.each([
  ['a-b-terrace-red.jpg', {kind: 'terrace', colour: 'red'}],
  ['a-b-default-red.jpg', {kind: 'default', colour: 'red'}],
  ['a-b-constructor-red.jpg', {kind: 'commercial', colour: 'grey'}],
  ['a-b-terrace-green', {kind: 'commercial', colour: 'grey'}],
  ['a-terrace-red.jpg', {kind: 'commercial', colour: 'grey'}],
  [undefined, {kind: 'commercial', colour: 'grey'}],
])('behind %s stands %j', (name, backdrop) => {
  expect(backdropOf(name)).toEqual(backdrop)
})

test('homes that are near to each other share a pin', () => {
  const at = (latitude: number, longitude: number) => ({latitude, longitude})
  // The spans are 0.2 degrees each way, so the scale is the lesser of 310 / 0.2 = 1550 and 96 /
  // 0.2 = 480 pixels per degree. Points nearer than 20 / 480, about 0.042 degrees, are one. The
  // second lies 0.0001 away and joins the first, whose place the pin keeps; the third is about
  // 0.28 away and gets its own.
  const {camera, clusters} = clusterPoints([at(1.2, 103.7), at(1.2001, 103.7), at(1.4, 103.9)], {width: 390, height: 176})
  expect(clusters).toEqual([
    {...at(1.2, 103.7), count: 2},
    {...at(1.4, 103.9), count: 1},
  ])
  // The centre is the middle of the extremes, (1.2 + 1.4) / 2 = 1.3, and not the mean of the
  // points, so two homes close together don't draw it towards them.
  expect(camera.center).toEqual({latitude: expect.closeTo(1.3), longitude: expect.closeTo(103.8)})
  // A single point has no span, so 0.05 degrees is used: 96 / 0.05 = 1920 pixels per degree, and
  // log2(1920 * 360 / 256) gives a zoom of about 11.4.
  const alone = clusterPoints([at(1.3, 103.8)], {width: 390, height: 176}).camera
  expect([alone.center, alone.zoom < 14]).toEqual([at(1.3, 103.8), true])
})
