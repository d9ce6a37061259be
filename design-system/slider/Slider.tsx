import {useRef, useState, type KeyboardEvent} from 'react'
import {type GestureResponderEvent, StyleSheet, useWindowDimensions, View} from 'react-native'
import {Surface} from '../surface/Surface'
import {Text} from '../text/Text'
import {useVandra} from '../theme/useVandra'

interface SliderValues {
  min: number
  max?: number
}

interface SliderProps {
  /** What the thumbs snap to, in order. */
  data: readonly number[]
  /** Called when a thumb is let go. */
  onValueChanged: (values: SliderValues) => void
  /** Called while a thumb is held; whoever follows it shows the values, in place of a label over the thumb. */
  onMove?: (values: SliderValues) => void
  /** Two thumbs for "RANGE". */
  type?: 'DEFAULT' | 'RANGE'
  minSelectedIndex?: number
  maxSelectedIndex?: number
  sliderLength?: number
  disabled?: boolean
  /** Stand around the value of the thumb that is held. */
  prefixText?: string
  suffixText?: string
  /** What a screen reader says of a thumb: the first, and the second. */
  labels?: readonly string[]
  /** How the value of a thumb is written and said. */
  format?: (value: number, thumb: number) => string
  id?: {markerId?: string}
}

const THUMB = 32

/** Chooses one of many values, or a range of them, by dragging. */
export function Slider(props: SliderProps) {
  const {data, onValueChanged, onMove, type = 'DEFAULT', minSelectedIndex = 0, maxSelectedIndex = data.length - 1, disabled = false} = props
  const {prefixText = '', suffixText = '', labels, id} = props
  const {format = value => [prefixText, String(value), suffixText].filter(Boolean).join(' ')} = props
  const {width} = useWindowDimensions()
  const {sliderLength = width - 64} = props
  const {color} = useVandra()
  const [chosen, setChosen] = useState(type === 'DEFAULT' ? [minSelectedIndex] : [minSelectedIndex, maxSelectedIndex])
  const [held, setHeld] = useState<number>()
  const grip = useRef({from: 0, index: 0})
  /** What shows, also before it is drawn. */
  const shown = useRef(chosen)
  const step = sliderLength / Math.max(data.length - 1, 1)

  const inOrder = (indexes: number[]) => [...indexes].sort((a, b) => a - b)
  function valuesOf(indexes: number[]): SliderValues {
    const [min, max] = inOrder(indexes).map(index => data[index])
    return max === undefined ? {min} : {min, max}
  }
  const within = (index: number) => Math.min(Math.max(Math.round(index), 0), data.length - 1)
  const placed = (thumb: number, index: number) => shown.current.map((before, at) => (at === thumb ? within(index) : before))

  function move(next: number[]) {
    shown.current = next
    setChosen(next)
    onMove?.(valuesOf(next))
  }
  function drag(thumb: number, {nativeEvent}: GestureResponderEvent) {
    move(placed(thumb, grip.current.index + (nativeEvent.pageX - grip.current.from) / step))
  }
  function letGo() {
    setHeld(undefined)
    onValueChanged(valuesOf(shown.current))
  }
  /** Without a finger: by a key, or by what a phone's screen reader asks for. */
  function moveBy(thumb: number, steps: number) {
    if (disabled) return
    const next = placed(thumb, shown.current[thumb] + steps)
    move(next)
    onValueChanged(valuesOf(next))
  }
  function press(thumb: number, event: KeyboardEvent) {
    const page = Math.ceil(data.length / 10)
    const {length} = data
    const keys = {ArrowLeft: -1, ArrowDown: -1, ArrowRight: 1, ArrowUp: 1, PageDown: -page, PageUp: page, Home: -length, End: length}
    if (!(event.key in keys)) return
    // The page would scroll.
    event.preventDefault()
    moveBy(thumb, keys[event.key as keyof typeof keys])
  }

  const ends = type === 'DEFAULT' ? [0, chosen[0]] : inOrder(chosen)
  const filled = {left: ends[0] * step, right: sliderLength - ends[1] * step, backgroundColor: color('fill/active/primary')}
  return (
    <View style={[styles.slider, {width: sliderLength}]}>
      <View style={[styles.track, {backgroundColor: color(disabled ? 'fill/neutral/primary' : 'fill/neutral/tertiary')}]} />
      <View style={[styles.track, filled]} />
      {chosen.map((index, thumb) => (
        <View
          key={thumb}
          id={id?.markerId}
          accessible
          // iPhones know no "slider".
          accessibilityRole="adjustable"
          accessibilityActions={[{name: 'decrement'}, {name: 'increment'}]}
          onAccessibilityAction={({nativeEvent}) => moveBy(thumb, nativeEvent.actionName === 'increment' ? 1 : -1)}
          tabIndex={disabled ? -1 : 0}
          aria-disabled={disabled}
          aria-label={labels?.[thumb] ?? ([prefixText, suffixText].filter(Boolean).join(' ') || undefined)}
          aria-valuemin={data[0]}
          aria-valuemax={data.at(-1)}
          aria-valuenow={data[index]}
          aria-valuetext={format(data[index], thumb)}
          style={[
            styles.thumb,
            {left: index * step - THUMB / 2, backgroundColor: color(held === thumb ? 'fill/active/primary' : 'fill/static/primary')},
          ]}
          onStartShouldSetResponder={() => !disabled}
          onResponderTerminationRequest={() => false}
          onResponderGrant={({nativeEvent}) => {
            grip.current = {from: nativeEvent.pageX, index}
            setHeld(thumb)
            // Keeps the finger from the page, which would scroll.
            return true
          }}
          onResponderMove={event => drag(thumb, event)}
          onResponderRelease={letGo}
          onResponderTerminate={letGo}
          {...({onKeyDown: (event: KeyboardEvent) => press(thumb, event)} as object)}
        >
          {held === thumb && !onMove ? (
            <View style={styles.label}>
              <Surface backgroundColor="fill/active/primary" borderRadius="xsmall" style={styles.value}>
                <Text typography="caption/s" color="text/static/primary">
                  {format(data[index], thumb)}
                </Text>
              </Surface>
            </View>
          ) : null}
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  slider: {height: 48, justifyContent: 'center', alignSelf: 'center'},
  track: {position: 'absolute', left: 0, right: 0, height: 6, borderRadius: 4},
  thumb: {
    position: 'absolute',
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.4)',
    cursor: 'pointer',
    userSelect: 'none',
  },
  label: {position: 'absolute', bottom: THUMB + 6, left: -60, right: -60, alignItems: 'center', pointerEvents: 'none'},
  value: {paddingHorizontal: 8, paddingVertical: 4},
})
