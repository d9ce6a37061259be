/*
 * Hands its props on to CardSheet and derives two automation ids from the one it gets: 'area'
 * gives 'area-title' and 'area-closeButton'. Without an id no suffix is built, so no
 * 'undefined-title' can arise.
 */
import {memo} from 'react'
import {injectViewId} from '@/core/automation/injectViewId'
import {CardSheet, type CardSheetProps} from '@/core/sheets/CardSheet'

interface VandraBottomModalWrapperProps extends Omit<CardSheetProps, 'titleProps' | 'closeButtonProps'> {
  id?: string
}

export const VandraBottomModalWrapper = memo(({id, ...props}: VandraBottomModalWrapperProps) => (
  <CardSheet {...props} titleProps={injectViewId(id && `${id}-title`)} closeButtonProps={injectViewId(id && `${id}-closeButton`)} />
))
