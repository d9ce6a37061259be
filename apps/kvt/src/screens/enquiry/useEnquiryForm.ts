import {reaction} from 'mobx'
import {useEffect} from 'react'
import {Form} from '@/core/form/Form'
import {usePersonalForm} from '@/core/form/usePersonalForm'
import type {RouteParams} from '@kvt/base/routes'
import {emailError, emptyError} from '@kvt/base/validation'
import {type Contact, isDeveloper} from '@kvt/listings/contact/Contact'
import {isNew} from '@kvt/listings/listingFacts'
import {useUser} from '@kvt/user/useUser'
import {type Details, enquiryDetails} from './enquiryDetails'
import {intentNames} from './intents'
import {isPhone, phoneOf} from './phoneOf'
import {detailsOf} from './profile'
import {t} from './texts'
import {unsentMessages} from './unsentMessages'
import type {Enquiry, useSendEnquiry} from './useSendEnquiry'

function firstMessage({listing}: Contact) {
  if (!listing) return t('profile_enquiry_message')
  return isNew(listing) ? t('project_enquiry_message', {projectName: listing.title ?? ''}) : t('subsale_enquiry_message')
}

/** The form, with all that is known of whoever writes. */
export function useEnquiryForm(params: Readonly<RouteParams['Enquiry']>, send: ReturnType<typeof useSendEnquiry>['send']) {
  const user = useUser()
  const {isLoggedIn} = user
  const form = usePersonalForm(() => {
    const {priceChecked, floorPlanChecked, brochureChecked} = params
    const isForDeveloper = isDeveloper(params)
    const own: Form<Enquiry> = new Form<Enquiry>({
      values: {
        message: unsentMessages.of(params) ?? firstMessage(params),
        ...detailsOf(user.account),
        intents: intentNames.filter((_, index) => [priceChecked, false, floorPlanChecked, brochureChecked][index]),
      },
      check: ({message, name, email, phone}) => ({
        message: emptyError(message),
        name: emptyError(name),
        email: emailError(email),
        phone:
          emptyError(phone) ??
          ((isForDeveloper ? isPhone(phone) : phoneOf(phone)) ? undefined : t(isForDeveloper ? 'number_invalid' : 'mobile_number_invalid')),
      }),
      send: enquiry => send(enquiry, () => !own.isClosed),
    })
    return own
  })
  // A browser may load the page anew at any time.
  useEffect(
    () =>
      reaction(
        () => form.values.message,
        message => unsentMessages.keep(params, message),
      ),
    [form, params],
  )
  useEffect(() => {
    const fill = (details: Partial<Details>) => {
      for (const [name, text] of Object.entries(details) as [keyof Details, string | undefined][])
        if (!form.values[name] && text) form.set(name, text)
    }
    // Whoever has just signed in, perhaps to call from here, has an account a moment later. What it doesn't know they may have written before.
    void user
      .whenKnown()
      .then(account => fill(detailsOf(account)))
      .catch(() => {})
      .then(enquiryDetails.load)
      .then(fill)
  }, [form, user, isLoggedIn])
  return form
}
