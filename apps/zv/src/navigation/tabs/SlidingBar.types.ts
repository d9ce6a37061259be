/*
 * The props that SlidingBar takes on phones and in browsers alike.
 */
import type {ViewProps} from 'react-native'
import type {Progress} from '@/core/navigation/stack/CardProgress'

export interface SlidingBarProps extends ViewProps {
  /**
   * Without it the bar stays where it is.
   */
  visibility?: Progress
  height: number
}
