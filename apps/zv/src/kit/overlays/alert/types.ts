import type {ReactNode} from 'react'
import type {SvgIcon} from '@/design-system/icon/Icon'
import type {GlyphName} from '../../icons/font/Icon'

export interface AlertIds {
  containerId?: string
  titleId?: string
  messageId?: string
  buttonContainerId?: string
  cancelButtonId?: string
}

export interface AlertButton {
  title: string
  /** Whoever wants the dialog gone closes it here. It may be pressed again while the dialog slides away. */
  onPress?: () => void
  id?: string
}

/** A plain question. */
export interface ContentProps {
  type?: 'native'
  title?: string
  message?: string
  buttonList?: readonly AlertButton[]
  id?: AlertIds
}

/** A card of the design system, with free content. */
export interface VandraContentProps {
  type: 'vandra'
  title?: string
  withCloseButton?: boolean
  onClosePress?: () => void
  children?: ReactNode
  buttonList?: readonly (AlertButton & {isPrimary?: boolean; disabled?: boolean; icon?: SvgIcon})[]
  buttonAlignment?: 'row' | 'column'
  id?: AlertIds
}

/** An explanation. */
export interface InfoContentProps {
  type: 'info'
  title?: string
  message?: string
  icon?: GlyphName
  buttonList?: readonly (AlertButton & {disabled?: boolean})[]
}

export interface DialogProps {
  visible?: boolean
  position?: 'center' | 'bottom'
  /** Slides in from below and out again. */
  withAnimation?: boolean
  /** The margin on both sides. */
  margin?: number
  onBackdropPress?: () => void
  /** The phone's or browser's back button, where neither a press beside the dialog nor a cross closes it. */
  onBack?: () => void
}

export type AlertContent = ContentProps | VandraContentProps | InfoContentProps
export type AlertProps = DialogProps & AlertContent
