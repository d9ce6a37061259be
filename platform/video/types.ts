import type {StyleProp, ViewStyle} from 'react-native'

export interface SilentVideoProps {
  /** Address of a file. */
  source: string
  isPaused: boolean
  contentFit?: 'cover' | 'contain'
  /** After the last picture, or when it can't be played. */
  onEnd?: () => void
  style?: StyleProp<ViewStyle>
}
