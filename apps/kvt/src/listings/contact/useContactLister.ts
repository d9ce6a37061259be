import {useStore} from '@/core/store/useStore'
import {callLink, whatsappChatLink} from '@/core/enquiry/contactLinks'
import {openContact} from '@/core/enquiry/openContact'
import {usePush} from '@/core/navigation/usePush'
import {logEvent} from '@kvt/analytics/logEvent'
import type {Source} from '@kvt/analytics/vocabulary'
import {textsFrom} from '@kvt/base/texts'
import {useLeadGate} from '@kvt/user/useSignIn'
import {userMembers} from '@kvt/user/useUser'
import type {Lister, Listing} from '../Listing'
import {listingParameters} from '../listingParameters'
import {sendEventsToSegment} from '../sendEventsToSegment'
import {captureLead} from './captureLead'

const t = textsFrom({
  sale_message: 'Hi {{name}}, I’d like to know more about this property for sale on Kelmora:\n{{shareLink}}',
  rent_message: 'Hi {{name}}, I’d like to know more about this property for rent on Kelmora:\n{{shareLink}}',
})

interface Contacted {
  listing: Listing
  lister: Lister
  source: Source
}

/** The ways to reach the agent of a home. Each is for people whose address is known: others are asked for it first, and go on from there. */
export function useContactLister({listing, lister, source}: Contacted) {
  const {user} = useStore(userMembers)
  const mayGoOn = useLeadGate()
  const openEnquiry = usePush('Enquiry')
  const told = {category: 'listingInteractions', label: source, source} as const
  const name = lister.name ?? ''

  return {
    async call(number: string) {
      if (!(await mayGoOn({triggerPoint: 'call', isListerAgent: true, source, target: 'call'}))) return
      logEvent('generate_lead', {...told, action: 'gatingCall', target: 'call', method: 'call'}, listingParameters(listing))
      sendEventsToSegment('Conversion', listing, {action: 'listingPhone', leadGenType: 'call'})
      void captureLead({listing, listerId: lister.id, leadSourceAction: 'call', leadSourcePage: 'SRP'}, user.account)
      await openContact(callLink(number))
    },
    async chat(number: string) {
      if (!(await mayGoOn({triggerPoint: 'whatsApp', isListerAgent: true, source, target: 'whatsApp'}))) return
      const method = 'sendWhatsAppMessage'
      logEvent('generate_lead', {...told, action: 'gatingWhatsapp', target: 'whatsApp', method}, listingParameters(listing))
      void captureLead({listing, listerId: lister.id, leadSourceAction: 'whatsapp', leadSourcePage: 'SRP'}, user.account)
      const message = listing.channels?.[0] === 'rent' ? 'rent_message' : 'sale_message'
      await openContact(whatsappChatLink({phoneNo: number, text: t(message, {name, shareLink: listing.shareLink})}))
    },
    /** Its form asks for the address itself. */
    enquire: openEnquiry && (() => openEnquiry({listing, entities: [lister], source})),
  }
}
