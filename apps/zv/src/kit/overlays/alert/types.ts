import type {ReactNode} from 'react'
import type {SvgIcon} from '@/design-system/icon/Icon'
import type {BlockButtonProps} from '../../controls/buttons/BlockButton'
import type {TextButtonProps} from '../../controls/buttons/TextButton'
import type {GlyphName} from '../../icons/font/Icon'

export interface AlertIds {
  containerId?: string
  titleId?: string
  messageId?: string
  buttonContainerId?: string
  cancelButtonId?: string
}

interface AlertButton {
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

/** An explanation; the first button stands out. */
export interface InfoContentProps {
  type: 'info'
  title?: string
  message?: string
  icon?: GlyphName
  buttonList?: readonly (Pick<BlockButtonProps & TextButtonProps, 'title' | 'onPress' | 'id' | 'disabled'> & {title: string})[]
  id?: AlertIds
}

export interface DialogProps {
  visible?: boolean
  position?: 'center' | 'bottom'
  /** Slides in from below and out again. */
  withAnimation?: boolean
  /** The margin on both sides. */
  margin?: number
  onBackdropPress?: () => void
}

export type AlertContent = ContentProps | VandraContentProps | InfoContentProps
export type AlertProps = DialogProps & AlertContent
