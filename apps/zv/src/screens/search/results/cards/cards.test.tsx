import 'fake-indexeddb/auto'
import {act, fireEvent, screen, waitFor} from '@testing-library/react'
import {runInAction} from 'mobx'
import {observer} from 'mobx-react-lite'
import {login} from '@/core/account/login'
import {portShortlistMarkSubject, shortlistedListings} from '@/core/change-streams/changeStreams'
import type {ProjectListingMedia} from '@/core/listing/ListingFacts'
import {offerRoutes} from '@/core/navigation/offeredRoutes'
import {ConnectionError} from '@/core/network/errors'
import {markMembers} from '@zv/actions/marks/markMembers'
import {hiddenListingsOver} from '@zv/actions/marks/testing/hiddenListingsOver'
import {ROUTES} from '@zv/base/routes/routes'
import {Toast, toastStore} from '@zv/kit/overlays/toast/Toast'
import {renderCard} from '@zv/listing-card/testing/renderCard'
import {ratedBy} from '@zv/listings/agents/ratings'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {LoginParams} from '@zv/navigation/RouteParams'
import {SearchResultsViewModel, type SearchResultsDependencies} from '../SearchResultsViewModel'
import {PromotedCard} from './PromotedCard'
import {ResultCard} from './ResultCard'
import type {ResultCardProps} from './ResultCardProps'
import {SRPCardV2} from './SRPCardV2'

Element.prototype.scrollTo = () => {}

const picture = (id: number) => ({id, mediaClass: 'image' as const, url: `${id}.jpg`})

const home: ListingRecord = {
  id: 7,
  listId: '7-a',
  isSale: true,
  localizedTitle: 'The Reef',
  fullAddress: '1 Sea Road',
  prettyPrice: 'S$ 1,000,000',
  bedsText: '3 Beds',
  bedsCount: 3,
  bathsCount: 2,
  floorArea: {sqft: {prettyArea: '1200 sqft', prettyPricePerArea: 'S$ 833 psf'}},
  coverImageUrl: '1.jpg',
  explainerLabel: 'Why: 5 minutes from a station',
  agent: {id: 3, name: 'Ann Lee', agencyName: 'Homely'},
  projectListingMedia: {listingMedia: [1, 2, 3, 4].map(picture)} as ProjectListingMedia,
}

/** A list that shows the home, and the service that keeps what is hidden. */
function results(listing: Partial<ListingRecord> = {}) {
  const store = markMembers.newStore()
  const {repository, service: hidden} = hiddenListingsOver()
  Object.defineProperty(store, 'listingHideRepository', {value: repository})
  const viewModel = new SearchResultsViewModel({
    appState: {locale: 'en-SG', country: 'sg', isExplainerLabelAvailable: true},
    listingHideRepository: repository,
    viewedListingsRepository: {ids: []},
  } as unknown as SearchResultsDependencies)
  runInAction(() => (viewModel.data = [{...home, ...listing}]))
  return {viewModel, hidden, store}
}

function listOf(Card: typeof SRPCardV2, viewModel: SearchResultsViewModel, props: Partial<ResultCardProps> = {}) {
  const List = observer(() =>
    viewModel.data.map(item => <Card key={item.listId} item={item} viewModel={viewModel} onItemPress={jest.fn()} {...props} />),
  )
  return <List />
}

const textOf = (element: HTMLElement) => element.textContent!.replace(/\s+/g, ' ')
const pictures = (container: HTMLElement) => [...container.querySelectorAll('img')].map(image => image.getAttribute('src'))

test('a card says what a home costs, how large it is and where, and opens at the picture in sight', async () => {
  const onItemPress = jest.fn()
  const {container} = await renderCard(listOf(SRPCardV2, results().viewModel, {onItemPress}))
  for (const text of ['Ann Lee', 'Homely', 'S$ 1,000,000', '1,200 sqft', 'S$ 833 psf', 'The Reef', '1 Sea Road']) {
    expect(textOf(container)).toContain(text)
  }
  // A list holds many cards: each fetches the picture in sight and no other.
  expect(pictures(container)).toEqual(['1.jpg'])
  expect(screen.queryAllByRole('button')).toEqual([])

  fireEvent.click(screen.getByRole('link'))
  fireEvent.keyDown(screen.getByRole('link'), {key: 'Enter'})
  const opened = [expect.objectContaining({item: expect.objectContaining({id: 7}), activeImageIndex: 0})]
  expect(onItemPress.mock.calls).toEqual([opened, opened])
  // The listing's page was closed on its third picture.
  act(() => void onItemPress.mock.calls[0][0].handlers.onBeforeClose({activeImageIndex: 2}))
  expect(pictures(container)).toEqual(['3.jpg'])
})

test('a card that begins with its video opens the page at the same picture', async () => {
  const onItemPress = jest.fn()
  const video = {id: 9, mediaClass: 'video' as const, url: '/walk.mp4', thumb: '9.jpg', isFile: true, isCover: true}
  const media = {...home.projectListingMedia, videoMedia: [video], coverVideoMedia: [video]} as ProjectListingMedia
  const agent = {...home.agent, entitlements: {srpCard: {carousel: true, coverVideoAutoPlay: true}}}
  const {container} = await renderCard(listOf(SRPCardV2, results({projectListingMedia: media, agent}).viewModel, {onItemPress}))
  fireEvent.click(screen.getByRole('link'))
  const {activeImageIndex, handlers} = onItemPress.mock.calls[0][0]
  expect([pictures(container), activeImageIndex]).toEqual([['9.jpg'], 4])
  act(() => void handlers.onBeforeClose({activeImageIndex: 1}))
  expect(pictures(container)).toEqual(['2.jpg'])
})

test('a card tells how its lister is rated once that is known, and that it was looked at', async () => {
  const {viewModel} = results()
  const {container} = await renderCard(listOf(SRPCardV2, viewModel))
  const change = (to: (listing: ListingRecord) => ListingRecord) =>
    act(() => {
      runInAction(() => (viewModel.data = viewModel.data.map(to)))
    })
  change(ratedBy({3: {averageRating: 4.5, reviewsReceived: 12}}))
  expect(textOf(container)).toContain('4.5')
  change(listing => ({...listing, isViewed: true}))
  expect(textOf(container)).toContain('Viewed')
})

test('a promoted card is marked as one, tells why it is shown, and keeps the agency to itself', async () => {
  const {container} = await renderCard(listOf(PromotedCard, results({isPromoted: true}).viewModel))
  expect(textOf(container)).toMatch(/Promoted.*5 minutes from a station.*Ann Lee/)
  expect(textOf(container)).not.toContain('Homely')
})

test('the older card tells why it is promoted, too', async () => {
  const {container} = await renderCard(listOf(ResultCard, results({isPromoted: true}).viewModel))
  expect(textOf(container)).toMatch(/Promoted5 minutes from a station.*The Reef/)
})

test.each([SRPCardV2, ResultCard])('the first verified home of a list says once what that means', async Card => {
  const {viewModel} = results({isVerified: true})
  runInAction(() => (viewModel.data = [...viewModel.data, {...home, isVerified: true, id: 8, listId: '8-a'}]))
  const toggleVerifiedListingModal = jest.fn()
  const onItemPress = jest.fn()
  const list = () => listOf(Card, viewModel, {toggleVerifiedListingModal, onItemPress})
  const {rerender} = await renderCard(list())
  fireEvent.click(screen.getByText('Learn more'))
  expect([toggleVerifiedListingModal, onItemPress].map(({mock}) => mock.calls.length)).toEqual([1, 0])
  rerender(list())
  expect(screen.queryByText('Learn more')).toBeNull()
})

test('what that means is still there for the second press of a double tap on its cross', async () => {
  await renderCard(listOf(SRPCardV2, results({isVerified: true}).viewModel, {toggleVerifiedListingModal() {}}))
  fireEvent.click(screen.getByRole('button', {name: 'Close'}))
  expect(screen.getByText('Learn more')).toBeTruthy()
  await waitFor(() => expect(screen.queryByText('Learn more')).toBeNull())
})

test.each([SRPCardV2, PromotedCard, ResultCard])('a hidden home makes way for the question why, and comes back', async Card => {
  const {viewModel, hidden} = results()
  const {container} = await renderCard(listOf(Card, viewModel))
  await act(async () => {
    await viewModel.hide(home)
  })
  expect(textOf(container)).not.toContain('The Reef')

  const reason = () => screen.getByText('Already viewed')
  hidden.explain.mockResolvedValueOnce(false)
  fireEvent.click(reason())
  fireEvent.click(screen.getByText('Undo'))
  expect(hidden.restore).not.toHaveBeenCalled()
  await screen.findByText('We couldn’t send your feedback. Please try again.')

  fireEvent.click(reason())
  await screen.findByText('Thank you. We’ll keep it in mind.')
  await waitFor(() => expect(screen.getByText('Undo').closest('button')!.disabled).toBe(false))
  fireEvent.click(screen.getByText('Undo'))
  await waitFor(() => expect(textOf(container)).toContain('The Reef'))
  expect(hidden.explain).toHaveBeenCalledTimes(2)
})

test('all that becomes of a hidden pick is credited to who had recommended it', async () => {
  const {viewModel} = results()
  runInAction(() => (viewModel.recsysVariant = 'b'))
  const {events} = await renderCard(listOf(SRPCardV2, viewModel, {currentPage: 'VeravAridu'}))
  await act(async () => {
    await viewModel.hide(home)
  })
  fireEvent.click(screen.getByText('More reasons'))
  fireEvent.click(screen.getByText('Already viewed'))
  await screen.findByText('Thank you. We’ll keep it in mind.')
  await waitFor(() => expect(screen.getByText('Undo').closest('button')!.disabled).toBe(false))
  fireEvent.click(screen.getByText('Undo'))
  const credited = expect.objectContaining({productSource: 'VeravAridu', recsysVariant: 'b'})
  const names = ['trackListingHideAttemptReview', 'trackListingHideReview', 'trackListingHide']
  expect(events).toEqual(names.map(name => [name, credited]))
})

describe('the buttons of a card', () => {
  const toasted = () => toastStore.get()?.toast.props
  const signIn = () => login.keep({accessToken: 'a', refreshToken: 'r'}, 'u1')
  beforeEach(() => {
    offerRoutes([ROUTES.LOGIN_STACK_NAVIGATOR])
  })
  afterEach(async () => {
    Toast.hide()
    await login.end()
  })

  test('a home that could not be hidden stays, and the user hears of it', async () => {
    signIn()
    const {viewModel, hidden, store} = results()
    hidden.hide.mockResolvedValue(false)
    const {container, events} = await renderCard(listOf(SRPCardV2, viewModel), undefined, store)
    fireEvent.click(screen.getByLabelText('Hide this listing'))
    await waitFor(() => expect(toasted()).toMatchObject({message: 'We couldn’t hide this listing. Please try again.'}))
    expect(textOf(container)).toContain('The Reef')
    expect(events.map(([name]) => name)).toEqual(['trackListingHide'])
  })

  const others = (length: number) => Array.from({length}, (_, id) => ({id: id + 100}))

  test('the fiftieth hidden home can be brought back at once', async () => {
    signIn()
    const {viewModel, hidden, store} = results()
    hidden.list.mockResolvedValue(others(49))
    const {container} = await renderCard(listOf(SRPCardV2, viewModel), undefined, store)
    fireEvent.click(screen.getByLabelText('Hide this listing'))
    fireEvent.click(await screen.findByText('Undo'))
    await waitFor(() => expect(textOf(container)).toContain('The Reef'))
    expect(screen.queryByText('You can’t hide more listings')).toBeNull()
  })

  test('nobody hides more than fifty homes', async () => {
    signIn()
    const {viewModel, hidden, store} = results()
    hidden.list.mockResolvedValue(others(50))
    await renderCard(listOf(SRPCardV2, viewModel), undefined, store)
    fireEvent.click(screen.getByLabelText('Hide this listing'))
    await screen.findByText('You can’t hide more listings')
    expect(hidden.hide).not.toHaveBeenCalled()
  })

  test('a guest signs in first; then the home is kept, once, until the service refuses', async () => {
    const presses: boolean[] = []
    let failure: Error | undefined
    portShortlistMarkSubject.subscribe(async ({listingId, isShortListed, settle}) => {
      const show = (isKept: boolean) => shortlistedListings.next(new Set(isKept ? [Number(listingId)] : []))
      presses.push(isShortListed)
      show(isShortListed)
      await new Promise(resolve => setTimeout(resolve, 60))
      if (failure) show(!isShortListed)
      settle!(failure)
    })
    const {viewModel, store} = results()
    const {events, opened} = await renderCard(listOf(SRPCardV2, viewModel), undefined, store)
    fireEvent.click(screen.getByLabelText('Add to shortlist'))
    fireEvent.click(screen.getByLabelText('Add to shortlist'))
    expect(opened()).toHaveLength(1)
    const {productSource, handlers} = opened()[0].params as LoginParams
    expect([productSource, events]).toEqual(['Shortlist', []])

    signIn()
    act(() => handlers!.onSuccessLogin!('otp'))
    await screen.findByLabelText('Remove from shortlist')
    expect(events).toEqual([['trackShortlist', expect.objectContaining({isShortlistAction: true})]])
    expect(presses).toEqual([true])

    failure = new ConnectionError()
    fireEvent.click(screen.getByLabelText('Remove from shortlist'))
    await screen.findByLabelText('Add to shortlist')
    await screen.findByLabelText('Remove from shortlist')
    expect(toasted()).toMatchObject({message: 'Please check your connection and try again.'})
  })
})
