import type {Observable} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import {ShortlistDao} from '@/core/storage/in-memory/daos/ShortlistDao'

/** The marks on the device. The server hears of their changes by `ShortlistsRepository`. */
@injectable()
export class ShortlistRepository {
  constructor(@inject(ShortlistDao) private readonly dao: ShortlistDao) {}

  observeShortlistCount(listingId: string): Observable<number> {
    return this.dao.observeCountByListingId(listingId)
  }

  save(listingId: string): Promise<void> {
    return this.dao.mark(listingId)
  }

  remove(listingId: string): Promise<void> {
    return this.dao.deleteByListingIds(listingId)
  }
}
