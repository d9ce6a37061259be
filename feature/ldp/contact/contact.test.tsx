/*
 * Checks the contact components through what a person sees and what leaves the app: opened links,
 * pushed screens, events and calls to the services. The components and their state are real, while
 * flags, links and remote APIs are replaced. Every test starts signed out with the older enquiry
 * version; it changes flags, roles or answers first and draws afterwards. Most draw the contact
 * actions through one helper, others the card, the sticky bar or the rating chip.
 */
import 'fake-indexeddb/auto'
import {act, fireEvent, screen, waitFor} from '@testing-library/react'
import {useSetAtom} from 'jotai'
import {of} from 'rxjs'
import {login} from '@/core/account/login'
import {EnquiriesTokenApi} from '@/core/api/enquiry-bot/EnquiriesTokenApi'
import {EnquiryApi} from '@/core/api/marketplace-bff/EnquiryApi'
import {UserProfileApi} from '@/core/api/mobile-bff/UserProfileApi'
import {UsersApi} from '@/core/api/mobile-bff/UsersApi'
import type {BuildProfile} from '@/core/config/BuildProfile'
import {operatorSettings} from '@/core/config/operatorSettings'
import type {Container} from '@/core/container/Container'
import {ListerGuard} from '@/core/enquiry/ListerGuard'
import {offerRoutes} from '@/core/navigation/offeredRoutes'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {ConnectionError} from '@/core/network/errors'
import {success} from '@/core/network/Result'
import {StorageModule} from '@/core/storage/StorageModule'
import {linking} from '@/platform/linking'
import {LoadAgentRatingUseCase} from '../data/LoadAgentRatingUseCase'
import {readTexts, type Answer} from '../sections/testing/listingOf'
import {renderSection} from '../sections/testing/renderSection'
import {ToastService} from '../toast/ToastService'
import {OtherHomes} from '../ui/OtherHomes'
import {ContactAgentAction} from './ContactAgentAction'
import {ContactAgentCard} from './ContactAgentCard'
import {ContactAgentStickyBar} from './ContactAgentStickyBar'
import {chatStateAtom} from './leads'
import {RatingChip} from './RatingChip'

/**
 * Jest lifts the mock below above the imports and lets its factory use outer variables whose names
 * begin with "mock", so the prefix has to stay.
 */
let mockFlags: Record<string, unknown>
// An array stands for the observable: RxJS takes it as a source that emits its one element and
// completes. The flag is looked up at the call, so a test can change mockFlags until then.
jest.mock('@/core/config/featureFlags', () => ({observeFeatureFlag: (flag: string) => [mockFlags[flag]]}))

/**
 * Two adults with a budget and a type of pass: enough for the profile to be mentioned in a
 * message. The numbers are strings, as the profile service gives them in these tests.
 */
const renting = {budgetMax: '3500', occupantAdults: '2', typeOfPass: 'EP'}
/**
 * Collects each address that the app opens; the array is emptied in place, since it is a constant.
 */
const opened: URL[] = []
let enquiry: jest.Mock
let getEnquiryToken: jest.Mock
let profile: jest.Mock
let roles: string[]

beforeAll(() => readTexts())
// Login and flags outlive a test, so both are put back here. Signing out comes first, and tests
// that need a user call signIn themselves.
beforeEach(async () => {
  await login.end()
  offerRoutes([SHARED_ROUTES.LOGIN_STACK_NAVIGATOR, SHARED_ROUTES.ENQUIRY_STACK])
  mockFlags = {enquiryVersion: 1, renterProfileExperiment: 'variant_1', contactWidgetVersion: 1}
  opened.length = 0
  // Restoring has to come before the new spy on openURL, or it would take that spy away again and
  // real links would be opened.
  jest.restoreAllMocks()
  jest.spyOn(linking, 'openURL').mockImplementation(async url => void opened.push(new URL(url)))
  enquiry = jest.fn(async () => {})
  getEnquiryToken = jest.fn(async () => ({enquiryAuthorizationToken: 'T1'}))
  profile = jest.fn(async () => ({shareProfile: true, renting}))
  roles = ['USER']
})

const services = (container: Container) => {
  container.load(StorageModule)
  container.bind(EnquiryApi).toConstantValue({enquiry} as never)
  container.bind(EnquiriesTokenApi).toConstantValue({getEnquiryToken} as never)
  container.bind(UserProfileApi).toConstantValue({profile} as never)
  container.bind(UsersApi).toConstantValue({me: async () => ({umstId: 'u1', status: 'Active', roles})} as never)
}

/**
 * Turns a short map into the list that the listing's answer uses: {mobile: '1'} becomes [{type:
 * 'mobile', value: '1'}].
 */
const lister = (contacts: Record<string, string>): Answer['lister'] => ({
  type: 'agent',
  metaByType: {agent: {id: 5, name: 'Ann', contacts: Object.entries(contacts).map(([type, value]) => ({type, value}))}},
})

/**
 * The addresses carry a query and the phone number has spaces and a dash, so that the tests can
 * see both tidied on the way out.
 */
const home: Answer = {
  title: {en: 'Amber Park'},
  price: {formatted: 'S$ 900'},
  listingType: {code: 'SALE'},
  urls: {listing: {mobile: 'https://m.example/7?from=app', desktop: 'https://www.example/7?from=app'}},
  lister: lister({mobile: '+65 9001-0112', lineId: '@ann.home'}),
}

/**
 * The subtype makes it a developer's project. Spread over home, it replaces the whole listingType
 * but keeps title, price and lister.
 */
const project: Answer = {listingType: {code: 'SALE', subTypeCode: 'PROJ'}, unitTypes: [{statusCode: 'ACT'}]}

const signIn = () => login.keep({accessToken: 'a', refreshToken: 'r'}, 'u1')
/**
 * The answer is merged at its top level alone: a given lister or unitDetails replaces that field
 * entirely.
 */
const draw = (answer: Answer = {}, buildProfile?: BuildProfile) =>
  renderSection(() => <ContactAgentAction eventLoc="Middle Card" />, {answer: {...home, ...answer}, buildProfile, services})
const ways = () => screen.queryAllByRole('button').map(button => button.textContent)
const press = (name: string) => fireEvent.click(screen.getByRole('button', {name}))
/**
 * Reads the message from the first opened address, so a test has to wait for that address before.
 */
const words = () => opened[0].searchParams.get('text')

// Each row gives market, lister and the buttons in their order. A number that can't be dialled,
// such as 'On request', takes away both chat and call, and LINE needs an id of its own.
test.each<[BuildProfile, string, Answer, string[]]>([
  ['sg', 'an agent', {}, ['Chat on WhatsApp', 'Send enquiry', 'Call']],
  ['my', 'an agent without a number', {lister: lister({mobile: 'On request'})}, ['Send enquiry']],
  ['th', 'an agent', {}, ['Chat on LINE', 'Send enquiry', 'Call']],
  ['th', 'an agent without LINE', {lister: lister({mobile: '0800100112'})}, ['Send enquiry', 'Call']],
  ['sg', 'a developer', project, ['Send enquiry']],
  ['th', 'a developer', project, ['Send enquiry']],
])('in %s %s can be reached by what they have', async (market, _, answer, expected) => {
  // The flag is on for the first market alone, while the developer in the other has it off; both
  // are left with the enquiry.
  mockFlags.enableDef = market === 'sg'
  await draw(answer, market)
  expect(ways()).toEqual(expected)
})

// Covers the way through the login: the press is remembered, carried out once after the login and
// then counted.
test('who isn’t signed in does so first, and then gets the one call that they asked for', async () => {
  const {opened: screens, events} = await draw()
  // Two presses in a row must give one login screen, and before the login nothing is opened or
  // counted.
  press('Call')
  press('Call')
  expect([opened, events()]).toEqual([[], []])
  const [{name, params}, ...others] = screens()
  expect(others).toEqual([])
  expect([name, params]).toEqual([
    SHARED_ROUTES.LOGIN_STACK_NAVIGATOR,
    expect.objectContaining({isGatingLeadFlow: true, productSource: 'LeadGating', leadType: 'Call', showLeadSuccessScreen: false}),
  ])

  // The session has to be stored before the handler runs, as the call goes on for the user who is
  // then signed in.
  signIn()
  await act(async () => params.handlers.onSuccessLogin('otp'))
  // The number '+65 9001-0112' loses its space and dash, but keeps its plus.
  expect(opened.map(String)).toEqual(['tel:+6590010112'])
  expect(events()).toMatchObject([
    {name: 'login', action: 'Login Successful', passwordType: 'otp'},
    {name: 'Lead_v2', leadType: 'Call', loc: 'Middle Card'},
  ])
  // The listing is on sale, so the intent is to buy, and the agent's number 5 goes out as the
  // string '5' in a list.
  expect(enquiry.mock.calls).toMatchObject([
    [
      {
        listingId: '7',
        agentId: ['5'],
        enquiryType: 'CALL',
        leadIntent: 'BUY',
        isLeadCallOnly: true,
        userApiId: 'u1',
        actionFrom: 'ANDROID',
      },
    ],
  ])
})

// Here the guard answers late, so two presses can both be waiting for it.
test('who presses again while it is asked whether they may call, calls once', async () => {
  signIn()
  const answers: ((mayCall: boolean) => void)[] = []
  const mayReachLister = () => new Promise<boolean>(answer => answers.push(answer))
  const page = () => (
    <ListerGuard value={mayReachLister}>
      <ContactAgentAction eventLoc="Middle Card" />
    </ListerGuard>
  )
  await renderSection(page, {answer: home, services})
  press('Call')
  // The pause makes the second press count as one of its own. Pressed at once, as in the login
  // test, it would be dropped earlier and the guard asked once.
  await new Promise(resolve => setTimeout(resolve, 600))
  press('Call')
  await act(async () => answers.forEach(answer => answer(true)))
  // Both presses asked the guard and both were allowed, yet a single call was opened.
  expect([answers.length, opened.length]).toEqual([2, 1])
})

test('in Thailand the lister’s LINE contact opens', async () => {
  signIn()
  await draw({}, 'th')
  press('Chat on LINE')
  expect(opened.map(String)).toEqual(['https://line.me/R/ti/p/~@ann.home'])
})

// A contact counts once its link has opened. If that fails, the number appears in a toast for
// dialling by hand, and neither event nor enquiry goes out.
test('where nothing can call, the number is shown and nobody counts as reached', async () => {
  signIn()
  const told = jest.fn()
  // Registering returns the function that unregisters; it is called at the end so that later tests
  // don't reach this listener.
  const leave = ToastService.register(told)
  jest.spyOn(linking, 'openURL').mockRejectedValue(new Error())
  const {events} = await draw()
  press('Call')
  await waitFor(() => expect(told).toHaveBeenCalledWith({text: expect.stringContaining('+65 9001-0112')}))
  expect([events(), enquiry.mock.calls]).toEqual([[], []])
  leave()
})

// An enquiry that fails for lack of a connection is kept and sent again unchanged.
test('the services hear of a call without a connection once there is one again', async () => {
  signIn()
  enquiry.mockRejectedValueOnce(new ConnectionError())
  await draw()
  press('Call')
  await waitFor(() => expect(enquiry).toHaveBeenCalledTimes(1))
  // Lets the failed enquiry settle first, so that it is already waiting when the connection comes
  // back.
  await act(async () => {})
  window.dispatchEvent(new Event('online'))
  await waitFor(() => expect(enquiry).toHaveBeenCalledTimes(2))
  expect(enquiry.mock.calls[1]).toEqual(enquiry.mock.calls[0])
})

test('a chat goes to the agent, with what it is about', async () => {
  signIn()
  // The services are out of reach here, which mustn't keep the chat from opening.
  enquiry.mockRejectedValue(new ConnectionError())
  await draw({title: {en: 'A house by the sea with a garden'}, unitDetails: {configuration: {bedrooms: {value: 3}}}})
  press('Chat on WhatsApp')
  await waitFor(() => expect(opened).toHaveLength(1))
  expect(opened[0].searchParams.get('phone')).toBe('6590010112')
  // The long title is cut after 22 characters and gets three dots, 25 in all. The link is the
  // desktop address without its query.
  expect(words()).toBe('Hi Ann, I’m interested in A house by the sea wit... (Sale, 3-bedroom) at S$ 900. Thank you!\nhttps://www.example/7')
})

// Message and link come from the app's own functions, and the enquiry waits for callerKnown
// although the chat has opened already.
test('an app with a site of its own says so in its own words, leads there, and tells the services once it knows who it was', async () => {
  signIn()
  // Assigned when the app asks callerKnown, which is why the test waits for it to be defined
  // before it checks that no enquiry has gone out.
  let known!: () => void
  const own = {
    callerKnown: () => new Promise<void>(resolve => (known = resolve)),
    star: () => null,
    linkOf: (id: number) => `https://own.example/${id}`,
    chatMessage: (said: object) => JSON.stringify(said),
    pastSales: {open() {}, disclaimer: null},
  }
  await renderSection(() => <ContactAgentAction eventLoc="Middle Card" />, {answer: home, own, services})
  press('Chat on WhatsApp')
  await waitFor(() => expect(opened).toHaveLength(1))
  expect(JSON.parse(words()!)).toEqual({agentName: 'Ann', isRent: false, link: 'https://own.example/7'})
  await waitFor(() => expect(known).toBeDefined())
  expect(enquiry).not.toHaveBeenCalled()
  known()
  await waitFor(() => expect(enquiry).toHaveBeenCalledTimes(1))
})

// A value of -1 stands for a room, so the brackets hold the kind of offer alone.
test('a chat about a room names no bedrooms', async () => {
  signIn()
  await draw({unitDetails: {configuration: {bedrooms: {value: -1}}}})
  press('Chat on WhatsApp')
  await waitFor(() => expect(opened).toHaveLength(1))
  expect(words()).toContain('Amber Park (Sale) at')
})

// With the project's switches on, the chat goes to the operator's number for the market even in
// the older enquiry version, and the user's id serves as reference.
test('the operator answers chats about a developer’s project, once their switch is on, and reads who asks', async () => {
  signIn()
  Object.assign(mockFlags, {enableDef: true, enableDeveloperWhatsapp: true})
  await renderSection(ContactAgentStickyBar, {answer: {...home, ...project}, services})
  // The button comes in after the first drawing, so it is awaited instead of being looked up at
  // once.
  fireEvent.click(await screen.findByRole('button', {name: 'Chat on WhatsApp'}))
  await waitFor(() => expect(opened).toHaveLength(1))
  expect(opened[0].searchParams.get('phone')).toBe(operatorSettings.developerWhatsappNumbers.sg)
  expect(words()).toContain('Amber Park.\nRef ID: u1')
})

// With a developer's project the app's own event functions are called, and the general tracker
// stays silent.
test('who writes to a developer counts as a lead of the app’s own, with what the card knew of who pays for it', async () => {
  signIn()
  mockFlags.enableDef = true
  const [trackLead, trackClickContactDeveloper] = [jest.fn(), jest.fn()]
  const card = {isPromoted: true, premiumActions: {ldpLeadUrl: 'https://ads.example/lead'}}
  // How the page was opened: the card that was pressed, the search and the page before. All of it
  // has to turn up in the reported events.
  const opener = {card, searchId: 's1', analyticsInfo: {originPage: 'NewLaunches'}, ownEvents: {trackLead, trackClickContactDeveloper}}
  const {events, opened: screens} = await renderSection(ContactAgentStickyBar, {answer: {...home, ...project}, services, ...opener})
  press('Contact developer')
  const listing = expect.objectContaining({...card, id: 7, isDeveloperProject: true})
  const page = {currentPage: 'ProjectListingDetail', originPage: 'NewLaunches', searchId: 's1', listing}
  // The press and the lead name their place differently: 'Sticky' for the click, 'Bottom Card' for
  // the lead and for the enquiry screen that follows.
  expect(trackClickContactDeveloper.mock.calls).toEqual([[{...page, location: 'Sticky'}]])
  expect(trackLead.mock.calls).toEqual([[{...page, leadType: 'contact_form', location: 'Bottom Card'}]])
  // What they send counts for the same place.
  expect(screens()).toMatchObject([{name: SHARED_ROUTES.ENQUIRY_STACK, params: {location: 'Bottom Card'}}])
  expect(events()).toEqual([])
})

// A project's press is reported through the app's own events; a home's press leads to the reviews
// without an event from here.
test.each([
  [
    'a developer’s project counts',
    project,
    [[expect.objectContaining({loc: 'LDPBottom', agentRating: expect.objectContaining({totalRating: 8})})]],
  ],
  ['a home counts on the page of reviews alone', {}, []],
])('a press on the rating of who offers %s', async (_, answer, told) => {
  offerRoutes([SHARED_ROUTES.AGENT_REVIEWS_STACK_NAVIGATOR])
  const ownEvents = {trackLead: jest.fn(), trackClickReviewSummary: jest.fn()}
  // The usual services come first, and then the rating's use case is replaced by one that gives
  // 4.5 out of 8 reviews at once.
  const rated = (container: Container) => {
    services(container)
    const rating = {averageRating: 4.5, totalRating: 8}
    container.rebind(LoadAgentRatingUseCase).toConstantValue({invoke: () => of(success(rating))} as never)
  }
  const {events, opened: screens} = await renderSection(RatingChip, {answer: {...home, ...answer}, services: rated, ownEvents})
  // The button's name joins the label of the star row with the count of reviews beside it.
  press('Rating: 4.5 out of 5 (8 reviews)')
  expect(screens()).toHaveLength(1)
  expect([ownEvents.trackClickReviewSummary.mock.calls, events()]).toEqual([told, []])
})

// Follows two pages in turn: a promoted home lists a similar one, and a lead on that one must not
// carry the marks of the first.
test('a lead on a home that was opened from a promoted one tells nothing of what that one has paid for', async () => {
  signIn()
  offerRoutes([SHARED_ROUTES.LISTING_DETAILS_STACK, SHARED_ROUTES.ENQUIRY_STACK])
  const marks = {isPromoted: true, promotedType: 'Type 1'}
  const similar = [{id: 8, localizedTitle: 'Amber Court'}]
  const others = () => <OtherHomes listings={similar} section="Recommendations" originPage="SimilarListings" testID="similar" />
  const promoted = await renderSection(others, {answer: home, card: marks})
  fireEvent.click(screen.getByTestId('listing-card-8'))
  // These are the parameters that the press on the similar home hands to its page, marks of the
  // promoted home included.
  const [{params}] = promoted.opened()
  // Its page reports them all the same.
  expect(params.listing).toMatchObject({id: 8, ...marks})

  // The pushed parameters open the second page, with the listing passed as its card, just as a
  // real navigation would hand them on.
  const {listing: card, ...way} = params
  const {opened: screens} = await renderSection(() => <ContactAgentAction eventLoc="Middle Card" />, {answer: home, card, ...way, services})
  press('Send enquiry')
  const [{params: enquired}] = screens()
  expect(enquired.listing).toMatchObject({localizedTitle: 'Amber Park'})
  // The marks were still there on arrival; in the enquiry's listing they must be gone.
  for (const mark of Object.keys(marks)) expect(enquired.listing[mark]).toBeUndefined()
})

// The index 1 picks the second type of home, so bedrooms and price in the message are 2 and S$
// 1,400, not those of the project's first type or of home.
test('in a developer’s project it is about the type of home that was chosen', async () => {
  signIn()
  const type = (bedrooms: number, text: string) => ({
    statusCode: 'ACT',
    priceType: {code: 'START'},
    minPrice: {text},
    configuration: {bedrooms: {value: bedrooms}},
  })
  await renderSection(() => <ContactAgentAction eventLoc="Middle Card" />, {
    answer: {...home, listingType: {code: 'SALE', subTypeCode: 'PROJ'}, unitTypes: [type(1, 'S$ 900'), type(2, 'S$ 1,400')]},
    unitTypeIndex: 1,
    services,
  })
  press('Chat on WhatsApp')
  await waitFor(() => expect(opened).toHaveLength(1))
  expect(words()).toContain('(Sale, 2-bedroom) at S$ 1,400')
})

// Columns: who asks, changes to the profile, roles, changes to the listing, and whether the
// message mentions the profile. It takes a sharing renter, a rental and more than a budget; an
// agent or a buyer gets no mention.
test.each([
  ['a renter who shares', {}, ['USER'], {}, true],
  ['a renter who doesn’t', {shareProfile: false}, ['USER'], {}, false],
  ['a renter who comes alone', {renting: {budgetMax: '1'}}, ['USER'], {}, false],
  ['an agent', {}, ['AGENT'], {}, false],
  ['a buyer', {}, ['USER'], {listingType: {code: 'SALE'}}, false],
])('the message of %s tells so, or not: %j %j %j %p', async (_, answer, itsRoles, listing, isShared) => {
  signIn()
  roles = itsRoles
  // The spread comes last, so a given renting replaces the whole default one: {budgetMax: '1'}
  // leaves no occupants.
  profile.mockResolvedValue({shareProfile: true, renting, ...answer})
  await draw({listingType: {code: 'RENT'}, ...listing})
  press('Chat on WhatsApp')
  await waitFor(() => expect(opened).toHaveLength(1))
  expect(words()!.includes('rental preferences')).toBe(isShared)
})

describe('with the newer enquiries', () => {
  // Runs after the outer beforeEach, which has just signed out and set version 1, so both can be
  // changed here for the whole group.
  beforeEach(() => {
    mockFlags.enquiryVersion = 2
    signIn()
  })

  // A token stands for one message: the first press takes T0, the second has to fetch T1 and must
  // not use T0 again.
  test('each chat goes to the operator with a token of its own', async () => {
    getEnquiryToken.mockResolvedValueOnce({enquiryAuthorizationToken: 'T0'})
    await draw({listingType: {code: 'RENT'}})
    press('Chat on WhatsApp')
    await waitFor(() => expect(opened).toHaveLength(1))
    // Moves the clock on by a second, so that the second press isn't taken for a repeat of the
    // first.
    jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 1000)
    press('Chat on WhatsApp')
    await waitFor(() => expect(opened).toHaveLength(2))
    expect(opened.map(({searchParams}) => [searchParams.get('phone'), searchParams.get('text')])).toEqual(
      ['T0', 'T1'].map(token => ['6580000001', `Hi, I’m interested in Amber Park.\nRef ID: ${token}\nhttps://m.example/7`]),
    )
    // The renter's preferences go along with the request for the token: budgetMax becomes maxPrice
    // and stays a string, while the adults turn from '2' into the number 2.
    expect(getEnquiryToken.mock.lastCall).toEqual([
      {
        type: 'listing',
        targetId: '7',
        brand: 'zv',
        context: {
          leadIntent: 'RENT',
          leadSourcePlatform: 'ZV_ANDROID',
          leadSourcePage: 'Listing Detail',
          maxPrice: '3500',
          occupantAdults: 2,
          typeOfPass: 'EP',
        },
      },
    ])
  })

  // The lead's event carries the token, so it can be matched with the chat that the operator gets.
  test('a chat about a developer’s project counts with its token', async () => {
    const trackLead = jest.fn()
    await renderSection(() => <ContactAgentAction eventLoc="Middle Card" />, {
      answer: {...home, ...project},
      services,
      ownEvents: {trackLead},
    })
    press('Chat on WhatsApp')
    await waitFor(() => expect(trackLead).toHaveBeenCalledWith(expect.objectContaining({leadType: 'WhatsApp', refToken: 'T1'})))
  })

  // Closing the sheet while the token is on its way calls the chat off, and the token that arrives
  // later is ignored.
  test('a chat that is being started ends with its sheet', async () => {
    let answer = (_: object) => {}
    getEnquiryToken.mockReturnValue(new Promise(resolve => (answer = resolve)))
    // Stands in for ContactBar and does what its dismiss does to the chat state.
    function Sheet() {
      const set = useSetAtom(chatStateAtom)
      return <button onClick={() => set('idle')}>Close</button>
    }
    const page = () => (
      <>
        <ContactAgentAction eventLoc="Sticky Card" />
        <Sheet />
      </>
    )
    const {events} = await renderSection(page, {answer: home, services})
    press('Chat on WhatsApp')
    await waitFor(() => expect(getEnquiryToken).toHaveBeenCalled())
    press('Close')
    await act(async () => answer({enquiryAuthorizationToken: 'T1'}))
    // Gives a chat that wrongly went on the time to open; without the pause the check could pass
    // too early.
    await act(() => new Promise(resolve => setTimeout(resolve, 20)))
    expect([opened, events(), enquiry.mock.calls]).toEqual([[], [], []])
  })

  // The profile has preferences but isn't shared, so the context ends after its three fixed
  // fields.
  test('what a renter doesn’t share stays with them', async () => {
    profile.mockResolvedValue({shareProfile: false, renting})
    await draw({listingType: {code: 'RENT'}})
    press('Chat on WhatsApp')
    await waitFor(() => expect(opened).toHaveLength(1))
    expect(Object.keys(getEnquiryToken.mock.lastCall[0].context)).toEqual(['leadIntent', 'leadSourcePlatform', 'leadSourcePage'])
  })

  // With the flag on, an agent skips the operator and reaches the lister's own number, even though
  // the version is 2.
  test('agents write to agents', async () => {
    mockFlags.enableAgentEnquiry = true
    roles = ['AGENT']
    await draw()
    press('Chat on WhatsApp')
    await waitFor(() => expect(opened).toHaveLength(1))
    expect(opened[0].searchParams.get('phone')).toBe('6590010112')
  })

  // A failed request and an answer without a token end alike: there is a message on the screen,
  // and no chat to the lister in place of the operator.
  test.each([
    ['no connection', async () => Promise.reject(new ConnectionError())],
    ['no token', async () => ({})],
  ])('with %s people are told; nothing opens and nothing counts', async (_, answer) => {
    // Keeps the warning about the failure, which is expected here, out of the test's output.
    jest.spyOn(console, 'warn').mockImplementation()
    getEnquiryToken.mockImplementation(answer)
    const {events} = await draw()
    press('Chat on WhatsApp')
    expect((await screen.findByRole('alert')).textContent).toBe('We couldn’t start the chat. Please try again.')
    expect([opened, events(), enquiry.mock.calls]).toEqual([[], [], []])
  })
})

// Columns: who it is about, the flags, whether the lister shows the profile, and whether a press
// opens it. The older card opens it regardless, the newer one asks showProfile unless agents are
// rated, and the developer's flow keeps it closed.
test.each([
  ['the older card', {contactWidgetVersion: 1}, false, true],
  ['a lister who shows it', {}, true, true],
  ['a lister who doesn’t', {}, false, false],
  ['a lister who doesn’t, once agents are rated', {enableARR: true}, false, true],
  ['a developer’s flow', {enableDef: true}, true, false],
])('the lister’s profile opens from %s: %j %p %p', async (_, flags, showProfile, opens) => {
  // The row's flags come last, so the first row can go back to version 1 of the card.
  Object.assign(mockFlags, {contactWidgetVersion: 2}, flags)
  offerRoutes([SHARED_ROUTES.AGENT_DETAILS_HOME_STACK])
  const agent = {id: 5, name: 'Ann', showProfile}
  const {opened: screens} = await renderSection(ContactAgentCard, {
    answer: {...home, lister: {type: 'agent', metaByType: {agent}}},
    services,
  })
  fireEvent.click(screen.getByText('Ann'))
  // Where the profile stays closed, the press on the name must push no screen at all.
  expect(screens().map(({name, params}) => [name, params.agentId])).toEqual(opens ? [[SHARED_ROUTES.AGENT_DETAILS_HOME_STACK, 5]] : [])
})
