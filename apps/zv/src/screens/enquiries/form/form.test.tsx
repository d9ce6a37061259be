/*
 * Runs the enquiry form inside the app's navigation, with a faked network, and checks what is sent
 * and what becomes of the text. Nearly every test calls open, which builds a fresh store and
 * mounts the screen, then uses fill and press, and reads the requests from sent or patch. What
 * somebody has typed outlives the store, so a test that unmounts and calls open again plays a
 * restart of the app. Login and code screens are not played through: the tests take the handlers
 * from the opened route and call onSuccessLogin themselves.
 */
import 'fake-indexeddb/auto'
import {act, fireEvent, screen, waitFor} from '@testing-library/react'
import {getDefaultStore} from 'jotai'
import {of} from 'rxjs'
import {login} from '@/core/account/login'
import {RenterProfileRepository} from '@/core/account/RenterProfileRepository'
import {refuseLogin} from '@/core/account/testing/refuseLogin'
import {Container} from '@/core/container/Container'
import {setUpContainer} from '@/core/container/rootContainer'
import {noNetworkError} from '@/core/older/network/errorRecords'
import {contactMembers} from '@zv/actions/contact/contactMembers'
import {adProductOf} from '@zv/actions/contact/formEnquiry'
import type {AuthData} from '@zv/base/account/AuthUser'
import {ROUTES} from '@zv/base/routes/routes'
import {toastStore} from '@zv/kit/overlays/toast/Toast'
import {PromotedType} from '@zv/listings/listingConstants'
import type {LoginParams} from '@zv/navigation/RouteParams'
import {renderInApp} from '@zv/navigation/testing/renderInApp'
import {navigationTexts} from '@zv/navigation/texts/navigationTexts'
import {TopLevelNavigationService} from '@zv/navigation/TopLevelNavigationService'
import {countryOfDialCode, phoneCountriesIn, shownCountries} from './phoneCountries'
import {loadEmailAgentScreen, loadSendEnquiryScreen} from './SendEnquiryScreen'

// Whoever presses here has read the form.
jest.mock('@/platform/pace', () => ({...jest.requireActual('@/platform/pace'), paced: () => 0}))

/**
 * The number is held without its country code: 90010199 with mobileCountry 65 goes out as
 * +6590010199.
 */
const user = {
  umstid: 'dana',
  firstName: 'Dana',
  lastName: 'Morel',
  email: 'dana@x.example',
  mobile: '90010199',
  mobileCountry: '65',
  roles: ['USER'],
}
const home = {id: 7, agent: {id: 5, name: 'Ann'}, localizedTitle: 'Amber Park', prettyPrice: 'S$ 1'}

beforeAll(() => navigationTexts.load())
afterEach(() => login.end())

/**
 * The options are laid over user and home, so each test names only what differs. Without any, the
 * form starts complete and can be sent at once.
 */
async function open({isForEmail = false, listing = {}, account = {}, handlers = {}} = {}) {
  const store = contactMembers.newStore()
  store.authModel.setAuthData({accessToken: 'a', refreshToken: 'r', user: {...user, ...account}} as never as AuthData)
  const post = jest.fn(async () => ({data: {}, status: 200}))
  const patch = jest.fn(async () => ({data: '', status: 200}))
  // Replaced before the screen is mounted, so no request of the form gets past the mocks.
  Object.assign(store.networkService, {post, patch, get: async () => ({data: {}, status: 200})})
  // Goes through the real loaders, so the texts that the tests look for are loaded as in the app.
  const Screen = await (isForEmail ? loadEmailAgentScreen() : loadSendEnquiryScreen())
  const params = {listing: {...home, ...listing}, agent: {agentId: 5}, originPage: 'ListingSearch', handlers}
  const app = await renderInApp({SEND_ENQUIRY_SCREEN: Screen as never, HOME: null}, {params, store})
  return {
    ...app,
    store,
    post,
    patch,
    // The bodies of the enquiries in the order they were posted. The mock is declared without
    // parameters, hence the detour through unknown.
    sent: () => (post.mock.calls as unknown as [{path: string; data: object}][]).map(([request]) => request),
  }
}
/**
 * Replaces the whole value, it doesn't append. The async act lets state changes and resolved
 * promises settle before the next line looks at the form.
 */
const fill = (name: string, value: string) => act(async () => void fireEvent.change(screen.getByLabelText(name), {target: {value}}))
const press = (name: string) => act(async () => void fireEvent.click(screen.getByRole('button', {name})))
const valueOf = (name: string) => (screen.getByLabelText(name) as HTMLInputElement).value

test('the front of an address is no name; who tells one, signs with it, and the last name is left to them', async () => {
  const onExplorePress = jest.fn()
  // The first name equals the part of the email before the @, so the field is expected empty and
  // the message unsigned.
  const {sent} = await open({account: {firstName: 'dana.morel', lastName: '', email: 'dana.morel@x.example'}, handlers: {onExplorePress}})
  expect([valueOf('First name'), valueOf('Message')]).toEqual(['', expect.stringMatching(/Thank you!$/)])
  await fill('First name', 'Dana')
  expect(valueOf('Message')).toMatch(/Thank you!\nDana$/)
  await fill('Message', 'Is it quiet?')
  // The message has been edited by now, so a change of name no longer touches it; before, it moved
  // the signature along.
  await fill('First name', 'Dan')
  expect(valueOf('Message')).toBe('Is it quiet?')
  await press('Send enquiry')
  await waitFor(() => expect(sent()[0].data).toMatchObject({name: 'Dan', message: 'Is it quiet?'}))
  // Whoever opened the form hears that they go on looking around.
  await waitFor(() => expect(onExplorePress).toHaveBeenCalledTimes(1))
})

test('a message that doesn’t get through is still there, and is sent again as it was', async () => {
  const {post, sent, events} = await open()
  expect(valueOf('Message')).toContain('I’m interested in Amber Park')
  await fill('Message', 'Is it quiet?')
  fireEvent.click(screen.getByRole('checkbox'))
  // Holds for one call only; the second press meets the default answer with status 200.
  post.mockRejectedValueOnce(noNetworkError)
  await press('Send enquiry')
  await screen.findByRole('alert')
  // No lead is reported for an enquiry that failed; the event comes with the second attempt.
  expect([valueOf('Message'), events]).toEqual(['Is it quiet?', []])

  await press('Send enquiry')
  await waitFor(() =>
    expect(events).toMatchObject([['trackLeadVerified', {leadType: 'contact_form', name: 'Dana Morel', listing: {id: 7}}]]),
  )
  // Index 1 is the second attempt, and it carries the message as it was before the failure.
  expect(sent()[1]).toMatchObject({
    path: '/v2/listing/enquiry?region=sg',
    data: {
      name: 'Dana Morel',
      phone: '+6590010199',
      message: 'Is it quiet?',
      agentId: 5,
      listingId: 7,
      customData: false,
      communicationUs: '1',
    },
  })
})

test('a message that may have arrived is not called a failure, and who sends it again knows', async () => {
  const {post, sent} = await open()
  // The same error as for a lost connection, apart from the flag, so the flag alone must change
  // the text.
  post.mockRejectedValueOnce({...noNetworkError, mayHaveArrived: true})
  await press('Send enquiry')
  expect((await screen.findByRole('alert')).textContent).toContain('We can’t tell whether your enquiry arrived')
  // The form doesn't repeat such an enquiry by itself; the second request needs a press on the
  // renamed button.
  expect(sent()).toHaveLength(1)
  await press('Send again')
  await waitFor(() => expect(sent()).toHaveLength(2))
})

test('a message that was on its way when the app was closed may have arrived; who leaves the form hears what became of it', async () => {
  const closed = await open()
  // A promise that never settles leaves the request on its way when the form is unmounted.
  closed.post.mockReturnValueOnce(new Promise(() => {}))
  await fill('Message', 'Is it quiet?')
  await press('Send enquiry')
  await waitFor(() => expect(closed.sent()).toHaveLength(1))
  closed.unmount()

  const {post, sent} = await open()
  // The second form has a new store, and still knows both the message and the doubt.
  expect([valueOf('Message'), screen.getByRole('alert').textContent]).toEqual(['Is it quiet?', expect.stringContaining('We can’t tell')])
  // Keeps the answer back until the form has been left.
  const answer = Promise.withResolvers<never>()
  post.mockReturnValueOnce(answer.promise)
  await press('Send again')
  await waitFor(() => expect(sent()).toHaveLength(1))
  act(() => TopLevelNavigationService.navigationRef.navigate(ROUTES.HOME))
  // A 404 is a clear answer, so this is a failure and no longer a doubt. With the form out of
  // view, a toast has to say so.
  await act(async () => answer.reject({message: 'No such agent', status: 404}))
  expect(toastStore.get()?.toast.props).toMatchObject({title: expect.stringContaining('We couldn’t send')})
})

test('a new number reaches the account once a code has reached the number', async () => {
  const {opened, sent, patch} = await open()
  await fill('Mobile number', '9001')
  // The button stays where it is until it was pressed.
  fireEvent.blur(screen.getByLabelText('Mobile number'), {relatedTarget: screen.getByRole('button', {name: 'Send enquiry'})})
  // Leaving the field towards the button shows no error yet, since a new line of text would move
  // the button away from under the finger.
  expect(screen.queryByText('Please enter a valid mobile number.')).toBeNull()
  await press('Send enquiry')
  expect(screen.getByText('Please enter a valid mobile number.')).toBeTruthy()
  await fill('Mobile number', '90010123')
  await press('Send enquiry')
  const [{name, params}] = opened() as [{name: string; params: LoginParams}]
  expect([name, params]).toEqual([ROUTES.OTP_SCREEN, expect.objectContaining({targetAccount: '+6590010123', verificationType: 2})])
  // While the code is awaited, neither the enquiry nor the account's new number may go out.
  expect([sent(), patch.mock.calls]).toEqual([[], []])

  // Does what the code screen does on success; the form then goes on without another press.
  await act(async () => params.handlers!.onSuccessLogin!('otp'))
  await waitFor(() => expect(sent()).toMatchObject([{data: {phone: '+6590010123'}}]))
  // Exactly one update, with an empty profile because the names are unchanged.
  expect(patch.mock.calls).toMatchObject([[{data: {profile: {}, contact: {mobile: '90010123', countryCode: 'SG', mobileCountry: '65'}}}]])
})

test('whose login has ended while they wrote signs in again, and the message goes out as it was', async () => {
  const {opened, sent, store} = await open()
  await fill('Message', 'Is it quiet?')
  // Kept so that the same person can be signed in again further down.
  const {data} = store.authModel
  await act(refuseLogin)
  await press('Send enquiry')
  const [{name, params}] = opened() as [{name: string; params: LoginParams}]
  expect([name, sent()]).toEqual([ROUTES.LOGIN_STACK_NAVIGATOR, []])

  // The account has to be in place before the handler runs, because the handler sends the enquiry
  // at once.
  await act(async () => {
    store.authModel.setAuthData(data!)
    params.handlers!.onSuccessLogin!('otp')
  })
  await waitFor(() => expect(sent()).toMatchObject([{data: {message: 'Is it quiet?'}}]))
})

test('who doesn’t log in again sees nothing of a form that was open; whoever wrote it has it back', async () => {
  const {store} = await open()
  await fill('Message', 'Is it quiet?')
  const {data} = store.authModel
  await act(refuseLogin)
  // Tells the app that the ended login was not followed by a new one.
  act(() => login.hasEnded.next(false))
  expect(screen.queryByRole('textbox')).toBeNull()
  // The same account returns, and with it the form as it was left.
  await act(async () => store.authModel.setAuthData(data!))
  expect(valueOf('Message')).toBe('Is it quiet?')
})

test('who signs in where somebody else was writing has a form of their own, and sends nothing that they haven’t seen', async () => {
  const {opened, sent, patch, store} = await open()
  // An edited last name as well as a message, to see that neither reaches the next account.
  await fill('Last name', 'Moreau')
  await fill('Message', 'Is it quiet?')
  await act(refuseLogin)
  await press('Send enquiry')
  const [{params}] = opened() as [{params: LoginParams}]

  await act(async () => {
    // Another umstid makes this a different person, though the email is the same.
    const ben = {...user, umstid: 'ben', firstName: 'Ben', lastName: 'Ong', mobile: '80010101'}
    store.authModel.setAuthData({accessToken: 'b', refreshToken: 's', user: ben} as never as AuthData)
    params.handlers!.onSuccessLogin!('otp')
  })
  expect(['First name', 'Last name', 'Mobile number'].map(valueOf)).toEqual(['Ben', 'Ong', '80010101'])
  expect(valueOf('Message')).not.toContain('quiet')
  // The handler that would have sent the enquiry for the same person sends nothing here and leaves
  // the account alone.
  expect([sent(), patch.mock.calls]).toEqual([[], []])
  expect(toastStore.get()?.toast.props).toMatchObject({message: expect.stringContaining('another account')})

  // Ben has now seen his own form, so his press sends it, with his name and number and no update
  // to his account.
  await press('Send enquiry')
  await waitFor(() => expect(sent()).toMatchObject([{data: {name: 'Ben Ong', phone: '+6580010101'}}]))
  expect(patch).not.toHaveBeenCalled()
})

test('an enquiry stays behind with whoever wrote it, when they leave while their account takes a new name', async () => {
  const {sent, patch, store, unmount} = await open()
  const answer = Promise.withResolvers<{data: string; status: number}>()
  // The account is updated before the enquiry is posted, so holding this answer back stops the
  // form between the two steps.
  patch.mockReturnValueOnce(answer.promise)
  await fill('First name', 'Danae')
  await press('Send enquiry')
  await waitFor(() => expect(patch).toHaveBeenCalled())
  unmount()
  await store.authModel.logout()
  store.authModel.setAuthData({accessToken: 'b', refreshToken: 's', user: {...user, umstid: 'ben'}} as never as AuthData)
  // The update succeeds only once somebody else is signed in, and the enquiry must not follow
  // under their account.
  await act(async () => answer.resolve({data: '', status: 200}))
  expect(sent()).toEqual([])
})

test('a half-written enquiry is there again after a reload, and until it is sent; a message that nobody has changed follows the form', async () => {
  const first = await open()
  await fill('First name', 'Danae')
  first.unmount()
  // The same listing id with a new title: the saved first name returns, while the untouched
  // message is built anew from both.
  const second = await open({listing: {localizedTitle: 'Amber Court'}})
  // [^]* also matches line breaks, which the dot would not.
  expect(valueOf('Message')).toMatch(/Amber Court[^]*\nDanae$/)
  await fill('Message', 'Is it quiet?')
  second.unmount()
  const third = await open()
  expect(['First name', 'Message'].map(valueOf)).toEqual(['Danae', 'Is it quiet?'])
  await press('Send enquiry')
  await waitFor(() => expect(third.sent()).toHaveLength(1))
  third.unmount()
  await open()
  // Sending has cleared what was kept, so the name is Dana again, as in the account that open sets
  // up.
  expect(valueOf('Message')).toMatch(/Amber Park[^]*\nDana$/)
})

test('a number from abroad, which no code reaches, goes to the account at once', async () => {
  const {sent, patch} = await open()
  // The dial code in front of the number is itself a button and opens the country sheet.
  await press('+65')
  // Malaysia can be listed among the highlighted countries and again below, so the first match is
  // taken.
  await act(async () => void fireEvent.click(screen.getAllByRole('button', {name: /Malaysia/})[0]))
  await fill('Mobile number', '0123456789')
  await press('Send enquiry')
  // The leading 0 is dropped: 0123456789 becomes +60 followed by 123456789. No code is asked for
  // on the way.
  await waitFor(() => expect(sent()).toMatchObject([{data: {phone: '+60123456789'}}]))
  expect(patch.mock.calls).toMatchObject([[{data: {contact: {countryCode: 'MY', mobileCountry: '60'}}}]])
})

// In the first row the spaces make no new number, so no update is expected. In the second the
// typed +60 outweighs the form's own country, SG.
test.each<[string, object[]]>([
  ['9001 0199', []],
  ['+60 12 345 6789', [{mobile: '123456789', countryCode: 'MY', mobileCountry: '60'}]],
])('the account learns of "%s" what is new, however it was typed', async (typed, contacts) => {
  const {sent, patch} = await open()
  await fill('Mobile number', typed)
  await press('Send enquiry')
  await waitFor(() => expect(sent()).toHaveLength(1))
  expect((patch.mock.calls as unknown as [{data: {contact: object}}][]).map(([{data}]) => data.contact)).toEqual(contacts)
})

test('an address that nobody can change here holds nobody up', async () => {
  // The domain has no dot. The field can't be edited here, so an error about it would leave no way
  // to send.
  const {sent} = await open({account: {email: 'dana@localhost'}})
  await press('Send enquiry')
  await waitFor(() => expect(sent()).toMatchObject([{data: {email: 'dana@localhost'}}]))
})

test('by email the account stays as it is', async () => {
  const {sent, patch} = await open({isForEmail: true})
  await fill('Name', 'ดาน่า')
  // A new number, which in the other form asks for a code first; here it is sent straight away and
  // the account isn't updated.
  await fill('Mobile number', '90010123')
  await press('Send enquiry')
  await waitFor(() => expect(sent()).toMatchObject([{data: {name: 'ดาน่า', phone: '+6590010123'}}]))
  expect(patch).not.toHaveBeenCalled()
})

test.each([true, false])('the lister of a rental learns what the renter looks for, if they share it: %p', async shareProfile => {
  const renting = {budgetMax: '3500', occupantAdults: '2'}
  const container = new Container()
  // The repository emits one profile and completes; only the sharing flag differs between the two
  // runs.
  container.bind(RenterProfileRepository).toConstantValue({observeRenterProfile: () => of({shareProfile, renting})} as never)
  setUpContainer(getDefaultStore(), container)
  const {events} = await open({listing: {isRent: true}})
  // The summary is there in both runs: sharing decides what the lister gets, not what the renter
  // sees.
  expect(await screen.findByText(/^2 adults/)).toBeTruthy()
  await press('Send enquiry')
  // Other events may be reported too, so only the lead is compared. Without sharing, its
  // renterProfile has to be undefined.
  await waitFor(() =>
    expect(events.filter(([name]) => name === 'trackLeadVerified')).toMatchObject([
      [expect.anything(), {shouldIncludeRenterProfile: shareProfile, renterProfile: shareProfile ? renting : undefined, shareProfile}],
    ]),
  )
})

test('a developer learns what somebody wants to know', async () => {
  const {sent} = await open({listing: {isDeveloperProject: true, unitTypes: [{id: 3}]}})
  // Pressed with no reason chosen, to bring up the error that a developer's project asks for at
  // least one.
  await press('Send enquiry')
  expect(screen.getByText('Please choose at least one.')).toBeTruthy()
  for (const name of ['Floor plan', 'Pricing']) await act(async () => void fireEvent.click(screen.getByRole('checkbox', {name})))
  await press('Send enquiry')
  // The intents come with pricing first, although the floor plan was chosen first, so their order
  // doesn't follow the taps.
  const customData = {
    INTENT: 'pricing_info,floor_plan',
    adProduct: 'PL',
    pageOrigin: 'Listing Search',
    enquiryChannel: 'email',
    platform: 'MOBILE',
  }
  await waitFor(() => expect(sent()).toMatchObject([{data: {unitId: '3', customData}}]))
})

// The last row differs from the second only by isPremium, and that alone turns HVPL into null.
test.each([
  [{}, 'PL'],
  [{isHeroVideoProjectListing: true}, 'HVPL'],
  [{promotedType: PromotedType.Type1}, 'PDL TYPE 1'],
  [{isHeroVideoProjectListing: true, isPremium: true}, null],
])('the advertised product of a project %j is %p', (project, product) => {
  expect(adProductOf({id: 1, ...project})).toBe(product)
})

test('countries are found by name and by code, and the usual ones without a search', () => {
  const countries = phoneCountriesIn('en')
  // Looks at the others alone; the highlighted countries are checked separately below.
  const found = (typed: string) => shownCountries(countries, typed).others.map(({name}) => name)
  // Neither the leading space nor the small letters keep the name from being found.
  expect(found(' thai')).toEqual(['Thailand'])
  expect(found('+66')).toEqual(['Thailand'])
  expect(shownCountries(countries, '').highlighted.map(({code, flag}) => code + flag)).toEqual(['CN🇨🇳', 'MY🇲🇾', 'SG🇸🇬', 'TH🇹🇭', 'VN🇻🇳'])
  // The dial code decides over the country given first: SG with 60 yields MY. Without a dial code
  // there is no answer, not even SG.
  expect([countryOfDialCode('SG', '60'), countryOfDialCode('SG')]).toEqual(['MY', undefined])
})
