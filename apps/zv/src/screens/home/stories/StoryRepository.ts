import {DateService} from '@/core/dates/DateService'
import type {AppState} from '@/core/older/AppState'
import type {ErrorRecord} from '@/core/older/network/errorRecords'
import {type FailedResult, failedResult, Result} from '@/core/older/network/OlderResult'
import {captureException} from '@/core/report/captureException'
import {databases} from '@/core/storage/databases'
import {StoriesModel} from '@/core/storage/older/StoriesModel'
import type {Table} from '@/core/storage/records/Table'
import {buildConfig} from '@/platform/build-config'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {ListingsRepository} from '@zv/listings/ListingsRepository'
import type {ViewedListingsRepository} from '@zv/listings/ViewedListingsRepository'
import {SeenState} from './SeenState'
import {Story} from './Story'

/** How many of the homes that were looked at last have others like them told. */
const SEEDS = 2
const STORIES_PER_SEED = 8
/** A day with more than this many has enough. */
const ENOUGH = SEEDS * STORIES_PER_SEED
const DAYS_KEPT = 6

interface Dependencies {
  appState: Pick<AppState, 'locale'>
  listingsRepository: Pick<ListingsRepository, 'fetchSimilarListings'>
  viewedListingsRepository: Pick<ViewedListingsRepository, 'getViewedListings'>
}

/** Tells of homes like those that the user has looked at, and remembers for some days what they watched. */
export class StoryRepository {
  private readonly table: Table<StoriesModel>

  constructor(
    private readonly sources: Dependencies,
    database = databases.older,
  ) {
    this.table = database.table(StoriesModel)
  }

  async fetchTodayList(): Promise<Result<Story[]>> {
    try {
      const now = Date.now()
      const today = DateService.startOf(now, 'day').valueOf()
      const stored = await this.stored()
      const ofToday = stored.filter(({fetchedOn}) => fetchedOn > today)
      if (ofToday.length > ENOUGH) return new Result(true, ofToday.slice(-ENOUGH), 200)

      const oldest = oldestKept()
      const watched = stored.filter(({fetchedOn, seenState}) => fetchedOn > oldest && seenState !== SeenState.NotViewed)
      const viewed = await this.sources.viewedListingsRepository.getViewedListings()
      const seeds = viewed.slice(-SEEDS).toReversed().map(Number)
      const answers = await Promise.all(seeds.map(id => this.fetchListingsLike(id)))
      const [first] = answers
      if (first && !answers.some(({isSuccessful}) => isSuccessful)) return first as FailedResult

      // Without one of the answers there are the stories of the other home.
      const known = new Set(watched.map(({id}) => id))
      const told = answers.flatMap((answer, index) => (answer.isSuccessful ? newStories(answer.data.items, seeds[index], known, now) : []))
      const stories = [...told, ...watched]
      await this.forgetBefore(oldest)
      await this.save(stories)
      return new Result(true, stories, 200)
    } catch (error) {
      captureException(error)
      return failedResult(error as ErrorRecord)
    }
  }

  /** Those from before, for who has no connection. */
  async fetchKept(): Promise<Story[]> {
    return (await this.stored()).filter(({fetchedOn}) => fetchedOn > oldestKept())
  }

  /** The story shows at once how far it was watched. */
  async updateLastSeenPageIndex(story: Story, scene: number) {
    story.see(scene)
    await this.save([story])
  }

  private fetchListingsLike(listingId: number) {
    const {appState, listingsRepository} = this.sources
    const criteria = SearchCriteria.newSimilarListings({listingId})
    const query = criteria.toSearchCriteriaParam({locale: appState.locale, transformSearchCriteria: false})
    return listingsRepository.fetchSimilarListings(1, query, STORIES_PER_SEED)
  }

  private async stored(): Promise<Story[]> {
    // In its turn: a sign-out may be about to empty the table.
    const rows = await this.table.write(() => this.table.fetch({country: buildConfig.COUNTRY}))
    return rows.map(row => new Story(row.toStory() as ReturnType<StoriesModel['toStory']> & {listing: ListingRecord}))
  }

  private save(stories: Story[]) {
    const {COUNTRY} = buildConfig
    return this.table.upsert(
      stories.map(story => ({id: `${COUNTRY}-${story.id}`, builder: row => row.mapToField(story.toStored(), COUNTRY)})),
    )
  }

  private forgetBefore(time: number) {
    return this.table.write(async batch => {
      const rows = await this.table.fetch({country: buildConfig.COUNTRY})
      await batch(rows.filter(({fetchedTime}) => fetchedTime < time).map(row => this.table.prepareDelete(row)))
    })
  }
}

const oldestKept = () => DateService.startOf(DateService.sub(Date.now(), DAYS_KEPT, 'day'), 'day').valueOf()

/** Leaves out those that are known already, and homes without pictures. */
function newStories(listings: ListingRecord[], parentListingId: number, known: Set<number>, fetchedOn: number): Story[] {
  return listings.flatMap(listing => {
    if (known.has(listing.id)) return []
    known.add(listing.id)
    const story = new Story({listing, parentListingId, fetchedOn, lastSeenIndex: -1, seenState: SeenState.NotViewed})
    return story.scenes.length ? [story] : []
  })
}
