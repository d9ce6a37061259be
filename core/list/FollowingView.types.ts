import type {ViewProps, ViewStyle} from 'react-native'
import type {ScrollPosition} from './ScrollPosition.types'

export type Motion = [{translateX: number}, {translateY: number}, {scale: number}]

export interface FollowingViewProps extends ViewProps {
  position: ScrollPosition
  /** The look at a position, in plain numbers. A worklet. */
  look: (position: number) => Pick<ViewStyle, 'opacity' | 'left' | 'width'> & {transform?: Motion}
}
