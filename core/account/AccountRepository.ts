import {distinctUntilChanged, firstValueFrom, from, type Observable, of, switchMap} from 'rxjs'
import {type UserAnswer, UsersApi} from '@/core/api/mobile-bff/UsersApi'
import {inject, injectable} from '@/core/container/injectable'
import {UserDao} from '@/core/storage/in-memory/daos/UserDao'
import type {UserEntity} from '@/core/storage/in-memory/tables/UserEntity'
import {CurrentUserIdRecord} from '@/core/storage/key-value/CurrentUserIdRecord'

/** The signed-in user as the modular layer knows them. */
@injectable()
export class AccountRepository {
  constructor(
    @inject(UserDao) private readonly userDao: UserDao,
    @inject(UsersApi) private readonly usersApi: UsersApi,
    @inject(CurrentUserIdRecord) private readonly currentUserId: CurrentUserIdRecord,
  ) {}

  /** The user, now and after every change of their record; nobody while nobody is signed in. */
  observeCurrentUser(): Observable<UserEntity | undefined> {
    return this.currentUserId.observe().pipe(
      distinctUntilChanged(),
      switchMap(id => (id ? from(this.makeKnown(id)).pipe(switchMap(() => this.userDao.observeUser(id))) : of(undefined))),
    )
  }

  /** Nobody waits for a user who is known already: what has changed since reaches the row later. */
  private async makeKnown(id: string) {
    const refreshed = this.refresh()
    // It may fail before the database has answered.
    refreshed.catch(() => {})
    if (!(await firstValueFrom(this.userDao.observeUserCount(id)))) await refreshed
  }

  private async refresh() {
    const user = await this.usersApi.me()
    await this.userDao.upsert(user.umstId, draft => draft.assign(fieldsOf(user)))
  }
}

function fieldsOf(user: UserAnswer) {
  const {brand, country, countryCode, email, region, status, umstId, userApiId} = user
  return {
    brand,
    country,
    countryCode,
    email,
    region,
    status,
    umstId,
    userApiId: String(userApiId),
    userId: Number(user.userId),
    firstname: user.firstName || undefined,
    lastname: user.lastName || undefined,
    fullName: user.fullName || undefined,
    mobile: user.mobile || undefined,
    mobileCountry: user.mobileCountry || undefined,
    isAgentActive: status.toLowerCase() === 'active' && user.roles.includes('AGENT'),
  }
}
