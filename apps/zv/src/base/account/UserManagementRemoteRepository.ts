import {BaseRemoteRepository} from '@/core/older/network/BaseRemoteRepository'
import {type ErrorRecord, unknownError} from '@/core/older/network/errorRecords'
import {failedResult, Result} from '@/core/older/network/OlderResult'
import type {AuthData, AuthUser} from './AuthUser'

/** The account services. */
export class UserManagementRemoteRepository extends BaseRemoteRepository {
  async refreshToken({token}: {token: string}): Promise<Result<AuthData>> {
    try {
      const {data, status} = await this.networkService.post<AuthData | string>({
        path: '/v1/jwt/refresh-token',
        baseApi: this.urlService.authURL,
        data: {grant_type: 'refresh_token', refresh_token: token},
        options: {ignoreAuth: true, headers: this.createDefaultHeaders()},
      })
      if (typeof data !== 'object' || !data?.accessToken) return failedResult(unknownError)
      return new Result(true, await this.withContactDetails(data), status)
    } catch (error) {
      return failedResult(error as ErrorRecord)
    }
  }

  /** Nothing when the service doesn't tell. */
  async tryFetchUserData(token: string): Promise<AuthUser | undefined> {
    try {
      const options = {authToken: token, headers: this.createClientHeaders()}
      return (await this.networkService.get<AuthUser>({path: '/users/me', baseApi: this.urlService.bffUrl, options})).data
    } catch {
      return undefined
    }
  }

  /** The answer to a refresh leaves out parts of the user. */
  private async withContactDetails(login: AuthData): Promise<AuthData> {
    const details = await this.tryFetchUserData(login.accessToken)
    if (!details || !login.user) return login
    const {fullName, email} = details
    return {...login, user: {...login.user, fullName, email}}
  }
}
