import {makeObservable, observableRef, reaction, runInAction} from 'mobx'
import {MAX_HIDDEN_LISTINGS} from '@/core/api/listing-hide/hideLimit'
import {
  type HiddenListing,
  hiddenListings,
  portHiddenListingsSubject,
  portHideListingMarkSubject,
  portHideListingReasonSubject,
} from '@/core/change-streams/changeStreams'
import {type ErrorRecord, notLoggedInError} from '@/core/older/network/errorRecords'
import {errorRecordOf} from '@/core/older/network/NetworkService'
import {failedResult, Result} from '@/core/older/network/OlderResult'
import {patient} from '@/platform/pace'
import type {AuthViewModel} from '@zv/base/account/AuthViewModel'
import type {ListingsRepository} from '@zv/listings/ListingsRepository'

interface Dependencies {
  authModel: Pick<AuthViewModel, 'isLoggedIn' | 'umstIds'>
  listingRepository: Pick<ListingsRepository, 'checkActiveListingsWithIds'>
}

/** Results aren't held up any longer by what may be missing from them. */
const PATIENCE_MS = patient(1000)

/** The service has answered, and done nothing. */
const refused: ErrorRecord = {message: 'Refused', code: 'ERR_REFUSED'}

/** The homes that the user never wants to see again, for lists, maps and cards. The modular layer keeps them and tells the service. */
export class ListingHideRepository {
  /** As both layers know them. */
  hiddenIds: ReadonlySet<number> = hiddenListings.value
  isReady = false
  private loading?: Promise<unknown>

  constructor(private readonly dependencies: Dependencies) {
    makeObservable(this, {hiddenIds: observableRef})
    hiddenListings.subscribe(ids => runInAction(() => (this.hiddenIds = ids)))
    reaction(
      () => dependencies.authModel.isLoggedIn,
      () => {
        this.loading = undefined
        this.isReady = false
      },
    )
  }

  isHiddenLimitReached() {
    return this.hiddenIds.size >= MAX_HIDDEN_LISTINGS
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
    const {authModel, listingRepository} = this.dependencies
    const {umstIds} = authModel
    if (!authModel.isLoggedIn) return failedResult(notLoggedInError)
    const result = await answered<readonly HiddenListing[]>(settle => portHiddenListingsSubject.next({settle}))
    if (!result.isSuccessful || !result.data.length) return result
    const ids = result.data.map(({id}) => id)
    const active = await listingRepository.checkActiveListingsWithIds(ids, true)
    if (!active.isSuccessful || umstIds !== authModel.umstIds) return result
    const activeIds = new Set(active.data.idList.map(Number))
    const gone = ids.filter(id => !activeIds.has(id))
    if (gone.length) await this.restoreListings(gone)
    return {...result, data: result.data.filter(({id}) => activeIds.has(id))}
  }

  /** Hides at once, and takes it back when the service refuses. */
  hide(id: number): Promise<Result> {
    return this.turn([id], true)
  }

  restoreListings(ids: readonly number[]): Promise<Result> {
    return this.turn(ids, false)
  }

  updateWithReason(listingId: number, reasons: string[], freeText = ''): Promise<Result> {
    return done(settle => portHideListingReasonSubject.next({listingId, reasons, freeText, settle}))
  }

  private turn(listingIds: readonly number[], isHidden: boolean): Promise<Result> {
    return done(settle => portHideListingMarkSubject.next({listingIds, isHidden, settle}))
  }
}

/** What the modular layer answers, as the older one tells it. */
async function answered<Answer>(ask: (settle: (answer: Promise<Answer>) => void) => void): Promise<Result<Answer>> {
  try {
    return new Result(true, await new Promise<Answer>(ask), 200)
  } catch (error) {
    return failedResult(errorRecordOf(error))
  }
}

async function done(ask: (settle: (isDone: Promise<boolean>) => void) => void): Promise<Result> {
  const result = await answered(ask)
  return result.isSuccessful && !result.data ? failedResult(refused) : result
}
