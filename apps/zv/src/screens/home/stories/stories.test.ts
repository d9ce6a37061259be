/*
 * Follows stories from the fetch to the viewer and the home page, with a real StoryRepository over
 * test rows and a faked fetch of similar homes. The tests steer it through shared values: similar
 * holds the answers, viewed the homes looked at, appState the language. They are changed in place
 * because the objects under test keep hold of them. Each call of repository() makes a new one over
 * the same files, so only what was stored outlives such a start.
 */
import type {LocaleCode} from '@/core/config/markets'
import {noNetworkError} from '@/core/older/network/errorRecords'
import {failedResult, Result} from '@/core/older/network/OlderResult'
import {OlderDatabase} from '@/core/storage/older/OlderDatabase'
import {nodeRows} from '@/core/storage/testing/nodeSqlite'
import {hiddenListingsOver} from '@zv/actions/marks/testing/hiddenListingsOver'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {StoriesViewModel} from './StoriesViewModel'
import {storiesSorter} from './Story'
import {StoryRepository} from './StoryRepository'
import {TodayStories} from './TodayStories'

const picture = (id: number) => ({id, url: `${id}.jpg`}) as never
/**
 * The cover is picture 2, which is also in the list from two pictures on. The viewer test finds
 * three scenes for listing(10, 3), so the cover must not count twice.
 */
const listing = (id: number, pictures: number): ListingRecord => ({
  id,
  projectListingMedia: {coverMedia: picture(2), listingMedia: Array.from({length: pictures}, (_, index) => picture(index + 1))} as never,
})

const DAY = 86_400_000
const similar: Record<number, ListingRecord[]> = {}
const viewed: string[] = []
const appState: {locale: LocaleCode} = {locale: 'en-SG'}
let files = nodeRows()
/**
 * A home without an entry in similar answers like a lost connection; deleting an entry is how the
 * tests break one request.
 */
const fetchSimilarListings = jest.fn(async (_page: number, criteria?: object | null) => {
  const items = similar[Number((criteria as {similar_listing_id: string}).similar_listing_id)]
  return items ? new Result(true, {items} as never, 200) : failedResult(noNetworkError)
})
/** The app after a start. */
const repository = () =>
  new StoryRepository(
    {
      appState,
      listingsRepository: {fetchSimilarListings},
      viewedListingsRepository: {getViewedListings: async () => viewed},
    },
    new OlderDatabase('stories', files),
  )
async function today() {
  const result = await repository().fetchTodayList()
  // A failure looks like an empty day here, so an expected empty text does not tell the two apart.
  return storiesSorter(result.isSuccessful ? result.data : [])
}
const told = async () => (await today()).map(({id, lastSeenIndex}) => `${id}:${lastSeenIndex}`).join(' ')

beforeEach(() => {
  // The queues named here stay real; awaited work that uses them would otherwise wait for a clock
  // that nobody moves on.
  jest.useFakeTimers({now: new Date('2026-12-23T10:00:00+08:00'), doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask']})
  files = nodeRows()
  fetchSimilarListings.mockClear()
  viewed.splice(0, viewed.length, '1', '2', '3')
  // Home 20 is in both answers to test that it is told once, and 30 has no pictures, so it must be
  // left out.
  Object.assign(similar, {2: [listing(10, 3), listing(20, 5)], 3: [listing(20, 5), {id: 30}]})
})
afterEach(() => jest.useRealTimers())

test('homes like the two looked at last are told once each, those with the most pictures first', async () => {
  expect(await told()).toBe('20:-1 10:-1')
  // Home 3 now fails, but the answer for home 2 still brings both stories.
  delete similar[3]
  expect(await told()).toBe('20:-1 10:-1')
  // With nothing looked at there is no request, and that is an empty success, not a failure.
  viewed.length = 0
  expect(await told()).toBe('')
})

test('a story goes on where it was left for some days, and starts anew afterwards', async () => {
  const [first] = await today()
  await repository().updateLastSeenPageIndex(first, 1)
  // Five days on it is the 28th, and what was fetched since the start of the 22nd is kept. The
  // story of the 23rd still counts, with its place.
  jest.setSystemTime(Date.now() + 5 * DAY)
  expect(await told()).toBe('20:1 10:-1')
  // On the 30th the limit is the start of the 24th, so the watched story is forgotten and 20 is
  // told as new.
  jest.setSystemTime(Date.now() + 2 * DAY)
  expect(await told()).toBe('20:-1 10:-1')
})

test('the pictures go on through all stories, and back', async () => {
  const stories = await today()
  const viewer = new StoriesViewModel({stories, current: 0, storyRepository: repository()})
  const place = () => `${viewer.currentStoryIndex}.${viewer.story.currentScene}`
  const places = [place()]
  // goOn must return something falsy after the last scene of the last story, or this loop would
  // not end.
  while (viewer.goOn()) places.push(place())
  expect(places.join(' ')).toBe('0.0 0.1 0.2 0.3 0.4 1.0 1.1 1.2')
  // Watched to the end, they start anew when somebody comes back to them.
  viewer.goBack()
  viewer.goBack()
  viewer.goBack()
  expect(place()).toBe('0.0')
  expect(storiesSorter(stories).map(({isWatched}) => isWatched)).toEqual([true, true])

  // The pages turn to the next story by themselves, from where they stand.
  while (viewer.currentStoryIndex === 0) viewer.goOn()
  for (const position of [0.001, 0.5, 1]) viewer.moveTo(position)
  expect([place(), viewer.isResting]).toEqual(['1.0', true])
  viewer.hold()
  for (const position of [0.9, 0.004]) viewer.moveTo(position)
  expect(place()).toBe('0.0')
})

/** The home page after a start, for somebody who has hidden some homes. */
function homePage(hidden: {id: number}[] = []) {
  const {repository: listingHideRepository} = hiddenListingsOver(hidden)
  // The page gets the array itself, so a later push to viewed changes the day's subject without a
  // new page.
  const home = new TodayStories({appState, storyRepository: repository(), listingHideRepository, viewedListingsRepository: {ids: viewed}})
  return {home, shown: () => home.recommendations.map(({id}) => id)}
}

test('nobody is told of a home that they have hidden in an earlier run', async () => {
  const {home, shown} = homePage([{id: 20}])
  await home.fetchTodayRecommendations()
  expect(shown()).toEqual([10])
})

test('without a connection there are the stories from before, until there is one', async () => {
  await homePage().home.fetchTodayRecommendations()
  const {3: known} = similar
  // Both requests fail now, and the new page has no stories in memory, so it must fall back on the
  // rows that the first page stored.
  for (const id of [2, 3]) delete similar[id]
  const {home, shown} = homePage()
  await home.fetchTodayRecommendations()
  expect(shown()).toEqual([20, 10])
  similar[3] = [...known, listing(40, 9)]
  // The subject is unchanged; only the remembered failure makes the page ask again. Home 2 still
  // fails, so 10 is gone.
  await home.fetchTodayRecommendations()
  expect(shown()).toEqual([40, 20])
})

test('the home page asks again once another home was looked at or another language chosen, and keeps its row until it knows more', async () => {
  const {home, shown} = homePage()
  expect(home.isComing).toBe(true)
  await home.fetchTodayRecommendations()
  await home.fetchTodayRecommendations()
  expect(home.isComing).toBe(false)
  // One request for each of the two homes looked at last; the second visit added none.
  expect(fetchSimilarListings).toHaveBeenCalledTimes(2)
  viewed.push('4')
  similar[4] = [listing(40, 9)]
  // Not awaited yet, to see that the old row stays while the request runs.
  const asked = home.fetchTodayRecommendations()
  expect(shown()).toEqual([20, 10])
  await asked
  expect(shown()).toEqual([40, 20])

  for (const id of [3, 4]) delete similar[id]
  // Homes 5 and 4 both fail, so the row stays, and the next visit asks again.
  viewed.push('5')
  await home.fetchTodayRecommendations()
  expect(shown()).toEqual([40, 20])
  similar[5] = [listing(50, 10)]
  await home.fetchTodayRecommendations()
  expect(shown()).toEqual([50])

  appState.locale = 'th-TH'
  similar[5] = [listing(60, 10)]
  await home.fetchTodayRecommendations()
  expect(shown()).toEqual([60])
})
