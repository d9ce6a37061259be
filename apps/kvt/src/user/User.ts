import {action, computed, makeObservable, observable, when} from 'mobx'
import {distinctUntilChanged} from 'rxjs'
import {claimsOf} from '@/core/account/claimsOf'
import {login} from '@/core/account/login'
import {Load} from '@/core/loading/Load'
import {CurrentUserIdRecord} from '@/core/storage/key-value/CurrentUserIdRecord'
import {parseJson} from '@/core/storage/parseJson'
import {asyncStorage} from '@/platform/async-storage'
import {keyValueStore} from '@/platform/key-value'
import {logEvent} from '@kvt/analytics/logEvent'
import {type TokenRecord, Tokens} from '@kvt/base/Tokens'
import {addEmail, queryUserAccount, updateUser, type Account, type ProfileChange} from './account'

const userId = new CurrentUserIdRecord(keyValueStore)

/** By what the services are told who got in touch, also by the listing page that both apps share. */
export type Caller = Pick<Account, 'id' | 'comId' | 'email'>
const CALLER = '@storage:user:account'
const keepCaller = ({id, comId, email}: Account) => void asyncStorage.setItem(CALLER, JSON.stringify({id, comId, email})).catch(() => {})

/** Who uses the app. Whoever holds tokens is signed in, also while their account is still on its way. */
export class User {
  /** As the tokens name them. */
  id?: string = undefined
  readonly loading = new Load((_: void, {signal}) => queryUserAccount(signal), keepCaller)

  constructor() {
    makeObservable<this, 'follow'>(this, {
      id: observable,
      isLoggedIn: computed,
      account: computed,
      accountLoading: computed,
      follow: action,
    })
    userId
      .observe()
      .pipe(distinctUntilChanged())
      .subscribe(id => this.follow(id))
  }

  get isLoggedIn() {
    return this.id !== undefined
  }

  get account(): Account | undefined {
    const {result} = this.loading
    return result.status === 'success' ? result.data : undefined
  }

  get accountLoading() {
    return this.loading.isLoading
  }

  /** What is known of the last user never shows under the next one's name. */
  private follow(id?: string) {
    this.id = id
    this.loading.reset()
    if (this.isLoggedIn) void this.refreshAccount()
  }

  /** The account, once it is there; nothing for guests. Fails where somebody is signed in and their account can't be had. */
  async whenKnown(): Promise<Account | undefined> {
    if (this.isLoggedIn && !this.account && !this.accountLoading) await this.loading.start()
    await when(() => !this.accountLoading)
    const {result} = this.loading
    if (result.status === 'failure') throw result.exception
    return this.account
  }

  /** Who gets in touch with somebody, also while the service can't be asked. */
  async whoCalls(): Promise<Caller | undefined> {
    try {
      return await this.whenKnown()
    } catch {
      return parseJson(asyncStorage.getItemNow(CALLER)) as Caller | undefined
    }
  }

  refreshAccount() {
    return this.account ? this.loading.again() : this.loading.start()
  }

  /** True once the service has taken the change and the account shows it. */
  async updateAccount(change: {input: ProfileChange}): Promise<boolean> {
    const isTaken = await updateUser(change.input)
    if (isTaken) await this.refreshAccount()
    return isTaken
  }

  async addEmail(email: string): Promise<boolean> {
    const isTaken = await addEmail(email)
    if (isTaken) await this.refreshAccount()
    return isTaken
  }

  /**
   * Whether they are signed in now: the tokens are stored, and the account follows. Who has left the page meanwhile has changed their mind,
   * and may be signing in as somebody else.
   */
  async signIn(tokens: Promise<TokenRecord>, isWanted = () => true): Promise<boolean> {
    const record = await tokens
    if (!isWanted()) return false
    // What the device keeps of one user is not for the next.
    if (this.isLoggedIn && this.id !== claimsOf(record.auth_at).umstid) await login.end()
    Tokens.save(record)
    return true
  }

  logOut(): Promise<void> {
    logEvent('logout', {category: 'user', action: 'signOut', source: 'meSettings'})
    return login.end()
  }
}
