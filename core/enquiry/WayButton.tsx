import {Button, type ButtonProps} from '@/design-system/button/Button'
import {RoundButton} from '@/design-system/button/RoundButton'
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

/** People look for its colour; on a filled button it would be lost. */
const WHATSAPP_GREEN = '#1DA851'

export interface WayButtonProps extends Omit<ButtonProps, 'children'> {
  way: keyof typeof icons
  text: string
  /** There is room for its sign only. */
  isFolded?: boolean
}

/** A way to reach somebody. The messenger is the one that most people take. */
export function WayButton({
  way,
  text,
  isFolded,
  type = way === 'WhatsApp' || way === 'Line' ? 'primary' : 'secondary',
  ...props
}: WayButtonProps) {
  if (isFolded) {
    return (
      <RoundButton type={type} aria-label={text} {...props}>
        {icons[way]}
      </RoundButton>
    )
  }
  const isGreen = way === 'WhatsApp' && type === 'secondary' && !props.disabled
  return (
    <Button type={type} {...props}>
      <Button.Icon {...(isGreen && {fill: WHATSAPP_GREEN})}>{icons[way]}</Button.Icon>
      <Button.Text>{text}</Button.Text>
    </Button>
  )
}
