import {makeObservable, observable, observableRef, runInAction} from 'mobx'
import {type Page, PagedList} from '@/core/loading/PagedList'
import {Result} from '@/core/older/network/OlderResult'
import {persist} from '@/core/older/persist'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {CONFLICT, type MarketWatchRemoteRepository, PAGE_SIZE, type WatchListName} from './MarketWatchRemoteRepository'
import {type WatchList, watchKeyOf} from './watchList'

/** What an agent has read here of a list's news. The service isn't told, and goes on to count it as unread. */
interface Reading {
  /** All the news there were. */
  total: number
  /** How many of those the service counts. */
  unread: number
}

type Service = Pick<
  MarketWatchRemoteRepository,
  'getWatchLists' | 'getUnreadNotificationsCount' | 'findExisting' | 'create' | 'editWatchListName' | 'deleteWatchList'
>

/** Stands for a list that the service hasn't made yet. */
const COMING: WatchListName = {watchlistId: '', watchlistName: ''}
const GONE = 404

/** The searches that an agent has watched. */
export class MarketWatchViewModel extends PagedList<WatchList> {
  readings: Partial<Record<string, Reading>> = {}
  /** As the service counts. */
  private servedCount = 0
  /** By search: the list that watches it, or null when none does. */
  private readonly existing = observable.map<string, WatchListName | null>({}, {deep: false})
  private readonly deleted = new Set<string>()
  /** A check from before a change knows nothing of it. */
  private changes = 0
  private readonly persisted = persist<MarketWatchViewModel>(this, 'watch-lists', ['readings'])

  constructor(private readonly repository: Service) {
    super()
    makeObservable<this, 'servedCount'>(this, {servedCount: observable, readings: observableRef})
  }

  hydrateStore() {
    return this.persisted.hydrateStore()
  }

  protected fetchPage(pageNumber: number) {
    return this.repository.getWatchLists(pageNumber)
  }

  /** A page that was on its way doesn't bring back what is deleted, and a list that has moved down since doesn't come twice. */
  protected override takePage({items, ...page}: Page<WatchList>, pageNumber: number) {
    const known = new Set(pageNumber === 1 ? [] : this.data.map(({watchlistId}) => watchlistId))
    super.takePage({...page, items: items.filter(({watchlistId: id}) => !known.has(id) && !this.deleted.has(id))}, pageNumber)
    this.readings = Object.fromEntries(
      Object.entries(this.readings).flatMap(([id, reading]) => {
        const list = this.data.find(({watchlistId}) => watchlistId === id)
        if (list) return [[id, {...reading!, unread: unreadOf(list) - this.unreadIn(list)}]]
        return this.hasReachedEnd ? [] : [[id, reading]]
      }),
    )
  }

  /** Of all lists together. */
  get unReadNotificationsCount() {
    const read = Object.values(this.readings).reduce((sum, reading) => sum + reading!.unread, 0)
    return Math.max(0, this.servedCount - read)
  }

  unreadIn(list: WatchList) {
    const news = (list.totalNotificationsCount ?? 0) - (this.readings[list.watchlistId]?.total ?? 0)
    return Math.max(0, Math.min(unreadOf(list), news))
  }

  markAsRead(list: WatchList) {
    const reading = {total: list.totalNotificationsCount ?? 0, unread: unreadOf(list)}
    runInAction(() => (this.readings = {...this.readings, [list.watchlistId]: reading}))
  }

  /** If the service doesn't tell, the last count stays. */
  async getUnreadNotificationsCount() {
    const result = await this.repository.getUnreadNotificationsCount()
    if (result.isSuccessful) runInAction(() => (this.servedCount = result.data))
  }

  /** The list that watches this search, as far as is known. */
  watchedAs(criteria: SearchCriteria) {
    return this.existing.get(watchKeyOf(criteria)) ?? undefined
  }

  async checkIsExistingMarketWatch(criteria: SearchCriteria) {
    const {changes} = this
    const key = watchKeyOf(criteria)
    const result = await this.repository.findExisting(criteria)
    if (result.isSuccessful && changes === this.changes) runInAction(() => this.existing.set(key, result.data))
  }

  async createMarketWatch(criteria: SearchCriteria): Promise<Result<WatchListName>> {
    const key = watchKeyOf(criteria)
    this.change(() => this.existing.set(key, COMING))
    const result = await this.repository.create(criteria)
    this.change(() => this.existing.set(key, result.isSuccessful ? result.data : null))
    if (result.status === CONFLICT) await this.checkIsExistingMarketWatch(criteria)
    if (result.isSuccessful && this.isLoaded) void this.refresh()
    return result
  }

  /** It is gone at once, and back in its place when the service refuses. */
  async deleteWatchList(id: string): Promise<Result> {
    const place = this.data.findIndex(({watchlistId}) => watchlistId === id)
    const list = this.data[place] as WatchList | undefined
    const watched = [...this.existing].filter(([, known]) => known?.watchlistId === id)
    this.deleted.add(id)
    this.change(() => {
      this.data = this.data.filter(other => other !== list)
      for (const [key] of watched) this.existing.set(key, null)
    })
    const result = await this.repository.deleteWatchList(id)
    // Somebody was faster elsewhere.
    if (!result.isSuccessful && result.status !== GONE) {
      // Otherwise its user has left.
      if (!this.deleted.delete(id)) return result
      this.change(() => {
        if (list) this.data = [...this.data.slice(0, place), list, ...this.data.slice(place)]
        for (const [key, known] of watched) this.existing.set(key, known)
      })
      return result
    }
    runInAction(() => {
      const {[id]: _read, ...readings} = this.readings
      this.readings = readings
      // The lists below have moved up.
      if (!this.hasReachedEnd) this.pageNumber = Math.floor(this.data.length / PAGE_SIZE) + 1
    })
    void this.getUnreadNotificationsCount()
    return new Result(true, undefined, result.status)
  }

  async editWatchListName(id: string, watchlistName: string): Promise<Result> {
    const result = await this.repository.editWatchListName(id, watchlistName)
    // It may have been removed elsewhere.
    if (result.status === GONE) void this.refresh()
    if (!result.isSuccessful) return result
    this.change(() => {
      this.data = this.data.map(list => (list.watchlistId === id ? {...list, watchlistName} : list))
      for (const [key, list] of this.existing) if (list?.watchlistId === id) this.existing.set(key, {...list, watchlistName})
    })
    // What is on its way has the old name.
    if (this.isLoading) void this.refresh()
    return result
  }

  override reset() {
    super.reset()
    this.servedCount = 0
    this.existing.clear()
    this.deleted.clear()
  }

  private change(edit: () => void) {
    this.changes++
    runInAction(edit)
  }
}

const unreadOf = ({unreadNotificationsCount = 0}: WatchList) => unreadNotificationsCount
