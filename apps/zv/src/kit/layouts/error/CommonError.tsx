/*
 * Shows a failure message with a retry button beneath it, and the caller's extra content after
 * that in the new design.
 */
import type {ReactNode} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'
import {FailureColumn} from '@/core/result-views/FailureColumn'
import {failureTexts} from '@/core/result-views/failureTexts'
import {RetryButton} from '@/core/result-views/RetryButton'
import {View} from '../../basics/view/View'

interface CommonErrorProps {
  onRetry?: () => void
  styles?: StyleProp<ViewStyle>
  /**
   * When left out, the text is looked up at each render and not once at load.
   */
  message?: string
  /** Both only in the new design. */
  id?: string
  children?: ReactNode
  /**
   * Without it, `id` and `children` are silently dropped.
   */
  newDesign?: boolean
}

/** Something went wrong; the user may try again. */
export const CommonError = ({onRetry, styles, message = failureTexts().notLoaded, newDesign, id, children}: CommonErrorProps) => (
  <View id={newDesign ? id : undefined} style={styles}>
    <FailureColumn reason={message}>
      <RetryButton onRetry={onRetry} />
      {newDesign ? children : null}
    </FailureColumn>
  </View>
)
