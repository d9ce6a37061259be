/*
 * Shows the ways to reach the lister as a column of buttons: a chat, the enquiry form and a call,
 * each present only if it is available. The atoms decide what is offered and useLeadActions
 * supplies what a press does, with eventLoc passed on to it. The chat button and the alert above
 * it share chatStateAtom, which moves them between loading and failure.
 */
import {useAtomValue} from 'jotai'
import {View} from 'react-native'
import {ldpScreen} from '@/core/automation/tables/listing'
import {LeadType} from '@/core/enquiry/enquiryTypes'
import {WayButton} from '@/core/enquiry/WayButton'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {listingUiAtom} from '../state/listingUi'
import {ContactAgentTestId} from '../testIds'
import {listingText} from '../texts/listingText'
import {contactAgentUiAtom, isSocialCtaAvailableAtom} from './contactAgentUiAtom'
import {chatStateAtom} from './leads'
import {useLeadActions} from './useLeadActions'

/** A button for each way to reach the lister. */
export function ContactAgentAction({eventLoc, isOnPage = false}: {eventLoc: string; isOnPage?: boolean}) {
  const {spacing} = useVandra()
  const {isCtaAvailable, text, leadType} = useAtomValue(isSocialCtaAvailableAtom)
  const {callAvailable} = useAtomValue(contactAgentUiAtom)
  const chatState = useAtomValue(chatStateAtom)
  const {chatOnWhatsapp, chatOnLine, enquire, call} = useLeadActions(eventLoc)
  const {isDeveloperProject} = useAtomValue(listingUiAtom)
  // The project's own test ids apply only when both conditions hold; a project's buttons off the
  // page keep the general ones.
  const ids = isDeveloperProject && isOnPage ? ldpScreen.bottomAgentActionButton : ContactAgentTestId
  // There is one chat button for two services: any lead type other than WhatsApp is handled by
  // chatOnLine.
  const isWhatsapp = leadType === LeadType.WhatsApp
  return (
    <View style={{gap: spacing('x3')}}>
      {chatState === 'failed' && (
        <Text role="alert" typography="body/s" color="text/error/primary">
          {listingText('whatsapp_chat_failed')}
        </Text>
      )}
      {isCtaAvailable && (
        <WayButton
          way={leadType}
          text={listingText(text)}
          testID={ids.socialButton}
          loading={chatState === 'starting'}
          onPress={isWhatsapp ? chatOnWhatsapp : chatOnLine}
        />
      )}
      {enquire && <WayButton way="form" text={listingText('send_enquiry')} testID={ids.enquireButton} onPress={enquire} />}
      {callAvailable && <WayButton way="call" text={listingText('call')} testID={ids.callButton} onPress={call} />}
    </View>
  )
}
