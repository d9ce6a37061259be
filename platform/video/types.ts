import type {StyleProp, ViewStyle} from 'react-native'

export interface EmbeddedVideoProps {
  /** Address of the file, or of the page that shows the video. */
  source: string
  isPaused: boolean
  /** The video has begun to move. */
  onStart?: () => void
  /** Called after the last picture, or when it can't be played. */
  onEnd?: () => void
  style?: StyleProp<ViewStyle>
}

export interface SilentVideoProps extends EmbeddedVideoProps {
  /** Begins again after the last picture, without an end. */
  loops?: boolean
  contentFit?: 'cover' | 'contain'
}
