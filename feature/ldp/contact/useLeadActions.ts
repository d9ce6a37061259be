/*
 * Builds the handlers by which the page starts a lead, and passes their actions to the gate of
 * useLeadGating instead of running them directly. Those that leave for a messenger or the phone
 * meet in `open`, which records and tracks the lead once the contact has opened. The enquiry form
 * goes its own way: it is tracked when it is pushed, and nothing is recorded here.
 */
import {useNavigation} from '@react-navigation/native'
import {useAtomValue, useSetAtom} from 'jotai'
import {isLoginOver} from '@/core/account/endedLogin'
import {login} from '@/core/account/login'
import {lineChatLink, whatsappChatLink} from '@/core/enquiry/contactLinks'
import {LeadType} from '@/core/enquiry/enquiryTypes'
import {removeUrlQueryParams} from '@/core/enquiry/leadMessage'
import {openContact} from '@/core/enquiry/openContact'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {usePush} from '@/core/navigation/usePush'
import {listingUiAtom} from '../state/listingUi'
import {listingText} from '../texts/listingText'
import {ToastService} from '../toast/ToastService'
import {contactAgentUiAtom, developerChatNumberAtom, enquiryNavigationParamsAtom, setIsContactAgentModalVisible} from './contactAgentUiAtom'
import type {ListingEnquiry} from './EnquiryRepository'
import {consumerEnquiryActionAtom, whatsappEnquiryFlowActionAtom} from './leads'
import {useLeadGating} from './useLeadGating'
import {useTrackLeadAction} from './useTrackLeadAction'

/** The ways to reach the lister, each behind the login. `eventLoc` is the place on the page that events name. */
export function useLeadActions(eventLoc: string) {
  const {listing} = useAtomValue(listingUiAtom)
  const {agentMobileTel} = useAtomValue(contactAgentUiAtom)
  const developerChatNumber = useAtomValue(developerChatNumberAtom)
  const formParams = useAtomValue(enquiryNavigationParamsAtom)
  const navigation = useNavigation()
  const handleLeadAction = useLeadGating()
  const trackLead = useTrackLeadAction()
  const record = useSetAtom(consumerEnquiryActionAtom)
  const findChat = useSetAtom(whatsappEnquiryFlowActionAtom)
  const showSheet = useSetAtom(setIsContactAgentModalVisible)
  const pushForm = usePush(SHARED_ROUTES.ENQUIRY_STACK)

  // `told` is spread last into the event, so it can rename the lead there but not in the record. A
  // chat with the operator is recorded as 'WhatsApp' and tracked as LeadType.WhatsApp2.
  async function open(enquiryType: ListingEnquiry['leadType'], link: string, told?: {enquiryType?: LeadType; refToken?: string}) {
    showSheet(false)
    if (await openContact(link)) {
      record(enquiryType)
      trackLead({enquiryType, eventLoc, ...told})
    } else {
      // A failed call names the number, so that it can still be dialled by hand.
      const isCall = enquiryType === LeadType.Call
      ToastService.show({text: isCall ? listingText('call_failed', {number: listing.agentMobile}) : listingText('whatsapp_chat_failed')})
    }
  }

  async function chat() {
    // Three outcomes: a chat to open, null when it is no longer wanted, and undefined when it
    // couldn't be had.
    const found = await findChat()
    // Who has left the page meanwhile has changed their mind.
    if (!navigation.isFocused() || found === null) return
    if (found) return open('WhatsApp', found.link, {refToken: found.refToken})
    // With the login over the sheet stays shut, and the gate gets false instead of undefined.
    if (isLoginOver()) return false
    // It says why, and has the other ways.
    showSheet(true)
  }

  const chatWithOperator = () => {
    // Whoever answers finds by the reference who asks.
    const about = {name: listing.localizedTitle, token: login.owner() ?? '', url: removeUrlQueryParams(listing.urlsListingDesktop)}
    // No enquiry flow runs here, so the reference is the owner of the login, or empty without one.
    const text = listingText('enquiry_2_listing_message', about).trim()
    return open('WhatsApp', whatsappChatLink({phoneNo: developerChatNumber, text}), {enquiryType: LeadType.WhatsApp2})
  }

  return {
    /** Nothing where nobody answers chats about the project. */
    chatAboutProject: developerChatNumber ? () => handleLeadAction({leadType: LeadType.WhatsApp, action: chatWithOperator}) : undefined,
    chatOnWhatsapp: () => handleLeadAction({leadType: LeadType.WhatsApp, action: chat}),
    chatOnLine: () => handleLeadAction({leadType: LeadType.Line, action: () => open('Line', lineChatLink(listing.lineId))}),
    call: () => handleLeadAction({leadType: LeadType.Call, action: () => open('Call', agentMobileTel)}),
    /** Nothing while the app has no form. */
    enquire:
      pushForm &&
      (() => {
        const action = () => {
          trackLead({enquiryType: LeadType.ContactForm, eventLoc})
          // Shut before the form opens, or it would still be open on the way back.
          showSheet(false)
          // Events of developers' projects tell of the bar by another name.
          pushForm(listing.isDeveloperProject && eventLoc === 'Sticky Card' ? {...formParams, location: 'Bottom Card'} : formParams)
        }
        // The gate knows this lead as Email, while the event above calls it ContactForm.
        handleLeadAction({leadType: LeadType.Email, action})
      }),
  }
}
