import {action, computed, makeObservable, observable, observableRef, runInAction} from 'mobx'
import {type Result, success} from '@/core/network/Result'
import type {Result as OlderResult} from '@/core/older/network/OlderResult'
import {Load} from './Load'

export interface Page<Row> {
  items: readonly Row[]
  totalPages: number
  totalItems?: number
}

/**
 * A view model whose list comes page by page, or all at once as the only page.
 *
 *   class ReviewsViewModel extends PagedList<Review> {
 *     protected fetchPage(pageNumber: number) {
 *       return this.repository.getReviews({pageNumber})
 *     }
 *   }
 */
export abstract class PagedList<Row, Answer extends Page<Row> = Page<Row>> {
  data: Row[] = []
  readonly fetchInfo = new Load(
    (pageNumber: number, control) => this.fetchPage(pageNumber, control),
    (answer, pageNumber) => this.takePage(answer as Answer, pageNumber),
  )
  /** The next page to ask for. */
  pageNumber = 1
  totalPages = 0
  /** The length of the whole list, as far as the service tells. */
  itemCount = 0
  /** The old rows stay until the new ones have come. */
  isRefreshing = false
  private askedPage = 1

  constructor() {
    makeObservable(this, {
      data: observableRef,
      pageNumber: observable,
      totalPages: observable,
      itemCount: observable,
      isRefreshing: observable,
      result: computed,
      hasReachedEnd: computed,
      clearData: action,
      reset: action,
    })
  }

  protected abstract fetchPage(pageNumber: number, control: AbortController): Promise<OlderResult<Answer> | Answer>

  get isLoading() {
    return this.fetchInfo.isLoading
  }

  get isLoaded() {
    return this.fetchInfo.isLoaded
  }

  get error() {
    return this.fetchInfo.error
  }

  /** How the last page failed. The rows before it are still there. */
  get failure() {
    return this.fetchInfo.failure
  }

  /** What there is to show. */
  get result(): Result<readonly Row[]> {
    const {result} = this.fetchInfo
    return this.data.length || result.status === 'success' ? success(this.data) : result
  }

  /** The list in sight is an older one. */
  get hasRefreshFailed() {
    return this.failure !== undefined && this.askedPage === 1 && this.data.length > 0
  }

  get hasReachedEnd() {
    return this.pageNumber > this.totalPages
  }

  /** The list starts over. */
  loadFirst() {
    return runInAction(() => {
      this.clearData()
      this.pageNumber = 1
      this.totalPages = 0
      this.isRefreshing = false
      return this.ask(1)
    })
  }

  /** If the new list doesn't come, the old one goes on. */
  async refresh() {
    await runInAction(() => {
      this.isRefreshing = true
      return this.ask(1)
    })
    // Otherwise a newer load has taken its place.
    if (!this.isLoading) runInAction(() => (this.isRefreshing = false))
  }

  async loadMore() {
    if (!this.isLoading && !this.hasReachedEnd) await this.ask(this.pageNumber)
  }

  /** Asks once more for what failed. */
  readonly again = () => {
    if (this.data.length === 0) return this.loadFirst()
    return this.hasRefreshFailed ? this.refresh() : this.loadMore()
  }

  private ask(pageNumber: number) {
    this.askedPage = pageNumber
    return this.fetchInfo.start(pageNumber)
  }

  protected takePage({items, totalPages, totalItems = items.length}: Answer, pageNumber: number) {
    this.totalPages = totalPages
    if (pageNumber === 1) this.itemCount = totalItems
    this.data = pageNumber === 1 ? [...items] : [...this.data, ...items]
    this.pageNumber = pageNumber + 1
    this.isRefreshing = false
  }

  clearData() {
    this.data = []
  }

  reset() {
    this.fetchInfo.reset()
    this.clearData()
    this.pageNumber = 1
    this.totalPages = 0
    this.itemCount = 0
    this.isRefreshing = false
  }
}
