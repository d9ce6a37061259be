import {distinctUntilChanged, firstValueFrom, from, map, type Observable, of, switchMap} from 'rxjs'
import {type RenterProfileAnswer, UserProfileApi} from '@/core/api/mobile-bff/UserProfileApi'
import {inject, injectable} from '@/core/container/injectable'
import {RenterProfileDao} from '@/core/storage/in-memory/daos/RenterProfileDao'
import type {RenterProfileEntity} from '@/core/storage/in-memory/tables/RenterProfileEntity'
import {CurrentUserIdRecord} from '@/core/storage/key-value/CurrentUserIdRecord'
import type {Fields} from '@/core/storage/records/StoredRecord'
import {capitalize} from '@/core/text/words'
import {isRenterProfileEmpty, type RenterProfile} from './isRenterProfileEmpty'

/** What the user tells landlords, and whether listers may see it. */
export interface UserProfile {
  renting?: RenterProfile
  shareProfile?: boolean
}

/** The signed-in user's profile for both layers: asked for once a run, and kept as a row. */
@injectable()
export class RenterProfileRepository {
  constructor(
    @inject(UserProfileApi) private readonly api: UserProfileApi,
    @inject(RenterProfileDao) private readonly dao: RenterProfileDao,
    @inject(CurrentUserIdRecord) private readonly currentUserId: CurrentUserIdRecord,
  ) {}

  /** The profile, now and after every change; nothing while nobody is signed in. */
  observeRenterProfile(): Observable<UserProfile | undefined> {
    return this.currentUserId.observe().pipe(
      distinctUntilChanged(),
      switchMap(id =>
        id
          ? from(this.ensureStored(id)).pipe(
              switchMap(() => this.dao.observeRenterProfile(id)),
              map(profileOf),
            )
          : of(undefined),
      ),
    )
  }

  /** The row follows only what the service has accepted. */
  async updateUserProfile(shareProfile: boolean) {
    const id = this.currentUserId.get()
    if (!id) return
    await this.api.updateProfile(shareProfile)
    await this.dao.upsert(id, row => row.assign({shareProfile}))
  }

  /** Asks again: the user changes most of it on a web page. */
  async refresh() {
    const id = this.currentUserId.get()
    if (!id) return
    const answer = await this.api.profile()
    await this.dao.upsert(id, row => row.assign(rowOf(answer)))
  }

  private async ensureStored(id: string) {
    if (!(await firstValueFrom(this.dao.observeRenterProfileCount(id)))) await this.refresh()
  }
}

const answers = [
  'budgetMin',
  'budgetMax',
  'furnishingPreference',
  'hasPets',
  'leaseTerm',
  'messageFromEnquirer',
  'moveInDate',
  'occupation',
  'occupantAdults',
  'occupantChildren',
  'tenantType',
  'typeOfPass',
] as const

const columnOf = <Answer extends (typeof answers)[number]>(answer: Answer) => `renting${capitalize(answer) as Capitalize<Answer>}` as const

const rowOf = ({shareProfile, renting}: RenterProfileAnswer): Fields<RenterProfileEntity> => ({
  ...Object.fromEntries(answers.map(answer => [columnOf(answer), renting?.[answer]])),
  shareProfile,
  isRenterProfileEmpty: isRenterProfileEmpty(renting),
})

/** A row under the names that the services and the rest of the app know its answers by. */
const profileOf = (row: RenterProfileEntity): UserProfile => ({
  renting: Object.fromEntries(answers.map(answer => [answer, row[columnOf(answer)]])),
  shareProfile: row.shareProfile,
})
