import {action, computed, makeObservable, observable, observableRef} from 'mobx'
import {DateService} from '@/core/dates/DateService'
import {Load} from '@/core/loading/Load'
import type {AppState} from '@/core/older/AppState'
import {Result} from '@/core/older/network/OlderResult'
import type {ListingHideRepository} from '@zv/actions/marks/ListingHideRepository'
import type {ViewedListingsRepository} from '@zv/listings/ViewedListingsRepository'
import {storiesSorter, type Story} from './Story'
import type {StoryRepository} from './StoryRepository'

interface Dependencies {
  appState: Pick<AppState, 'locale'>
  storyRepository: Pick<StoryRepository, 'fetchTodayList' | 'fetchKept'>
  listingHideRepository: Pick<ListingHideRepository, 'hiddenIds' | 'ready'>
  viewedListingsRepository: Pick<ViewedListingsRepository, 'ids'>
}

/** The stories that the home page offers today. */
export class TodayStories {
  private stories: readonly Story[] = []
  readonly load = new Load(
    () => this.request(),
    stories => this.show(stories),
  )
  /** The day, the home looked at last and the language that stories were asked for. */
  private askedFor = ''
  private hasFailed = false

  constructor(private readonly sources: Dependencies) {
    makeObservable<this, 'stories' | 'askedFor' | 'show' | 'ask'>(this, {
      stories: observableRef,
      recommendations: computed,
      askedFor: observable,
      isComing: computed,
      show: action,
      ask: action,
      reset: action,
    })
  }

  get recommendations() {
    const {hiddenIds} = this.sources.listingHideRepository
    return this.stories.filter(({id}) => !hiddenIds.has(id))
  }

  /** Who has looked at a home gets stories, and there are none yet. */
  get isComing() {
    const {ids} = this.sources.viewedListingsRepository
    return ids.length > 0 && this.recommendations.length === 0 && (this.load.isLoading || this.askedFor !== this.subject())
  }

  /** To be called whenever people come to the home page. What is there stays until there is something newer. */
  async fetchTodayRecommendations() {
    if (this.askedFor === this.subject() && !this.hasFailed) return this.show(this.stories)
    await this.ask()
  }

  /** The next visit asks anew. */
  reset() {
    this.askedFor = ''
    this.stories = []
  }

  private async request(): Promise<Result<readonly Story[]>> {
    const {storyRepository, listingHideRepository} = this.sources
    const [result] = await Promise.all([storyRepository.fetchTodayList(), listingHideRepository.ready()])
    this.hasFailed = !result.isSuccessful
    if (result.isSuccessful || this.stories.length) return result
    const kept = await storyRepository.fetchKept()
    return kept.length ? new Result(true, kept, 200) : result
  }

  private subject() {
    const {appState, viewedListingsRepository} = this.sources
    return `${DateService.startOf(Date.now(), 'day').valueOf()} ${viewedListingsRepository.ids.at(-1)} ${appState.locale}`
  }

  private ask() {
    this.askedFor = this.subject()
    return this.load.start()
  }

  private show(stories: readonly Story[]) {
    this.stories = storiesSorter(stories)
  }
}
