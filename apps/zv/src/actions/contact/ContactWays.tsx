/*
 * Draws a button for each way that the contact's listing, or else its agent, allows, and hands the
 * pressed way to `contactBy`. The chat state comes in as a prop from the caller's `useLeadAction`,
 * so the failure alert and the spinner follow the same chat as the caller. As an observer it draws
 * again when store values it has read change. The consent comes last, where the app asks for it.
 */
import {useNavigation} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {injectViewId} from '@/core/automation/injectViewId'
import {contactAgentActionSheetScreen} from '@/core/automation/tables/agents'
import {LeadType} from '@/core/enquiry/enquiryTypes'
import {Button} from '@/design-system/button/Button'
import {CallPhoneOutline} from '@/design-system/icons/CallPhoneOutline'
import {LineFill} from '@/design-system/icons/LineFill'
import {PaperPlaneSendOutline} from '@/design-system/icons/PaperPlaneSendOutline'
import {WhatsappOutline} from '@/design-system/icons/WhatsappOutline'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import type {Contact} from './contactSheet'
import {EnquiryTokenAlert} from './EnquiryTokenAlert'
import {LeadConsent} from './LeadConsent'
import type {useLeadAction} from './useLeadAction'
import {OFFICE, waysToContact, waysToReach} from './waysToContact'

/**
 * A way without an entry here would break the destructuring in the loop below. The office shares
 * `callButton` with the ordinary call, so a page that brings its own `ids` needs no extra one for
 * it. `as const` keeps the ids literal, which lets `ids[id]` be checked by type.
 */
const looks = {
  [LeadType.WhatsApp]: {text: 'chat_on_whatsapp', icon: <WhatsappOutline />, id: 'whatsappButton'},
  [LeadType.WhatsApp2]: {text: 'chat_on_whatsapp', icon: <WhatsappOutline />, id: 'whatsappButton'},
  [LeadType.Line]: {text: 'chat_on_line', icon: <LineFill />, id: 'lineButton'},
  [LeadType.ContactForm]: {text: 'send_enquiry', icon: <PaperPlaneSendOutline />, id: 'enquireButton'},
  [LeadType.Call]: {text: 'call', icon: <CallPhoneOutline />, id: 'callButton'},
  [OFFICE]: {text: 'call_office', icon: <CallPhoneOutline />, id: 'callButton'},
} as const

interface ContactWaysProps extends Pick<ReturnType<typeof useLeadAction>, 'chat' | 'contactBy'> {
  contact: Contact
  /** The page with our privacy policy is about to open. */
  onLeave?: () => void
  /** Where the page has automation ids of its own for them. */
  ids?: Omit<typeof contactAgentActionSheetScreen, 'overlayButton'>
}

/** A button for each way to reach a lister, and what they learn of who presses it. */
export const ContactWays = observer(function ContactWays({
  contact,
  chat,
  contactBy,
  onLeave,
  ids = contactAgentActionSheetScreen,
}: ContactWaysProps) {
  const {t} = useLocale()
  const {appState} = useStore()
  const navigation = useNavigation()
  const {listing, agent} = contact
  // A contact without a listing has to bring an agent: `agent!` quiets the compiler but checks
  // nothing when it runs.
  const ways = listing ? waysToContact(listing, appState) : waysToReach(agent!, appState)
  return (
    <>
      {chat.failure ? (
        <EnquiryTokenAlert onActionPress={() => contactBy(LeadType.ContactForm, contact)} onClose={() => chat.reset()} />
      ) : null}
      {ways.map((way, index) => {
        // The first way gets the primary look and the rest the secondary one, so the order of
        // `ways` decides what stands out. Ways also serve as keys and must not repeat.
        const {text, icon, id} = looks[way]
        return (
          <Button
            key={way}
            type={index ? 'secondary' : 'primary'}
            loading={way === LeadType.WhatsApp && chat.isLoading}
            onPress={() => contactBy(way, contact)}
            {...injectViewId(ids[id])}
          >
            <Button.Icon>{icon}</Button.Icon>
            <Button.Text>{t(text)}</Button.Text>
          </Button>
        )
      })}
      {appState.isLeadPrivacyConsentEnabled ? (
        <LeadConsent
          ids={ids}
          listing={listing}
          onPrivacyPolicyPress={() => {
            // Runs before the navigation, so a sheet around these buttons is told to close before
            // the policy page opens.
            onLeave?.()
            navigation.navigate(ROUTES.PRIVACY_POLICY_LOGIN)
          }}
        />
      ) : null}
    </>
  )
})
