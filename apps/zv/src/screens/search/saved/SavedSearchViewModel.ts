import {action, makeObservable, reaction} from 'mobx'
import {t} from '@/core/i18n/older/t'
import {type Page, PagedList} from '@/core/loading/PagedList'
import type {AppState} from '@/core/older/AppState'
import {confirmed} from '@/core/older/network/confirmed'
import {Result} from '@/core/older/network/OlderResult'
import type {ReferenceDataService} from '@/core/reference-data/ReferenceDataService'
import {readEach} from '@/core/report/readEach'
import {formatSelectionText} from '@zv/criteria/formatSelectionText'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {splitCount} from '@zv/navigation/bars/NavigationBarTitleAnimated'
import {criteriaOfSaved, type SavedSearch, savedSearchOf} from './savedSearch'
import type {SavedSearchRepository} from './SavedSearchRepository'

/** What a name may have, whoever gives it. */
export const NAME_LENGTH = 50

interface Dependencies {
  savedSearchRepository: SavedSearchRepository
  /** The older service. */
  alertsRepository: SavedSearchRepository
  appState: Pick<AppState, 'saveSearchVersion'>
  referenceDataService: Pick<ReferenceDataService, 'getPropertyGroupLabel'>
}

/** The searches that the user keeps. What is done to them shows at once, and is taken back when the service refuses. */
export class SavedSearchViewModel extends PagedList<SavedSearch> {
  private readonly dependencies: Dependencies
  private readonly opened = new WeakMap<SavedSearch, {criteria: SearchCriteria; key: string}>()
  private readonly places = new Map<string, number>()
  /** Those that the service hasn't answered. */
  private changes: Promise<unknown> = Promise.resolve()
  private draftCount = 0

  constructor(dependencies: Dependencies) {
    super()
    this.dependencies = dependencies
    makeObservable<this, 'replace' | 'put'>(this, {replace: action, put: action})
    reaction(
      () => dependencies.appState.saveSearchVersion,
      () => this.reset(),
    )
  }

  private get repository() {
    const {appState, alertsRepository, savedSearchRepository} = this.dependencies
    return appState.saveSearchVersion === 'v1' ? alertsRepository : savedSearchRepository
  }

  /** A list from before a change would take it back. */
  protected async fetchPage(): Promise<Result<Page<SavedSearch>>> {
    const changes = this.changes
    await changes
    const result = await this.repository.fetchAll()
    if (changes !== this.changes) return this.fetchPage()
    if (!result.isSuccessful) return result
    const items = readEach(result.data, search => this.open(search) && search)
    return new Result(true, {items, totalPages: 1}, result.status)
  }

  criteriaOf(search: SavedSearch) {
    return this.open(search).criteria
  }

  /** What the list holds of this search. */
  savedAs(criteria: SearchCriteria) {
    const key = this.repository.keyOf(criteria)
    return this.data.filter(search => this.open(search).key === key)
  }

  /** There are lists that somebody who has just signed in doesn't have yet, and searches that can't be removed before they are saved. */
  async ready() {
    await this.changes
    if (!this.isLoaded || this.failure) await this.loadFirst()
    return !this.failure
  }

  async save(criteria: SearchCriteria): Promise<Result> {
    // Several may be on their way.
    const draft = {...savedSearchOf(criteria), saveSearchId: `draft-${++this.draftCount}`}
    this.put(draft, 0)
    const result = await this.settled(
      this.nameOf(criteria).then(alertName => this.repository.save({...draft, alertName}, criteria)),
      () => this.savedAs(criteria).length > 0,
    )
    this.replace(draft, result.isSuccessful ? result.data : undefined)
    return result
  }

  async remove(search: SavedSearch): Promise<Result> {
    const place = this.data.findIndex(({saveSearchId}) => saveSearchId === search.saveSearchId)
    this.places.set(search.saveSearchId, place)
    this.replace(search)
    const result = await this.settled(this.repository.change(search.saveSearchId, {status: 'DEL'}), () => !this.find(search))
    // Its user may have left.
    if (!result.isSuccessful && this.places.has(search.saveSearchId)) this.put(search, place)
    return result
  }

  /** A removed search comes back as it was, where it was. */
  async restore(search: SavedSearch): Promise<Result> {
    this.put(search, this.places.get(search.saveSearchId) ?? 0)
    const result = await this.settled(this.repository.change(search.saveSearchId, {status: search.status}), () =>
      Boolean(this.find(search)),
    )
    if (!result.isSuccessful) this.replace(search)
    return result
  }

  async change(search: SavedSearch, change: Partial<Pick<SavedSearch, 'status' | 'alertName'>>): Promise<Result> {
    this.replace(search, {...search, ...change})
    const result = await this.settled(this.repository.change(search.saveSearchId, change), () =>
      Object.entries(change).every(([name, value]) => this.find(search)?.[name as keyof typeof change] === value),
    )
    if (!result.isSuccessful) this.replace(search, search)
    return result
  }

  override reset() {
    super.reset()
    this.places.clear()
  }

  private open(search: SavedSearch) {
    const known = this.opened.get(search)
    if (known) return known
    const criteria = criteriaOfSaved(search)
    const opened = {criteria, key: this.repository.keyOf(criteria)}
    this.opened.set(search, opened)
    return opened
  }

  private async nameOf(criteria: SearchCriteria) {
    const homes = await this.dependencies.referenceDataService.getPropertyGroupLabel(criteria.getPropertyType())
    const place = criteria.getLocationLabel() || t('default_location_title')
    // Whether it is to buy or to rent stands below it.
    const name = t('alert_name', {homes, place})
    if (name.length <= NAME_LENGTH) return name
    const short = criteria.autoSuggestionItem ? formatSelectionText(criteria.autoSuggestionItem) : place
    const [first, count] = splitCount(short, t('filter_search_selected', {selection: '', number: 0}))
    const room = NAME_LENGTH - t('alert_name', {homes, place: count}).length
    return t('alert_name', {homes, place: (first.length > room ? `${first.slice(0, room - 1).trimEnd()}…` : first) + count})
  }

  /** `isDone` looks at the list of the service, which knows better than a failure. */
  private async settled(request: Promise<Result>, isDone: () => boolean): Promise<Result> {
    this.changes = Promise.all([this.changes, request])
    const result = await request
    if (result.isSuccessful) {
      // The service is well again, and the list may still say that it couldn't be loaded.
      if (this.failure) void this.refresh()
      return result
    }
    const refreshed = this.refresh()
    const ask = async () => {
      await refreshed
      return this.failure ? result : new Result(true, undefined, 200)
    }
    return confirmed(result, ask, isDone)
  }

  private find({saveSearchId}: SavedSearch) {
    return this.data.find(search => search.saveSearchId === saveSearchId)
  }

  private put(search: SavedSearch, place: number) {
    const others = this.data.filter(({saveSearchId}) => saveSearchId !== search.saveSearchId)
    this.data = [...others.slice(0, place), search, ...others.slice(place)]
  }

  private replace({saveSearchId}: SavedSearch, next?: SavedSearch) {
    this.data = this.data.flatMap(search => (search.saveSearchId === saveSearchId ? (next ?? []) : search))
  }
}
