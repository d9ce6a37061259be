import type {Ref} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'

export interface WebFrameHandle {
  /** Runs a script in a document of our own. */
  run(script: string): void
}

export interface WebFrameProps {
  ref?: Ref<WebFrameHandle>
  /** A page from outside, which `canEmbed` has let through, or a document of our own. */
  source: {uri: string} | {html: string}
  /** What readers of the screen are told that it shows. */
  title: string
  /** The frame is only to be looked at: touches and keys pass it by. */
  isInert?: boolean
  onLoad?: () => void
  /** Hears what a document of our own says with `ReactNativeWebView.postMessage(text)`. */
  onMessage?: (text: string) => void
  testID?: string
  style?: StyleProp<ViewStyle>
}
