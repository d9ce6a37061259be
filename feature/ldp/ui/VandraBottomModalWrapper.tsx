import {memo, type ReactNode} from 'react'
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
    titleProps={id ? {testID: `${id}-title`} : undefined}
    closeButtonProps={id ? {testID: closeId ?? `${id}-button`} : undefined}
  />
))
VandraBottomModalWrapper.displayName = 'VandraBottomModalWrapper'
