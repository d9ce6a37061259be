import {map, type Observable} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import type {Builder} from '../../records/StoredRecord'
import type {Change} from '../../records/Table'
import {NonPersistentDatabase} from '../NonPersistentDatabase'
import {ShortlistEntity} from '../tables/ShortlistEntity'

type Marks = Partial<Record<'shortlistId' | 'listingId', readonly string[]>>

@injectable('Singleton')
export class ShortlistDao {
  constructor(@inject(NonPersistentDatabase) private readonly database: NonPersistentDatabase) {}

  private get shortlists() {
    return this.database.table(ShortlistEntity)
  }

  list(): Promise<ShortlistEntity[]> {
    return this.shortlists.fetch()
  }

  listByIds(...shortlistIds: string[]): Promise<ShortlistEntity[]> {
    return this.shortlists.fetch({shortlistId: shortlistIds})
  }

  observeCountByListingId(listingId: string): Observable<number> {
    return this.shortlists.observeCount({listingId})
  }

  /** The listings with a mark: now, and whenever one joins or leaves them. */
  observeListingIds(): Observable<ReadonlySet<number>> {
    return this.shortlists.observe().pipe(map(marks => new Set(marks.map(({listingId}) => Number(listingId)))))
  }

  observeChanges(): Observable<readonly Change<ShortlistEntity>[]> {
    return this.shortlists.changes
  }

  /** Marks a listing, once. Without the id of an entry the server is still to hear of it. */
  mark(listingId: string, shortlistId = listingId): Promise<void> {
    return this.shortlists.write(async batch => {
      if ((await this.shortlists.fetch({listingId})).length) return
      await batch([this.shortlists.prepareCreate(draft => draft.assign({listingId, shortlistId}))])
    })
  }

  /** Gives a mark the id of its entry on the server, if it is still there. */
  nameMark(listingId: string, shortlistId: string): Promise<void> {
    return this.shortlists.write(async batch => {
      const found = await this.shortlists.fetch({listingId})
      await batch(found.map(record => this.shortlists.prepareUpdate(record, draft => draft.assign({shortlistId}))))
    })
  }

  inserts(...builders: Builder<ShortlistEntity>[]): Promise<void> {
    return this.shortlists.write(batch => batch(builders.map(builder => this.shortlists.prepareCreate(builder))))
  }

  /** Each builder names a listing. It runs on every row of that listing or, when there is none, on a new one. */
  upsertsByListingId(...builders: Builder<ShortlistEntity>[]): Promise<void> {
    return this.shortlists.write(async batch => {
      const changes = builders.map(async builder => {
        const candidate = this.shortlists.prepareCreate(builder)
        const found = await this.shortlists.fetch({listingId: candidate.record.listingId})
        return found.length > 0 ? found.map(record => this.shortlists.prepareUpdate(record, builder)) : [candidate]
      })
      await batch((await Promise.all(changes)).flat())
    })
  }

  /** Fails when there is no such record. */
  update(id: string, builder: Builder<ShortlistEntity>): Promise<ShortlistEntity> {
    return this.shortlists.write(async batch => {
      const record = await this.shortlists.find(id)
      await batch([this.shortlists.prepareUpdate(record, builder)])
      return record
    })
  }

  deleteAll(): Promise<void> {
    return this.deleteWhere({})
  }

  delete(...shortlistIds: string[]): Promise<void> {
    return this.deleteWhere({shortlistId: shortlistIds})
  }

  deleteByListingIds(...listingIds: string[]): Promise<void> {
    return this.deleteWhere({listingId: listingIds})
  }

  /** Deletes marks, all when none are named, without telling the server: one that it doesn't know carries the listing's id. */
  forget(where: Marks = {}): Promise<void> {
    return this.shortlists.write(async batch => {
      const found = await this.shortlists.fetch(where)
      const unknown = found.map(record => this.shortlists.prepareUpdate(record, draft => draft.assign({shortlistId: record.listingId})))
      await batch([...unknown, ...found.map(record => this.shortlists.prepareDelete(record))])
    })
  }

  private deleteWhere(where: Marks): Promise<void> {
    return this.shortlists.write(async batch => {
      const found = await this.shortlists.fetch(where)
      await batch(found.map(record => this.shortlists.prepareDelete(record)))
    })
  }
}
