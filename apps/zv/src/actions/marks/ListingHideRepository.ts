import {computed, makeObservable, observableRef, reaction, runInAction} from 'mobx'
import {
  backportHideListingCardSyncSubject,
  hiddenListings,
  knowsAllHiddenListings,
  portRestoreHideListingSyncSubject,
} from '@/core/change-streams/changeStreams'
import {MAX_HIDDEN_LISTINGS} from '@/core/constants/search'
import {confirmed} from '@/core/older/network/confirmed'
import {abortedError} from '@/core/older/network/errorRecords'
import {failedResult, type Result} from '@/core/older/network/OlderResult'
import type {AuthViewModel} from '@zv/base/account/AuthViewModel'
import type {ListingsRepository} from '@zv/listings/ListingsRepository'
import type {HiddenListing, HideItem, ListingHideRemoteRepository} from './ListingHideRemoteRepository'
import {Presses} from './Presses'

interface Dependencies {
  authModel: Pick<AuthViewModel, 'isLoggedIn' | 'umstIds'>
  remoteRepository: Pick<
    ListingHideRemoteRepository,
    'fetchHiddenListings' | 'updateHiddenListings' | 'restoreHiddenListings' | 'updateWithReason'
  >
  listingRepository: Pick<ListingsRepository, 'checkActiveListingsWithIds'>
}

/** Results aren't held up any longer by what may be missing from them. */
const PATIENCE_MS = 1000

/** The homes that the user never wants to see again. Lists and maps follow it. */
export class ListingHideRepository {
  hiddenListings: readonly HiddenListing[] = []
  private readonly authModel: Dependencies['authModel']
  private readonly remoteRepository: Dependencies['remoteRepository']
  private readonly listingRepository: Dependencies['listingRepository']
  isReady = false
  private loading?: Promise<unknown>
  /** All that was hidden and restored here: an answer that was on its way knows nothing of the last of it. */
  private readonly marks: {ids: readonly number[]; isHidden: boolean}[] = []
  private readonly presses = new Presses()
  /** Another one once somebody signs in or out: what was asked before is nothing to the next user. */
  private visit = {}

  constructor({authModel, remoteRepository, listingRepository}: Dependencies) {
    this.authModel = authModel
    this.remoteRepository = remoteRepository
    this.listingRepository = listingRepository
    makeObservable(this, {hiddenListings: observableRef, hiddenIds: computed})
    reaction(
      () => authModel.isLoggedIn,
      () => this.clear(),
    )
    reaction(
      () => this.hiddenIds,
      ids => hiddenListings.next(ids),
    )
    backportHideListingCardSyncSubject.subscribe(({listingId, isHidden}) => this.mark([listingId], isHidden))
  }

  get hiddenIds(): ReadonlySet<number> {
    return new Set(this.hiddenListings.map(({id}) => id))
  }

  isHiddenLimitReached() {
    return this.hiddenListings.length >= MAX_HIDDEN_LISTINGS
  }

  /** Resolves once it is known what the user has hidden, or when that takes too long. */
  async ready() {
    if (this.isReady) return
    const loading = (this.loading ??= this.fetchHiddenListings().then(({isSuccessful}) => {
      if (this.loading !== loading) return
      this.isReady = isSuccessful
      this.loading = undefined
    }))
    let timer
    await Promise.race([loading, new Promise(resolve => (timer = setTimeout(resolve, PATIENCE_MS)))])
    clearTimeout(timer)
  }

  /** Those that have left the market make room for others. */
  async fetchHiddenListings(): Promise<Result<readonly HiddenListing[]>> {
    const known = this.marks.length
    const {visit} = this
    // An earlier list would take them back.
    await this.presses.heard()
    const result = await this.remoteRepository.fetchHiddenListings()
    if (!result.isSuccessful) return result
    const ids = result.data.map(({id}) => id)
    const active = ids.length ? await this.listingRepository.checkActiveListingsWithIds(ids, true) : undefined
    const activeIds = new Set(active?.isSuccessful ? active.data.idList.map(Number) : ids)
    const gone = ids.filter(id => !activeIds.has(id))
    if (gone.length) await this.remoteRepository.restoreHiddenListings(gone)
    if (visit !== this.visit) return failedResult(abortedError)
    const hidden = result.data.filter(({id}) => activeIds.has(id))
    runInAction(() => {
      this.hiddenListings = hidden
      for (const mark of this.marks.slice(known)) this.apply(mark)
    })
    knowsAllHiddenListings.next(true)
    return {...result, data: this.hiddenListings}
  }

  /** Hides at once, and takes it back when the service refuses. */
  updateHiddenListings(item: HideItem): Promise<Result> {
    return this.press([item.id], true, () => this.remoteRepository.updateHiddenListings(item))
  }

  async restoreListings(ids: number[]): Promise<Result> {
    const {visit} = this
    const result = await this.press(ids, false, () => this.remoteRepository.restoreHiddenListings(ids))
    if (result.isSuccessful && visit === this.visit) {
      for (const id of ids) portRestoreHideListingSyncSubject.next({listingId: String(id), umstId: this.authModel.umstIds ?? ''})
    }
    return result
  }

  updateWithReason(item: HideItem) {
    return this.remoteRepository.updateWithReason(item)
  }

  clear() {
    this.visit = {}
    this.presses.forget()
    this.loading = undefined
    this.isReady = false
    knowsAllHiddenListings.next(false)
    runInAction(() => (this.hiddenListings = []))
  }

  private press(ids: readonly number[], isHidden: boolean, request: () => Promise<Result>) {
    const isDone = (hidden: readonly {id: number}[]) => ids.every(id => hidden.some(listing => listing.id === id) === isHidden)
    const tell = async () => confirmed(await request(), () => this.remoteRepository.fetchHiddenListings(), isDone)
    const result = this.presses.press({ids, isMarked: isHidden, tell, takeBack: (id, isMarked) => this.mark([id], isMarked)})
    this.mark(ids, isHidden)
    return result
  }

  private mark(ids: readonly number[], isHidden: boolean) {
    this.marks.push({ids, isHidden})
    this.apply({ids, isHidden})
  }

  private apply({ids, isHidden}: {ids: readonly number[]; isHidden: boolean}) {
    const others = this.hiddenListings.filter(({id}) => !ids.includes(id))
    runInAction(() => (this.hiddenListings = isHidden ? [...others, ...ids.map(id => ({id}))] : others))
  }
}
