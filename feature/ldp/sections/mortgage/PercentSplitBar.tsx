/*
 * Draws a bar whose segments share the width by their values, and a legend below in the same
 * order. For screen readers the whole is one image, whose label joins each legend text with its
 * value, as in "Interest, 40%; Principal, 60%".
 */
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import type {ColorToken} from '@/design-system/theme/VandraTheme'
import {useTextScale} from '@/platform/text-scale'

export interface BarSegment {
  /**
   * Serves as React key in both lists and as test id of the number, so it must be unique within a
   * bar.
   */
  id: string
  /** In per cent of the bar. */
  value: number
  /**
   * Paints the segment and its dot in the legend, which is what ties the two together.
   */
  colorToken: ColorToken
  legendText: string
}

interface PercentSplitBarProps {
  id: string
  data: readonly BarSegment[]
  /**
   * Applies to the bar alone, not to the legend.
   */
  style?: StyleProp<ViewStyle>
}

/** How a sum splits: a bar with the shares, and below it what they stand for. */
export function PercentSplitBar({id, data, style}: PercentSplitBarProps) {
  // The minimum grows with the user's text size: at a scale of 1.5 a segment is at least 54 wide.
  // A very small share therefore looks larger than it is.
  const {color, spacing} = useVandra()
  // A small share still has room for its number.
  const minWidth = 36 * useTextScale()
  return (
    <View
      accessible
      role="img"
      aria-label={data.map(({value, legendText}) => `${legendText}, ${value}%`).join('; ')}
      style={{gap: spacing('x2')}}
    >
      <View testID={id} style={[styles.bar, style]}>
        {data.map(({id: segment, value, colorToken}) => (
          <View key={segment} style={[styles.segment, {flexGrow: value, minWidth, backgroundColor: color(colorToken)}]}>
            <Text typography="caption/s" color="text/static/primary" numberOfLines={1} testID={segment}>
              {value}%
            </Text>
          </View>
        ))}
      </View>
      <View style={[styles.legend, {columnGap: spacing('x4')}]}>
        {data.map(({id: segment, colorToken, legendText}) => (
          <View key={segment} style={[styles.entry, {gap: spacing('x2')}]}>
            <View style={[styles.dot, {backgroundColor: color(colorToken)}]} />
            <Text typography="body/xs">{legendText}</Text>
          </View>
        ))}
      </View>
    </View>
  )
}

/**
 * A basis of 0 lets flexGrow alone divide the bar: 75 and 25 in a width of 300 become 225 and 75,
 * both above the minimum of 36.
 */
const styles = StyleSheet.create({
  bar: {flexDirection: 'row', minHeight: 20, borderRadius: 10, overflow: 'hidden'},
  segment: {flexBasis: 0, alignItems: 'center', justifyContent: 'center'},
  legend: {flexDirection: 'row', flexWrap: 'wrap'},
  entry: {flexDirection: 'row', alignItems: 'center'},
  dot: {width: 8, height: 8, borderRadius: 4},
})
