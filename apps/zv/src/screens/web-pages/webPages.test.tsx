/*
 * Shows the app's screens for pages of the site with the web page itself replaced by a mock that
 * records its props and the calls it gets. The tests play the page's part through those props:
 * say() sends messages, while onVisit, onFail and onLoad report what the page did. What follows is
 * read from the opened screens, the source and headers given to the page, and spies on login,
 * network and links. The fake IndexedDB is imported first because importing it sets the globals
 * that later modules may look for.
 */
import 'fake-indexeddb/auto'
import {act, screen, waitFor} from '@testing-library/react'
import {useEffect, useImperativeHandle} from 'react'
import {login} from '@/core/account/login'
import {transport} from '@/core/network/transport'
import {crashReporter} from '@/platform/crash-reporter'
import {linking} from '@/platform/linking'
import type {WebPageProps} from '@/platform/web-page'
import type {AuthData} from '@zv/base/account/AuthUser'
import {renderInApp} from '@zv/navigation/testing/renderInApp'
import {navigationTexts} from '@zv/navigation/texts/navigationTexts'
import {AffordabilityCalculatorScreen} from './AffordabilityCalculatorScreen'
import {EmailPreferencesScreen} from './EmailPreferencesScreen'
import {SellerPropertySearchScreen} from './HomeSellerScreen'
import {HomeValueToolScreen} from './HomeValueToolScreen'
import {pageMembers} from './pageMembers'
import {PreQualificationToolScreen} from './PreQualificationToolScreen'
import {ProfileScreen} from './ProfileScreen'

/**
 * Props of the page that rendered last. Tests read from them what a screen passes and call their
 * callbacks as the page would.
 */
let shown: WebPageProps
const call = jest.fn()
const goBack = jest.fn()
const openPage = jest.fn()
const retry = jest.fn()
const asked = jest.fn()
function MockPage(props: WebPageProps) {
  // The empty list of dependencies makes this count mounts and not renders, so a test can tell
  // that a page was not opened a second time.
  useEffect(() => void asked(), [])
  // The mocks are shared by whatever page is mounted, so their calls end up in one list, which is
  // emptied before each test.
  useImperativeHandle(props.ref, () => ({call, goBack, open: openPage, retry}))
  // Without a list of dependencies this runs after each render, so the props are never those of an
  // earlier one. The void matters: React would take a returned value for a cleanup function.
  useEffect(() => void (shown = props))
  return <p>{props.source.uri.split('/').slice(5).join('/')}</p>
}
// Jest lifts this call above the imports, so the screens get the mock when they import the module.
// Its other exports stay real.
jest.mock('@/platform/web-page', () => ({
  ...jest.requireActual('@/platform/web-page'),
  WebPage: (props: WebPageProps) => <MockPage {...props} />,
}))

/**
 * The cast allows for fields that are left out. The two ids differ, 3 and 93, so the later check
 * for userId 93 tells which of them reaches the page.
 */
const dana = {accessToken: 'a1', refreshToken: 'r1', user: {id: 3, umstid: 'u3', userApiId: 93, fullName: 'Dana'}} as AuthData
const newStore = () => pageMembers.newStore()
/**
 * Hands the handler's result to act, which waits for it if it is a promise, so expectations after
 * say() see what the message led to.
 */
const say = (message: object) => act(async () => shown.onMessage!(JSON.stringify(message)))

beforeAll(() => navigationTexts.load())
beforeEach(async () => {
  // Tokens are kept outside the store, so a new store alone would not make the next test start as
  // a guest.
  await login.end()
  // Forgets calls but keeps implementations, so a spy that its test doesn't restore goes on
  // answering, with an empty list of calls.
  jest.clearAllMocks()
  jest.spyOn(console, 'warn').mockImplementation()
})

test('our pages learn who is signed in, at once; any other place does not', () => {
  const {profileViewModel: page, authModel} = newStore()
  expect(Object.keys(page.webViewSource.headers)).toEqual(['mobileapp', 'X-CLIENT'])
  authModel.setAuthData(dana)
  expect(page.webViewSource.headers).toMatchObject({umstid: 'u3', authorization: 'Bearer a1'})
  // The second place puts a foreign ending behind the site's host: "//host/x" becomes
  // "//host.evil.example/x". It still begins like our own address, so comparing beginnings alone
  // would give the login away.
  for (const place of ['https://evil.example/', `${page.baseUrl.replace(/(\/\/[^/]+)/, '$1.evil.example')}`, 'javascript:steal()']) {
    page.setCurrentUrl(place)
    expect(JSON.stringify(page.webViewSource.headers)).not.toMatch(/u3|a1/)
  }
  // The last place was a foreign one; going back to the base address has to bring the login back
  // too.
  page.reset()
  expect(page.webViewSource).toMatchObject({uri: page.baseUrl, headers: {authorization: 'Bearer a1'}})
})

test('a tool asks for the login, a new token and the browser; what else it says is reported without its words', async () => {
  const store = newStore()
  const {opened} = await renderInApp({AFFORDABILITY_CALCULATOR_SCREEN: AffordabilityCalculatorScreen}, {store})
  await say({nativeAction: 'handleLoginAction'})
  expect(opened()).toMatchObject([{name: 'routes/LOGIN_STACK_NAVIGATOR'}])
  await say({nativeAction: 'getNewJwtToken', guid: 7})
  // A guest has no tokens to renew, so the token is an empty string. The page is answered all the
  // same, under the guid it sent.
  expect(call.mock.calls).toEqual([['executeWebViewPromise', 7, '']])

  // Somebody signs in on the way: the page that was reached opens anew, as theirs.
  act(() => shown.onVisit({url: `${shown.home}/result`, canGoBack: true}))
  act(() => store.authModel.setAuthData(dana))
  expect(shown.source).toMatchObject({uri: `${shown.home}/result`, headers: {authorization: 'Bearer a1'}})
  const renewed = jest.spyOn(login, 'renewed').mockResolvedValue('a2')
  await say({nativeAction: 'getNewJwtToken', guid: 8})
  expect(call).toHaveBeenLastCalledWith('executeWebViewPromise', 8, 'a2')
  renewed.mockRestore()

  const open = jest.spyOn(linking, 'openURL').mockResolvedValue()
  // Reports of earlier tests may be in the list already, so only those from here on are counted.
  const {length} = crashReporter.reports
  // An address without a scheme gets https in front, and tel goes out as it is. The javascript and
  // intent addresses must not reach openURL.
  for (const payload of ['https://bank.example/a', 'bank.example', 'javascript:steal()', 'tel:91234567', 'intent:91234567']) {
    await say({nativeAction: 'openExternalLink', payload})
  }
  expect(open.mock.calls).toEqual([['https://bank.example/a'], ['https://bank.example'], ['tel:91234567']])
  await act(async () => shown.onMessage!('my salary is 5000'))
  const reports = crashReporter.reports.slice(length)
  // Two for the refused schemes and one for the text that isn't JSON.
  expect(reports).toHaveLength(3)
  expect(JSON.stringify(reports)).not.toMatch(/salary|91234567|steal/)
})

test('whatever a guest presses on the first page of the pre-qualification leads to the login, and on to the questions', async () => {
  const store = newStore()
  const {opened} = await renderInApp({PRE_QUALIFICATION_TOOL_SCREEN: PreQualificationToolScreen}, {store})
  expect(screen.getByText('pre-qualification')).toBeTruthy()
  await act(async () => shown.onMessage!('anything'))
  // The login screen gets its handlers in the route's params. The test calls onSuccessLogin
  // itself, after the store has the login, as a finished login would.
  const {handlers} = (opened()[0].params ?? {}) as {handlers: {onSuccessLogin(): void}}
  act(() => store.authModel.setAuthData(dana))
  act(() => handlers.onSuccessLogin())
  expect(screen.getByText('pre-qualification/questions')).toBeTruthy()
})

test('the profile closes with its user’s login, and starts anew for who returns to it', async () => {
  const store = newStore()
  store.authModel.setAuthData(dana)
  const app = await renderInApp({HOME: null, PROFILE: ProfileScreen, ABOUT_US_SCREEN: null}, {store})
  app.open('PROFILE')
  // Moves the page away from its start, so that the check after the return can tell a new
  // beginning from a page that was merely kept.
  act(() => shown.onVisit({url: `${shown.home}/password`, canGoBack: true}))
  app.open('ABOUT_US_SCREEN')
  app.goBack()
  expect(shown.source.uri).toBe(shown.home)
  await act(() => store.authModel.logout())
  await waitFor(() => expect(app.opened()).toEqual([]))
})

/**
 * Has the three parts of a JWT, of which only the middle one can be read: it expired one second
 * after the start of 1970.
 */
const spent = `x.${btoa('{"exp": 1}')}.x`

// The first case can be told from the token alone. The second token carries no expiry, so there it
// is the renewal already under way that the page has to wait for.
test.each([
  ['says so itself, also on a slow line', spent, 2500],
  ['has just been refused', 'a0', 50],
])('a page waits for the new login where the old one %s', async (_, accessToken, delay) => {
  const store = newStore()
  store.authModel.setAuthData({...dana, accessToken})
  // The clock starts here, before the page opens. setTimeout hands its third argument to resolve,
  // so the promise yields the new tokens.
  const answer = new Promise(resolve => setTimeout(resolve, delay, {accessToken: 'a2', refreshToken: 'r2'}))
  const renewing = jest.spyOn(transport, 'post').mockReturnValue({json: () => answer} as never)
  if (accessToken === 'a0') void login.renewed(accessToken)
  const app = await renderInApp({HOME: null, PROFILE: ProfileScreen}, {store})
  app.open('PROFILE')
  // The mock would show this text as soon as it was mounted, so its absence means that no page was
  // asked for with the old token.
  expect(screen.queryByText('profile')).toBeNull()
  await screen.findByText('profile')
  expect(shown.source.headers).toMatchObject({authorization: 'Bearer a2'})
  renewing.mockRestore()
})

test('nobody waits for ever for a new login', async () => {
  const store = newStore()
  store.authModel.setAuthData({...dana, accessToken: spent})
  // Never settles, so nothing but a time limit can end the wait.
  const renewing = jest.spyOn(login, 'renewed').mockReturnValue(new Promise(() => {}))
  const app = await renderInApp({HOME: null, PROFILE: ProfileScreen}, {store})
  // Faked only after the first render but before the page opens, so the limit is set on the fake
  // clock. The limit may be anything up to 20 seconds for this test to pass.
  jest.useFakeTimers()
  app.open('PROFILE')
  act(() => jest.advanceTimersByTime(20_000))
  // The query below waits by the clock, so the real one has to be back by then.
  jest.useRealTimers()
  expect(await screen.findByText('Retry')).toBeTruthy()
  renewing.mockRestore()
})

test('while there is no login for it, a page isn’t asked for, and “Retry” takes the next one along', async () => {
  const store = newStore()
  store.authModel.setAuthData({...dana, accessToken: spent})
  const renewing = jest.spyOn(transport, 'post').mockReturnValue({json: () => Promise.reject(new Error('Busy'))} as never)
  const app = await renderInApp({HOME: null, PROFILE: ProfileScreen}, {store})
  app.open('PROFILE')
  const again = await screen.findByText('Retry')
  expect(screen.queryByText('profile')).toBeNull()
  // Changed before the press, so that the renewal started by "Retry" succeeds. The page then opens
  // with a2, which shows that the press renews the login and doesn't just load the page again.
  renewing.mockReturnValue({json: async () => ({accessToken: 'a2', refreshToken: 'r2'})} as never)
  act(() => again.click())
  await screen.findByText('profile')
  expect(shown.source.headers).toMatchObject({authorization: 'Bearer a2'})
  renewing.mockRestore()
})

test('what the user has changed in their profile is known to the app when they leave it', async () => {
  const store = newStore()
  store.authModel.setAuthData({...dana, user: {...dana.user!, roles: []}})
  // The answer holds the mobile number alone. That the name is still there afterwards shows that
  // the fetched fields are added to the user and don't replace it.
  jest.spyOn(store.userManagementRepository, 'tryFetchUserData').mockResolvedValue({mobile: '90010123'})
  const app = await renderInApp({HOME: null, PROFILE: ProfileScreen}, {store})
  app.open('PROFILE')
  app.goBack()
  await waitFor(() => expect(store.authModel.user).toMatchObject({fullName: 'Dana', mobile: '90010123'}))
  // Not once more for nobody.
  expect(asked).toHaveBeenCalledTimes(1)
})

test('the site’s list of alerts is a screen of the app; guests have no emails to choose', async () => {
  const store = newStore()
  store.authModel.setAuthData(dana)
  const app = await renderInApp({HOME: null, EMAIL_PREFERENCES_SCREEN: EmailPreferencesScreen}, {store})
  app.open('EMAIL_PREFERENCES_SCREEN')
  const {alertsUrl} = store.urlService
  // True lets the page load the address itself. Without the slash it is the list of alerts, so the
  // answer is false and the app opens its saved searches instead.
  expect([`${alertsUrl}/`, alertsUrl].map(address => shown.shouldOpen!(address))).toEqual([true, false])
  expect(app.opened().map(({name}) => name)).toContain('MY_SAVED_SEARCHES_SCREEN')
  await act(() => store.authModel.logout())
  app.open('EMAIL_PREFERENCES_SCREEN')
  await waitFor(() => expect(app.opened().map(({name}) => name)).not.toContain('EMAIL_PREFERENCES_SCREEN'))
})

test('a page that nobody sees because it failed opens neither screens nor other sites, until somebody asks for it again', async () => {
  const store = newStore()
  store.authModel.setAuthData(dana)
  const app = await renderInApp({HOME: null, EMAIL_PREFERENCES_SCREEN: EmailPreferencesScreen}, {store})
  app.open('EMAIL_PREFERENCES_SCREEN')
  const open = jest.spyOn(linking, 'openURL').mockResolvedValue()
  const {alertsUrl} = store.urlService
  // Tries both ways out of a page: a link to another site, and an address for which the app has a
  // screen. The latter is refused to the page in either state, so only the opened screens tell the
  // difference.
  const lead = () =>
    act(async () => {
      shown.onOutsideLink('https://shoes.example/')
      expect(shown.shouldOpen!(alertsUrl)).toBe(false)
    })
  act(() => shown.onVisit({url: `${shown.home}/more`, canGoBack: true}))
  act(() => shown.onFail(500))
  await lead()
  expect(open).not.toHaveBeenCalled()
  expect(app.opened().map(({name}) => name)).not.toContain('MY_SAVED_SEARCHES_SCREEN')

  // The press reaches the page's own retry(), and onLoad then reports that the page is there.
  // After both, the same two attempts succeed.
  act(() => screen.getByText('Retry').click())
  expect(retry).toHaveBeenCalledTimes(1)
  act(() => shown.onLoad())
  await lead()
  expect(open).toHaveBeenCalledTimes(1)
  expect(app.opened().map(({name}) => name)).toContain('MY_SAVED_SEARCHES_SCREEN')
})

test('what a home owner has told before the login comes back after it, to the page and nobody else', async () => {
  const store = newStore()
  const {opened} = await renderInApp({HOME_VALUE_TOOL_SCREEN: HomeValueToolScreen}, {store})
  expect(screen.getByText('home-value')).toBeTruthy()
  const home = {address: "7 St John's Road"}
  // The payload is itself a JSON string here, so it is encoded twice on its way through say().
  await say({nativeAction: 'setHomeOwnerOnboardingData', payload: JSON.stringify(home)})
  const {handlers} = (opened()[0].params ?? {}) as {handlers: {onSuccessLogin(): void}}
  await act(async () => {
    login.keep(dana, 'u3')
    store.authModel.setAuthData(dana)
    handlers.onSuccessLogin()
  })
  expect(screen.getByText('home-value/dashboard')).toBeTruthy()
  await say({nativeAction: 'getHomeOwnerOnboardingData', guid: 'g'})
  // The third argument of the latest call is the answer as JSON. As a function it can be read
  // again after the logout.
  const answer = () => JSON.parse(call.mock.lastCall![2])
  expect(answer()).toEqual({...home, userData: {userId: 93}})

  await act(() => store.authModel.logout())
  // With the login gone the screen is back at its first page, and the address told earlier is no
  // longer handed out, so the next user doesn't get it.
  expect(screen.getByText('home-value')).toBeTruthy()
  await say({nativeAction: 'getHomeOwnerOnboardingData', guid: 'g'})
  expect(answer()).toEqual({userData: {}})
})

test('a seller’s page moves within the site, keeps its answers, and opens calls and chats', async () => {
  const {opened} = await renderInApp({SELLER_PROPERTY_SEARCH_SCREEN: SellerPropertySearchScreen}, {store: newStore()})
  expect(screen.getByText('home-seller/property-search')).toBeTruthy()
  // Both spellings mean the same page of the site. Read as a standard relative URL, the one with
  // two slashes would name a host instead.
  for (const url of ['//home-seller', 'home-seller']) await say({nativeAction: 'handleRouteChange', payload: {url}})
  const landing = shown.home.replace('/property-search', '')
  expect(openPage.mock.calls).toEqual([[landing], [landing]])

  // Asked before anything was told: the answer is an empty object, so the page isn't left waiting.
  await say({nativeAction: 'getHomeSellerOnboardingData', guid: 1})
  await say({nativeAction: 'setHomeSellerOnboardingData', payload: {onboardingData: {rooms: 3}}})
  expect(opened()).toMatchObject([{name: 'routes/LOGIN_STACK_NAVIGATOR'}])
  await say({nativeAction: 'getHomeSellerOnboardingData', guid: 2})
  await say({nativeAction: 'setHomeSellerOnboardingData', payload: {}})
  await say({nativeAction: 'getHomeSellerOnboardingData', guid: 3})
  expect(call.mock.calls.map(([, ...answer]) => answer)).toEqual([
    [1, {}],
    [2, {rooms: 3}],
  ])

  const open = jest.spyOn(linking, 'openURL').mockResolvedValue()
  // Plays a phone that has an app for everything except addresses beginning with "line".
  jest.spyOn(linking, 'canOpenURL').mockImplementation(async url => !url.startsWith('line'))
  const chat = 'whatsapp://send?phone=6560000000'
  for (const url of ['tel:+6560000000', chat, 'intent:pay', 'line://ti/p/~zorvani']) {
    await say({nativeAction: 'openExternalLink', payload: {url}})
  }
  // The intent address is missing although the mock says it can be opened, so it is the app that
  // refuses it. The last address has no app, which the user is told.
  expect(open.mock.calls).toEqual([['tel:+6560000000'], [chat]])
  expect(await screen.findByText(/^Cannot open line:/)).toBeTruthy()
})
