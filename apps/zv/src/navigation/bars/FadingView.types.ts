/*
 * Gives both builds of FadingView the same props, so that callers need not know which one they
 * get.
 */
import type {ViewProps} from 'react-native'
import type {CardProgress} from '@/core/navigation/stack/CardProgress'

export interface FadingViewProps extends ViewProps {
  progress?: CardProgress
}
