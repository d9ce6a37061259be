import {useEffect, useRef, useState} from 'react'
import {StyleSheet, View, type ViewStyle} from 'react-native'
import {TransitionView} from '@/design-system/internal/Transition'

/** Milliseconds of a picture, and the most that a film gets. */
export const SCENE_DURATION = 3000
export const FILM_DURATION = 12_000

interface SceneBarsProps {
  count: number
  current: number
  isRunning: boolean
  duration: number
  /** The current scene has had its time. */
  onEnd: () => void
}

/** A bar for each scene, filled as far as the story has come. */
export const SceneBars = ({count, current, ...clock}: SceneBarsProps) => (
  // So many bars would leave no room for themselves.
  <View style={[styles.row, {gap: count > 20 ? 2 : 6}]}>
    {Array.from({length: count}, (_, scene) => (
      <View key={scene} style={styles.bar}>
        {scene === current ? <RunningBar {...clock} /> : scene < current ? <View style={styles.fill} /> : null}
      </View>
    ))}
  </View>
)

function RunningBar({isRunning, duration, onEnd}: Pick<SceneBarsProps, 'isRunning' | 'duration' | 'onEnd'>) {
  /** Where the bar stood when the scene was stopped last. */
  const [elapsed, setElapsed] = useState(0)
  const [isMoving, setMoving] = useState(false)
  const end = useRef(onEnd)
  useEffect(() => {
    end.current = onEnd
  })
  useEffect(() => {
    if (!isRunning) return
    const began = Date.now()
    // What hasn't been drawn where it starts can't move from there.
    const start = setTimeout(() => setMoving(true), 30)
    const ring = setTimeout(() => end.current(), duration - elapsed)
    return () => {
      clearTimeout(start)
      clearTimeout(ring)
      setMoving(false)
      setElapsed(Math.min(elapsed + Date.now() - began, duration))
    }
    // The time that has passed is read at the start only.
    // oxlint-disable-next-line react/exhaustive-deps
  }, [isRunning])
  const width: ViewStyle['width'] = isMoving ? '100%' : `${(100 * elapsed) / duration}%`
  return <TransitionView easing="linear" transition={{width: isMoving ? duration - elapsed : 0}} style={[styles.fill, {width}]} />
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row'},
  bar: {flex: 1, height: 3, overflow: 'hidden', borderRadius: 2, backgroundColor: 'rgba(255, 255, 255, 0.35)'},
  fill: {height: 3, backgroundColor: '#FFFFFF'},
})
