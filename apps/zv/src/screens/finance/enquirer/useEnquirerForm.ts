import {useNavigation} from '@react-navigation/native'
import {useEffect} from 'react'
import {login} from '@/core/account/login'
import {useAfterSignOut} from '@/core/account/useAfterSignOut'
import {Form} from '@/core/form/Form'
import {usePersonalForm} from '@/core/form/usePersonalForm'
import {t} from '@/core/i18n/older/t'
import type {Result} from '@/core/older/network/OlderResult'
import {useStore} from '@zv/base/hooks/useStore'
import {Toast} from '@zv/kit/overlays/toast/Toast'
import {type Enquirer, errorsOf, trimmed, withAccount} from './enquirer'

interface Keeper {
  keepEnquirer: (enquirer: Enquirer) => void
}

/** Begins with what was typed before and what the account knows. `goOn` follows for whoever is still there. */
export function useEnquirerForm(typed: Enquirer, keeper: Keeper, send: (enquirer: Enquirer) => Promise<Result>, goOn?: () => void) {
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
        async send(enquirer) {
          const writer = login.owner()
          // What was checked is what is sent.
          const answer = await send(trimmed(enquirer))
          const {isSuccessful} = answer
          if (navigation.isFocused()) {
            if (isSuccessful) goOn?.()
          } else if (login.owner() === writer) {
            // Whoever has left the form reads nothing there.
            if (isSuccessful) Toast.show({props: {message: t('in_principal_approval_landing_enquiry_received')}})
            else Toast.show({type: 'alert', props: {color: 'red', title: t('enquiry_error_state_description')}})
          }
          return answer
        },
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
