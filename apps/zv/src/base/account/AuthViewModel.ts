import {makeAutoObservable, observableRef, reaction} from 'mobx'
import type {TokenPair} from '@/core/storage/key-value/AuthRecord'
import {clearMigratedData, migrateAuthToken, migrateUserId} from '@/core/change-streams/changeStreams'
import type {AppState} from '@/core/older/AppState'
import type {ErrorRecord} from '@/core/older/network/errorRecords'
import {persist} from '@/core/older/persist'
import {setUser} from '@/core/report/captureException'
import {removeLocaleHtmlTag} from '@/core/text/words'
import {type AuthData, AuthUserRole, AuthUserStatus, type UserProfile} from './AuthUser'
import type {UserManagementRemoteRepository} from './UserManagementRemoteRepository'

interface Dependencies {
  appState: Pick<AppState, 'country' | 'language'>
  userManagementRepository: Pick<UserManagementRemoteRepository, 'refreshToken'>
  clearAllStores: () => Promise<void>
}

/** Only the service's own refusal ends a login; a bad connection, a failing service or the page of bot protection say nothing about it. */
function refuses({status, message}: ErrorRecord) {
  return [400, 401, 403].includes(status ?? 0) && !/^\s*</.test(String(message))
}

/** Who is signed in. The modular layer hears of every change. */
export class AuthViewModel {
  data: AuthData | null = null
  appleRefreshToken: string | undefined
  /** Nothing until somebody has asked the service. */
  userProfile: UserProfile | null = null
  private readonly dependencies: Dependencies
  private readonly persisted = persist<AuthViewModel>(this, 'auth', ['data', 'appleRefreshToken'])

  constructor(dependencies: Dependencies) {
    this.dependencies = dependencies
    makeAutoObservable<this, 'dependencies' | 'persisted'>(
      this,
      {data: observableRef, dependencies: false, persisted: false, hydrateStore: false},
      {autoBind: true},
    )
    reaction(
      () => this.isLoggedIn,
      isLoggedIn => {
        if (isLoggedIn) setUser(this.user && {id: String(this.user.id)})
      },
    )
  }

  hydrateStore() {
    return this.persisted.hydrateStore()
  }

  get isLoggedIn() {
    return Boolean(this.data?.refreshToken)
  }
  get accessToken() {
    return this.data?.accessToken
  }
  get user() {
    return this.data?.user
  }
  get umstIds() {
    return this.user?.umstid
  }
  get userId() {
    return this.user?.userId
  }
  get userApiId() {
    return this.user?.userApiId
  }
  get name() {
    return this.inAppLanguage(this.user?.fullName)
  }
  get firstName() {
    return this.inAppLanguage(this.user?.firstName)
  }
  get lastName() {
    return this.inAppLanguage(this.user?.lastName)
  }
  get enquiry() {
    return this.user?.enquiry ?? 0
  }
  get country() {
    return this.dependencies.appState.country
  }
  get language() {
    return this.dependencies.appState.language
  }
  get isAgentUser() {
    return this.user?.roles.includes(AuthUserRole.Agent) ?? false
  }
  get isActiveUser() {
    return this.user?.status !== AuthUserStatus.Inactive
  }

  setAuthData(data: AuthData | null) {
    this.data = data
    if (!data) return
    migrateAuthToken(data.accessToken, data.refreshToken)
    if (data.user) migrateUserId(data.user.umstid)
  }

  /** Takes over a pair that the modular layer has renewed. */
  takeOver({accessToken, refreshToken}: TokenPair) {
    if (this.data) this.data = {...this.data, accessToken, refreshToken}
  }

  /** Gives the new access token, or an empty one. */
  async refreshToken({token}: {token: string}): Promise<string> {
    const result = await this.dependencies.userManagementRepository.refreshToken({token})
    // Meanwhile the user may have signed out, or somebody else in.
    if (this.data?.refreshToken !== token) return ''
    if (result.isSuccessful) {
      this.setAuthData(result.data)
      return result.data.accessToken
    }
    if (refuses(result.data)) await this.logout()
    return ''
  }

  setAppleToken(token: string | undefined) {
    this.appleRefreshToken = token
  }

  async logout() {
    await this.dependencies.clearAllStores()
  }

  clear() {
    this.data = null
    this.appleRefreshToken = undefined
    this.userProfile = null
    setUser(null)
    clearMigratedData()
  }

  private inAppLanguage(text?: string) {
    return removeLocaleHtmlTag(text, this.language) ?? ''
  }
}
