import 'fake-indexeddb/auto'
import {act, fireEvent, screen, waitFor} from '@testing-library/react'
import {getDefaultStore} from 'jotai'
import {of} from 'rxjs'
import {enquirySubject} from '@/core/change-streams/changeStreams'
import {Container} from '@/core/container/Container'
import {setUpContainer} from '@/core/container/rootContainer'
import {registerNamespace} from '@/core/i18n/modular/t'
import {fullListing} from '@/core/listing/testing/fullListing.fixture'
import {offerRoutes} from '@/core/navigation/offeredRoutes'
import {ConnectionError} from '@/core/network/errors'
import {success} from '@/core/network/Result'
import {noNetworkError} from '@/core/older/network/errorRecords'
import {failedResult, Result} from '@/core/older/network/OlderResult'
import {SubscribeToListingReportedUseCase} from '@/feature/listing-actions'
import {ListingActionsTranslation} from '@/feature/listing-actions/ListingActionsModule'
import type {SentEnquiry} from '@zv/actions/contact/EnquiriesRepository'
import {hiddenListingsOver} from '@zv/actions/marks/testing/hiddenListingsOver'
import {ROUTES} from '@zv/base/routes/routes'
import {Toast} from '@zv/kit/overlays/toast/Toast'
import {renderInApp} from '@zv/navigation/testing/renderInApp'
import {EnquiriesViewModel} from './EnquiriesViewModel'
import {enquiryLine} from './enquiryLine'
import {enquiryMembers} from './enquiryMembers'
import {loadMyEnquiriesScreen} from './MyEnquiriesScreen'

const enquiryOf = (id: number, change: Partial<SentEnquiry> = {}, statusCode = 'ACT'): SentEnquiry => ({
  listing: {id, statusCode, localizedTitle: `Home ${id}`, agent: {name: 'Ann', mobileNumber: '90010112'}},
  enquiryType: 'Call',
  createdOn: '2026-03-05T04:00:00Z',
  ...change,
})

/** Pages of twenty, as the service has them at that moment. */
function serviceOf(count: number) {
  let kept = Array.from({length: count}, (_, index) => enquiryOf(index + 1, {}, 'INACT'))
  return {
    async fetchEnquiries(page: number) {
      const items = kept.slice((page - 1) * 20, page * 20)
      return new Result(true, {items, totalItems: kept.length, totalPages: Math.ceil(kept.length / 20)}, 200)
    },
    deleteEnquiry: jest.fn(async (id: number): Promise<Result> => {
      kept = kept.filter(({listing}) => listing.id !== id)
      return new Result(true, {}, 200)
    }),
  }
}

test('no enquiry gets lost between two pages when another one is removed', async () => {
  const list = new EnquiriesViewModel(serviceOf(45), {isMyEnquiriesOnboarded: true})
  await list.loadFirst()
  await list.loadMore()
  await list.removeEnquiry(3)
  await waitFor(() => expect(list.isLoading).toBe(false))
  while (!list.hasReachedEnd) await list.loadMore()
  expect(list.data.map(({listing}) => listing.id)).toEqual([1, 2, ...Array.from({length: 42}, (_, index) => index + 4)])
  expect(list.itemCount).toBe(44)
})

test('the newest enquiry comes first, however the service tells the time', async () => {
  const store = enquiryMembers.newStore()
  store.authModel.setAuthData({accessToken: 'a', refreshToken: 'r'})
  const times = ['2026-03-05T04:00:00Z', Date.UTC(2026, 2, 7), undefined, '2026-03-06T04:00:00Z']
  const listings = times.map((createdOn, index) => ({...fullListing, id: index + 1, enquiry: {createdOn}}))
  store.networkService.get = jest.fn(async () => ({data: {total: 4, listings}, status: 200})) as never
  await store.enquiriesViewModel.loadFirst()
  expect(store.enquiriesViewModel.data.map(({listing}) => listing.id)).toEqual([2, 4, 1, 3])
})

test('an enquiry made elsewhere in the app joins the list', async () => {
  const service = serviceOf(1)
  const list = new EnquiriesViewModel(service, {isMyEnquiriesOnboarded: true})
  enquirySubject.next()
  expect(list.isLoading).toBe(false)
  await list.loadFirst()
  service.fetchEnquiries = serviceOf(2).fetchEnquiries
  enquirySubject.next()
  await waitFor(() => expect(list.data).toHaveLength(2))
})

const t = ((key: string, {provider = '', date = '', time = '', count = 0} = {}) =>
  [provider, date, !provider && (date ? undefined : key), time, count].filter(Boolean).join(', ')) as never
const NOW = Date.UTC(2026, 2, 7, 6)
const hoursAgo = (hours: number) => NOW - hours * 3_600_000

test.each<[Partial<SentEnquiry>, string | undefined, boolean, string]>([
  [{}, undefined, false, 'enquiry_way_call, 5 Mar 2026'],
  [{enquiryType: 'WHATSAPP'}, undefined, false, 'enquiry_way_whatsapp, 5 Mar 2026'],
  [{enquiryType: 'SaveContact', updatedOn: '2026-03-06T04:00:00Z'}, undefined, false, 'enquiry_way_other, 6 Mar 2026'],
  [{enquiryStatus: 'RECEIVED', enquiryReceivedTime: hoursAgo(0.2)}, undefined, true, 'enquiry_received, time_unit_minutes, 12'],
  [{enquiryStatus: 'CONTACTED', agentContactTime: hoursAgo(5)}, undefined, true, 'agent_contacted, time_unit_hours, 5'],
  [{enquiryStatus: 'CONTACTED', agentContactTime: hoursAgo(30)}, undefined, true, 'agent_contacted, enquiry_day_before, 08:00 am'],
  [{enquiryStatus: 'CONTACTED', agentContactTime: hoursAgo(40)}, undefined, true, 'agent_contacted, 5 March 2026, 10:00 pm'],
  [{enquiryStatus: 'CONTACTED'}, undefined, true, 'agent_contacted'],
  [{enquiryStatus: 'CONTACTED'}, undefined, false, 'enquiry_way_call, 5 Mar 2026'],
  [{enquiryStatus: 'NOT_SENT'}, undefined, false, 'enquiry_not_sent'],
  [{enquiryStatus: 'CONTACTED'}, 'INACT', true, 'enquiry_listing_not_available'],
])('of %j, a home with status %p, the card says (newer flow: %p) %p', (change, statusCode, isNewFlow, text) => {
  jest.spyOn(Date, 'now').mockReturnValue(NOW)
  expect(enquiryLine(enquiryOf(1, change, statusCode), isNewFlow, t).text).toBe(text)
})

test('an enquiry leaves the list once the service has removed it', async () => {
  const store = enquiryMembers.newStore()
  store.authModel.setAuthData({accessToken: 'a', refreshToken: 'r'})
  const service = serviceOf(1)
  Object.assign(store.enquiriesRepository, service)
  const showToast = jest.spyOn(Toast, 'show')
  const press = async (name: string) => {
    const button = await screen.findByRole('button', {name})
    await act(async () => void fireEvent.click(button))
  }
  const MY_ENQUIRIES_SCREEN = await loadMyEnquiriesScreen()
  await act(async () => {
    await renderInApp({MY_ENQUIRIES_SCREEN}, {store, params: {}})
  })
  await screen.findByText('Home 1')
  service.deleteEnquiry.mockResolvedValueOnce(failedResult(noNetworkError))
  for (const isRefused of [true, false]) {
    await press('Remove this enquiry')
    await press('Remove')
    expect(Boolean(screen.queryByText('Home 1'))).toBe(isRefused)
    expect(showToast).toHaveBeenCalledTimes(1)
  }
  await screen.findByText('No enquiries yet')

  await act(() => store.authModel.logout())
  expect(screen.getByText('Log in to see your enquiries')).toBeTruthy()
})

test('a home hidden in an earlier run is brought back from its enquiry, and hidden anew; the enquiry stays; what the service refuses is said', async () => {
  const container = new Container()
  container.bind(SubscribeToListingReportedUseCase).toConstantValue({invoke: () => of(success(false))} as never)
  setUpContainer(getDefaultStore(), container)
  await registerNamespace('listing-actions', new ListingActionsTranslation().resource())
  offerRoutes([ROUTES.LOGIN_STACK_NAVIGATOR])
  const store = enquiryMembers.newStore()
  store.authModel.setAuthData({accessToken: 'a', refreshToken: 'r', user: {umstid: 'u1', roles: ['USER']} as never})
  const {repository, service: hidden} = hiddenListingsOver([{id: 7}])
  Object.defineProperty(store, 'listingHideRepository', {value: repository})
  Object.assign(store.enquiriesRepository, {
    fetchEnquiries: async () => new Result(true, {items: [enquiryOf(7)], totalItems: 1, totalPages: 1}, 200),
  })
  const toasts = jest.spyOn(Toast, 'show').mockClear()
  const press = async (name: string) => {
    const button = (await screen.findAllByRole('button', {name})).at(-1)!
    await act(async () => void fireEvent.click(button))
  }
  const MY_ENQUIRIES_SCREEN = await loadMyEnquiriesScreen()
  await act(async () => {
    await renderInApp({MY_ENQUIRIES_SCREEN}, {store, params: {}})
  })
  await press('Got it')
  expect(screen.queryByText('More to do here')).toBeNull()

  const choose = async (action: string) => {
    await press('More options')
    await press(action)
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull())
  }
  await choose('Unhide')
  hidden.hide.mockRejectedValueOnce(new ConnectionError())
  await choose('Hide')
  expect(toasts.mock.calls).toMatchObject([[{props: {message: 'We couldn’t hide this listing. Please try again.'}}]])
  expect(screen.getByText('Home 7')).toBeTruthy()

  for (const wayBack of ['Undo', 'Close']) {
    await choose('Hide')
    expect(screen.queryByText('Home 7')).toBeNull()
    await press('Already viewed')
    expect(screen.getByText('Thank you. We’ll keep it in mind.')).toBeTruthy()
    await press(wayBack)
    expect(screen.getByText('Home 7')).toBeTruthy()
  }
  expect(hidden.explain).toHaveBeenLastCalledWith({listingId: 7, reasons: [expect.any(String)], freeText: ''})
  expect(hidden.restore).toHaveBeenCalledTimes(2)
  await choose('Unhide')
  expect(hidden.restore).toHaveBeenCalledTimes(3)
})

test('the agent behind an enquiry is a press away, a developer’s account on the older page; a project’s sales office has no profile', async () => {
  offerRoutes([ROUTES.AGENT_DETAILS_HOME_STACK])
  const store = enquiryMembers.newStore()
  store.authModel.setAuthData({accessToken: 'a', refreshToken: 'r'})
  store.appState.isAgentProfileV2Enabled = true
  const [home, project, unit] = [enquiryOf(1), enquiryOf(2), enquiryOf(3)]
  home.listing.agent = {id: 5, name: 'Ann'}
  unit.listing.agent = {id: 7, name: 'Reef Sales', account: {accountType: 'CORPORATE', accountSubtype: 'DEVELOPER'}}
  project.listing = {...project.listing, isDeveloperProject: true, agent: {id: 6, name: 'Sales Office'}}
  Object.assign(store.enquiriesRepository, {
    fetchEnquiries: async () => new Result(true, {items: [home, project, unit], totalPages: 1}, 200),
  })
  const {opened} = await renderInApp({MY_ENQUIRIES_SCREEN: await loadMyEnquiriesScreen()}, {store, params: {}})
  fireEvent.click(await screen.findByText('Sales Office'))
  fireEvent.click(screen.getByText('Ann'))
  fireEvent.click(screen.getByText('Reef Sales'))
  expect(opened()).toMatchObject([
    {name: ROUTES.AGENT_DETAILS_HOME_STACK_V2, params: {agentId: 5, originPage: 'MyEnquiry'}},
    {name: ROUTES.AGENT_DETAILS_HOME_STACK, params: {agentId: 7, originPage: 'MyEnquiry'}},
  ])
})

test('nothing of the list is left for the next user', async () => {
  const store = enquiryMembers.newStore()
  store.authModel.setAuthData({accessToken: 'a', refreshToken: 'r'})
  Object.assign(store.enquiriesRepository, serviceOf(1))
  await store.enquiriesViewModel.loadFirst()
  expect(store.enquiriesViewModel.data).toHaveLength(1)
  await store.authModel.logout()
  store.authModel.setAuthData({accessToken: 'b', refreshToken: 's'})
  expect(store.enquiriesViewModel.data).toEqual([])
})
