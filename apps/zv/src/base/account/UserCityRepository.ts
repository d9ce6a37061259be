import {makeAutoObservable, runInAction} from 'mobx'
import {type FailedResult, Result} from '@/core/older/network/OlderResult'
import {persist} from '@/core/older/persist'
import type {UserManagementRemoteRepository} from './UserManagementRemoteRepository'

/** Knows from which city the user goes online. That needs no permission, and tells no more than the city. */
export class UserCityRepository {
  userCity: string | null = null
  readonly hydrateStore: () => Promise<void>

  constructor(private readonly remote: Pick<UserManagementRemoteRepository, 'fetchUserCity'>) {
    makeAutoObservable<this, 'remote'>(this, {remote: false, hydrateStore: false})
    this.hydrateStore = persist(this, 'user-management-data', ['userCity']).hydrateStore
  }

  /** Without an answer the city of the last time. */
  async fetchUserCity(): Promise<Result<{city: string; isFallback?: boolean; remoteResponse?: FailedResult}>> {
    const answer = await this.remote.fetchUserCity()
    if (answer.isSuccessful) runInAction(() => (this.userCity = answer.data.city))
    else if (this.userCity) return new Result(true, {city: this.userCity, isFallback: true, remoteResponse: answer}, 200)
    return answer
  }
}
