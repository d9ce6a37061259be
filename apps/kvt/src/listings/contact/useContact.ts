import {operatorSettings} from '@/core/config/operatorSettings'
import {callLink, smsLink, whatsappChatLink} from '@/core/enquiry/contactLinks'
import {openContact} from '@/core/enquiry/openContact'
import {useStore} from '@/core/store/useStore'
import {logEvent} from '@kvt/analytics/logEvent'
import type {Action, Method, Source} from '@kvt/analytics/vocabulary'
import {messages} from '@kvt/kit/messages'
import {usePush} from '@kvt/navigation/usePush'
import type {LeadType} from '@kvt/user/Gate'
import {useEmailCheck} from '@kvt/user/useSignIn'
import {userMembers} from '@kvt/user/useUser'
import {agentParameters, listingParameters} from '../listingParameters'
import {sendEventsToSegment} from '../sendEventsToSegment'
import {captureLead} from './captureLead'
import {chatMessage} from './chatMessage'
import {type Contact, contentOf, isDeveloper} from './Contact'
import type {Reachable} from './phones'
import {t} from './texts'

type Way = 'call' | 'sms' | 'whatsApp' | 'whatsApp2'

const actions: Record<Way | 'enquiry', Record<ReturnType<typeof contentOf>, Action>> = {
  call: {Listing: 'gatingCall', Agent: 'gatingCallAgent', Developer: 'callDeveloper'},
  sms: {Listing: 'sms', Agent: 'sms', Developer: 'sms'},
  whatsApp: {Listing: 'gatingWhatsapp', Agent: 'gatingWhatsappAgent', Developer: 'sendWhatsAppMessageToDeveloper'},
  whatsApp2: {Listing: 'gatingWhatsapp2', Agent: 'gatingWhatsappAgent', Developer: 'sendWhatsAppMessageToDeveloper'},
  enquiry: {Listing: 'gatingSendEnquiry', Agent: 'gatingSendEnquiryAgent', Developer: 'gatingSendEnquiryDeveloper'},
}

const methods: Partial<Record<Way, Method>> = {call: 'call', whatsApp: 'sendWhatsAppMessage', whatsApp2: 'sendWhatsApp2Message'}

const failures = {call: 'call_failed', sms: 'sms_failed', whatsApp: 'whatsapp_failed', whatsApp2: 'whatsapp_failed'} as const

/** Where the button stands, if not at the foot of a page. Events tell of each in its own way. */
export interface ContactPlace {
  /** They have written just before. */
  isExpected?: boolean
  /** Of somebody among those who offer a home. */
  isOnRow?: boolean
  /** What events call the form that it stands on. */
  form?: Source
}

/**
 * The ways to reach a lister. Each is for people whose address is known: others are asked for it first, and then get what they pressed. The
 * service hears of a contact once the phone has opened it.
 *
 *   const {call, chat, enquire} = useContact({listing, entities: listing.listers, source: 'pdp'})
 *
 * Who `isExpected` has written to the lister just before: that was the lead.
 */
export function useContact(contact: Contact, {isExpected = false, isOnRow = false, form}: ContactPlace = {}) {
  const {listing, entities} = contact
  const source = form ?? contact.source
  const {user, gate} = useStore(userMembers)
  const mayGoOn = useEmailCheck()
  const openEnquiry = usePush('Enquiry')
  const content = contentOf(contact)
  const category = listing ? 'listingInteractions' : 'agentInteractions'
  /** Below the card of a home. */
  const isInResults = source === 'srpBrandingSnippet'
  const pass = (triggerPoint: LeadType & (Way | 'enquiry'), onGate?: () => void) =>
    mayGoOn(
      {
        triggerPoint,
        isListerAgent: !isDeveloper(contact),
        source: contact.source,
        form: isOnRow || isInResults ? source : undefined,
        target: triggerPoint === 'enquiry' && !isInResults ? 'email' : triggerPoint,
        autoRedirection: triggerPoint === 'whatsApp2',
      },
      () => {
        onGate?.()
        const told = {category: 'gatingEnquirer', source, target: isOnRow ? undefined : triggerPoint} as const
        // Of forms it is counted who means to get in touch, whatever they are about.
        if (form) logEvent('navigation', {...told, action: actions[triggerPoint].Listing, label: 'intentionLead'})
        else logEvent(listing ? 'navigation' : 'agent_navigation', {...told, action: actions[triggerPoint][content]})
      },
    )

  function placeOf(way: Way, isGated: boolean) {
    if (form) return {target: way, content: isGated ? undefined : content}
    if (isOnRow) return {label: 'lead', ...(isGated && ({category: 'gatingEnquirer', target: way} as const))} as const
    if (isInResults) return {target: way}
    return way === 'call' ? {target: way, content} : {}
  }

  async function open(way: Way, link: string | (() => Promise<string>), {entity, number}: Reachable) {
    let isGated = false
    if (!(await pass(way, () => (isGated = true)))) return
    if (!(await openContact(typeof link === 'string' ? link : await link())))
      return messages.show(t(failures[way]), t('number_to_use', {number}))
    const about = listing ? listingParameters(listing) : agentParameters(entity)
    const told = {category, source, method: methods[way]} as const
    const name = listing ? 'generate_lead' : 'agent_lead'
    if (isExpected) {
      const action = way === 'call' ? 'gatingCallDeveloper' : listing ? 'gatingWhatsapp' : 'gatingWhatsappDeveloper'
      return logEvent(name, {...told, action, content, label: listing ? 'lead' : source}, about)
    }
    logEvent(name, {...told, action: actions[way][content], ...placeOf(way, isGated)}, about)
    if (listing && !(isInResults && way === 'whatsApp'))
      sendEventsToSegment('Conversion', listing, {action: 'listingPhone', leadGenType: isInResults ? 'sms' : way})
    // Whoever has just signed in may be somebody else than before.
    const {id} = user
    const account = await user.whoCalls()
    // They may have left since, and another one has called nobody.
    if (id !== user.id) return
    const lead = {way: way === 'call' || way === 'sms' ? 'call' : 'whatsapp', account} as const
    // The service knows leads from these two places under this platform alone, whatever the phone.
    void captureLead({...contact, entities: [entity]}, isOnRow || isInResults ? {...lead, platform: 'android'} : lead)
  }

  return {
    /** Somebody has changed their mind while they waited. */
    giveUp: () => void gate.press(),
    call: (to: Reachable) => open('call', callLink(to.number), to),
    sms: (to: Reachable) => open('sms', smsLink({phoneNo: to.number, text: chatMessage(contact, to)}), to),
    chat: (to: Reachable) => open('whatsApp', whatsappChatLink({phoneNo: to.number, text: chatMessage(contact, to)}), to),
    /** Writes to our own people, who answer for developers. */
    chatAboutProject() {
      const number = operatorSettings.developerWhatsappNumbers.my
      const question = t('whatsapp2_enquiry_message', {title: listing?.title ?? '', id: listing?.id ?? '', url: listing?.shareLink ?? ''})
      const link = async () => {
        const commsId = (await user.whoCalls())?.comId
        return whatsappChatLink({phoneNo: number, text: commsId ? `${question}\n${t('whatsapp2_customer', {commsId})}` : question})
      }
      return open('whatsApp2', link, {entity: entities[0], number})
    },
    /** Opens the form. */
    enquire: async () => {
      // Developers' forms are open to everybody until they are sent.
      if (!isDeveloper(contact) && !(await pass('enquiry'))) return
      const told = {category, action: actions.enquiry[content], source, target: 'enquiry'} as const
      logEvent(listing ? 'navigation' : 'agent_navigation', told)
      openEnquiry(contact)
    },
  }
}
