import {Form} from '@/core/form/Form'
import {t} from '@/core/i18n/older/t'
import type {AuthViewModel} from '@zv/base/account/AuthViewModel'
import {type Enquirer, errorsOf, trimmed, withAccount} from './enquirer'

/** Begins with what was typed before and what the account knows. */
export function newEnquirerForm(
  typed: Enquirer,
  account: Pick<AuthViewModel, 'user' | 'name'>,
  send: (enquirer: Enquirer) => Promise<unknown>,
) {
  return new Form<Enquirer>({
    values: withAccount(typed, account),
    check(enquirer) {
      const {name, email, phone} = errorsOf(enquirer)
      return {name: name && t(name), email: email && t(email), phone: phone && t(phone)}
    },
    // What was checked is what is sent.
    send: enquirer => send(trimmed(enquirer)),
  })
}
