import {useEventListener} from 'expo'
import {useVideoPlayer, VideoView} from 'expo-video'
import {useEffect, type ComponentProps} from 'react'
import type {SilentVideoProps} from './types'

/** Plays a file, without sound and without controls. */
export function SilentVideo({source, isPaused, contentFit = 'cover', loops = false, onStart, onEnd, style}: SilentVideoProps) {
  const player = useVideoPlayer(source, made => {
    made.muted = true
    made.loop = loops
    made.keepScreenOnWhilePlaying = false
  })
  useEffect(() => {
    if (isPaused) player.pause()
    else player.play()
  }, [player, isPaused])
  useEventListener(player, 'playingChange', ({isPlaying}) => {
    if (isPlaying) onStart?.()
  })
  useEventListener(player, 'playToEnd', () => onEnd?.())
  useEventListener(player, 'statusChange', ({status}) => {
    if (status === 'error') onEnd?.()
  })
  // The types are also checked as the browser's, whose view wants a player of its own.
  const shown = player as ComponentProps<typeof VideoView>['player']
  return <VideoView player={shown} nativeControls={false} contentFit={contentFit} style={style} />
}
