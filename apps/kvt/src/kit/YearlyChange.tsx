import {StyleSheet, View} from 'react-native'
import {Icon} from '@/design-system/icon/Icon'
import {ChevronDownSmallFill} from '@/design-system/icons/ChevronDownSmallFill'
import {ChevronTopSmallFill} from '@/design-system/icons/ChevronTopSmallFill'
import {Text} from '@/design-system/text/Text'

interface YearlyChangeProps {
  /** Below nothing for a fall. */
  percent?: number | null
  /** How many it is worked out from, where that is known: one is no trend. */
  sales?: number | null
  /** Says what it is measured against, where there is room. */
  isSpelledOut?: boolean
}

/** How a price has moved against the year before. */
export function YearlyChange({percent: change, sales, isSpelledOut = false}: YearlyChangeProps) {
  if (change == null || sales === 1) return null
  if (change === 0)
    return (
      <Text typography="label/s" color="text/active/secondary">
        {isSpelledOut ? 'No change in a year' : 'No change'}
      </Text>
    )
  const isDown = change < 0
  const percent = `${Math.abs(change)}%`
  return (
    <View accessible style={styles.change} role="img" aria-label={`${isDown ? 'Down' : 'Up'} ${percent} in a year`}>
      <Icon
        icon={isDown ? ChevronDownSmallFill : ChevronTopSmallFill}
        width={16}
        height={16}
        color={isDown ? 'icon/error/primary' : 'icon/success/primary'}
      />
      <Text typography="label/s" color={isDown ? 'text/error/primary' : 'text/success/primary'}>
        {isSpelledOut ? `${percent} in a year` : percent}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({change: {flexDirection: 'row', alignItems: 'center', gap: 2}})
