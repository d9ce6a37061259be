import {useEffect, useEffectEvent, useImperativeHandle, useRef} from 'react'
import {StyleSheet, View} from 'react-native'
import {canEmbed} from './canEmbed'
import {permissionsOf} from './permissionsOf'
import type {WebFrameProps} from './types'

export {canEmbed} from './canEmbed'
export type * from './types'

/** Gives a document what phones give it, as nobody outside can reach into the frame. */
const BRIDGE = `<script>
window.ReactNativeWebView = {postMessage: text => parent.postMessage(text, '*')}
addEventListener('message', event => event.source === parent && (0, eval)(event.data))
</script>`

const withBridge = (html: string) => html.replace(/^(<!doctype html>)?/i, doctype => doctype + BRIDGE)

export function WebFrame({ref, source, title, isInert, onLoad, onMessage, testID, style}: WebFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null)
  useImperativeHandle(ref, () => ({run: script => frame.current?.contentWindow?.postMessage(script, '*')}))
  const hear = useEffectEvent(({source: speaker, data}: MessageEvent) => {
    if (speaker && speaker === frame.current?.contentWindow) onMessage?.(String(data))
  })
  const isListening = onMessage !== undefined
  useEffect(() => {
    if (!isListening) return undefined
    const listen = (message: MessageEvent) => hear(message)
    addEventListener('message', listen)
    return () => removeEventListener('message', listen)
  }, [isListening])

  if ('uri' in source && !canEmbed(source.uri)) return null
  return (
    <View testID={testID} style={[styles.frame, style]}>
      <iframe
        ref={frame}
        title={title}
        inert={isInert}
        src={'uri' in source ? source.uri : undefined}
        srcDoc={'html' in source ? (isListening ? withBridge(source.html) : source.html) : undefined}
        sandbox={permissionsOf('uri' in source ? source.uri : undefined)}
        allow={isInert ? undefined : 'autoplay; fullscreen; gyroscope; accelerometer'}
        loading="lazy"
        referrerPolicy="strict-origin-when-cross-origin"
        onLoad={onLoad}
        style={{position: 'absolute', width: '100%', height: '100%', border: 0}}
      />
    </View>
  )
}

const styles = StyleSheet.create({frame: {overflow: 'hidden'}})
