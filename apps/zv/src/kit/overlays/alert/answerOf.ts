import {injectViewId} from '@/core/automation/injectViewId'
import type {AlertButton} from './types'

/** A button of a dialog, as the design system draws it. */
export const answerOf = <Button extends AlertButton>({id, onPress, ...button}: Button) => ({
  ...button,
  onPress: () => onPress?.(),
  ...injectViewId(id),
})
