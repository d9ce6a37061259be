import {computed, makeObservable, observable, runInAction} from 'mobx'
import {outcomeOf} from '@/core/loading/outcomeOf'
import {SignedOutError} from '@/core/network/errors'
import type {Account} from '@kvt/user/account'
import type {Authenticator} from '@kvt/user/Authenticator'
import {codeOf} from '@kvt/user/codeOf'
import type {User} from '@kvt/user/User'

/** Deletes an account, and finds out whether it is gone where the service's word for it got lost. */
export class AccountDeletion {
  private mayBeGone = false

  constructor(
    private readonly user: Pick<User, 'isLoggedIn'>,
    private readonly authenticator: Pick<Authenticator, 'findAccount' | 'deleteAccount'>,
  ) {
    makeObservable<this, 'mayBeGone'>(this, {mayBeGone: observable, isGoneAfterAll: computed})
  }

  /** Nobody can look for an account without an address: whether it is gone shows by its login, which ends with it. */
  get isGoneAfterAll(): boolean {
    return this.mayBeGone && !this.user.isLoggedIn
  }

  /** Fails unless the account is surely gone. `hasLeft` tells whether the owner has signed out meanwhile. */
  async run({id, email}: Account, hasLeft: () => boolean) {
    if (email) return this.deleteByAddress(email, hasLeft)
    try {
      await this.authenticator.deleteAccount(id)
    } catch (error) {
      if (codeOf(error) === 'ERR_USER_NOT_FOUND' || this.isGoneAfterAll) return
      runInAction(() => (this.mayBeGone ||= outcomeOf(error) === 'unknown'))
      throw error
    }
  }

  private async deleteByAddress(email: string, hasLeft: () => boolean) {
    const found = await this.authenticator.findAccount(email)
    // An earlier try has done it, and its answer got lost.
    if (!found) return
    // Another user's login would go along.
    if (hasLeft()) throw new SignedOutError()
    try {
      await this.authenticator.deleteAccount(found.id)
    } catch (error) {
      if (outcomeOf(error) !== 'unknown' || (await this.authenticator.findAccount(email))) throw error
    }
  }
}
