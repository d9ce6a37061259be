import {Button, type ButtonProps} from '@/design-system/button/Button'
import {BubbleMessageTextOutline} from '@/design-system/icons/BubbleMessageTextOutline'
import {CallPhoneOutline} from '@/design-system/icons/CallPhoneOutline'
import {LineFill} from '@/design-system/icons/LineFill'
import {PaperPlaneSendOutline} from '@/design-system/icons/PaperPlaneSendOutline'
import {WhatsappOutline} from '@/design-system/icons/WhatsappOutline'

const icons = {
  WhatsApp: <WhatsappOutline />,
  Line: <LineFill />,
  form: <PaperPlaneSendOutline />,
  call: <CallPhoneOutline />,
  sms: <BubbleMessageTextOutline />,
}

interface WayButtonProps extends Omit<ButtonProps, 'children'> {
  way: keyof typeof icons
  text: string
}

/** A way to reach somebody. The messenger is the one that most people take. */
export const WayButton = ({way, text, ...props}: WayButtonProps) => (
  <Button type={way === 'WhatsApp' || way === 'Line' ? 'primary' : 'secondary'} {...props}>
    <Button.Icon>{icons[way]}</Button.Icon>
    <Button.Text>{text}</Button.Text>
  </Button>
)
