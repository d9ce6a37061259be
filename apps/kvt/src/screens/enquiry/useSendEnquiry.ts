import {observable} from 'mobx'
import {useRef, useState} from 'react'
import {login} from '@/core/account/login'
import {useAfterSignOut} from '@/core/account/useAfterSignOut'
import {outcomeOf} from '@/core/loading/outcomeOf'
import {ConnectionError} from '@/core/network/errors'
import {useStore} from '@/core/store/useStore'
import {connectivity} from '@/platform/connectivity'
import {formSourceOf} from '@kvt/analytics/formSourceOf'
import {logEvent} from '@kvt/analytics/logEvent'
import type {Source} from '@kvt/analytics/vocabulary'
import {messages} from '@kvt/kit/messages'
import {bookmarkMembers} from '@kvt/listings/bookmarks/Bookmarks'
import {sendLead} from '@kvt/listings/contact/captureLead'
import {contentOf, isDeveloper} from '@kvt/listings/contact/Contact'
import {agentParameters, listingParameters} from '@kvt/listings/listingParameters'
import {sendEventsToSegment} from '@kvt/listings/sendEventsToSegment'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import type {Account} from '@kvt/user/account'
import type {Purpose} from '@kvt/user/Gate'
import {useEmailCheck, useNumberCheck} from '@kvt/user/useSignIn'
import {type Enquiry, unsentTo} from './Enquiry'
import {enquiryDetails} from './enquiryDetails'
import {type Intent, intentTargets} from './intents'
import {phoneOf, plain, withoutCode} from './phoneOf'
import {isVerified, profileChange} from './profile'
import {t} from './texts'

/** Whoever writes from a card is in the middle of looking through results. */
const resultSources: readonly Source[] = ['srp', 'srpBrandingSnippet']

const gated = {action: 'gatingEmailSent', target: 'email'} as const
const sentActions = {Listing: 'gatingEmailSent', Agent: 'gatingEmailSentToAgent', Developer: 'gatingEmailSentToDeveloper'} as const

/** Sends an enquiry once the sender is known, and their number for agents. Who turns back on the way has sent nothing. */
export function useSendEnquiry({route, navigation}: ScreenProps<'Enquiry'>) {
  const {listing, entities, source: openedBy, withBrochure} = route.params
  const {user, bookmarks} = useStore(bookmarkMembers)
  const mayGoOn = useEmailCheck()
  const isOwnNumber = useNumberCheck()
  /** Numbers that were proved for this form stay so when it fails later on. */
  const [proved] = useState(() => observable.set<string>())
  useAfterSignOut(() => proved.clear())
  const isSigningIn = useRef(false)
  /** As a guest wrote it before they proved one by a code: whoever has mistyped it corrects it there. The other is known once the account is. */
  const unprovedEmail = useRef<string>(undefined)
  const isForDeveloper = isDeveloper(route.params)
  const source = formSourceOf(openedBy)
  const category = listing ? 'listingInteractions' : 'agentInteractions'

  function tellOfPress() {
    const action = listing ? 'gatingSendEnquiry' : 'gatingSendEnquiryAgent'
    logEvent(listing ? 'navigation' : 'agent_navigation', {category, action, source, target: 'enquiry'})
  }
  function tellOfGate() {
    const what = openedBy === 'liveTour' ? ({action: 'gatingLiveTour', target: 'livetour'} as const) : gated
    logEvent('navigation', {category: 'gatingEnquirer', label: 'intentionLead', source, ...what})
  }
  function tellOfSending(intents: readonly Intent[], isGated: boolean) {
    const content = contentOf(route.params)
    const how = isGated
      ? ({category: 'gatingEnquirer', action: 'gatingEmailSent'} as const)
      : ({category, action: sentActions[content], content} as const)
    const told = {...how, label: intents.length ? 'lead' : source, source, method: listing ? 'emailSent' : 'email'} as const
    const about = listing ? listingParameters(listing) : agentParameters(entities[0])
    const asked = intents.length ? {event_target: intents.map(intent => intentTargets[intent]).join('|')} : undefined
    logEvent(listing || isGated ? 'generate_lead' : 'agent_lead', told, about, asked)
    if (listing) sendEventsToSegment('Conversion', listing, {action: 'listingEmail', leadGenType: 'email'})
  }

  /** Agents call back: the number is proved and the account knows it, or nothing is sent. */
  async function isReachable(enquiry: Enquiry, account: Account | undefined, isOther: boolean, purpose: Purpose) {
    const {phone} = enquiry
    if (!isVerified(phone, account) && !proved.has(phone)) {
      const {phoneCode, number} = phoneOf(phone)!
      if (!(await isOwnNumber(phoneCode + number, purpose))) return false
      proved.add(phone)
    }
    const input = profileChange(enquiry, account, isOther)
    if (Object.keys(input).length && !(await user.updateAccount({input}))) throw new Error('The profile was not updated')
    return true
  }

  /** Who sends it, once that is known; nothing when they turn back on the way, or when somebody else has signed in meanwhile. */
  async function senderOf(
    enquiry: Enquiry,
    isTheirs: () => boolean,
    onSignedIn: () => void,
    onProved: (email: string) => void,
  ): Promise<{account?: Account; isGated: boolean} | undefined> {
    let isGated = false
    const writer = user.id
    const isGuest = !user.isLoggedIn
    const email = enquiry.email.trim()
    const purpose = {triggerPoint: 'enquiry', isListerAgent: !isForDeveloper, source: openedBy, target: 'email', email} as const
    const onGate = () => {
      isGated = true
      isSigningIn.current = true
      tellOfGate()
    }
    const way = await mayGoOn(purpose, onGate).finally(() => (isSigningIn.current = false))
    if (!way) return undefined
    if (isGated) onSignedIn()
    if (isGuest && way === 'otp') unprovedEmail.current = purpose.email
    if ((await connectivity.fetch()).isConnected === false) throw new ConnectionError()
    const account = await user.whenKnown()
    if (unprovedEmail.current === purpose.email && account?.email) onProved(account.email)
    unprovedEmail.current = undefined
    const isReady = isTheirs() && (isForDeveloper || (await isReachable(enquiry, account, writer !== user.id, purpose)))
    return isReady && isTheirs() ? {account, isGated} : undefined
  }

  /** `isOpen` holds until the form is another one's. `onProved` hears of the address that a guest proves on the way. */
  async function send(enquiry: Enquiry, isOpen: () => boolean, onProved: (email: string) => void) {
    const {message, name, phone, intents} = enquiry
    let email = enquiry.email.trim()
    let writer = login.owner()
    // Whose login ends by itself hears all the same what became of it.
    const isTheirs = () => isOpen() && (!writer || writer === login.owner())
    const isSignedIn = () => isTheirs() && (!writer || user.isLoggedIn)
    // Whoever has left the form hears what becomes of it wherever they are, and finds their words in the next one.
    const hasLeft = () => isTheirs() && !navigation.isFocused()
    function keep(title: 'not_sent_title' | 'unsure_title', text: 'not_sent' | 'unsure') {
      if (!hasLeft()) return
      unsentTo(route.params).keep({...enquiry, email})
      messages.show(t(title), t(text))
    }

    function onSignedIn() {
      writer = login.owner()
      // The new account sees an empty form, and would think that theirs was sent.
      if (!isOpen()) messages.show(t('not_sent_title'), t('other_account'))
    }

    tellOfPress()
    let isOnItsWay = false
    let sender: Awaited<ReturnType<typeof senderOf>>
    try {
      // On the phone of somebody whose login has ended others write, too.
      sender = await senderOf(enquiry, isSignedIn, onSignedIn, proved => {
        email = proved
        onProved(proved)
      })
      if (!sender) return keep('not_sent_title', 'not_sent')
      isOnItsWay = true
      writer = login.owner()
      const lead = {
        way: 'email',
        account: sender.account,
        // The account tells agents the country.
        input: {message, name: name.trim(), email, phone: isForDeveloper ? plain(phone) : withoutCode(phone)},
        intents: listing && isForDeveloper ? intents : undefined,
        withBrochure: intents.includes('brochures'),
      } as const
      await unsentTo(route.params).send(() => sendLead(route.params, lead), {...enquiry, email})
    } catch (error) {
      if (isOnItsWay && outcomeOf(error) === 'unknown') keep('unsure_title', 'unsure')
      else keep('not_sent_title', 'not_sent')
      throw error
    }
    tellOfSending(intents, sender.isGated)
    if (!isTheirs()) return
    if (isSignedIn()) {
      void enquiryDetails.save({name, email, phone}).catch(() => {})
      // It has been sent, whatever becomes of the star.
      if (listing && !bookmarks.has(listing.id)) void bookmarks.toggle(listing)
    }
    const isInSight = navigation.isFocused()
    if (isInSight && !resultSources.includes(openedBy)) {
      return navigation.replace('EnquiryConfirmation', {contact: {listing, entities, source: openedBy}, withBrochure})
    }
    messages.succeed(t('enquiry_success_title'), t(isForDeveloper ? 'enquiry_sent_to_developer' : 'enquiry_sent_to_agent'))
    if (isInSight) navigation.goBack()
  }

  return {
    send,
    isSigningIn: () => isSigningIn.current,
    isNumberKnown: (phone: string) => isVerified(phone, user.account) || proved.has(phone),
  }
}
