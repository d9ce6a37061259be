import {act, fireEvent, screen, waitFor} from '@testing-library/react'
import {runInAction} from 'mobx'
import {observer} from 'mobx-react-lite'
import type {ProjectListingMedia} from '@/core/listing/ListingFacts'
import {Result} from '@/core/older/network/OlderResult'
import {ListingActionsContext, type ListingActions} from '@zv/listing-card/actions/ListingActions'
import {renderCard} from '@zv/listing-card/renderCard'
import {Toast, toastStore} from '@zv/kit/overlays/toast/Toast'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {SearchResultsViewModel, type SearchResultsDependencies} from '../SearchResultsViewModel'
import {PromotedCard} from './PromotedCard'
import {ResultCard} from './ResultCard'
import type {ResultCardProps} from './ResultCardProps'
import {SRPCardV2} from './SRPCardV2'

Element.prototype.scrollTo = () => {}

const refused = new Result(false, {message: 'Down', code: 'ERR'}, 500)
const done = new Result(true, {}, 200)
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

/** A list that shows the home, and the services behind it. */
function results(listing: Partial<ListingRecord> = {}) {
  const hidden = {
    fetchHiddenListings: jest.fn(async () => [] as {id: number}[]),
    updateHiddenListings: jest.fn(async (): Promise<Result> => done),
    restoreListings: jest.fn(async (): Promise<Result> => done),
    updateWithReason: jest.fn(async (): Promise<Result> => done),
    isHiddenLimitReached: () => false,
  }
  const shortlist = {
    getShortlistedListingsIds: jest.fn(async () => new Result(true, [] as {id: number}[], 200)),
    add: jest.fn(async () => done),
    remove: jest.fn(),
  }
  const viewModel = new SearchResultsViewModel({
    appState: {locale: 'en-SG', country: 'sg', isExplainerLabelAvailable: true},
    listingHideRepository: hidden,
    shortlistRepository: shortlist,
    hiddenPropertiesViewModel: {isLoadNeeded: false},
  } as unknown as SearchResultsDependencies)
  runInAction(() => (viewModel.data = [{...home, ...listing}]))
  return {viewModel, hidden, shortlist}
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

test('a promoted card is marked as one, tells why it is shown, and keeps the agency to itself', async () => {
  const {container} = await renderCard(listOf(PromotedCard, results({isPromoted: true}).viewModel))
  expect(textOf(container)).toMatch(/PROMOTED.*5 minutes from a station.*Ann Lee/)
  expect(textOf(container)).not.toContain('Homely')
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

test.each([SRPCardV2, PromotedCard, ResultCard])('a hidden home makes way for the question why, and comes back', async Card => {
  const {viewModel, hidden} = results()
  await viewModel.guardToggle({...home, isHidden: true}, 'HIDDEN', false)
  const {container} = await renderCard(listOf(Card, viewModel))
  expect(textOf(container)).not.toContain('The Reef')

  const reason = () => screen.getByText('Too expensive')
  hidden.updateWithReason.mockResolvedValueOnce(refused)
  fireEvent.click(reason())
  fireEvent.click(screen.getByText('Undo'))
  expect(hidden.restoreListings).not.toHaveBeenCalled()
  await screen.findByText('We couldn’t send your feedback. Please try again.')

  fireEvent.click(reason())
  await screen.findByText('Thank you. We’ll keep it in mind.')
  await waitFor(() => expect(screen.getByText('Undo').closest('button')!.disabled).toBe(false))
  fireEvent.click(screen.getByText('Undo'))
  await waitFor(() => expect(textOf(container)).toContain('The Reef'))
  expect(hidden.updateWithReason).toHaveBeenCalledTimes(2)
})

/** Whoever presses signs in on the way, and the list fetches the marks of the account. */
function withActions(viewModel: SearchResultsViewModel) {
  const signIn = (onSuccess: () => Promise<unknown>) => {
    void viewModel.syncListings()
    return onSuccess()
  }
  const actions: ListingActions = {
    hideListing: (_, steps) => void signIn(steps.onLoginSuccess).then(steps.onHideToggled),
    shortlistListing: (_, steps) => void signIn(steps.onSuccessLogin).then(steps.onShortlistToggled),
    handleShortlistError: jest.fn(),
    FeedbackSheet: ({listing, wasFeedbackSentBefore, onClosePress, onSubmitReason}) =>
      wasFeedbackSentBefore ? (
        <button onClick={onClosePress}>You have hidden it before</button>
      ) : (
        <button onClick={() => onSubmitReason(listing, ['NOISY'], '')}>Too noisy</button>
      ),
    HiddenListingsLink: () => null,
  }
  return <ListingActionsContext value={actions}>{listOf(SRPCardV2, viewModel)}</ListingActionsContext>
}

test('a home that could not be hidden stays, and the user hears of it', async () => {
  const {viewModel, hidden} = results()
  hidden.updateHiddenListings.mockResolvedValue(refused)
  const {container, events} = await renderCard(withActions(viewModel))
  fireEvent.click(screen.getByLabelText('Hide this listing'))
  await waitFor(() => expect(toastStore.get()?.toast.props).toMatchObject({message: 'We couldn’t hide this listing. Please try again.'}))
  expect(textOf(container)).toContain('The Reef')
  expect(events.map(([name]) => name)).toEqual(['trackListingHide'])
  Toast.hide()
})

test('who signs in to keep a home that they have kept before keeps it', async () => {
  const {viewModel, shortlist} = results()
  shortlist.getShortlistedListingsIds.mockResolvedValue(new Result(true, [{id: 7}], 200))
  const {events} = await renderCard(withActions(viewModel))
  fireEvent.click(screen.getByLabelText('Add to shortlist'))
  await screen.findByLabelText('Remove from shortlist')
  await waitFor(() => expect(events).toEqual([['trackShortlist', expect.objectContaining({isShortlistAction: true})]]))
  expect([shortlist.add, shortlist.remove].map(({mock}) => mock.calls)).toEqual([[], []])
  expect(viewModel.data[0].isShortListed).toBe(true)
})

test('who signs in to hide a home that they have hidden before hears so', async () => {
  const {viewModel, hidden} = results()
  hidden.fetchHiddenListings.mockResolvedValue([{id: 7}])
  const {events} = await renderCard(withActions(viewModel))
  fireEvent.click(screen.getByLabelText('Hide this listing'))
  fireEvent.click(await screen.findByText('You have hidden it before'))
  expect(await screen.findByText('Hidden from your results')).toBeTruthy()
  expect(events.map(([name]) => name)).toEqual(['trackListingHideAttemptReview'])
  expect(hidden.updateHiddenListings).not.toHaveBeenCalled()
})

test('a hidden home stays so while the reason is on its way', async () => {
  const {viewModel, hidden} = results()
  await viewModel.guardToggle({...home, isHidden: true}, 'HIDDEN', false)
  await renderCard(withActions(viewModel))
  let answer = (_: Result) => {}
  hidden.updateWithReason.mockReturnValueOnce(new Promise(resolve => (answer = resolve)))
  fireEvent.click(screen.getByText('Too noisy'))
  const canUndo = () => !screen.getByText('Undo').closest('button')!.disabled
  expect(canUndo()).toBe(false)
  await act(async () => answer(done))
  expect(canUndo()).toBe(true)
})
