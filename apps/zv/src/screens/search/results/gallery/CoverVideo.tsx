import {useEffect, useEffectEvent, useState} from 'react'
import {StyleSheet} from 'react-native'
import type {VideoItem} from '@/core/listing/ListingFacts'
import {SilentVideo} from '@/platform/video'
import {EmbeddedVideo} from '@/platform/video/EmbeddedVideo'
import {coverVideoPage} from './coverVideo'

/** Milliseconds until a video that doesn't start makes way for the pictures: sites may be slow, and phones may refuse. */
const PATIENCE = 8000

interface CoverVideoProps {
  item: VideoItem
  shouldPauseVideo: boolean
  handleVideoEnd: () => void
}

/** A listing's video, silent and bare. Until it moves, the picture beneath shows. */
export function CoverVideo({item, shouldPauseVideo, handleVideoEnd}: CoverVideoProps) {
  const [hasStarted, setStarted] = useState(false)
  const isWaiting = !hasStarted && !shouldPauseVideo
  const giveUp = useEffectEvent(handleVideoEnd)
  useEffect(() => {
    if (!isWaiting) return undefined
    const timer = setTimeout(() => giveUp(), PATIENCE)
    return () => clearTimeout(timer)
  }, [isWaiting])

  const video = {
    isPaused: shouldPauseVideo,
    onStart: () => setStarted(true),
    onEnd: handleVideoEnd,
    style: [styles.video, !hasStarted && styles.waiting],
  }
  return item.isFile ? (
    <SilentVideo {...video} source={item.url} contentFit={item.generatedBy === 'AI' ? 'contain' : 'cover'} />
  ) : (
    <EmbeddedVideo {...video} source={coverVideoPage(item.url)!} />
  )
}

const styles = StyleSheet.create({
  video: {...StyleSheet.absoluteFill, backgroundColor: '#000000'},
  waiting: {opacity: 0},
})
