import {makeAutoObservable, observableRef, reaction, runInAction} from 'mobx'
import {firstValueFrom} from 'rxjs'
import {login} from '@/core/account/login'
import type {UserProfile} from '@/core/account/RenterProfileRepository'
import {askAgain} from '@/core/network/askAgain'
import type {AppState} from '@/core/older/AppState'
import {abortedError, notLoggedInError} from '@/core/older/network/errorRecords'
import {failedResult, Result} from '@/core/older/network/OlderResult'
import {persist} from '@/core/older/persist'
import {setUser} from '@/core/report/captureException'
import type {TokenPair} from '@/core/storage/key-value/AuthRecord'
import {removeLocaleHtmlTag} from '@/core/text/words'
import {type AuthData, type AuthUser, AuthUserRole, AuthUserStatus} from './AuthUser'
import type {UserManagementRemoteRepository} from './UserManagementRemoteRepository'

interface Dependencies {
  appState: Pick<AppState, 'country' | 'language'>
  userManagementRepository: Pick<UserManagementRemoteRepository, 'tryFetchUserData' | 'checkUserByEmail' | 'deleteAccount'>
  /** The reading that the modular layer shares. */
  readUserProfile: () => Promise<UserProfile | undefined>
}

const DETAILS = ['firstName', 'lastName', 'fullName', 'email', 'mobile', 'mobileCountry'] as const

function processUserRoles(roles: AuthUserRole[] | undefined, {roles: found, status}: Partial<AuthUser>) {
  if (!found) return roles
  const isAgent = found.includes(AuthUserRole.Agent) && status === AuthUserStatus.Active
  return [...new Set([...(roles ?? []), ...found])].filter(role => isAgent || role !== AuthUserRole.Agent)
}

/** Earlier versions kept the tokens beside the user. */
const steps = [({data, appleRefreshToken}: {data?: AuthData; appleRefreshToken?: string}) => ({user: data?.user, appleRefreshToken})]

/** Who is signed in, as the older layer's screens see it. The tokens are those of the shared login. */
export class AuthViewModel {
  // Without a value a field would not be observed.
  tokens = login.tokens()
  user?: AuthUser = undefined
  appleRefreshToken?: string = undefined
  /** Nothing until somebody has asked the service. */
  userProfile: UserProfile | null = null
  private isAskingForDetails = false
  private readonly dependencies: Dependencies
  private readonly persisted = persist<AuthViewModel>(this, 'auth', ['user', 'appleRefreshToken'], steps)

  constructor(dependencies: Dependencies) {
    this.dependencies = dependencies
    makeAutoObservable<this, 'dependencies' | 'persisted' | 'isAskingForDetails'>(
      this,
      {tokens: observableRef, user: observableRef, dependencies: false, persisted: false, isAskingForDetails: false, hydrateStore: false},
      {autoBind: true},
    )
    reaction(
      () => (this.isLoggedIn ? this.user?.id : undefined),
      id => setUser(id === undefined ? null : {id: String(id)}),
    )
    login.observe().subscribe(this.follow)
  }

  hydrateStore() {
    const hydrated = this.persisted.hydrateStore()
    // A damaged store may have lost the login and kept whose it was.
    if (!this.isLoggedIn) runInAction(() => (this.user = undefined))
    return hydrated
  }

  get data(): AuthData | null {
    return this.tokens ? {...this.tokens, user: this.user} : null
  }
  get isLoggedIn() {
    return this.tokens !== undefined
  }
  get accessToken() {
    return this.tokens?.accessToken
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
    return this.nameIn(this.user?.fullName)
  }
  get firstName() {
    return this.nameIn(this.user?.firstName)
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
    return this.user?.roles?.includes(AuthUserRole.Agent) ?? false
  }
  get isActiveUser() {
    return this.user?.status !== AuthUserStatus.Inactive
  }

  /** To be called with the answer to a login. */
  setAuthData({accessToken, refreshToken, user}: AuthData) {
    login.keep({accessToken, refreshToken}, user?.umstid)
    this.user = user
  }

  setAppleToken(token: string | undefined) {
    this.appleRefreshToken = token
  }

  logout() {
    return login.end()
  }

  /** Only at the services: who has succeeded signs out next. It fails for whoever has left meanwhile: the next user has asked for nothing. */
  async deleteAccount(): Promise<Result<unknown>> {
    const owner = login.owner()
    const hasLeft = () => login.owner() !== owner
    const {accessToken, user} = this
    const answer = await this.askToDelete()
    // The answer of this try or an earlier one may have got lost.
    const isGone = !answer.isSuccessful && !hasLeft() && (await this.isGone(user?.email))
    // The tokens travel in headers of their own, which no request renews by itself.
    const isOutdated = !isGone && answer.status === 401 && accessToken && !hasLeft() && (await login.renewed(accessToken))
    if (hasLeft()) return failedResult(abortedError)
    if (isGone) return new Result(true, undefined, 200)
    return isOutdated ? this.askToDelete() : answer
  }

  private async isGone(email?: string) {
    const answer = email && (await this.dependencies.userManagementRepository.checkUserByEmail(email))
    return answer && answer.isSuccessful && (answer.data.exists === false || answer.data.userStatus === 'Deleted')
  }

  private async askToDelete(): Promise<Result<unknown>> {
    const {tokens, userApiId, appleRefreshToken} = this
    if (!tokens || !userApiId) return failedResult(notLoggedInError)
    return this.dependencies.userManagementRepository.deleteAccount({...tokens, userId: userApiId, vendorRefreshToken: appleRefreshToken})
  }

  private follow(tokens: TokenPair | undefined) {
    const isRenewed = this.tokens && tokens && this.tokens.accessToken !== tokens.accessToken
    this.tokens = tokens
    if (!tokens) this.userProfile = null
    if (isRenewed) void this.updateDetails(tokens.accessToken)
  }

  /** Whose login an earlier version has kept without saying so. Who starts without a connection is found once there is one. */
  async findUser() {
    for (let tries = 1; this.isLoggedIn && !this.umstIds; tries++) {
      if (await this.updateDetails()) return
      await firstValueFrom(askAgain(tries))
    }
  }

  /** A user may have changed them on another device since, or be an agent no longer. Tells whether the service has answered. */
  async updateDetails(token = this.accessToken): Promise<boolean> {
    // If the service refuses the new token as well, there will be another one, and so on.
    if (!token || this.isAskingForDetails) return false
    this.isAskingForDetails = true
    const owner = login.owner()
    const details = await this.dependencies.userManagementRepository.tryFetchUserData(token)
    this.isAskingForDetails = false
    const {user, tokens} = this
    if (!details) return false
    if (!tokens || login.owner() !== owner) return true
    const roles = processUserRoles(user?.roles, details)
    // What an earlier version has kept may not tell whose login it is.
    if (!user?.umstid) {
      this.setAuthData({...tokens, user: {...user, ...details, umstid: details.umstId, roles} as AuthUser})
      return true
    }
    const known = DETAILS.flatMap(name => (details[name] === undefined ? [] : [[name, details[name]]]))
    runInAction(() => (this.user = {...user, ...Object.fromEntries(known), roles}))
    return true
  }

  /** Fills `userProfile`, without a request where the user's profile has been read before. After a failure the last one stays. */
  async fetchUserProfileInfo() {
    const profile = await this.dependencies.readUserProfile()
    runInAction(() => (this.userProfile = profile ?? null))
  }

  /** Who signs up with nothing but an address is called by its front, which is no name. */
  private nameIn(text?: string) {
    return text === this.user?.email?.split('@')[0] ? '' : this.inAppLanguage(text)
  }

  private inAppLanguage(text?: string) {
    return removeLocaleHtmlTag(text, this.language) ?? ''
  }
}
