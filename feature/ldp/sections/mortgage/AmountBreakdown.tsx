/*
 * Lays out a title with its amount, a subtitle, and a PercentSplitBar below them. It calculates
 * nothing: the amount arrives as formatted text and the shares as ready percentages, so the caller
 * has to keep the two in agreement.
 */
import {StyleSheet, View} from 'react-native'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {type BarSegment, PercentSplitBar} from './PercentSplitBar'

interface AmountBreakdownProps {
  /**
   * Test ids for the block and for the bar in it; the segments bring their own.
   */
  ids: {container: string; amountSplitBar: string}
  title: string
  subtitle: string
  valueText: string
  splitBarData: readonly BarSegment[]
}

/** A sum, and what it is made of. */
export function AmountBreakdown({ids, title, subtitle, valueText, splitBarData}: AmountBreakdownProps) {
  const {spacing} = useVandra()
  return (
    <View testID={ids.container} style={{gap: spacing('x2')}}>
      <View style={[styles.row, {columnGap: spacing('x3')}]}>
        <Text typography="label/m" style={styles.title}>
          {title}
        </Text>
        <Text typography="label/l">{valueText}</Text>
      </View>
      <Text typography="body/xs" color="text/active/secondary">
        {subtitle}
      </Text>
      <PercentSplitBar id={ids.amountSplitBar} data={splitBarData} />
    </View>
  )
}

/**
 * The title grows and thereby pushes the amount to the far end while both fit on one line.
 */
const styles = StyleSheet.create({
  // A huge sum has a line of its own.
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline'},
  title: {flexGrow: 1},
})
