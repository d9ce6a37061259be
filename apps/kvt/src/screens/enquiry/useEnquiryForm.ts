import {useEffect} from 'react'
import {Form} from '@/core/form/Form'
import {usePersonalForm} from '@/core/form/usePersonalForm'
import type {RouteParams} from '@kvt/base/routes'
import {emailError, emptyError} from '@kvt/base/validation'
import {type Contact, isDeveloper} from '@kvt/listings/contact/Contact'
import {isNew} from '@kvt/listings/listingFacts'
import {useUser} from '@kvt/user/useUser'
import {type Enquiry, unsentTo} from './Enquiry'
import {type Details, enquiryDetails} from './enquiryDetails'
import {type Intent, intentNames} from './intents'
import {isPhone, phoneOf} from './phoneOf'
import {detailsOf} from './profile'
import {t} from './texts'
import type {useSendEnquiry} from './useSendEnquiry'

function firstMessage({listing, source}: Contact) {
  if (!listing) return t('profile_enquiry_message')
  if (isNew(listing)) return t('project_enquiry_message', {projectName: listing.title ?? ''})
  return t(source === 'liveTour' ? 'live_tour_enquiry_message' : 'subsale_enquiry_message')
}

/** The form, with all that is known of whoever writes. */
export function useEnquiryForm(params: Readonly<RouteParams['Enquiry']>, {send, isSigningIn}: ReturnType<typeof useSendEnquiry>) {
  const user = useUser()
  const {isLoggedIn} = user
  const form = usePersonalForm(() => {
    const {priceChecked, floorPlanChecked, brochureChecked} = params
    const isForDeveloper = isDeveloper(params)
    const begun = {message: firstMessage(params), ...detailsOf(user.account), intents: [] as readonly Intent[]}
    const {intents: chosen, ...typed} = unsentTo(params).laidOver(begun)
    const own: Form<Enquiry> = new Form<Enquiry>({
      values: {
        ...typed,
        intents: intentNames.filter(
          (intent, index) => [priceChecked, false, floorPlanChecked, brochureChecked][index] || chosen.includes(intent),
        ),
      },
      check: ({message: written, name, email, phone}) => ({
        message: emptyError(written),
        name: emptyError(name),
        email: emailError(email),
        phone:
          emptyError(phone) ??
          ((isForDeveloper ? isPhone(phone) : phoneOf(phone)) ? undefined : t(isForDeveloper ? 'number_invalid' : 'mobile_number_invalid')),
      }),
      send: enquiry =>
        send(
          enquiry,
          () => !own.isClosed,
          email => own.set('email', email),
        ),
    })
    return own
  }, isSigningIn)
  useEffect(() => {
    let isFilling = false
    const fill = (details: Partial<Details>) => {
      isFilling = true
      for (const [name, text] of Object.entries(details) as [keyof Details, string | undefined][])
        if (!form.values[name] && text) form.set(name, text)
      isFilling = false
    }
    // A browser may load the page anew at any time. What the account knows is still there then.
    const stop = unsentTo(params).follow(form, () => !isFilling)
    // Whoever has just signed in, perhaps to call from here, has an account a moment later. What it doesn't know they may have written before.
    void user
      .whenKnown()
      .then(account => fill(detailsOf(account)))
      .catch(() => {})
      .then(enquiryDetails.load)
      .then(fill)
    return stop
  }, [form, params, user, isLoggedIn])
  return form
}
