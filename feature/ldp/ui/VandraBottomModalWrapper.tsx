import {memo, type ReactNode} from 'react'
import {sharedId} from '@/core/automation/sharedId'
import {CardSheet, type CardSheetProps} from '@/core/sheets/CardSheet'

interface VandraBottomModalWrapperProps extends Pick<CardSheetProps, 'isVisible' | 'onClosePress' | 'stackBehavior'> {
  /** Base of the header's automation ids. */
  id?: string
  /** Of its cross, where other pages open the sheet, too: the outside UI suite knows it there by another name. */
  closeId?: string
  title: string
  children?: ReactNode
}

/** The sheet that every "see more" and every explanation of the page opens. Its owner clears `isVisible` in `onClosePress`. */
export const VandraBottomModalWrapper = memo(({id, closeId, stackBehavior = 'replace', ...props}: VandraBottomModalWrapperProps) => (
  <CardSheet
    {...props}
    stackBehavior={stackBehavior}
    titleProps={sharedId(id && `${id}-title`)}
    closeButtonProps={sharedId(id && (closeId ?? `${id}-button`))}
  />
))
VandraBottomModalWrapper.displayName = 'VandraBottomModalWrapper'
