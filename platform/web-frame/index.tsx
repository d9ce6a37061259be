import {useImperativeHandle, useRef} from 'react'
import {WebView} from 'react-native-webview'
import {buildConfig} from '@/platform/build-config'
import {canEmbed} from './canEmbed'
import type {WebFrameProps} from './types'

export {canEmbed} from './canEmbed'
export type * from './types'

/** Shows a page and stays with it: no other app opens from here, and no file or script address loads. */
export function WebFrame({ref, source, title, isInert, onLoad, onMessage, testID, style}: WebFrameProps) {
  const page = useRef<WebView<object>>(null)
  useImperativeHandle(ref, () => ({run: script => page.current?.injectJavaScript(`${script};true`)}))
  return (
    <WebView
      ref={page}
      // Video sites don't play for pages that don't say who they are.
      source={'uri' in source ? {...source, headers: {referer: buildConfig.WEB_URL}} : source}
      accessibilityLabel={title}
      testID={testID}
      pointerEvents={isInert ? 'none' : undefined}
      style={[{backgroundColor: 'transparent'}, style]}
      // Whatever is not on this list would be handed to other apps without a question.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({url}) => url.startsWith('about:') || canEmbed(url)}
      onLoad={onLoad}
      onMessage={onMessage && (({nativeEvent}) => onMessage(nativeEvent.data))}
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      mediaPlaybackRequiresUserAction={isInert ?? false}
      setSupportMultipleWindows={false}
    />
  )
}
