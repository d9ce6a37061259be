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

/** Those on their way, by what they ask and for whom. An expert calls for each that arrives: who asks once more waits for the same answer. */
const requests = new Map<string, {answer: Promise<Result>; page?: object}>()

/**
 * Begins with what was typed before and what the account knows. `goOn` follows once it was sent, for whoever is there or comes back. Somebody
 * who asks about another `topic` meanwhile gets another call.
 */
export function useEnquirerForm(
  typed: Enquirer,
  keeper: Keeper,
  send: (enquirer: Enquirer) => Promise<Result>,
  goOn: (sent: Enquirer) => void,
  topic: unknown,
) {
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
        async send(values) {
          const writer = login.owner()
          // What was checked is what is sent.
          const enquirer = trimmed(values)
          const question = JSON.stringify([topic, enquirer])
          const request = requests.get(question) ?? {answer: send(enquirer).finally(() => requests.delete(question))}
          requests.set(question, request)
          request.page = navigation
          const answer = await request.answer
          // The form that was opened since tells what became of it.
          if (request.page !== navigation) return answer
          const {isSuccessful} = answer
          if (!navigation.isFocused() && login.owner() === writer) {
            // Whoever has left the form reads nothing there.
            if (isSuccessful) Toast.show({props: {message: t('in_principal_approval_landing_enquiry_received')}})
            else Toast.show({type: 'alert', props: {color: 'red', title: t('enquiry_error_state_description')}})
          }
          if (!isSuccessful) return answer
          // Until they are back the form is still being sent: it can't be sent again.
          if (!navigation.isFocused()) await new Promise(back => navigation.addListener('focus', back))
          goOn(enquirer)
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
