/*
 * Tests the parts of a listing card through what they show and open: facts, price, unit types,
 * labels and contact buttons. Components are drawn with renderCard, which also hands back the
 * tracked events and the opened routes. Links and the country are shared by the whole module, so
 * hooks reset them between tests. Where a login comes first, the tests take its handler from the
 * opened route and call it themselves.
 */
import {act, fireEvent, screen} from '@testing-library/react'
import type {UnitTypeRecord} from '@/core/listing/ListingFacts'
import {offerRoutes} from '@/core/navigation/offeredRoutes'
import {buildConfig} from '@/platform/build-config'
import {ROUTES} from '@zv/base/routes/routes'
import {coreMembers} from '@zv/base/store/AppStore'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {LoginParams} from '@zv/navigation/RouteParams'
import {InteriorInfo} from './facts/InteriorInfo'
import {PriceAndAvailability} from './facts/PriceAndAvailability'
import {ListingCardInfo} from './info/ListingCardInfo'
import {PillLabels} from './info/PillLabels'
import {ContactInfo} from './lister/ContactInfo'
import {DeveloperChatButton} from './lister/DeveloperChatButton'
import {DSLContactButton} from './lister/DSLContactButton'
import {LeadContactButton} from './lister/LeadContactButton'
import {renderCard} from './testing/renderCard'

/**
 * The name must begin with mock: Jest moves jest.mock above the other code and lets its factory
 * refer to outside variables with that prefix alone.
 */
const mockLinks: string[] = []
jest.mock('@/platform/linking', () => ({linking: {openURL: async (url: string) => void mockLinks.push(url)}}))

beforeAll(() => offerRoutes([ROUTES.LOGIN_STACK_NAVIGATOR]))
// Emptied in place, since the mocked openURL keeps pushing to this same array.
beforeEach(() => mockLinks.splice(0))
// Some tests switch the market, and the next one must start from Singapore again.
afterEach(() => {
  buildConfig.COUNTRY = 'sg'
})

const home = (change: Partial<ListingRecord>): ListingRecord => ({id: 1, ...change})
/**
 * Texts of neighbouring elements join without a space, so the expected strings look run together:
 * 4 beds followed by 3,000 sqft reads '43,000 sqft'.
 */
const textOf = ({container}: {container: HTMLElement}) => container.textContent!.replace(/\s+/g, ' ').trim()

const size = (area: string, perArea?: string) => ({sqft: {prettyArea: area, prettyPricePerArea: perArea}})
/**
 * The two prices differ so that a test can tell which area a price was taken from.
 */
const house = {isLanded: true, bedsText: '4 Beds', bedsCount: 4, floorArea: size('3,000 sqft', '$1'), landArea: size('5,000 sqft', '$2')}
const room = {
  bedsCount: -1,
  bedsText: 'Room Rental',
  roomType: 'MAS',
  maxTenants: 2,
  tenantGender: 'FEMA',
  floorArea: size('150 sqft', '$9'),
}

// The same house shows its land price alone in Singapore and both prices in Malaysia. The room
// shows neither its bedsCount of -1 nor its price per area. For the office, 3 parking spaces and
// 900 sqft read '3900 sqft', and the entity in its price comes out as a plain ampersand.
test.each<[string, 'sg' | 'my', Partial<ListingRecord>, string]>([
  ['a house', 'sg', house, '43,000 sqft floor area, 5,000 sqft land$2 land'],
  ['a house in Malaysia', 'my', house, '43,000 sqft floor area, 5,000 sqft land$1 floor area, $2 land'],
  ['a room', 'sg', room, 'Master roomUp to 2 female tenants150 sqft'],
  ['an office with parking', 'sg', {isCommercial: true, parkingSpaces: 3, floorArea: size('900 sqft', '$5 &amp; up')}, '3900 sqft$5 & up'],
  ['nothing known', 'sg', {}, ''],
])('the facts of %s', async (_, market, listing, facts) => {
  buildConfig.COUNTRY = market
  expect(textOf(await renderCard(<InteriorInfo listing={home(listing)} />))).toBe(facts)
})

// Availability is in seconds since 1970, hence the division by 1000. A value of 1 lies long past
// and means ready, while a date in 2099 stays ahead and is shown as day and month.
test.each([
  [{prettyPrice: '$9', availability: 1}, '$9Ready to move in'],
  [{prettyPrice: '$9', availability: Date.UTC(2099, 0, 5) / 1000}, '$9Available from 5 Jan'],
  [{availability: 1}, 'Ready to move in'],
  [{prettyPrice: '$9'}, '$9'],
])('price and availability of %j', async (listing, text) => {
  expect(textOf(await renderCard(<PriceAndAvailability listing={home(listing)} />))).toBe(text)
})

// The handler receives the position in unitTypes, counted from 0: pressing '$2' gives 1. The link
// to all types calls it with no argument. The title also holds a mail address, whose domain must
// not be shown.
test('a project shows two of its types of home, and opens at the one that was pressed', async () => {
  const unitTypes = [1, 2, 3].map(bedroom => ({id: bedroom, bedroom, priceType: 'RANGE', minPrice: `$${bedroom}`})) as UnitTypeRecord[]
  const open = jest.fn()
  const listing = home({isDeveloperProject: true, localizedTitle: 'Mail me@reef.com', unitTypes})
  const drawn = await renderCard(<ListingCardInfo listing={listing} showUnitTypes onUnitTypePress={open} />)
  expect(textOf(drawn)).not.toContain('reef.com')
  expect(screen.getAllByText('Starting from')).toHaveLength(2)
  fireEvent.click(screen.getByText('$2'))
  fireEvent.click(screen.getByText('See all 3 types'))
  expect(open.mock.calls).toEqual([[1], []])
})

// leadingUnitType is a position as well: 2 is the third type, the one with three bedrooms.
// Pressing it must report that position in the full list, not its place among the types drawn.
test('who has searched for three bedrooms sees the types with three', async () => {
  const unitTypes = [1, 2, 3].map(bedroom => ({id: bedroom, bedroom, priceType: 'RANGE', minPrice: `$${bedroom}`})) as UnitTypeRecord[]
  const open = jest.fn()
  const listing = home({isDeveloperProject: true, unitTypes, leadingUnitType: 2})
  await renderCard(<ListingCardInfo listing={listing} showUnitTypes isShowPriceInfo={false} onUnitTypePress={open} />)
  fireEvent.click(screen.getByText('$3'))
  expect(open).toHaveBeenCalledWith(2)
})

// The explanation is absent until the label is pressed. findByText then waits for it, as it need
// not be there at once.
test('the word that everyone is welcome says what it means', async () => {
  await renderCard(<PillLabels listing={home({isRent: true, isDiversityFriendly: true, propertyTypeText: 'Condo'})} />)
  expect(screen.queryByText('A home for everyone')).toBeNull()
  fireEvent.click(screen.getByText('Everyone welcome'))
  expect(await screen.findByText('A home for everyone')).toBeTruthy()
})

// Spaces and the hyphen are dropped from the number for the tel link. An agent without a number
// gets no Call button, which the button count checks.
test.each([
  [
    {lineId: 'ann', mobileNumber: '081 234-5678'},
    {LINE: 'https://line.me/R/ti/p/~ann', Call: 'tel:0812345678'},
  ],
  [{lineId: 'ann'}, {LINE: 'https://line.me/R/ti/p/~ann'}],
])('in Thailand people reach %j directly, once they may', async (agent, ways) => {
  buildConfig.COUNTRY = 'th'
  // The second argument is the step that opens the link. Running it at once stands for a user who
  // is already allowed to make contact.
  const contact = <ContactInfo listing={home({agent})} onLeadPress={(_, act) => act()} />
  await renderCard(contact)
  expect(screen.getAllByRole('button')).toHaveLength(Object.keys(ways).length)
  // Pressed in the order of the keys, so the links must arrive in the order of the values.
  for (const way of Object.keys(ways)) fireEvent.click(screen.getByText(way))
  expect(mockLinks).toEqual(Object.values(ways))
})

// Without a contact sheet an agent's listing has no button, and with one the button presents the
// sheet. A project needs an agent but no sheet: it asks for a login and goes on to the enquiry
// form.
test('a contact button shows where there is something to open, and opens it', async () => {
  const present = jest.fn()
  const agent = {id: 3, name: 'Ann'}
  const sheet = {current: {present}}
  const {events, opened, rerender} = await renderCard(<LeadContactButton listing={home({agent})} />)
  expect(screen.queryByRole('button')).toBeNull()

  rerender(<LeadContactButton listing={home({agent})} contactSheetRef={sheet} />)
  fireEvent.click(screen.getByText('Contact agent'))
  expect(present).toHaveBeenCalledWith(expect.objectContaining({listing: home({agent})}))

  const project = home({agent, isDeveloperProject: true})
  rerender(<LeadContactButton listing={home({isDeveloperProject: true})} contactSheetRef={sheet} />)
  expect(screen.queryByRole('button')).toBeNull()
  rerender(<LeadContactButton listing={project} unitIndex={2} />)
  fireEvent.click(screen.getByText('Enquire'))
  // The first route opened is the login, because the agent's listing before it used the sheet and
  // opened none.
  const [login] = opened() as {params: LoginParams}[]
  expect(login.params.title).toBe('Log in or sign up to contact the developer.')
  // Plays the successful login; the enquiry route is expected after this call.
  act(() => login.params.handlers!.onSuccessLogin!())
  // The first event belongs to the agent's button pressed earlier, the other two to the project.
  expect(events.map(([name]) => name)).toEqual(['trackClickContactAgent', 'trackClickContactDeveloper', 'trackLead'])
  expect(opened().at(-1)).toMatchObject({name: expect.stringContaining('ENQUIRY'), params: {unitIndex: 2, agent: {agentId: 3}}})
})

// Turning off the success screen of the login lets the form follow directly. The search id and the
// agent's id have to reach that form.
test('who wants to write to a developer learns what the login is for, and is on the form right after it', async () => {
  const listing = home({agent: {id: 3, name: 'Reef Homes', mobileNumber: '+65 6123'}, isDeveloperProject: true})
  const {opened} = await renderCard(<DSLContactButton listing={listing} searchId="s1" />)
  fireEvent.click(screen.getByText('Contact developer'))
  const [{params}] = opened() as {params: LoginParams}[]
  expect(params).toMatchObject({title: 'Log in or sign up to contact the developer.', showLeadSuccessScreen: false})
  act(() => params.handlers!.onSuccessLogin!())
  expect(opened().at(-1)).toMatchObject({name: expect.stringContaining('ENQUIRY'), params: {searchId: 's1', listing, agent: {agentId: 3}}})
})

// WhatsApp counts as supported in both cases, so the button's presence depends on the switch
// alone. The count comes from queryAllByRole, which returns an empty list where getAllByRole would
// throw.
test.each([
  [true, 1],
  [false, 0],
])('with its switch at %p there are %i short ways to chat about a project', async (isDeveloperWhatsappEnabled, count) => {
  // A store of its own for each case, so that the changed switches do not carry over to another
  // test.
  const store = coreMembers.newStore()
  Object.assign(store.appState, {isDeveloperWhatsappEnabled, isWhatsappSupported: true})
  const listing = home({agent: {id: 3, mobileNumber: '+65 6123 4567'}, isDeveloperProject: true})
  await renderCard(<DeveloperChatButton listing={listing} />, undefined, store)
  expect(screen.queryAllByRole('button', {name: 'Chat on WhatsApp'})).toHaveLength(count)
})
