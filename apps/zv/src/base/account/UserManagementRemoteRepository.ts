import {BaseRemoteRepository} from '@/core/older/network/BaseRemoteRepository'
import type {AuthUser} from './AuthUser'

/** The account services. */
export class UserManagementRemoteRepository extends BaseRemoteRepository {
  /** Nothing when the service doesn't tell. */
  async tryFetchUserData(token: string): Promise<Partial<AuthUser> | undefined> {
    try {
      const options = {authToken: token, headers: this.createClientHeaders()}
      return (await this.networkService.get<Partial<AuthUser>>({path: '/users/me', baseApi: this.urlService.bffUrl, options})).data
    } catch {
      return undefined
    }
  }
}
