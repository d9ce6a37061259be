import {reaction} from 'mobx'
import type {AuthViewModel} from './AuthViewModel'

/** A list that the next user must not see, wherever in the app the change happens. */
export function ofTheUser<List extends {reset(): void}>(list: List, authModel: Pick<AuthViewModel, 'isLoggedIn'>): List {
  reaction(
    () => authModel.isLoggedIn,
    () => list.reset(),
  )
  return list
}
