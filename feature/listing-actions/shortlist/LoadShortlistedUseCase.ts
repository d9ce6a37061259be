/*
 * Turns the device's count of marks for a listing into a yes or no, without asking the server.
 */
import {map, type Observable} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import {success, type Success} from '@/core/network/Result'
import {ObservableUseCase} from '@/core/use-case/ObservableUseCase'
import {ShortlistRepository} from './ShortlistRepository'

/** Whether a listing is kept, now and after every change. */
@injectable()
export class LoadShortlistedUseCase extends ObservableUseCase<[string], Success<boolean>> {
  constructor(@inject(ShortlistRepository) private readonly repository: ShortlistRepository) {
    super()
  }

  execute(listingId: string): Observable<Success<boolean>> {
    // A count of 0 gives false, and 1 or more gives true, so a second mark for the same listing
    // changes nothing.
    return this.repository.observeShortlistCount(listingId).pipe(map(count => success(count !== 0)))
  }

  onException() {}
}
