import {useEffect, useEffectEvent, useRef} from 'react'
import {View} from 'react-native'
import {permissionsOf} from '@/platform/web-frame/permissionsOf'
import type {EmbeddedVideoProps} from './types'

// Players say how they are in numbers.
const PLAYING = 1
const ENDED = 0

/** Plays a video on the page of the site that has it. A browser lets nobody into that page, but players listen to messages. */
export function EmbeddedVideo({source, isPaused, onStart, onEnd, style}: EmbeddedVideoProps) {
  const frame = useRef<HTMLIFrameElement>(null)
  const say = (message: object) => frame.current?.contentWindow?.postMessage(JSON.stringify(message), '*')
  const move = () => say({event: 'command', func: isPaused ? 'pauseVideo' : 'playVideo', args: []})
  const moveNow = useEffectEvent(move)
  const hear = useEffectEvent((message: MessageEvent) => {
    if (message.source !== frame.current?.contentWindow) return
    const state = stateIn(message.data)
    if (state === PLAYING) onStart?.()
    if (state === ENDED) onEnd?.()
  })
  useEffect(() => moveNow(), [isPaused])
  useEffect(() => {
    const listen = (message: MessageEvent) => hear(message)
    addEventListener('message', listen)
    return () => removeEventListener('message', listen)
  }, [])
  return (
    <View style={style}>
      <iframe
        ref={frame}
        title=""
        src={source}
        inert
        sandbox={permissionsOf(source)}
        allow="autoplay"
        referrerPolicy="strict-origin-when-cross-origin"
        style={{position: 'absolute', width: '100%', height: '100%', border: 0}}
        onLoad={() => {
          say({event: 'listening'})
          move()
        }}
      />
    </View>
  )
}

function stateIn(data: unknown): unknown {
  try {
    const {info} = JSON.parse(String(data))
    return info?.playerState ?? info
  } catch {
    return undefined
  }
}
