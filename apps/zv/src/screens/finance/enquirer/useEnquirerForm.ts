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

/** An expert calls for each that arrives: whoever opens the form anew while one is on its way waits for the same answer. */
interface SentRequest {
  writer: string | undefined
  enquirer: Enquirer
  answer: Promise<Result>
  isOver?: boolean
  /** The last page to wait for it, which alone tells what became of it. */
  page?: object
}

const requests = new WeakMap<Keeper, SentRequest>()

/** A guest may have signed in since. */
const isOwn = ({writer}: SentRequest) => !writer || writer === login.owner()

function underWay(keeper: Keeper) {
  const request = requests.get(keeper)
  return request && !request.isOver && isOwn(request) ? request : undefined
}

/** Begins with what was typed before and what the account knows. `goOn` follows once it was sent, for whoever is there or comes back. */
export function useEnquirerForm(
  typed: Enquirer,
  keeper: Keeper,
  send: (enquirer: Enquirer) => Promise<Result>,
  goOn: (sent: Enquirer) => void,
) {
  const {authModel} = useStore()
  const navigation = useNavigation()

  function begin(enquirer: Enquirer) {
    const request: SentRequest = {writer: login.owner(), enquirer, answer: send(enquirer).finally(() => (request.isOver = true))}
    requests.set(keeper, request)
    return request
  }

  const form = usePersonalForm(
    () =>
      new Form<Enquirer>({
        values: underWay(keeper)?.enquirer ?? withAccount(typed, authModel),
        check(enquirer) {
          const {name, email, phone} = errorsOf(enquirer)
          return {name: name && t(name), email: email && t(email), phone: phone && t(phone)}
        },
        async send(values) {
          // What was checked is what is sent.
          const request = underWay(keeper) ?? begin(trimmed(values))
          request.page = navigation
          const answer = await request.answer
          if (request.page !== navigation) return answer
          const {isSuccessful} = answer
          if (!navigation.isFocused() && isOwn(request)) {
            // Whoever has left the form reads nothing there.
            if (isSuccessful) Toast.show({props: {message: t('in_principal_approval_landing_enquiry_received')}})
            else Toast.show({type: 'alert', props: {color: 'red', title: t('enquiry_error_state_description')}})
          }
          if (!isSuccessful) return answer
          // Until they are back the form is still being sent: it can't be sent again.
          if (!navigation.isFocused()) await new Promise(back => navigation.addListener('focus', back))
          goOn(request.enquirer)
          return answer
        },
      }),
  )
  useAfterSignOut(() => navigation.goBack())
  useEffect(() => {
    if (underWay(keeper)) void form.submit()
  }, [keeper, form])
  // What a guest has typed is there when they come back.
  useEffect(
    () => () => {
      if (!form.isClosed) keeper.keepEnquirer(form.values)
    },
    [keeper, form],
  )
  return form
}
