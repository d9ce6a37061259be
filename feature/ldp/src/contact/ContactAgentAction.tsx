import {useAtomValue} from 'jotai'
import type {ReactElement} from 'react'
import {View} from 'react-native'
import {LeadType} from '@/core/constants/enquiry'
import {Button} from '@/design-system/button/Button'
import {CallPhoneOutline} from '@/design-system/icons/CallPhoneOutline'
import {LineFill} from '@/design-system/icons/LineFill'
import {PaperPlaneSendOutline} from '@/design-system/icons/PaperPlaneSendOutline'
import {WhatsappOutline} from '@/design-system/icons/WhatsappOutline'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {ContactAgentTestId} from '../testIds'
import {listingText, type ListingTextKey} from '../texts/listingText'
import {contactAgentUiAtom, isSocialCtaAvailableAtom} from './contactAgentUiAtom'
import {chatStateAtom} from './leads'
import {useLeadActions} from './useLeadActions'

/** A button for each way to reach the lister. */
export function ContactAgentAction({eventLoc}: {eventLoc: string}) {
  const {spacing} = useVandra()
  const {isCtaAvailable, text, leadType} = useAtomValue(isSocialCtaAvailableAtom)
  const {callAvailable, isDeveloperEnquiryEnabled} = useAtomValue(contactAgentUiAtom)
  const chatState = useAtomValue(chatStateAtom)
  const {chatOnWhatsapp, chatOnLine, enquire, call} = useLeadActions(eventLoc)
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
          type="primary"
          icon={isWhatsapp ? <WhatsappOutline /> : <LineFill />}
          text={text}
          testID={ContactAgentTestId.socialButton}
          loading={chatState === 'starting'}
          onPress={isWhatsapp ? chatOnWhatsapp : chatOnLine}
        />
      )}
      {enquire && (
        <WayButton
          icon={<PaperPlaneSendOutline />}
          text={isDeveloperEnquiryEnabled ? 'email' : 'send_enquiry'}
          testID={ContactAgentTestId.enquireButton}
          onPress={enquire}
        />
      )}
      {callAvailable && <WayButton icon={<CallPhoneOutline />} text="call" testID={ContactAgentTestId.callButton} onPress={call} />}
    </View>
  )
}

interface WayButtonProps {
  type?: 'primary' | 'secondary'
  icon: ReactElement
  text: ListingTextKey
  testID: string
  loading?: boolean
  onPress: () => void
}

const WayButton = ({type = 'secondary', icon, text, ...props}: WayButtonProps) => (
  <Button type={type} {...props}>
    <Button.Icon>{icon}</Button.Icon>
    <Button.Text>{listingText(text)}</Button.Text>
  </Button>
)
