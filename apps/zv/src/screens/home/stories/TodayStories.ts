import {action, computed, makeObservable, observable, observableRef} from 'mobx'
import {Load} from '@/core/loading/Load'
import {DateService} from '@/core/dates/DateService'
import type {ViewedListingsRepository} from '@zv/listings/ViewedListingsRepository'
import {storiesSorter, type Story} from './Story'
import type {StoryRepository} from './StoryRepository'

interface Dependencies {
  storyRepository: Pick<StoryRepository, 'fetchTodayList'>
  viewedListingsRepository: Pick<ViewedListingsRepository, 'ids'>
}

/** The stories that the home page offers today. */
export class TodayStories {
  recommendations: Story[] = []
  readonly load = new Load(
    () => this.sources.storyRepository.fetchTodayList(),
    stories => this.show(stories),
  )
  /** The day and the home looked at last that stories were asked for. */
  private askedFor = ''
  private hasFailed = false

  constructor(private readonly sources: Dependencies) {
    makeObservable<this, 'askedFor' | 'show' | 'ask'>(this, {
      recommendations: observableRef,
      askedFor: observable,
      isComing: computed,
      show: action,
      ask: action,
      reset: action,
    })
  }

  /** Who has looked at a home gets stories, and there are none yet. */
  get isComing() {
    const {ids} = this.sources.viewedListingsRepository
    return ids.length > 0 && this.recommendations.length === 0 && (this.load.isLoading || this.askedFor !== this.subject())
  }

  /** To be called whenever people come to the home page. What is there stays until there is something newer. */
  async fetchTodayRecommendations() {
    if (this.askedFor === this.subject() && !this.hasFailed) return this.show(this.recommendations)
    await this.ask()
    this.hasFailed = this.load.failure !== undefined
  }

  /** The next visit asks anew. */
  reset() {
    this.askedFor = ''
    this.recommendations = []
  }

  private subject() {
    return `${DateService.startOf(Date.now(), 'day').valueOf()} ${this.sources.viewedListingsRepository.ids.at(-1)}`
  }

  private ask() {
    this.askedFor = this.subject()
    return this.load.start()
  }

  private show(stories: readonly Story[]) {
    this.recommendations = storiesSorter(stories)
  }
}
