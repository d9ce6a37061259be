import {Children, type ReactNode} from 'react'
import {Divider} from '@/design-system/divider/Divider'
import {compound} from '@/design-system/internal/compound'
import {MarkedText} from '@/design-system/text/MarkedText'
import {useVandra} from '@/design-system/theme/useVandra'
import {CardSheet, type CardSheetProps} from './CardSheet'
import {ContentAction} from './ContentAction'
import {WITH_ITEMS_DIVIDER} from './withItemsDivider'

interface ActionSheetLayoutProps extends Pick<
  CardSheetProps,
  'isVisible' | 'onClosePress' | 'stackBehavior' | 'testID' | 'titleProps' | 'closeButtonProps'
> {
  title?: string
  /** Makes links of what the title marks with "<b>" and "</b>". */
  onHighlightedTextPress?: () => void
  /** An `ActionSheetLayout.ContentAction` for each thing to do. */
  children: ReactNode
}

/** A sheet that offers several things to do. */
function ActionSheet({title = '', onHighlightedTextPress, children, ...sheet}: ActionSheetLayoutProps) {
  const {color, isModalHeaderDark} = useVandra()
  const ink = isModalHeaderDark() ? 'text/active/tertiary' : 'text/active/primary'
  const heading = onHighlightedTextPress && (
    <MarkedText typography="label/l" color={ink} marked={{style: {color: color(ink)}}} onLinkPress={onHighlightedTextPress}>
      {title}
    </MarkedText>
  )
  return (
    <CardSheet {...sheet} title={title.replaceAll(/<\/?b>/g, '')} heading={heading}>
      {Children.toArray(children).flatMap((child, index) => (index && WITH_ITEMS_DIVIDER ? [<Divider key={index} />, child] : child))}
    </CardSheet>
  )
}

export const ActionSheetLayout = compound('ActionSheetLayout', ActionSheet, {ContentAction})
