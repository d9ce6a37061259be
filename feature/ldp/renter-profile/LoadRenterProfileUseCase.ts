/*
 * Follows the renter profile from the repository and wraps each value as a success, so its type
 * has no failure for readers to handle. Where the page has no such part, nothing is observed.
 */
import {EMPTY, map, type Observable} from 'rxjs'
import {RenterProfileRepository, type UserProfile} from '@/core/account/RenterProfileRepository'
import {type BuildProfile, buildProfileId} from '@/core/config/BuildProfile'
import {inject, injectable} from '@/core/container/injectable'
import {success, type Success} from '@/core/network/Result'
import {ObservableUseCase} from '@/core/use-case/ObservableUseCase'
import {pageParts} from '../state/pageParts'

@injectable()
export class LoadRenterProfileUseCase extends ObservableUseCase<[], Success<UserProfile | undefined>> {
  constructor(
    @inject(RenterProfileRepository) private readonly repository: RenterProfileRepository,
    @inject(buildProfileId) private readonly buildProfile: BuildProfile,
  ) {
    super()
  }

  execute(): Observable<Success<UserProfile | undefined>> {
    // EMPTY completes without a value, so a market without this part gets no profile at all, which
    // differs from a success that holds undefined.
    if (!pageParts[this.buildProfile].hasRenterProfile) return EMPTY
    return this.repository.observeRenterProfile().pipe(map(profile => success(profile)))
  }

  /** The page does without. */
  onException() {}
}
