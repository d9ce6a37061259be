import {isWebPage} from '@/core/network/errors'
import {BaseRemoteRepository} from '@/core/older/network/BaseRemoteRepository'
import {type ErrorRecord, unknownError} from '@/core/older/network/errorRecords'
import {failedResult, Result} from '@/core/older/network/OlderResult'
import type {Answer} from '@/core/older/network/sendRequest'
import {MAP_COUNTRY_TO_SCOPE} from '@/core/older/network/userAgent'
import type {TokenPair} from '@/core/storage/key-value/AuthRecord'
import {appInfo} from '@/platform/app-info'
import {buildConfig} from '@/platform/build-config'
import type {SocialProvider} from '@/platform/social-sign-in/types'
import type {AuthData, AuthUser, UserStatus} from './AuthUser'
import type {Consent} from './Consent'

export interface EmailCheck {
  exists: boolean
  /** The account signs in with a one-time code; only who is told no has a password to type. */
  showOTPFlow?: boolean
  userStatus?: UserStatus
}

/** The service writes the id in its own way. */
export type UserDetails = Partial<AuthUser> & {umstId?: string}

interface CodeAnswer {
  status: 'SUCCESS' | 'FAILURE' | 'EXPIRED'
}

const scope = MAP_COUNTRY_TO_SCOPE[buildConfig.COUNTRY]
const withoutLogin = {ignoreAuth: true}
/** Milliseconds. Nobody waits for it. */
const USER_CITY_TIMEOUT = 2000

/** The account services. */
export class UserManagementRemoteRepository extends BaseRemoteRepository {
  /** Nothing when the service doesn't tell. */
  async tryFetchUserData(token: string): Promise<UserDetails | undefined> {
    const options = {authToken: token, headers: this.createClientHeaders()}
    const answer = await recordOf(this.networkService.get<UserDetails>({path: '/users/me', baseApi: this.urlService.bffUrl, options}))
    return answer.isSuccessful ? answer.data : undefined
  }

  async checkUserByEmail(email: string): Promise<Result<EmailCheck>> {
    const data = {email, country: scope, brand: 'zv', role: 'USER'}
    const answer = await recordOf(
      this.networkService.get<EmailCheck>({path: '/users/exists/checkByEmail', baseApi: this.urlService.bffUrl, data}),
    )
    // Some markets say "not found" of a new address.
    const isNew = !answer.isSuccessful && answer.status === 404 && typeof answer.data.message?.exists === 'boolean'
    return isNew ? new Result(true, answer.data.message as EmailCheck, 200) : answer
  }

  /** To an e-mail address or a mobile number. */
  generateOTP(recipient: string): Promise<Result<CodeAnswer & {otp_id: string}>> {
    const data = {recipient, id: this.getDeviceId()}
    return recordOf(this.networkService.post({path: '/otp/generate', baseApi: this.urlService.authURL, data, options: withoutLogin}))
  }

  verifyOTP(otp: string, otpId: string): Promise<Result<CodeAnswer>> {
    const data = {otp, otp_id: otpId}
    return recordOf(this.networkService.post({path: '/otp/verify', baseApi: this.urlService.authURL, data, options: withoutLogin}))
  }

  loginOTP({email, otp, otpId}: {email: string; otp: string; otpId: string}) {
    return this.login({grant_type: 'otp_login', otp_token: otp, otp_id: otpId, username: email})
  }

  loginPassword(email: string, password: string) {
    return this.login({grant_type: 'password', username: email, password})
  }

  /** With what a provider gave somebody to prove who they are. */
  loginSocial(provider: SocialProvider, token: string) {
    return this.login({grant_type: 'social_login', access_token: token, provider})
  }

  /** Apple's own refresh token. It is needed again when the account is deleted. */
  exchangeVendorToken(code: string): Promise<Result<{refreshToken: string}>> {
    const data = {code, vendorClientId: appInfo.bundleId}
    const options = {headers: this.createClientHeaders()}
    return recordOf(this.networkService.post({path: '/v1/vendor-token', baseApi: this.urlService.authURL, data, options}))
  }

  /** Asks for a message that leads to a new password. */
  resetPassword(email: string) {
    const {region, locale} = this.regionData
    const data = {email, region: region.toUpperCase(), locale}
    const options = {headers: this.createDefaultHeaders()}
    return resultOf(this.networkService.post({path: '/v1/users/resetpassword', baseApi: this.urlService.zvsfURL, data, options}))
  }

  async updatePassword({email, password, accessToken}: {email: string; password: string; accessToken?: string}) {
    const options = {authToken: accessToken}
    const data = {email, password}
    const answer = await resultOf(
      this.networkService.post({path: '/v1/consumer/updatePassword', baseApi: this.urlService.bffUrl, data, options}),
    )
    // What it says in words is why not.
    return answer.isSuccessful && answer.data && typeof answer.data === 'string' ? failedResult(unknownError) : answer
  }

  /** What a new user agrees to. */
  createCommunicationPreference({email, consents, accessToken}: {email: string; consents: readonly Consent[]; accessToken: string}) {
    const data = {
      emailId: email,
      privacyConsent: consents.includes('PrivacyPolicy'),
      subscriptionConsent: consents.includes('News'),
    }
    const options = {authToken: accessToken}
    return resultOf(this.networkService.post({path: '/v1/communication-preference', baseApi: this.urlService.bffUrl, data, options}))
  }

  /** What a user tells of themselves. Parts that stay as they are may be left out. */
  patchUserInformation({profile = {}, contact = {}, accessToken}: {profile?: object; contact?: object; accessToken?: string}) {
    const options = {authToken: accessToken}
    return resultOf(this.networkService.patch({path: '/users', baseApi: this.urlService.bffUrl, data: {profile, contact}, options}))
  }

  /** Where the device goes online. */
  async fetchUserCity(): Promise<Result<{city: string}>> {
    const answer = await recordOf(
      this.networkService.get<{city?: string; country?: string}>({
        path: '/geoip',
        baseApi: this.urlService.ipGeolocationUrl,
        options: {ignoreAuth: true, timeout: USER_CITY_TIMEOUT},
      }),
    )
    if (!answer.isSuccessful) return answer
    const city = answer.data.city || answer.data.country
    return city ? new Result(true, {city}, answer.status) : failedResult(unknownError)
  }

  deleteAccount({accessToken, refreshToken, userId, vendorRefreshToken}: TokenPair & {userId: number; vendorRefreshToken?: string}) {
    const vendor = vendorRefreshToken && {'vendor-refresh-token': vendorRefreshToken, 'vendor-client-id': appInfo.bundleId}
    const options = {headers: {...this.createClientHeaders(), accessToken, 'refresh-token': refreshToken, ...vendor}}
    return resultOf(this.networkService.delete({path: '/v1/user/deleteAccount', baseApi: this.urlService.authURL, data: {userId}, options}))
  }

  private async login(fields: Record<string, string>): Promise<Result<AuthData>> {
    const options = {...withoutLogin, headers: this.createDefaultHeaders()}
    const answer = await recordOf(
      this.networkService.post<AuthData>({path: '/v1/jwt/login', baseApi: this.urlService.authURL, data: {...fields, scope}, options}),
    )
    const isLogin = !answer.isSuccessful || (answer.data.accessToken && answer.data.refreshToken)
    return isLogin ? answer : failedResult(unknownError)
  }
}

/** What was answered, if it can be read. Nothing is thrown. */
async function recordOf<T>(request: Promise<Answer<T>>): Promise<Result<T>> {
  const answer = await resultOf(request)
  return answer.isSuccessful && (!answer.data || typeof answer.data !== 'object') ? failedResult(unknownError) : answer
}

async function resultOf<T>(request: Promise<Answer<T>>): Promise<Result<T>> {
  try {
    const {data, status} = await request
    return isWebPage(data) ? failedResult(unknownError) : new Result(true, data, status)
  } catch (error) {
    return failedResult(error as ErrorRecord)
  }
}
