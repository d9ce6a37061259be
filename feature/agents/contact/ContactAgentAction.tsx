/*
 * Shows the ways to reach the agent that are available now, and an alert when the last try failed.
 * The handlers from useAgentContact return nothing that is used here; what became of a press comes
 * back through chatStateAtom.
 */
import {useAtomValue} from 'jotai'
import {View} from 'react-native'
import {LeadType} from '@/core/enquiry/enquiryTypes'
import {WayButton} from '@/core/enquiry/WayButton'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {agentText} from '../texts/agentText'
import {contactAgentActionUiAtom, isSocialCtaAvailableAtom} from './contactAtoms'
import {chatStateAtom, useAgentContact} from './useAgentContact'

/** A button for each way to reach the agent. */
export function ContactAgentAction() {
  const {spacing} = useVandra()
  // The market decides the messenger, and leadType picks both the button's kind and its handler.
  const {isCtaAvailable, text, leadType} = useAtomValue(isSocialCtaAvailableAtom)
  const {callAvailable, agentMobile} = useAtomValue(contactAgentActionUiAtom)
  const chatState = useAtomValue(chatStateAtom)
  // In enquire there is no function while the app has no form, and its button is then left out.
  // The other buttons depend on isCtaAvailable and callAvailable.
  const {chatOnWhatsapp, chatOnLine, enquire, call} = useAgentContact()
  return (
    <View style={{gap: spacing('x3')}}>
      {(chatState === 'failed' || chatState === 'withoutCalls') && (
        <Text role="alert" typography="body/s" color="text/error/primary">
          {chatState === 'failed' ? agentText('chat_failed') : agentText('call_failed', {number: agentMobile})}
        </Text>
      )}
      {isCtaAvailable && (
        <WayButton
          way={leadType}
          text={agentText(text)}
          testID="socialButton"
          loading={chatState === 'starting'}
          onPress={leadType === LeadType.WhatsApp ? chatOnWhatsapp : chatOnLine}
        />
      )}
      {enquire && <WayButton way="form" text={agentText('send_enquiry')} testID="enquireButton" onPress={enquire} />}
      {callAvailable && <WayButton way="call" text={agentText('call')} testID="callButton" onPress={call} />}
    </View>
  )
}
