import {useEffect, useRef, useState} from 'react'
import {View} from 'react-native'
import {WebView} from 'react-native-webview'
import {buildConfig} from '@/platform/build-config'
import {canEmbed} from '@/platform/web-frame'
import {getJavaScriptToInject} from './playerScript'
import type {EmbeddedVideoProps} from './types'

/** Sites send phones a player that wants to be touched first. */
const DESKTOP_BROWSER =
  'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_14_6) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/77.0.3865.90 Safari/537.36'

/** Plays a video on the page of the site that has it. No touch reaches the page, and it can't lead anywhere else. */
export function EmbeddedVideo({source, isPaused, onStart, onEnd, style}: EmbeddedVideoProps) {
  const page = useRef<WebView<object>>(null)
  const [isLoaded, setLoaded] = useState(false)
  useEffect(() => {
    if (!isLoaded) return
    page.current?.injectJavaScript(getJavaScriptToInject())
    page.current?.injectJavaScript(`window.${isPaused ? 'pauseVideo' : 'playVideo'}(); true`)
  }, [isLoaded, isPaused])
  // Android asks of no frame, and doesn't say so.
  const mayLoad = ({url, isTopFrame = true}: {url: string; isTopFrame?: boolean}) =>
    isTopFrame ? url === source : url.startsWith('about:') || canEmbed(url)
  return (
    <View style={[style, {pointerEvents: 'none'}]}>
      <WebView
        ref={page}
        source={{uri: source, headers: {referer: buildConfig.WEB_URL}}}
        userAgent={DESKTOP_BROWSER}
        originWhitelist={['*']}
        onShouldStartLoadWithRequest={mayLoad}
        onLoadEnd={() => setLoaded(true)}
        onMessage={({nativeEvent: {data}}) => {
          if (data === 'videoPlaying') onStart?.()
          if (data === 'videoEnded') onEnd?.()
        }}
        onError={onEnd}
        allowsInlineMediaPlayback
        mediaPlaybackRequiresUserAction={false}
        androidLayerType="hardware"
        mixedContentMode="compatibility"
        setSupportMultipleWindows={false}
        scrollEnabled={false}
        bounces={false}
      />
    </View>
  )
}
