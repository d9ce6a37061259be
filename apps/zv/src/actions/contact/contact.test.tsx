/*
 * Checks by which ways a lister can be reached and what follows a press: the link that opens, the
 * lead that counts, the request that is sent. Most tests call present, which fills a new store,
 * renders the sheet and shows it for a home; they then press a button and read the links in opened
 * or the trackLead events from leads(). Links are recorded instead of followed, because openURL is
 * mocked. A few tests need no sheet and call waysToContact, waysToReach or BFFAnalytics directly.
 */
import 'fake-indexeddb/auto'
import {StackActions} from '@react-navigation/native'
import {act, cleanup, fireEvent, screen, waitFor} from '@testing-library/react'
import {getDefaultStore} from 'jotai'
import {createRef} from 'react'
import {of} from 'rxjs'
import {RenterProfileRepository} from '@/core/account/RenterProfileRepository'
import {Container} from '@/core/container/Container'
import {setUpContainer} from '@/core/container/rootContainer'
import {featureTexts} from '@/core/i18n/older/t'
import listingEnglish from '@/core/listing/texts/en-SG.json'
import {listingTexts} from '@/core/listing/texts/listingTexts'
import {offerRoutes} from '@/core/navigation/offeredRoutes'
import {noNetworkError} from '@/core/older/network/errorRecords'
import {linking} from '@/platform/linking'
import type {AuthData} from '@zv/base/account/AuthUser'
import {ROUTES} from '@zv/base/routes/routes'
import {toastStore} from '@zv/kit/overlays/toast/Toast'
import type {Agent} from '@zv/listings/agents/Agent'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {LoginParams} from '@zv/navigation/RouteParams'
import {renderInApp} from '@zv/navigation/testing/renderInApp'
import {TopLevelNavigationService} from '@zv/navigation/TopLevelNavigationService'
import {BFFAnalytics} from './BFFAnalytics'
import {ContactAgentBottomSheet} from './ContactAgentBottomSheet'
import {contactMembers} from './contactMembers'
import type {ContactSheetRef} from './contactSheet'
import {contactTexts} from './texts/contactTexts'
import {waysToContact, waysToReach, type Way} from './waysToContact'

/**
 * The number has a plus, a space and a dash on purpose: a WhatsApp link is expected to carry
 * 6590010112, a call link tel:+6590010112.
 */
const agent = {id: 5, name: 'Ann & Co', mobileNumber: '+65 9001-0112', lineId: '@ann'}
const home: ListingRecord = {id: 7, agent, isSale: true, localizedTitle: 'Amber Park', url: 'https://x.example/7?a=b'}
const project = {isDeveloperProject: true}
/**
 * The mock below and the tests share this one array, so it is emptied in place before each test
 * and not replaced.
 */
const opened: URL[] = []

const listingTable = featureTexts({'en-SG': listingEnglish, 'th-TH': listingTexts.th})
beforeAll(() => Promise.all([listingTable.load(), contactTexts.load()]))
beforeAll(() => offerRoutes([ROUTES.LOGIN_STACK_NAVIGATOR]))
beforeEach(() => {
  opened.length = 0
  jest.spyOn(linking, 'openURL').mockImplementation(async url => void opened.push(new URL(url)))
})

// Each row changes the home, then the state, and names the ways in the order expected. An agent in
// a row replaces the whole agent of the home, which is why the row with only a mobile number has
// no LINE id.
test.each<[string, object, object, Way[]]>([
  ['by chat, form and phone', {}, {supportedMessenger: 'WhatsApp'}, ['WhatsApp', 'contact_form', 'Call']],
  ['in Thailand by LINE', {}, {supportedMessenger: 'LINE'}, ['Line', 'contact_form', 'Call']],
  ['without a LINE id', {agent: {mobileNumber: '0800100112'}}, {supportedMessenger: 'LINE'}, ['contact_form', 'Call']],
  ['from a phone without messengers', {}, {}, ['contact_form', 'Call']],
  ['with no number to call', {agent: {mobileNumber: 'On request'}}, {supportedMessenger: 'WhatsApp'}, ['contact_form']],
  ['as a developer, whose chats the operator takes', project, {supportedMessenger: 'WhatsApp'}, ['WhatsApp2', 'contact_form']],
  ['as a developer without a number', {...project, agent: {}}, {supportedMessenger: 'WhatsApp'}, ['contact_form']],
  ['as a developer in Thailand', project, {country: 'th', supportedMessenger: 'LINE'}, ['contact_form']],
  [
    'as a developer who pays for it in Thailand',
    {...project, isPremiumProjectListing: true},
    {country: 'th', supportedMessenger: 'LINE'},
    ['Line', 'contact_form'],
  ],
])('a lister is reached %s', (_, listing, state, ways) => {
  // The state of a row comes after the default country, so the Thai developer rows override sg
  // with th.
  expect(waysToContact({...home, ...listing}, {country: 'sg', ...state} as never)).toEqual(ways)
})

interface Scene {
  isLoggedIn?: boolean
  listing?: Partial<ListingRecord>
  enquiryVersion?: number
}

/** The sheet about a home, of an app whose services answer with `post`. */
async function present({isLoggedIn = true, listing, enquiryVersion = 1}: Scene, post = jest.fn()) {
  const store = contactMembers.newStore()
  // Signing out first makes isLoggedIn alone decide whether there is a user.
  await store.authModel.logout()
  if (isLoggedIn)
    store.authModel.setAuthData({accessToken: 'a', refreshToken: 'r', user: {firstName: 'Dana', umstid: 'u3', roles: ['USER']}} as AuthData)
  // These are set before the first render, so the sheet never sees the defaults of the store.
  Object.assign(store.appState, {enquiryVersion, isWhatsappSupported: true, renterProfileVariant: 'variant_1'})
  store.networkService.post = post
  const sheet: ContactSheetRef = createRef() as never
  const app = await renderInApp(<ContactAgentBottomSheet ref={sheet} />, {store})
  // Presents the home again with some fields changed; a test may call it while an earlier contact
  // is still pending.
  const about = (change: Partial<ListingRecord> = {}) =>
    act(async () => sheet.current!.present({listing: {...home, ...change}, currentPage: 'ListingSearch', searchId: 's1'}))
  // Presents an agent without any listing, so the intent has to be given along.
  const ask = (someone: Agent) =>
    act(async () => sheet.current!.present({agent: someone, currentPage: 'AgentDirectoryDetail', leadIntent: 'SELL'}))
  await about(listing)
  // A function and not a list, since events keep arriving after present has returned.
  return {...app, about, ask, post, leads: () => app.events.filter(([name]) => name === 'trackLead').map(([, lead]) => lead)}
}
const press = (name: string) => act(async () => void fireEvent.click(screen.getByRole('button', {name})))

// A row without enquiryVersion runs in flow 1, the default of present, and expects the agent's own
// number. In flow 2 the chat goes to an operator's number, which differs for commercial property,
// and the text carries the token T1.
test.each<[string, Scene, string, string]>([
  ['the agent', {}, '6590010112', 'Hi Ann & Co, I’m interested in Amber Park'],
  ['the operator', {enquiryVersion: 2}, '6580000001', 'Ref ID: T1\nhttps://x.example/7'],
  ['the operator of commercial property', {enquiryVersion: 2, listing: {isCommercial: true}}, '6580000002', 'T1'],
])('a chat goes to %s, and counts once', async (_, scene, phone, words) => {
  const {leads} = await present(
    scene,
    jest.fn(async () => ({data: {enquiryAuthorizationToken: 'T1'}, status: 200})),
  )
  await press('Chat on WhatsApp')
  await waitFor(() => expect(leads()).toHaveLength(1))
  expect(opened.map(({searchParams}) => searchParams.get('phone'))).toEqual([phone])
  expect(opened[0].searchParams.get('text')).toContain(words)
  // For the first row this expects refToken to be undefined. Matching the whole array also proves
  // that there is exactly one lead.
  expect(leads()).toMatchObject([{leadType: 'WhatsApp', searchId: 's1', refToken: scene.enquiryVersion && 'T1'}])
})

test.each([
  ['Call', /The number is \+65 9001-0112/],
  ['Chat on WhatsApp', /We couldn’t start the chat/],
])('"%s" on a device without such an app says so, and counts for nothing', async (way, told) => {
  const {leads} = await present({})
  // Replaces the recording mock for this test; beforeEach puts that one back for the next.
  jest.spyOn(linking, 'openURL').mockRejectedValue(new Error())
  await press(way)
  // The message may stand in the page or in a toast, so both are searched as one string.
  await waitFor(() => expect(`${document.body.textContent} ${JSON.stringify(toastStore.get()?.toast.props)}`).toMatch(told))
  expect(leads()).toEqual([])
})

test('who calls and gets no answer still has the other ways at hand', async () => {
  const {leads} = await present({})
  await press('Call')
  await waitFor(() => expect(leads()).toMatchObject([{leadType: 'Call'}]))
  // A sheet that closes takes its time.
  await act(() => new Promise(done => setTimeout(done, 500)))
  expect(screen.getByRole('button', {name: 'Chat on WhatsApp'})).toBeTruthy()
})

// Preferences are told only if the renter shares them and the home is for rent: the buyer shares
// too, but the listing is for sale.
test.each([
  ['a renter who shares', {shareProfile: true}, {}, true],
  ['a renter who doesn’t', {shareProfile: false}, {}, false],
  ['a buyer', {shareProfile: true}, {isRent: false, isSale: true}, false],
])('the lister learns the preferences of %s: %j %j %p', async (_, choice, listing, isTold) => {
  const renting = {budgetMax: '3500', occupantAdults: '2'}
  const container = new Container()
  container.bind(RenterProfileRepository).toConstantValue({observeRenterProfile: () => of({...choice, renting})} as never)
  // The repository is bound in the container of the default store, where it answers at once with
  // the choice of the row.
  setUpContainer(getDefaultStore(), container)
  const post = jest.fn(async (_request: {data: {context: object}}) => ({data: {enquiryAuthorizationToken: 'T1'}, status: 200}))
  // The call names no version and so falls back to flow 1. All three passes share post and opened.
  for (const [way, enquiryVersion] of [['Chat on WhatsApp', 1], ['Chat on WhatsApp', 2], ['Call']] as const) {
    const {leads} = await present({enquiryVersion, listing: {isRent: true, isSale: false, ...listing}}, post)
    await press(way)
    await waitFor(() => expect(leads()).toMatchObject([{shouldIncludeRenterProfile: isTold, renterProfile: isTold ? renting : undefined}]))
    // Takes the sheet of this pass away, or the next one would find two buttons of the same name.
    cleanup()
  }
  // The first link is the chat of flow 1, whose text itself holds the preferences.
  expect(opened[0].searchParams.get('text')!.includes('rental preferences')).toBe(isTold)
  // The request turns the number of adults from '2' into 2, while the highest price stays the
  // string '3500'.
  const shared = isTold ? {maxPrice: '3500', occupantAdults: 2} : undefined
  expect(post.mock.lastCall![0].data.context).toMatchObject({consumerSharedPreferences: shared})
})

// Flow 1 writes to the agent and sends no request. Flow 2 writes to the operator, so the text
// needs the token and the address of the agent's page to tell who is meant.
test.each([
  [1, '6590010112', 'Dear Ann & Co, I’d like to sell a property', undefined],
  [2, '6580000001', 'Ref ID: T1\nhttps://www.zorvani.example/sg/agent/5', 'T1'],
])('an agent is asked for no home, in flow %d through %s', async (enquiryVersion, phone, words, refToken) => {
  const post = jest.fn(async (_request: object) => ({data: {enquiryAuthorizationToken: 'T1'}, status: 200}))
  const {ask, leads} = await present({enquiryVersion}, post)
  await ask({agentId: 5, agentName: 'Ann & Co', phoneNumber: '+6590010112', officeNumber: '61234567'})
  await press('Chat on WhatsApp')
  await waitFor(() => expect(leads()).toHaveLength(1))
  expect([opened[0].searchParams.get('phone'), opened[0].searchParams.get('text')]).toEqual([phone, expect.stringContaining(words)])
  expect(leads()).toMatchObject([{leadType: 'WhatsApp', agent: {agentId: 5}, leadIntent: 'SELL', refToken}])
  const subject = {type: 'agent', targetId: '5', context: expect.objectContaining({leadIntent: 'SELL'})}
  // Comparing all calls proves that there is none in flow 1 and exactly one in flow 2.
  expect(post.mock.calls).toEqual(refToken ? [[expect.objectContaining({data: expect.objectContaining(subject)})]] : [])
})

test('an agent who gives no number is reached on LINE', () => {
  // Neither WhatsApp nor a call is expected, as this agent has only a LINE id.
  const thailand = {country: 'th', supportedMessenger: 'LINE', developerUnitListingEnquiryEnabled: false} as never
  expect(waysToReach({agentId: 5, lineId: '@ann'}, thailand)).toEqual(['Line', 'contact_form'])
})

test('an agent’s office is another number to call', async () => {
  const {ask, leads} = await present({})
  await ask({agentId: 5, phoneNumber: '+6590010112', officeNumber: '61234567'})
  await press('Call the office')
  expect([opened.map(String), leads()]).toMatchObject([['tel:61234567'], [{leadType: 'Call', agent: {agentId: 5}}]])
  // The two numbers differ only by a space, so the office would be the same number twice and is
  // not offered.
  await ask({agentId: 5, phoneNumber: '9001 0112', officeNumber: '90010112'})
  expect(screen.queryByText('Call the office')).toBeNull()
})

test('a chat about a project goes to the operator, with who asks', async () => {
  const {leads, post} = await present({enquiryVersion: 2, listing: project})
  expect(screen.getByText(/The developer will see your name/)).toBeTruthy()
  await press('Chat on WhatsApp')
  const {searchParams} = opened[0]
  // The reference is u3, the umstid of the user signed in by present. No token is requested here,
  // even in flow 2.
  expect([searchParams.get('phone'), searchParams.get('text')]).toEqual(['6580000003', expect.stringContaining('Amber Park.\nRef ID: u3')])
  expect([leads(), post.mock.calls]).toMatchObject([[{leadType: 'WhatsApp2'}], []])
})

// The request may fail outright or succeed without a token; both must end in the alert and leave
// the sheet usable.
test.each([
  ['no connection', () => Promise.reject(noNetworkError)],
  ['no token', async () => ({data: {}, status: 200})],
])('with %s nothing opens and nothing counts, and the other ways are still there', async (_, answer) => {
  jest.spyOn(console, 'warn').mockImplementation()
  const {leads, opened: screens} = await present({enquiryVersion: 2}, jest.fn(answer))
  await press('Chat on WhatsApp')
  await screen.findByRole('alert')
  expect([opened, leads()]).toEqual([[], []])
  expect(screen.getByRole('button', {name: 'Call'})).toBeTruthy()
  // The link is pressed with the clock set one second ahead, which spares a real wait after the
  // first press. Date.now() in the argument still reads the real time, as a new spy passes calls
  // through until it gets a value.
  const later = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 1000)
  await act(async () => void fireEvent.click(screen.getByText('send an enquiry')))
  later.mockRestore()
  expect(screens()).toMatchObject([{name: ROUTES.ENQUIRY_STACK}])
  // Opening the form counts as a contact_form lead; the failed chat before it adds none.
  expect(leads()).toMatchObject([{leadType: 'contact_form'}])
})

// The request stays open until the test answers it, and rejects as soon as its signal is aborted.
test('who closes the sheet while a chat is being started is left alone', async () => {
  let answer!: (token: object) => void
  const {leads} = await present(
    {enquiryVersion: 2},
    jest.fn((_request: {options: {abortController: AbortController}}) => {
      const {signal} = _request.options.abortController
      return new Promise((resolve, reject) => {
        answer = resolve
        signal.addEventListener('abort', () => reject({message: 'Request aborted', status: 3}))
      })
    }),
  )
  await press('Chat on WhatsApp')
  await press('Close')
  // The token arrives after closing. Once the abort has rejected the promise this changes nothing;
  // without an abort it would let the chat open.
  await act(async () => answer({data: {enquiryAuthorizationToken: 'T1'}, status: 200}))
  expect([opened, leads()]).toEqual([[], []])
})

test('who isn’t signed in does so first, and then reaches the one they asked for', async () => {
  const {about, opened: screens, leads, store} = await present({isLoggedIn: false})
  await press('Call')
  expect([opened, leads()]).toEqual([[], []])
  const [{name, params}, ...others] = screens() as {name: string; params: LoginParams}[]
  expect([name, others, params]).toEqual([
    ROUTES.LOGIN_STACK_NAVIGATOR,
    [],
    expect.objectContaining({isGatingLeadFlow: true, leadType: 'Call', showLeadSuccessScreen: true}),
  ])
  // Another home is presented while the login is pending. The call must still go to the first
  // agent and count for listing 7, not for 8 and its number 999.
  await about({id: 8, agent: {mobileNumber: '999'}})
  store.authModel.setAuthData({accessToken: 'a', refreshToken: 'r'})
  // The login screen's part is played by hand: the user is stored first, then the success handler
  // runs.
  await act(async () => params.handlers!.onSuccessLogin!('otp'))
  expect(opened.map(String)).toEqual(['tel:+6590010112'])
  expect(leads()).toMatchObject([{leadType: 'Call', listing: {id: 7}}])
})

// The number is how many calls may open. Pressing again after 600 ms must not lead to two, and
// pushing another page must lead to none.
test.each([
  ['presses again', 1, () => new Promise(resolve => setTimeout(resolve, 600)).then(() => press('Call'))],
  ['leaves the page', 0, async () => TopLevelNavigationService.dispatch(StackActions.push(ROUTES.HOME))],
])('who %s while it is asked whether they are an agent calls %d times', async (_, calls, goOn) => {
  const {store} = await present({enquiryVersion: 2})
  store.appState.enableAgentEnquiry = true
  // Each lookup of the user waits here until the test releases it, so goOn runs while the question
  // is still open.
  const answers: (() => void)[] = []
  const asked = () => new Promise<undefined>(resolve => answers.push(() => resolve(undefined)))
  jest.spyOn(store.userManagementRepository, 'tryFetchUserData').mockImplementation(asked)
  await press('Call')
  await act(goOn)
  await act(async () => answers.forEach(answer => answer()))
  expect(opened).toHaveLength(calls)
})

// The last column holds the fields expected in the saved enquiry; undefined means that nothing is
// saved. The home is for sale, hence BUY, while two reasons at once leave the intent empty. An
// e-mail lead is saved as contact_form, and isVerified tells a form that was sent from one that
// merely opens.
test.each<[string, object, boolean, object | undefined]>([
  [
    'a chat about a home for sale',
    {leadType: 'WhatsApp'},
    false,
    {enquiryType: 'WhatsApp', leadIntent: 'BUY', isSendEnquiryFormStart: false},
  ],
  ['a form that opens', {leadType: 'Email'}, false, {enquiryType: 'contact_form', isSendEnquiryFormStart: true}],
  ['a form that was sent', {leadType: 'Email'}, true, {enquiryType: 'contact_form', isSendEnquiryFormStart: false}],
  ['several reasons', {leadType: 'Email', enquiryContent: ['BUY', 'RENT']}, true, {leadIntent: ''}],
  ['an agent', {leadType: 'Call', listing: undefined, agent: {agentId: 5}}, false, {listingId: '', agentId: '5', leadIntent: ''}],
  ['a developer’s project', {leadType: 'Call', listing: {...home, isDeveloperProject: true}}, false, undefined],
  ['a second call', {leadType: 'Call', currentPage: 'MyEnquiry'}, false, undefined],
])('%s among the enquiries of the user: %j %p %j', (_, lead, isVerified, expected) => {
  const saveEnquiry = jest.fn()
  const log = new BFFAnalytics({enquiriesRepository: {saveEnquiry}, enquiryService: {isNewEnquiryEnabled: false}})
  // The lead is spread last, so the agent's row really removes the home with its listing:
  // undefined.
  log.trackLead({currentPage: 'ListingSearch', listing: home, ...lead} as never, isVerified)
  expect(saveEnquiry.mock.calls).toEqual(expected ? [[expect.objectContaining(expected), {}]] : [])
})
