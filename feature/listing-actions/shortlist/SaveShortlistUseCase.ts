/*
 * Changes the mark on the device only. `ShortlistsRepository` observes the same table and takes
 * the change to the server, so success here doesn't mean that the server knows.
 */
import {from, map, type Observable} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import {success, type Success} from '@/core/network/Result'
import {ObservableUseCase} from '@/core/use-case/ObservableUseCase'
import {ShortlistRepository} from './ShortlistRepository'

/** Turns a heart over. `saved` is what it shows now. */
@injectable()
export class SaveShortlistUseCase extends ObservableUseCase<[{listingId: string; saved: boolean}], Success<undefined>> {
  constructor(@inject(ShortlistRepository) private readonly repository: ShortlistRepository) {
    super()
  }

  execute({listingId, saved}: {listingId: string; saved: boolean}): Observable<Success<undefined>> {
    // `saved` is the state before the press, so true removes the mark.
    return from(saved ? this.repository.remove(listingId) : this.repository.save(listingId)).pipe(map(() => success()))
  }

  onException() {}
}
