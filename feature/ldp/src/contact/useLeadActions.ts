import {useNavigation} from '@react-navigation/native'
import {useAtomValue, useSetAtom} from 'jotai'
import {LeadType} from '@/core/constants/enquiry'
import {lineChatLink} from '@/core/enquiry/contactLinks'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {captureException} from '@/core/report/captureException'
import {linking} from '@/platform/linking'
import {listingUiAtom} from '../state/listingUi'
import {usePush} from '@/core/navigation/usePush'
import {contactAgentUiAtom, enquiryNavigationParamsAtom, setIsContactAgentModalVisible} from './contactAgentUiAtom'
import type {ListingEnquiry} from './EnquiryRepository'
import {consumerEnquiryActionAtom, whatsappEnquiryFlowActionAtom} from './leads'
import {useLeadGating} from './useLeadGating'
import {useTrackLeadAction} from './useTrackLeadAction'

/** The ways to reach the lister, each behind the login. `eventLoc` is the place on the page that events name. */
export function useLeadActions(eventLoc: string) {
  const {lineId} = useAtomValue(listingUiAtom).listing
  const {agentMobileTel} = useAtomValue(contactAgentUiAtom)
  const formParams = useAtomValue(enquiryNavigationParamsAtom)
  const navigation = useNavigation()
  const handleLeadAction = useLeadGating()
  const trackLead = useTrackLeadAction()
  const record = useSetAtom(consumerEnquiryActionAtom)
  const findChat = useSetAtom(whatsappEnquiryFlowActionAtom)
  const showSheet = useSetAtom(setIsContactAgentModalVisible)
  const pushForm = usePush(SHARED_ROUTES.ENQUIRY_STACK)

  function open(enquiryType: ListingEnquiry['leadType'], link: string) {
    record(enquiryType)
    trackLead({enquiryType, eventLoc})
    showSheet(false)
    linking.openURL(link).catch(captureException)
  }

  async function chat() {
    const link = await findChat()
    // Who has left the page meanwhile has changed their mind.
    if (!navigation.isFocused()) return
    if (link) open('WhatsApp', link)
    // It says why, and has the other ways.
    else showSheet(true)
  }

  return {
    chatOnWhatsapp: () => handleLeadAction({leadType: LeadType.WhatsApp, action: chat}),
    chatOnLine: () => handleLeadAction({leadType: LeadType.Line, action: () => open('Line', lineChatLink(lineId))}),
    call: () => handleLeadAction({leadType: LeadType.Call, action: () => open('Call', agentMobileTel)}),
    /** Nothing while the app has no form. */
    enquire:
      pushForm &&
      (() => {
        const action = () => {
          trackLead({enquiryType: LeadType.ContactForm, eventLoc})
          showSheet(false)
          pushForm(formParams)
        }
        handleLeadAction({leadType: LeadType.Email, action})
      }),
  }
}
