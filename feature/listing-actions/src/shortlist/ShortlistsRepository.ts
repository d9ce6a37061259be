import {catchError, from, map, type Observable, of, Subject, switchMap} from 'rxjs'
import {login} from '@/core/account/login'
import {ShortlistApi} from '@/core/api/marketplace-bff/ShortlistApi'
import {NOT_FOUND_STATUS} from '@/core/constants/statuses'
import {inject, injectable} from '@/core/container/injectable'
import {outcomeOf} from '@/core/loading/outcomeOf'
import {HTTPError} from '@/core/network/errors'
import {ShortlistDao} from '@/core/storage/app/daos/ShortlistDao'
import type {ShortlistEntity} from '@/core/storage/app/tables/ShortlistEntity'
import type {Draft} from '@/core/storage/records/StoredRecord'
import type {Change} from '@/core/storage/records/Table'
import {UnsentMarks} from './UnsentMarks'

type Mark = Pick<ShortlistEntity, 'shortlistId' | 'listingId'>

/** The server doesn't know of such a mark. */
const isLocal = ({shortlistId, listingId}: Mark) => shortlistId === listingId

/** Keeps the marks on the device and the user's shortlist on the server in step. */
@injectable('Singleton')
export class ShortlistsRepository {
  /** Listings whose heart the server has refused to turn over. */
  readonly refusals = new Subject<string>()
  private readonly calls = new Map<string, Promise<void>>()
  /** The listings whose heart was pressed in this run. */
  private readonly pressed: string[] = []
  /** What was left to tell of a listing when the older layer turned its heart over. */
  private readonly overtaken = new Map<string, boolean | undefined>()

  constructor(
    @inject(ShortlistDao) private readonly dao: ShortlistDao,
    @inject(ShortlistApi) private readonly api: ShortlistApi,
    @inject(UnsentMarks) private readonly unsent: UnsentMarks,
  ) {}

  /** Empties the table; the server keeps everything. */
  async deleteAllBeforeSync(): Promise<void> {
    await this.dao.forget()
  }

  /** Takes over what the server has, but for what the user has changed since; further marks stay. */
  async sync(): Promise<void> {
    for (const [listingId, isKept] of Object.entries(this.unsent.all())) if (isKept) await this.dao.mark(listingId)
    await this.sendUnsent()
    const pressedBefore = this.pressed.length
    const {data} = await this.api.lists()
    const changed = new Set([...Object.keys(this.unsent.all()), ...this.pressed.slice(pressedBefore)])
    const marks = data.shortlists.map(({id, listingId}) => ({shortlistId: String(id), listingId: String(listingId)}))
    await this.store(marks.filter(({listingId}) => !changed.has(listingId)))
  }

  /** Catches up on what couldn't be sent. */
  async sendUnsent(): Promise<void> {
    // They wait for their user, whose login has ended.
    if (!login.tokens()) return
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

  /**
   * Shows a heart that the older layer has turned over. It tells the server itself: what was left to tell of it is out of date, unless the
   * server hasn't taken the newer word.
   */
  async follow(listingId: string, isKept: boolean, isTakenBack = false): Promise<void> {
    if (!isTakenBack) this.overtaken.set(listingId, this.unsent.all()[listingId])
    const untold = isTakenBack ? this.overtaken.get(listingId) : undefined
    // An earlier word on its way may arrive after the last one.
    if (this.calls.has(listingId)) this.unsent.set(listingId, isKept)
    else if (untold === undefined) this.unsent.drop(listingId)
    else this.unsent.set(listingId, untold)
    // Without an id of its own, and not with the listing's.
    await (isKept ? this.dao.mark(listingId, '') : this.dao.forget({listingId: [listingId]}))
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
      if (isLocal(record) && !this.calls.has(listingId)) this.unsent.drop(listingId)
      else this.unsent.set(listingId, false)
    }
  }

  /** One call after another for each listing, so that the last press is what counts. */
  private send(listingId: string): Promise<void> {
    const call = this.calls.get(listingId) ?? this.tell(listingId).finally(() => this.calls.delete(listingId))
    this.calls.set(listingId, call)
    return call
  }

  private async tell(listingId: string): Promise<void> {
    for (;;) {
      const isKept = this.unsent.all()[listingId]
      if (isKept === undefined) return
      try {
        await (isKept ? this.saveListing(listingId) : this.deleteListing(listingId))
      } catch (error) {
        const status = refusalOf(error)
        // It goes out once there is a connection, or a server that works.
        if (!status) return
        if (isKept || status !== NOT_FOUND_STATUS) await this.takeBack(listingId, isKept)
      }
      if (this.unsent.all()[listingId] === isKept) this.unsent.drop(listingId)
    }
  }

  private async takeBack(listingId: string, isKept: boolean) {
    await this.dao.forget({listingId: [listingId]})
    if (!isKept) await this.dao.mark(listingId, '')
    this.refusals.next(listingId)
  }

  private store(marks: readonly Mark[]): Promise<void> {
    return this.dao.upsertsByListingId(...marks.map(mark => (draft: Draft<ShortlistEntity>) => draft.assign(mark)))
  }
}

/** The status with which the server has said no; nothing when it may say yes another time. */
const refusalOf = (error: unknown) => (error instanceof HTTPError && outcomeOf(error) === 'refused' ? error.response.status : undefined)
