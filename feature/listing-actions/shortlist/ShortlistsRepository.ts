import {catchError, from, map, type Observable, of, Subject, switchMap} from 'rxjs'
import {login} from '@/core/account/login'
import {ShortlistApi} from '@/core/api/marketplace-bff/ShortlistApi'
import {MOST_LISTED} from '@/core/api/marketplace-bff/shortlistLimit'
import {inject, injectable} from '@/core/container/injectable'
import {outcomeOf} from '@/core/loading/outcomeOf'
import {HTTPError, SignedOutError} from '@/core/network/errors'
import {INACTIVE_LISTING_STATUS, NOT_FOUND_STATUS} from '@/core/network/statuses'
import {ShortlistDao} from '@/core/storage/in-memory/daos/ShortlistDao'
import type {ShortlistEntity} from '@/core/storage/in-memory/tables/ShortlistEntity'
import type {Draft} from '@/core/storage/records/StoredRecord'
import type {Change} from '@/core/storage/records/Table'
import {UnsentMarks} from './UnsentMarks'

type Mark = Pick<ShortlistEntity, 'shortlistId' | 'listingId'>

/** Somebody was faster elsewhere, or the home has left the market: no reason to keep it. */
const GONE_STATUSES: readonly number[] = [NOT_FOUND_STATUS, INACTIVE_LISTING_STATUS]

/** The server doesn't know of such a mark. */
const isLocal = ({shortlistId, listingId}: Mark) => shortlistId === listingId

/** Keeps the marks on the device and the user's shortlist on the server in step, whichever heart is pressed. */
@injectable('Singleton')
export class ShortlistsRepository {
  /** Listings whose heart the server has refused to turn over. */
  readonly refusals = new Subject<string>()
  /** Each ends with what went wrong, if anything has. */
  private readonly calls = new Map<string, Promise<unknown>>()
  /** The listings whose heart was pressed in this run. */
  private readonly pressed: string[] = []
  /** Listings that the server has taken off for the user. A list from before still has them. */
  private readonly takenOff = new Set<string>()

  constructor(
    @inject(ShortlistDao) private readonly dao: ShortlistDao,
    @inject(ShortlistApi) private readonly api: ShortlistApi,
    @inject(UnsentMarks) private readonly unsent: UnsentMarks,
  ) {}

  /** Empties the table; the server keeps everything. */
  async deleteAllBeforeSync(): Promise<void> {
    this.takenOff.clear()
    await this.dao.forget()
  }

  /** Tells the server what it doesn't know, and takes over what it has. */
  async sync(seen?: readonly Mark[]): Promise<void> {
    for (const [listingId, isKept] of Object.entries(this.unsent.all())) if (isKept) await this.dao.mark(listingId)
    await this.sendUnsent()
    await this.takeOver(seen)
  }

  /**
   * Takes over what the server has, but for what the user has changed since; further marks stay. It doesn't tell of all that is on a long
   * shortlist: the others come from where somebody has `seen` them.
   */
  async takeOver(seen: readonly Mark[] = []): Promise<void> {
    const pressedBefore = this.pressed.length
    const further = seen.filter(({listingId}) => !this.takenOff.has(listingId))
    const marks = new Map([...further, ...(await this.marks())].map(mark => [mark.listingId, mark]))
    const changed = new Set([...Object.keys(this.unsent.all()), ...this.pressed.slice(pressedBefore)])
    await this.store([...marks.values()].filter(({listingId}) => !changed.has(listingId)))
  }

  /** Catches up on what couldn't be sent. */
  async sendUnsent(): Promise<void> {
    await Promise.all(Object.keys(this.unsent.all()).map(listingId => this.send(listingId)))
  }

  /** Tells the server of a mark. */
  async saveListing(listingId: string): Promise<void> {
    const [shortlistId] = (await this.api.save(listingId)).data.ids
    if (shortlistId !== undefined) await this.dao.nameMark(listingId, String(shortlistId))
  }

  async deleteListing(listingId: string): Promise<void> {
    await this.api.delete(listingId)
  }

  /** Removes marks that the server has removed already. */
  async forget(shortlistIds: readonly string[]): Promise<void> {
    await this.dao.forget({shortlistId: shortlistIds})
  }

  /** Turns a heart over at once, and back when the server can't be told of it now. Resolves with what went wrong. */
  async turn(listingId: string, isKept: boolean): Promise<unknown> {
    const untold = this.unsent.all()[listingId]
    await (isKept ? this.dao.mark(listingId) : this.dao.deleteByListingIds(listingId))
    const failure = await this.send(listingId)
    // Whose login has ended meanwhile may come back to have it told.
    const isUntold = () => login.tokens() && this.unsent.all()[listingId] === isKept
    if (!failure || !isUntold()) return failure
    const hasArrived = outcomeOf(failure) === 'unknown' && (await this.hasArrived(listingId, isKept))
    if (!isUntold()) return failure
    this.unsent.set(listingId, hasArrived ? undefined : untold)
    if (hasArrived) return undefined
    await this.turnBack(listingId, isKept)
    return failure
  }

  /** Takes every change of the marks to the server. Emits when a batch is through, whether or not the server took it. */
  observeChanges(): Observable<string> {
    return this.dao.observeChanges().pipe(
      switchMap(changes => {
        this.note(changes)
        return from(this.sendUnsent())
      }),
      map(() => 'success'),
      catchError((error: unknown) => of(String(error))),
    )
  }

  private note(changes: readonly Change<ShortlistEntity>[]) {
    const forgotten = new Set(changes.flatMap(({type, record}) => (type === 'updated' ? record : [])))
    for (const {type, record} of changes) {
      const {listingId} = record
      this.pressed.push(listingId)
      if (type === 'created' && isLocal(record)) this.unsent.set(listingId, true)
      if (type !== 'destroyed' || forgotten.has(record)) continue
      // The server never hears of a mark that came and went without a connection.
      if (isLocal(record) && !this.calls.has(listingId)) this.unsent.set(listingId, undefined)
      else this.unsent.set(listingId, false)
    }
  }

  /** One call after another for each listing, so that the last press is what counts. */
  private send(listingId: string): Promise<unknown> {
    const call = this.calls.get(listingId) ?? this.tell(listingId).finally(() => this.calls.delete(listingId))
    this.calls.set(listingId, call)
    return call
  }

  private async tell(listingId: string): Promise<unknown> {
    let failure: unknown
    for (;;) {
      const isKept = this.unsent.all()[listingId]
      // Without a login they wait for their user.
      if (isKept === undefined || !login.tokens()) return failure
      failure = await this.failureOf(listingId, isKept)
      // What is left to tell is the next user's.
      if (failure instanceof SignedOutError) continue
      const outcome = failure === undefined ? 'taken' : outcomeOf(failure)
      if (outcome === 'taken' && isKept) this.takenOff.delete(listingId)
      else if (outcome === 'taken') this.takenOff.add(listingId)
      if (outcome === 'refused') {
        await this.turnBack(listingId, isKept)
        this.refusals.next(listingId)
      }
      const isLast = this.unsent.all()[listingId] === isKept
      // It goes out once there is a connection, or a server that works.
      if (isLast && (outcome === 'untaken' || outcome === 'unknown')) return failure
      // The server has never heard of what was turned back meanwhile.
      if (isLast || outcome === 'untaken') this.unsent.set(listingId, undefined)
      if (!isLast) failure = undefined
    }
  }

  private async failureOf(listingId: string, isKept: boolean): Promise<unknown> {
    try {
      await (isKept ? this.saveListing(listingId) : this.deleteListing(listingId))
    } catch (error) {
      const isGone = error instanceof HTTPError && GONE_STATUSES.includes(error.response.status)
      if (isKept || !isGone) return error
    }
    return undefined
  }

  /** Where an answer got lost, the server knows what became of the heart. */
  private async hasArrived(listingId: string, isKept: boolean): Promise<boolean> {
    const marks = await this.marks().catch(() => undefined)
    const mark = marks?.find(known => known.listingId === listingId)
    if (mark) await this.dao.nameMark(listingId, mark.shortlistId)
    if (mark || !marks) return isKept && Boolean(mark)
    // It may stand below those that a long shortlist tells of.
    return !isKept && marks.length < MOST_LISTED
  }

  private async turnBack(listingId: string, isKept: boolean) {
    await this.dao.forget({listingId: [listingId]})
    if (!isKept) await this.dao.mark(listingId, '')
  }

  private async marks(): Promise<Mark[]> {
    const {data} = await this.api.lists()
    return data.shortlists.map(({id, listingId}) => ({shortlistId: String(id), listingId: String(listingId)}))
  }

  private store(marks: readonly Mark[]): Promise<void> {
    return this.dao.upsertsByListingId(...marks.map(mark => (draft: Draft<ShortlistEntity>) => draft.assign(mark)))
  }
}
