import {inject, injectable} from '@/core/container/injectable'
import {catchError, map, type Observable, of, tap} from 'rxjs'
import {
  backportHideListingCardSyncSubject,
  backportHideListingSyncSubject,
  backportRestoreHideListingSyncSubject,
} from '@/core/change-streams/changeStreams'
import {ListingHideDao} from '@/core/storage/app/daos/ListingHideDao'

/** The listings that users have hidden. */
@injectable()
export class HideListingRepository {
  constructor(@inject(ListingHideDao) private readonly dao: ListingHideDao) {}

  /** Tells the older layer's lists of what was hidden and restored. */
  observeChanges(): Observable<string> {
    return this.dao.observeChanges().pipe(
      tap(changes => {
        if (changes.some(({type}) => type === 'created')) {
          backportHideListingSyncSubject.next()
          backportHideListingCardSyncSubject.next()
        }
        if (changes.some(({type}) => type === 'destroyed')) {
          backportRestoreHideListingSyncSubject.next()
          backportHideListingCardSyncSubject.next()
        }
      }),
      map(() => 'success'),
      catchError((error: unknown) => of(String(error))),
    )
  }
}
