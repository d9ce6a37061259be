import {action, makeObservable, observable, observableRef, reaction, runInAction} from 'mobx'
import {firstValueFrom, type Subscription} from 'rxjs'
import {Load} from '@/core/loading/Load'
import {ANY_CODE, ListingIntent} from '@/core/market-data/codes'
import {askAgain} from '@/core/network/askAgain'
import type {ListingHideRepository} from '@zv/actions/marks/ListingHideRepository'
import {fieldsOfIntent} from '@zv/criteria/fieldsOfIntent'
import type {FilterId} from '@zv/criteria/filterFields'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {FilterOrigin} from '@zv/criteria/searchOrigins'
import type {SearchParams} from '@zv/criteria/searchParams'
import type {ListingsRepository} from '@zv/listings/ListingsRepository'
import {type FilterDependencies, FilterFieldsModel} from './FilterFieldsModel'
import {PendingFilters} from './PendingFilters'

interface Dependencies extends FilterDependencies {
  listingsRepository: Pick<ListingsRepository, 'fetchListingsCount'>
  listingHideRepository: Pick<ListingHideRepository, 'hiddenIds' | 'ready'>
}

/** Whoever ticks three boxes in a row wants one answer. */
const COUNT_DELAY = 80
/** So long the earlier number may stand, so that the button doesn't flicker. */
const COUNT_LIFE = 600
/** Of a number that nobody waits for. */
const MOST_TRIES = 3

/** The filter screen: a copy of a search, edited until it is applied, and how many homes it finds. */
export class FilterViewModel extends FilterFieldsModel {
  searchCriteria = SearchCriteria.newResidential()
  readonly listingsCountLoad = new Load(
    (search: SearchParams) => this.dependencies.listingsRepository.fetchListingsCount(search),
    answer => {
      clearTimeout(this.outdating)
      this.counted = answer.listings_count
    },
  )
  private readonly dependencies: Dependencies
  private counted: number | undefined = undefined
  private outdating: ReturnType<typeof setTimeout> | undefined = undefined
  private opened: {criteria?: SearchCriteria; as?: string} = {}
  /** The search before it was turned to buying or renting, for whoever turns it back. */
  private otherSide: SearchCriteria | undefined = undefined
  private beforeReset: SearchCriteria | undefined = undefined
  private hiddenFilters: readonly string[] = []

  constructor(dependencies: Dependencies) {
    super(dependencies)
    this.dependencies = dependencies
    makeObservable<this, 'counted' | 'beforeReset' | 'hiddenFilters'>(this, {
      searchCriteria: observableRef,
      counted: observable,
      beforeReset: observableRef,
      hiddenFilters: observableRef,
      loadSearchCriteria: action,
      resetFilter: action,
      undoReset: action,
    })
  }

  protected override get openedCriteria() {
    return this.opened.criteria ?? this.searchCriteria
  }

  get currentListingType() {
    return this.searchCriteria.getListingType() ?? ListingIntent.Sale
  }

  /** Homes that match: absent at first, when they couldn't be counted and while that takes long. */
  get listingsCount() {
    return this.listingsCountLoad.failure ? undefined : this.counted
  }

  get searchCriteriaParam(): SearchParams {
    return this.paramOf(this.searchCriteria)
  }

  private paramOf(criteria: SearchCriteria): SearchParams {
    const search = criteria.toSearchCriteriaParam({locale: this.appState.locale})
    const {hiddenIds} = this.dependencies.listingHideRepository
    return hiddenIds.size ? {...search, excludeListingId: [...hiddenIds]} : search
  }

  /** Every filter but those that the screen below has fixed. */
  override get filterComponentList() {
    return super.filterComponentList.filter(({id}) => !id.some(filter => this.hiddenFilters.includes(filter)))
  }

  get hasErrors() {
    return !this.filterComponentList.every(row => this.isInOrder(row))
  }

  /** Takes a copy of the search. Who left without applying their changes, and comes back to the same search, finds them again. */
  loadSearchCriteria(criteria: SearchCriteria, hiddenFilters: readonly string[] = []) {
    const as = JSON.stringify([criteria, hiddenFilters])
    if (this.opened.criteria === criteria && this.opened.as === as) return
    this.opened = {criteria, as}
    this.hiddenFilters = hiddenFilters
    this.otherSide = undefined
    this.beforeReset = undefined
    this.counted = undefined
    this.searchCriteria = new SearchCriteria(criteria)
    this.settle()
    void this.dependencies.listingHideRepository.ready()
  }

  override updateValue(value: unknown, id: FilterId) {
    runInAction(() => {
      this.beforeReset = undefined
      if (id === 'listing_type') this.turnTo(String(value))
      else super.updateValue(value, id)
    })
  }

  /** Each side keeps what only it is narrowed by. */
  private turnTo(listingType: string) {
    if (listingType === this.currentListingType) return
    const turned = new SearchCriteria(this.searchCriteria)
    turned.changeListingTypeIfNeeded(listingType, true)
    if (this.otherSide) {
      turned.copyFields(fieldsOfIntent(listingType, turned.market), this.otherSide)
      // Rooms are only for rent. Who looks for one there has chosen bedrooms for each side.
      const isRoomSought = [this.searchCriteria, this.otherSide].some(({beds}) => beds?.includes(ANY_CODE))
      if (isRoomSought) turned.beds = this.otherSide.beds
    }
    this.otherSide = this.searchCriteria
    this.searchCriteria = turned
    this.settle()
  }

  /** Leaves the market and whose homes they are. */
  resetFilter() {
    const {market, agent_id, property_id, listing_type, isNewLaunchSearch, newProject} = this.searchCriteria
    const kept = {market, agent_id, property_id, listing_type, include_featured: true}
    this.beforeReset = this.searchCriteria
    this.searchCriteria = new SearchCriteria(isNewLaunchSearch ? {...kept, isNewLaunchSearch, newProject} : kept)
    this.settle()
  }

  get isResetUndoable() {
    return Boolean(this.beforeReset)
  }

  undoReset() {
    if (this.beforeReset) this.searchCriteria = this.beforeReset
    this.beforeReset = undefined
  }

  /** The search to show. From now on the screen starts anew. */
  applied() {
    this.opened = {}
    const criteria = new SearchCriteria(this.searchCriteria)
    criteria.setFilterOrigin(FilterOrigin.MoreFilter)
    return criteria
  }

  /** Counts, and counts again after every change, until it is told to stop. A number that a slow or lost line kept back is asked for again. */
  followListingsCount() {
    let timer: ReturnType<typeof setTimeout> | undefined
    let nextTry: Subscription | undefined
    let tries = 0
    const stopFollowing = reaction(
      () => JSON.stringify(this.searchCriteriaParam),
      (_search, earlier) => {
        tries = 0
        clearTimeout(timer)
        timer = setTimeout(() => void this.fetchListingsCount(), earlier === undefined ? 0 : COUNT_DELAY)
      },
      {fireImmediately: true},
    )
    const stopAskingAgain = reaction(
      () => this.listingsCountLoad.failure,
      failure => {
        nextTry?.unsubscribe()
        if (failure) nextTry = askAgain(++tries).subscribe(() => void this.fetchListingsCount())
      },
    )
    return () => {
      clearTimeout(timer)
      nextTry?.unsubscribe()
      stopFollowing()
      stopAskingAgain()
    }
  }

  /** How many homes there would be without these filters. */
  async countWithout(ids: readonly FilterId[]) {
    const {filterDataService, appState, listingsRepository} = this.dependencies
    const others = new PendingFilters({filterDataService, appState}, this.searchCriteria)
    others.resetValue(ids)
    for (let tries = 1; tries <= MOST_TRIES; tries++) {
      const answer = await listingsRepository.fetchListingsCount(this.paramOf(others.searchCriteria))
      if (answer.isSuccessful) return answer.data.listings_count
      if (tries < MOST_TRIES) await firstValueFrom(askAgain(tries))
    }
    return undefined
  }

  fetchListingsCount() {
    clearTimeout(this.outdating)
    this.outdating = setTimeout(() => runInAction(() => (this.counted = undefined)), COUNT_LIFE)
    return this.listingsCountLoad.start(this.searchCriteriaParam)
  }
}
