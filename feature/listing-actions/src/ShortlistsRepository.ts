import {inject, injectable} from '@/core/container/injectable'
import {catchError, from, map, type Observable, of, switchMap} from 'rxjs'
import {ShortlistApi} from '@/core/api/marketplace-bff/ShortlistApi'
import {ShortlistDao} from '@/core/storage/app/daos/ShortlistDao'
import type {ShortlistEntity} from '@/core/storage/app/tables/ShortlistEntity'
import type {Draft} from '@/core/storage/records/StoredRecord'

type Mark = Pick<ShortlistEntity, 'shortlistId' | 'listingId'>

/** The server doesn't know of such a mark, or is not to hear of its end. */
const isLocal = ({shortlistId, listingId}: Mark) => shortlistId === listingId

/** Keeps the marks on the device and the user's shortlist on the server in step. */
@injectable()
export class ShortlistsRepository {
  constructor(
    @inject(ShortlistDao) private readonly dao: ShortlistDao,
    @inject(ShortlistApi) private readonly api: ShortlistApi,
  ) {}

  /** Empties the table; the server keeps everything. */
  async deleteAllBeforeSync(): Promise<void> {
    await this.dao.forget()
  }

  /** Takes over what the server has; further marks stay. */
  async sync(): Promise<void> {
    const {data} = await this.api.lists()
    await this.store(data.shortlists.map(({id, listingId}) => ({shortlistId: String(id), listingId: String(listingId)})))
  }

  /** Tells the server of a mark. */
  async saveListing(recordId: string, listingId: string): Promise<void> {
    const [shortlistId] = (await this.api.save(listingId)).data.ids
    if (shortlistId !== undefined) await this.dao.update(recordId, draft => draft.assign({shortlistId: String(shortlistId)}))
  }

  async deleteListing(listingId: string): Promise<void> {
    await this.api.delete(listingId)
  }

  /** Removes marks that the server has removed already. */
  async forget(shortlistIds: readonly string[]): Promise<void> {
    await this.dao.forget(shortlistIds)
  }

  /** Takes every change of the marks to the server. Emits when a batch is through, whether or not the server took it. */
  observeChanges(): Observable<string> {
    return this.dao.observeChanges().pipe(
      switchMap(changes => {
        const calls = changes.map(async ({type, record}) => {
          if (type === 'destroyed' && !isLocal(record)) await this.deleteListing(record.listingId)
          if (type === 'created' && isLocal(record)) await this.saveListing(record.id, record.listingId)
        })
        return from(Promise.allSettled(calls))
      }),
      map(() => 'success'),
      catchError((error: unknown) => of(String(error))),
    )
  }

  private store(marks: readonly Mark[]): Promise<void> {
    return this.dao.upsertsByListingId(...marks.map(mark => (draft: Draft<ShortlistEntity>) => draft.assign(mark)))
  }
}
