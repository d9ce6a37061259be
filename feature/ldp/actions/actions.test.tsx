/*
 * Drives the menu, the row of actions and the heart through the rendered page, with the three
 * services behind them replaced by fakes. Most steps press a button by its English name, then look
 * at the sheet or toast that follows, the calls the fakes received, or the analytics events. The
 * fakes and the login are shared by all tests, so they are set back before each one; answers that
 * differ from the defaults are queued for a single call.
 */
import 'fake-indexeddb/auto'
import {act, cleanup, fireEvent, screen, waitFor} from '@testing-library/react'
import {login} from '@/core/account/login'
import {ListingFeedbackApi} from '@/core/api/listing-feedback/ListingFeedbackApi'
import {ListingHideApi} from '@/core/api/listing-hide/ListingHideApi'
import {ShortlistApi} from '@/core/api/marketplace-bff/ShortlistApi'
import type {Container} from '@/core/container/Container'
import {registerNamespace} from '@/core/i18n/modular/t'
import {offerRoutes} from '@/core/navigation/offeredRoutes'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {ConnectionError} from '@/core/network/errors'
import {StorageModule} from '@/core/storage/StorageModule'
import {HideListingRepository} from '@/feature/listing-actions/hide/HideListingRepository'
import {ListingActionsTranslation} from '@/feature/listing-actions/ListingActionsModule'
import {readTexts} from '../sections/testing/listingOf'
import {renderSection} from '../sections/testing/renderSection'
import type {ListingScreenRouteParams} from '../state/params'
import {ToastProvider} from '../toast/ToastProvider'
import {ListingActionsWrapper} from './ListingActionsWrapper'
import {ListingOverflowAction} from './ListingOverflowAction'
import {ListingShortlistAction} from './ListingShortlistAction'

const yes = {isSuccess: true}
/**
 * By default nothing is hidden yet and each change succeeds. A test queues a different answer with
 * a Once mock, after which these defaults apply again.
 */
const hides = {
  fetchHiddenListings: jest.fn(async (): Promise<object> => ({isSuccess: true, data: {listings: []}})),
  hideListing: jest.fn(async () => yes),
  restoreListing: jest.fn(async () => yes),
  updateHideReasons: jest.fn(async () => yes),
}
/**
 * An empty answer from getFeedback stands for a listing that has not been reported.
 */
const feedback = {getFeedback: jest.fn(async () => ({})), submitFeedback: jest.fn(async () => ({listingId: 7}))}
/**
 * Kept from the container of the latest render, so that a test can change the hidden listings
 * behind the page's back.
 */
let hiding: HideListingRepository
const services = (container: Container) => {
  container.load(StorageModule)
  container.bind(ListingHideApi).toConstantValue(hides as never)
  container.bind(ListingFeedbackApi).toConstantValue(feedback as never)
  container.bind(ShortlistApi).toConstantValue({save: async () => ({data: {ids: [1]}})} as never)
  hiding = container.get(HideListingRepository)
}

/**
 * Wrapped in act because the page listens to the login and renders again when it changes.
 */
const signIn = () => act(() => login.keep({accessToken: 'a', refreshToken: 'r'}, 'u1'))
/**
 * The menu and the row at the foot offer the same actions, so with the menu open a name such as
 * “Hide” can match two buttons.
 */
const Page = () => (
  <>
    <ListingOverflowAction />
    <ListingActionsWrapper />
    <ToastProvider />
  </>
)
/**
 * The lister is an agent with id 5, which the report further down has to carry as '5'.
 */
const open = (params: Pick<ListingScreenRouteParams, 'analyticsInfo' | 'campaignContent' | 'campaignSource'> = {}) =>
  renderSection(Page, {...params, answer: {lister: {type: 'agent', metaByType: {agent: {id: 5, name: 'Ann', contacts: []}}}}, services})
/**
 * findByRole waits for the button and fails if the name matches more than one, so this helper
 * suits names that are unique on the page at that moment.
 */
const press = async (name: string | RegExp) => {
  const button = await screen.findByRole('button', {name})
  await act(async () => void fireEvent.click(button))
}
/**
 * Earlier toasts may still be on the page, so the last status is the one compared. A string
 * matches as a part of the text: 'back in your results' is enough.
 */
const toast = (text: string | RegExp) => waitFor(() => expect(screen.getAllByRole('status').at(-1)!.textContent).toMatch(text))

beforeAll(async () => {
  await readTexts()
  await registerNamespace('listing-actions', new ListingActionsTranslation().resource())
})
// Clearing the mocks forgets their calls but keeps their default answers. The routes are offered
// anew because a test may have replaced them, and a guest's press needs the login route.
beforeEach(async () => {
  await login.end()
  jest.clearAllMocks()
  offerRoutes([SHARED_ROUTES.LOGIN_STACK_NAVIGATOR])
})

test('a guest signs in first; then the listing is hidden for them, and they are asked why', async () => {
  const {opened} = await open()
  await press('Hide')
  const [{params}] = opened()
  // Up to here the guest has only been led to the login; the service has heard nothing.
  expect([params.productSource, hides.hideListing.mock.calls]).toEqual(['HideListing', []])

  // The login is kept before the handler runs, since the action reads the user id at that moment.
  // 'otp' is the method, and its presence tells the action that a login came in between.
  signIn()
  await act(async () => params.handlers.onSuccessLogin('otp'))
  expect(hides.hideListing).toHaveBeenCalledWith({user: {umstId: 'u1'}, listings: [{id: 7}]})
  // The first answer fails and the sheet stays for a second try, which the default answer lets
  // through.
  hides.updateHideReasons.mockRejectedValueOnce(new ConnectionError())
  await press('Already viewed')
  await screen.findByText('Failed to submit feedback. Please try again.')
  await press('Already viewed')
  await toast('Hidden from your results')
  // The reasons carry the id as the string '7', whereas the call that hides the listing carries
  // the number 7.
  expect(hides.updateHideReasons).toHaveBeenLastCalledWith({
    user: {umstId: 'u1'},
    listings: [{id: '7', hiddenReason: {tags: ['already_viewed']}, freetext: ''}],
  })
  await press('Unhide')
  await toast('back in your results')
  await screen.findByRole('button', {name: 'Hide'})
})

test('who signs in to hide what they have hidden before is told so, and not asked why', async () => {
  const {opened} = await open()
  await press('Hide')
  const [{params}] = opened()
  // Queued after the page has opened for a guest and before the login, so the earlier hiding comes
  // to light with the login.
  hides.fetchHiddenListings.mockResolvedValueOnce({isSuccess: true, data: {listings: [{id: '7'}]}})
  signIn()
  await act(async () => params.handlers.onSuccessLogin('otp'))
  await screen.findByText('Already hidden')
  // After a login the question waits for the outcome. Here that is 'already', so the question
  // stays away and nothing is sent to the service.
  expect([screen.queryByText('Why did you hide this listing?'), hides.hideListing.mock.calls]).toEqual([null, []])
  await screen.findByRole('button', {name: 'Unhide'})
})

test('a guest’s heart on a developer’s project counts once they have signed in', async () => {
  const ownEvents = {trackShortlist: jest.fn(), trackLead: jest.fn()}
  // The sub type PROJ makes the listing a project, whose events go to ownEvents.
  const answer = {listingType: {code: 'SALE', subTypeCode: 'PROJ'}, unitTypes: [{statusCode: 'ACT'}]}
  const {opened} = await renderSection(ListingShortlistAction, {answer, services, ownEvents})
  await press('Add to shortlist')
  expect(ownEvents.trackShortlist).not.toHaveBeenCalled()
  signIn()
  await act(async () => opened()[0].params.handlers.onSuccessLogin('otp'))
  // The lists must be of equal length, so this also proves that the press was counted once.
  expect(ownEvents.trackShortlist.mock.calls).toMatchObject([[{isShortlistAction: true, location: 'Header'}]])
})

test.each([
  ['Hide', {analyticsInfo: {originPage: 'VeravAridu', recsysVariant: 'b'}}, {productSource: 'VeravAridu', recsysVariant: 'b'}],
  ['Hide', {analyticsInfo: {originPage: 'ListingSearch'}}, {productSource: undefined, recsysVariant: undefined}],
  ['Report', {campaignSource: 'braze'}, {productSource: 'LdpLcm'}],
])('“%s” tells who had brought the home to the user: %j', async (name, params, source) => {
  signIn()
  const {events} = await open(params)
  await press(name)
  // The first event is the press itself, told before any reason is given.
  expect(events()[0]).toMatchObject(source)
})

test.each([
  ['at the foot of the page', []],
  ['in its menu', ['More options']],
])('a press and its reason are told in the same words, %s', async (_, way) => {
  signIn()
  const {events} = await open()
  // The first row of the table has no steps and presses the button on the page; the second opens
  // the menu beforehand.
  for (const name of way) await press(name)
  // The menu lies over the page.
  await act(async () => void fireEvent.click((await screen.findAllByRole('button', {name: 'Hide'})).at(-1)!))
  await press('Already viewed')
  // Two events and no more: for a user who was signed in already, the way through the menu adds
  // none of its own.
  expect(events()).toMatchObject([
    {action: 'Click Hide Listing', loc: 'Bottom'},
    {action: 'Submit Reason', loc: 'Bottom', reason: 'already_viewed'},
  ])
})

test('a listing hidden in an earlier run can be restored; what the service refuses is never said to be done', async () => {
  signIn()
  hides.fetchHiddenListings.mockResolvedValueOnce({isSuccess: true, data: {listings: [{id: '7'}]}})
  await open()
  // isSuccess: false is an answer, not a network error, and must still end in the toast of
  // failure. The next press gets the default answer and restores the listing.
  hides.restoreListing.mockResolvedValueOnce({isSuccess: false})
  await press('Unhide')
  await toast('We couldn’t unhide this listing')
  await press('Unhide')
  hides.hideListing.mockResolvedValueOnce({isSuccess: false})
  await press('Hide')
  await toast('We couldn’t hide this listing')
  // For a signed-in user the question opens before the service has answered, so a refusal has to
  // take it away again.
  await waitFor(() => expect(screen.queryByText('Why did you hide this listing?')).toBeNull())
})

test('who has hidden as many as they may is led to where they make room, and nothing is hidden', async () => {
  signIn()
  offerRoutes([SHARED_ROUTES.HIDDEN_PROPERTIES])
  // Fifty listings with the ids 100 to 149 fill the limit, and listing 7 is not among them.
  const hidden = Array.from({length: 50}, (_, index) => ({id: 100 + index}))
  hides.fetchHiddenListings.mockResolvedValueOnce({isSuccess: true, data: {listings: hidden}})
  const {opened} = await open()
  await press('Hide')
  await press('Hidden listings')
  expect([opened().map(({name}) => name), hides.hideListing.mock.calls]).toEqual([['HIDDEN_PROPERTIES'], []])
  // Taking out listing 100 leaves 49, so the next press finds room.
  await act(() => hiding.turn([100], 'u1', false))
  await press('Hide')
  await screen.findByRole('button', {name: 'Unhide'})
})

test('a listing is reported once, in the words of the service or the user’s own', async () => {
  signIn()
  await open()
  await press('Report')
  await press('Problem with agent')
  await press('Back')
  await press('Other')
  // The user's own words are required under “Other”: with none written, nothing can be submitted.
  expect(screen.getByRole<HTMLButtonElement>('button', {name: 'Submit'}).disabled).toBe(true)
  await press('Back')
  await press('Misleading')
  await press('Inaccurate price')
  await toast('We’ll look into this listing')
  // A ready-made reason is sent as soon as it is pressed, with an empty reviewStr beside it.
  expect(feedback.submitFeedback).toHaveBeenCalledWith({
    listingId: '7',
    userId: 'u1',
    agentId: '5',
    review: {reviewEnum: ['inaccurate-price'], isLiked: false, reviewStr: '', isDeleted: false},
    rating: 1,
  })
  expect((await screen.findByRole<HTMLButtonElement>('button', {name: 'Reported'})).disabled).toBe(true)
})

test('a report whose answer got lost is not sent again where the service has it', async () => {
  // Another user than u1, who has reported this same listing in the test above.
  act(() => login.keep({accessToken: 'a', refreshToken: 'r'}, 'u3'))
  await open()
  feedback.submitFeedback.mockRejectedValueOnce(new ConnectionError(true))
  // Both failures are queued once the page is open, as its own first look at the feedback would
  // use up the second one.
  feedback.getFeedback.mockRejectedValueOnce(new ConnectionError())
  await press('Report')
  await press('Misleading')
  await press('Inaccurate price')
  await screen.findByText('Failed to submit feedback. Please try again.')
  // Now the service can say that it has the report, so the second press succeeds without sending:
  // submitFeedback stays at one call.
  feedback.getFeedback.mockResolvedValueOnce({listingId: 7})
  await press('Inaccurate price')
  await toast('We’ll look into this listing')
  expect(feedback.submitFeedback).toHaveBeenCalledTimes(1)
})

test('who has closed the question hears all the same that their report has failed', async () => {
  act(() => login.keep({accessToken: 'a', refreshToken: 'r'}, 'u4'))
  await open()
  // A promise settled by hand keeps the report under way while the sheet is closed.
  const answer = Promise.withResolvers<{listingId: number}>()
  feedback.submitFeedback.mockReturnValueOnce(answer.promise)
  await press('Report')
  await press('Misleading')
  await press('Inaccurate price')
  await press('Close')
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull())
  await act(async () => answer.reject(new ConnectionError()))
  await screen.findByText('Failed to submit feedback. Please try again.')
})

test('a link that asks for it opens the question what is wrong, unless that has been said', async () => {
  const campaignContent = '---cta-report_listing'
  act(() => login.keep({accessToken: 'a', refreshToken: 'r'}, 'u2'))
  const {events} = await open({campaignContent, campaignSource: 'braze'})
  await screen.findByRole('button', {name: 'Misleading'})
  // The link opens the sheet without the menu, so it is told as a press on the page.
  expect(events()).toMatchObject([{action: 'Click Report Listing', productSource: 'LdpLcm'}])
  // Takes the first page away, so that its buttons can't be found in the second.
  cleanup()
  // This time it is queued before the page opens, so the page learns of the report while loading
  // and shows its date in place of the question.
  feedback.getFeedback.mockResolvedValueOnce({listingId: 7, createdOn: '2026-03-05T08:00:00Z'})
  await open({campaignContent})
  await screen.findByRole('button', {name: 'Reported'})
  await screen.findByText(/5 March 2026/)
  expect(screen.queryByRole('button', {name: 'Misleading'})).toBeNull()
})
