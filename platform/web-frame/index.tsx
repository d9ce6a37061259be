import {WebView} from 'react-native-webview'
import {canEmbed} from './canEmbed'
import type {WebFrameProps} from './types'

export {canEmbed} from './canEmbed'
export type {WebFrameProps} from './types'

/** Shows a page and stays with it: no other app opens from here, and no file or script address loads. */
export const WebFrame = ({source, title, isInert, style}: WebFrameProps) => (
  <WebView
    source={source}
    accessibilityLabel={title}
    pointerEvents={isInert ? 'none' : undefined}
    style={[{backgroundColor: 'transparent'}, style]}
    // Whatever is not on this list would be handed to other apps without a question.
    originWhitelist={['*']}
    onShouldStartLoadWithRequest={({url}) => url.startsWith('about:') || canEmbed(url)}
    allowsInlineMediaPlayback
    mediaPlaybackRequiresUserAction
    setSupportMultipleWindows={false}
  />
)
