/*
 * Carries out the ways to reach the agent and reports the leads. Each way passes through
 * handleLeadAction first; calls and chats then meet in open, which opens the link, sets
 * chatStateAtom and tracks the lead, while the form does its own tracking and recording. Only the
 * WhatsApp chat has to wait for operatorChat, so only it sets 'starting' and asks isWanted before
 * it goes on.
 */
import {useNavigation} from '@react-navigation/native'
import {atom, useAtomValue, useSetAtom, useStore} from 'jotai'
import {isLoginOver} from '@/core/account/endedLogin'
import {useScreenEventTracker} from '@/core/analytics/useScreenEventTracker'
import {featureFlagAtom} from '@/core/config/featureFlagAtom'
import {getRootContainerAtom} from '@/core/container/rootContainer'
import {agentMessageKey} from '@/core/enquiry/agentMessageKey'
import {lineChatLink, whatsappChatLink} from '@/core/enquiry/contactLinks'
import {LeadType} from '@/core/enquiry/enquiryTypes'
import {openContact} from '@/core/enquiry/openContact'
import {useLeadGate} from '@/core/enquiry/useLeadGate'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {usePush} from '@/core/navigation/usePush'
import {captureException} from '@/core/report/captureException'
import {isExpectedError} from '@/core/use-case/isExpectedError'
import {identityAtom} from '../state/identityAtom'
import {agentIdParamAtom, analyticsOriginPageParamAtom} from '../state/params'
import {profileLinkAtom} from '../state/profileLinkAtom'
import {agentText} from '../texts/agentText'
import {AgentEnquiries} from './AgentEnquiries'
import {
  contactAgentActionUiAtom,
  enquiryIntentSelectionAtom,
  enquiryNavigationParamsAtom,
  setIsContactAgentModalVisible,
} from './contactAtoms'

/** It may take a moment to find out where a chat goes. Not every device can call. */
export const chatStateAtom = atom<'idle' | 'starting' | 'failed' | 'withoutCalls'>('idle')

/** Tells that somebody sees the ways to reach the agent. */
export function useContactTracker() {
  const track = useScreenEventTracker()
  return () => track('Click Contact Agent', {action: 'Click_Contact_Agent', category: 'Agent-Engagement', eventData: {eventPayload: {}}})
}

/** The ways to reach the agent, each behind the login. */
export function useAgentContact() {
  const store = useStore()
  const navigation = useNavigation()
  const track = useScreenEventTracker()
  const showSheet = useSetAtom(setIsContactAgentModalVisible)
  const setChatState = useSetAtom(chatStateAtom)
  const originPageType = useAtomValue(analyticsOriginPageParamAtom)
  const {enableLeadConsentFlow, isNewEnquiryFlowEnabled} = useAtomValue(featureFlagAtom)
  const {agentMobile, agentMobileTel, lineId} = useAtomValue(contactAgentActionUiAtom)
  const pushForm = usePush(SHARED_ROUTES.ENQUIRY_STACK)
  const handleLeadAction = useLeadGate({
    showLeadSuccessScreen: Boolean(enableLeadConsentFlow),
    // The sheet is there again for who has signed in.
    onLogin: useContactTracker(),
  })
  const enquiries = () => store.get(getRootContainerAtom).get(AgentEnquiries)
  // Read from the store at the moment of use, not at rendering, so a choice made in the sheet just
  // before the press counts.
  const lead = () => ({agentId: store.get(agentIdParamAtom), leadIntent: store.get(enquiryIntentSelectionAtom)})

  function trackLead(leadType: LeadType) {
    track('Lead', {
      action: 'Lead',
      category: 'Agent-Conversion',
      label: leadType === LeadType.ContactForm ? 'Email' : `Type=${leadType}`,
      eventData: {
        platform: 'MOBILE',
        eventPayload: {
          PL_offset: null,
          originPageType,
          loc: 'Bottom Card',
          verified: 'no',
          everyoneWelcome: 'no',
          enquiry2: isNewEnquiryFlowEnabled ? 'True' : 'False',
          isAgentVerified: false,
          pageType: 'Agent Profile Page',
        },
      },
    })
  }

  /** Whoever gets in touch isn't stopped when the services don't hear of it. */
  function record(leadType: LeadType) {
    enquiries()
      .record(lead(), leadType)
      .catch(error => {
        if (!isExpectedError(error)) captureException(error)
      })
  }

  async function open(leadType: LeadType, link: string) {
    // Tracking and recording come after this check, so a link that couldn't be opened makes no
    // lead.
    if (!(await openContact(link))) {
      setChatState(leadType === LeadType.Call ? 'withoutCalls' : 'failed')
      // It says why, and has the other ways.
      return showSheet(true)
    }
    setChatState('idle')
    // After a call people may want to write, too.
    if (leadType === LeadType.WhatsApp) showSheet(false)
    trackLead(leadType)
    // A Line chat is tracked like the others, but not recorded with the services.
    if (leadType !== LeadType.Line) record(leadType)
  }

  /** Who has left the page or closed the sheet meanwhile has changed their mind. */
  function isWanted() {
    // Asks the store because the state can change while chat waits. Closing the sheet sets 'idle',
    // which makes this false; leaving the page keeps 'starting', so the next line resets it, or
    // the button would go on loading.
    const isStarting = store.get(chatStateAtom) === 'starting'
    if (isStarting && !navigation.isFocused()) setChatState('idle')
    return isStarting && navigation.isFocused()
  }

  async function chat() {
    const name = store.get(identityAtom).name
    setChatState('starting')
    try {
      const operator = await enquiries().operatorChat(lead())
      if (!isWanted()) return
      // With an operator the message carries the token and the link to the profile, and goes to
      // the operator's number. Otherwise the text follows from the chosen intent and goes to
      // agentMobile.
      const text = operator
        ? agentText('enquiry_2_agent_message', {name, token: operator.token, url: store.get(profileLinkAtom)})
        : agentText(agentMessageKey(lead().leadIntent), {name})
      await open(LeadType.WhatsApp, whatsappChatLink({phoneNo: operator?.phoneNo ?? agentMobile, text}))
    } catch (error) {
      if (!isExpectedError(error)) captureException(error)
      if (!isWanted()) return
      // An ended login isn't shown as a failed chat: the state returns to 'idle', the sheet isn't
      // opened, and handleLeadAction gets false. Any other error leaves 'failed', and the sheet
      // opens to show the alert.
      setChatState(isLoginOver() ? 'idle' : 'failed')
      if (isLoginOver()) return false
      showSheet(true)
    }
  }

  return {
    chatOnWhatsapp: () => handleLeadAction({leadType: LeadType.WhatsApp, action: chat}),
    // Here and for calls the promise of open is dropped, so handleLeadAction doesn't wait for it,
    // whereas it is handed the promise of chat.
    chatOnLine: () => handleLeadAction({leadType: LeadType.Line, action: () => void open(LeadType.Line, lineChatLink(lineId))}),
    call: () => handleLeadAction({leadType: LeadType.Call, action: () => void open(LeadType.Call, agentMobileTel)}),
    /** Nothing while the app has no form. */
    enquire:
      pushForm &&
      (() =>
        handleLeadAction({
          leadType: LeadType.ContactForm,
          // The lead is recorded as the form opens, before anything is sent; record marks it with
          // isSendEnquiryFormStart. The form's parameters are taken from the store here, with the
          // intent chosen last.
          action() {
            trackLead(LeadType.ContactForm)
            record(LeadType.ContactForm)
            showSheet(false)
            pushForm(store.get(enquiryNavigationParamsAtom))
          },
        })),
  }
}
