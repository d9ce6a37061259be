import {useNavigation} from '@react-navigation/native'
import {useEffect} from 'react'
import {useAfterSignOut} from '@/core/account/useAfterSignOut'
import {Form} from '@/core/form/Form'
import {usePersonalForm} from '@/core/form/usePersonalForm'
import {t} from '@/core/i18n/older/t'
import {useStore} from '@zv/base/hooks/useStore'
import {type Enquirer, errorsOf, trimmed, withAccount} from './enquirer'

interface Keeper {
  keepEnquirer: (enquirer: Enquirer) => void
}

/** Begins with what was typed before and what the account knows. */
export function useEnquirerForm(typed: Enquirer, keeper: Keeper, send: (enquirer: Enquirer) => Promise<unknown>) {
  const {authModel} = useStore()
  const navigation = useNavigation()
  const form = usePersonalForm(
    () =>
      new Form<Enquirer>({
        values: withAccount(typed, authModel),
        check(enquirer) {
          const {name, email, phone} = errorsOf(enquirer)
          return {name: name && t(name), email: email && t(email), phone: phone && t(phone)}
        },
        // What was checked is what is sent.
        send: enquirer => send(trimmed(enquirer)),
      }),
  )
  useAfterSignOut(() => navigation.goBack())
  // What a guest has typed is there when they come back.
  useEffect(
    () => () => {
      if (!form.isClosed) keeper.keepEnquirer(form.values)
    },
    [keeper, form],
  )
  return form
}
