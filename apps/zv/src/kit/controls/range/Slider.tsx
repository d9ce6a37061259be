import {useRef, useState} from 'react'
import {type GestureResponderEvent, useWindowDimensions} from 'react-native'
import {View} from '../../basics/view/View'
import {Tooltip} from '../../display/tooltip/Tooltip'
import {createStyle} from '../../styles/registry'
import {useTheme} from '../../styles/theme'

interface SliderProps {
  /** What the thumbs snap to, in order. */
  data: readonly number[]
  /** Called when a thumb is let go. */
  onValueChanged: (values: {min: number; max?: number}) => void
  /** Two thumbs for "RANGE". */
  type?: 'DEFAULT' | 'RANGE'
  minSelectedIndex?: number
  maxSelectedIndex?: number
  sliderLength?: number
  disabled?: boolean
  /** Stand around the value of the thumb that is held. */
  prefixText?: string
  suffixText?: string
  id?: {markerId?: string}
}

const THUMB = 32

/** Chooses one of many values, or a range of them, by dragging. */
export function Slider(props: SliderProps) {
  const {data, onValueChanged, type = 'DEFAULT', minSelectedIndex = 0, maxSelectedIndex = data.length - 1, disabled = false} = props
  const {prefixText = '', suffixText = '', id} = props
  const {width} = useWindowDimensions()
  const {sliderLength = width - 64} = props
  const styles = useTheme().getCurrentThemeStyle(dynamicStyle)
  const [chosen, setChosen] = useState(type === 'DEFAULT' ? [minSelectedIndex] : [minSelectedIndex, maxSelectedIndex])
  const [held, setHeld] = useState<number>()
  const grip = useRef({from: 0, index: 0})
  const step = sliderLength / Math.max(data.length - 1, 1)

  function report(indexes: number[]) {
    const [min, max] = [...indexes].sort((a, b) => a - b).map(index => data[index])
    onValueChanged(max === undefined ? {min} : {min, max})
  }
  const within = (index: number) => Math.min(Math.max(Math.round(index), 0), data.length - 1)
  const placed = (thumb: number, index: number) => chosen.map((before, at) => (at === thumb ? within(index) : before))

  function drag(thumb: number, {nativeEvent}: GestureResponderEvent) {
    setChosen(placed(thumb, grip.current.index + (nativeEvent.pageX - grip.current.from) / step))
  }
  /** The arrow keys move a thumb, too. */
  function press(thumb: number, key: string) {
    const by = {ArrowLeft: -1, ArrowDown: -1, ArrowRight: 1, ArrowUp: 1}[key]
    if (!by || disabled) return
    const next = placed(thumb, chosen[thumb] + by)
    setChosen(next)
    report(next)
  }

  const ends = type === 'DEFAULT' ? [0, chosen[0]] : [...chosen].sort((a, b) => a - b)
  return (
    <View style={[styles.slider, {width: sliderLength}]}>
      <View style={[styles.track, disabled && styles.trackDisabled]} />
      <View style={[styles.track, styles.selected, {left: ends[0] * step, right: sliderLength - ends[1] * step}]} />
      {chosen.map((index, thumb) => (
        <View
          key={thumb}
          id={id?.markerId}
          role="slider"
          tabIndex={disabled ? -1 : 0}
          aria-disabled={disabled}
          aria-label={[prefixText, suffixText].filter(Boolean).join(' ') || undefined}
          aria-valuemin={data[0]}
          aria-valuemax={data.at(-1)}
          aria-valuenow={data[index]}
          style={[styles.thumb, {left: index * step - THUMB / 2}, held === thumb && styles.held]}
          onStartShouldSetResponder={() => !disabled}
          onResponderTerminationRequest={() => false}
          onResponderGrant={({nativeEvent}) => {
            grip.current = {from: nativeEvent.pageX, index}
            setHeld(thumb)
          }}
          onResponderMove={event => drag(thumb, event)}
          onResponderRelease={() => {
            setHeld(undefined)
            report(chosen)
          }}
          {...({onKeyDown: ({key}: {key: string}) => press(thumb, key)} as object)}
        >
          {held === thumb ? (
            <View style={styles.label}>
              <Tooltip
                theme="PRIMARY"
                pointDirection="DOWN"
                title={[prefixText, String(data[index]), suffixText].filter(Boolean).join(' ')}
              />
            </View>
          ) : null}
        </View>
      ))}
    </View>
  )
}

const dynamicStyle = createStyle(({colors}) => ({
  slider: {height: 48, justifyContent: 'center', alignSelf: 'center'},
  track: {position: 'absolute', left: 0, right: 0, height: 6, borderRadius: 4, backgroundColor: colors.zv_grey_medium},
  trackDisabled: {backgroundColor: colors.zv_grey},
  selected: {backgroundColor: colors.zv_brand_primary},
  thumb: {
    position: 'absolute',
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    backgroundColor: colors.zv_white,
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.4)',
    cursor: 'pointer',
    userSelect: 'none',
  },
  held: {backgroundColor: colors.zv_brand_primary, boxShadow: 'none'},
  label: {position: 'absolute', bottom: THUMB + 6, left: -60, right: -60, alignItems: 'center', pointerEvents: 'none'},
}))
