import type {StyleProp, ViewStyle} from 'react-native'

export interface WebFrameProps {
  /** A page from outside, which `canEmbed` has let through, or a document of our own. */
  source: {uri: string} | {html: string}
  /** What readers of the screen are told that it shows. */
  title: string
  /** The frame is only to be looked at: touches and keys pass it by. */
  isInert?: boolean
  style?: StyleProp<ViewStyle>
}
