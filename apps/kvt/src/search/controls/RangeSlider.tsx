import {useState} from 'react'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {Slider} from '@/design-system/slider/Slider'
import {Text} from '@/design-system/text/Text'
import {textsFrom} from '@kvt/base/texts'
import type {Range} from '../FiltersModel'
import {PickerModal} from './PickerModal'

const t = textsFrom({any: 'Any', lowest: '{{title}}: lowest', highest: '{{title}}: highest'})

/** The insets of a page or a sheet, and half a thumb on either side. */
const AROUND = 96

const isSame = (one: Range<number>, other: Range<number>) =>
  (one.min || null) === (other.min || null) && (one.max || null) === (other.max || null)

interface RangeSliderProps {
  title: string
  /** Stands above it already. */
  hidesTitle?: boolean
  /** The steps between the open ends. */
  data: readonly number[]
  range: Range<number>
  /** What a range is called; nothing for one that is open on both sides. */
  format: (range: Range<number>) => string | undefined
  onChange: (range: Range<number>) => void
}

/** A span between two thumbs. At the ends of the track it is open. */
export function RangeSlider({title, hidesTitle, data, range, format, onChange}: RangeSliderProps) {
  const stops = [0, ...data, data.at(-1)! + 1]
  const {width} = useWindowDimensions()
  const [{seen, shown, generation}, setOwn] = useState({seen: {data, range}, shown: range, generation: 0})
  // The slider keeps where its thumbs are. What somebody else has chosen makes it start anew.
  if (data !== seen.data || !isSame(range, seen.range)) {
    const isOurs = data === seen.data && isSame(range, shown)
    setOwn({seen: {data, range}, shown: range, generation: generation + (isOurs ? 0 : 1)})
  }
  // The first and the last stop are no values: whichever thumb stands there leaves its end open.
  const valueAt = (stop?: number) => (stop === stops[0] || stop === stops.at(-1) ? null : stop)
  const rangeOf = ({min, max}: {min: number; max?: number}): Range<number> => ({min: valueAt(min), max: valueAt(max)})
  // An earlier search may have a value that is no longer a step.
  const at = (value: number | null | undefined, whenOpen: number) => (value ? stops.findLastIndex(stop => stop <= value) : whenOpen)
  return (
    <View>
      <View style={styles.line}>
        {!hidesTitle && <Text typography="label/m">{title}</Text>}
        <Text typography="body/s">{format(shown) ?? t('any')}</Text>
      </View>
      <Slider
        key={generation}
        type="RANGE"
        sliderLength={width - AROUND}
        data={stops}
        labels={[t('lowest', {title}), t('highest', {title})]}
        format={(value, thumb) => format({[thumb ? 'max' : 'min']: valueAt(value)}) ?? t('any')}
        minSelectedIndex={at(range.min, 0)}
        maxSelectedIndex={at(range.max, stops.length - 1)}
        onMove={values => setOwn({seen, shown: rangeOf(values), generation})}
        onValueChanged={values => onChange(rangeOf(values))}
      />
      {/* What stands on a sheet opens no other. */}
      {!hidesTitle && (
        <View style={styles.line}>
          {(['min', 'max'] as const).map(rangeType => (
            <PickerModal key={rangeType} {...{title, rangeType, data, range, format, onChange}} />
          ))}
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({line: {flexDirection: 'row', justifyContent: 'space-between'}})
