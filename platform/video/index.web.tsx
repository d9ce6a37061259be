import {useEffect, useRef} from 'react'
import {View} from 'react-native'
import type {SilentVideoProps} from './types'

/** Plays a file, without sound and without controls. */
export function SilentVideo({source, isPaused, contentFit = 'cover', loops, onStart, onEnd, style}: SilentVideoProps) {
  const video = useRef<HTMLVideoElement>(null)
  useEffect(() => {
    if (isPaused) video.current?.pause()
    // Browsers refuse while the page is out of sight, or to save energy: the first picture stays.
    else void video.current?.play().catch(() => {})
  }, [isPaused])
  return (
    <View style={style}>
      <video
        ref={video}
        src={source}
        muted
        loop={loops}
        playsInline
        onPlaying={onStart}
        onEnded={onEnd}
        onError={onEnd}
        style={{position: 'absolute', width: '100%', height: '100%', objectFit: contentFit}}
      />
    </View>
  )
}
