import type {Observable} from 'rxjs'
import {MAX_HIDDEN_LISTINGS} from '@/core/api/listing-hide/hideLimit'
import {ListingHideApi} from '@/core/api/listing-hide/ListingHideApi'
import type {HiddenListing} from '@/core/change-streams/changeStreams'
import {installationId} from '@/core/config/installationId'
import {inject, injectable} from '@/core/container/injectable'
import {outcomeOf} from '@/core/loading/outcomeOf'
import {SignedOutError} from '@/core/network/errors'
import {ListingHideDao} from '@/core/storage/in-memory/daos/ListingHideDao'

/** What became of a listing that somebody wanted out of their results, or back in them. */
export type HideOutcome = 'done' | 'already' | 'refused' | 'full'

/** The listings that the user has hidden. It alone tells their service, and shows a listing as it stands there when that refuses. */
@injectable('Singleton')
export class HideListingRepository {
  /** Whether the service has a listing hidden, once it has heard of all that was pressed on it. */
  private standing = new Map<number, Promise<boolean>>()
  /** Resolves once it is known what the user has hidden. */
  private loading?: Promise<unknown>
  /** The listings that were hidden and restored in this run. */
  private readonly pressed: number[] = []

  constructor(
    @inject(ListingHideApi) private readonly api: ListingHideApi,
    @inject(ListingHideDao) private readonly dao: ListingHideDao,
  ) {}

  /** To be called when the user changes: what is on its way is nothing to the next one. */
  forget() {
    this.standing = new Map()
    this.loading = undefined
  }

  subscribeToListingHidden(listingId: string, umstId: string): Observable<number> {
    return this.dao.observeListingHiddenStatus(listingId, umstId)
  }

  /** Asks once for what the user has hidden in earlier runs. */
  async ready(umstId: string): Promise<void> {
    await (this.loading ?? this.fetchHiddenListings(umstId))
  }

  /** All that the user has hidden, as the service has it now. */
  async fetchHiddenListings(umstId: string): Promise<HiddenListing[]> {
    const loading = this.load(umstId)
    this.loading = loading
    // The next one asks again.
    loading.catch(() => this.loading === loading && (this.loading = undefined))
    return loading
  }

  async hideListing(id: string, umstId: string): Promise<HideOutcome> {
    // If the service doesn't tell what is hidden, that is no reason to hide nothing.
    await this.ready(umstId).catch(() => {})
    if (await this.dao.isListingHidden(id, umstId)) return 'already'
    if ((await this.dao.getHiddenListingsCount(umstId)) >= MAX_HIDDEN_LISTINGS) return 'full'
    return (await this.turn([Number(id)], umstId, true)) ? 'done' : 'refused'
  }

  async restoreListing(listingId: string, umstId: string): Promise<HideOutcome> {
    return (await this.turn([Number(listingId)], umstId, false)) ? 'done' : 'refused'
  }

  async updateReasons(id: string, umstId: string, tags: string[], freetext: string): Promise<boolean> {
    const {isSuccess} = await this.api.updateHideReasons({user: {umstId}, listings: [{id, hiddenReason: {tags}, freetext}]})
    if (isSuccess) await this.dao.updateHiddenReason(id, umstId, tags, freetext)
    return isSuccess
  }

  /** Hides listings at once, or restores them, and takes that back unless the service does so, too. Tells whether it has. */
  async turn(ids: readonly number[], umstId: string, isHidden: boolean): Promise<boolean> {
    const {standing} = this
    // What is pressed on a listing reaches the service in that order.
    const before = ids.map(id => standing.get(id) ?? Promise.resolve(!isHidden))
    const told = Promise.all(before).then(() => {
      if (standing !== this.standing) throw new SignedOutError()
      return this.tell(ids, umstId, isHidden)
    })
    const after = before.map(async was => ((await told.catch(() => false)) ? isHidden : was))
    ids.forEach((id, index) => standing.set(id, after[index]))
    await this.show(ids, umstId, isHidden)
    const stands = await Promise.all(after)
    const settled = ids.filter((id, index) => standing === this.standing && standing.get(id) === after[index])
    for (const id of settled) standing.delete(id)
    await this.show(
      settled.filter(id => stands[ids.indexOf(id)] !== isHidden),
      umstId,
      !isHidden,
    )
    return told
  }

  private async load(umstId: string): Promise<HiddenListing[]> {
    // An earlier list would take back what was pressed.
    await Promise.all(this.standing.values())
    const pressedBefore = this.pressed.length
    const {isSuccess, data} = await this.api.fetchHiddenListings({umstId, zvutid: installationId()})
    if (!isSuccess) throw new Error('The service doesn’t tell what is hidden')
    const hidden = (data?.listings ?? []).map(({id, createdOn}) => ({id: Number(id), createdOn}))
    return this.dao.takeOver(umstId, hidden, new Set(this.pressed.slice(pressedBefore)))
  }

  private async show(ids: readonly number[], umstId: string, isHidden: boolean) {
    this.pressed.push(...ids)
    for (const id of ids) {
      if (isHidden) await this.dao.hideListingAction(id, umstId, {reasons: [], freetext: ''}, 'listing-details')
      else await this.dao.restoreListingAction(id, umstId)
    }
  }

  private async tell(ids: readonly number[], umstId: string, isHidden: boolean): Promise<boolean> {
    const user = {umstId}
    try {
      if (isHidden) return (await this.api.hideListing({user, listings: ids.map(id => ({id}))})).isSuccess
      return (await this.api.restoreListing({user, listings: [...ids]})).isSuccess ?? true
    } catch (error) {
      if (outcomeOf(error) !== 'unknown' || !(await this.hasArrived(ids, umstId, isHidden))) throw error
      return true
    }
  }

  /** Where the answer got lost, the service says what became of the listings. */
  private async hasArrived(ids: readonly number[], umstId: string, isHidden: boolean): Promise<boolean> {
    const answers = ids.map(async id => {
      const {isSuccess, data} = await this.api.isListingHidden({listingId: String(id), umstId, zvutid: installationId()})
      return isSuccess && Boolean(data?.listings?.some(hidden => Number(hidden.id) === id)) === isHidden
    })
    return (await Promise.all(answers)).every(Boolean)
  }
}
