import {action, makeObservable, observableRef} from 'mobx'
import {Load} from '@/core/loading/Load'
import {DateService} from '@/core/dates/DateService'
import type {ViewedListingsRepository} from '@zv/listings/ViewedListingsRepository'
import {storiesSorter, type Story} from './Story'
import type {StoryRepository} from './StoryRepository'

interface Dependencies {
  storyRepository: Pick<StoryRepository, 'fetchTodayList'>
  viewedListingsRepository: Pick<ViewedListingsRepository, 'getViewedListings'>
}

/** The stories that the home page offers today. */
export class TodayStories {
  recommendations: Story[] = []
  readonly load = new Load(
    () => this.sources.storyRepository.fetchTodayList(),
    stories => this.show(stories),
  )
  /** The day and the home looked at last that they were told for. */
  private toldFor = ''

  constructor(private readonly sources: Dependencies) {
    makeObservable<this, 'show'>(this, {recommendations: observableRef, show: action, reset: action})
  }

  /** To be called whenever people come to the home page. What is there stays until there is something newer. */
  async fetchTodayRecommendations() {
    const viewed = await this.sources.viewedListingsRepository.getViewedListings()
    const subject = `${DateService.startOf(Date.now(), 'day').valueOf()} ${viewed.at(-1)}`
    if (subject === this.toldFor) return this.show(this.recommendations)
    this.toldFor = subject
    await this.load.start()
    if (this.load.failure) this.reset()
  }

  /** The next visit asks anew. */
  reset() {
    this.toldFor = ''
    this.recommendations = []
  }

  private show(stories: readonly Story[]) {
    this.recommendations = storiesSorter(stories)
  }
}
