import {EMPTY, map, type Observable} from 'rxjs'
import {BuildProfile, buildProfileId} from '@/core/config/BuildProfile'
import {inject, injectable} from '@/core/container/injectable'
import {success, type Success} from '@/core/network/Result'
import type {RenterProfileEntity} from '@/core/storage/app/tables/RenterProfileEntity'
import {ObservableUseCase} from '@/core/use-case/ObservableUseCase'
import {RenterProfileRepository} from './RenterProfileRepository'

@injectable()
export class LoadRenterProfileUseCase extends ObservableUseCase<[], Success<RenterProfileEntity | undefined>> {
  constructor(
    @inject(RenterProfileRepository) private readonly repository: RenterProfileRepository,
    @inject(buildProfileId) private readonly buildProfile: BuildProfile,
  ) {
    super()
  }

  execute(): Observable<Success<RenterProfileEntity | undefined>> {
    if (this.buildProfile === BuildProfile.Kelmora) return EMPTY
    return this.repository.observeRenterProfile().pipe(map(profile => success(profile)))
  }

  /** The page does without. */
  onException() {}
}
