/*
 * Shows a finished comparison as an icon beside a sentence, or a plain explanation when there is
 * no comparison. The comparison's result picks icon and colours from one table, while the sentence
 * and its note arrive already worded.
 */
import {StyleSheet, View} from 'react-native'
import {sharedId} from '@/core/automation/sharedId'
import {Icon} from '@/design-system/icon/Icon'
import {ChevronDoubleDownFill} from '@/design-system/icons/ChevronDoubleDownFill'
import {ChevronDoubleUpFill} from '@/design-system/icons/ChevronDoubleUpFill'
import {MinusSmallFill} from '@/design-system/icons/MinusSmallFill'
import {MarkedText} from '@/design-system/text/MarkedText'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import type {ComparisonText} from './comparisonTexts'

/** Dearer is a warning, cheaper is good news. */
const looks = {
  higher: {icon: ChevronDoubleUpFill, iconColor: 'icon/error/primary', textColor: 'text/error/primary'},
  lower: {icon: ChevronDoubleDownFill, iconColor: 'icon/success/primary', textColor: 'text/success/primary'},
  equal: {icon: MinusSmallFill, iconColor: undefined, textColor: undefined},
} as const

interface ComparisonInsightProps {
  id: {icon: string; text: string}
  comparison?: ComparisonText
  /** Why there is none. */
  emptyText: string
}

/** How a price stands, in one sentence. */
export function ComparisonInsight({id, comparison, emptyText}: ComparisonInsightProps) {
  const {spacing} = useVandra()
  // Both branches put `id.text` on their main text, so one id finds the sentence or the reason for
  // its absence.
  if (!comparison) {
    return (
      <Text typography="body/s" color="text/active/secondary" {...sharedId(id.text)}>
        {emptyText}
      </Text>
    )
  }
  // A result of `higher` gives the upward icon and error colours; `equal` gives undefined colours,
  // which leaves the choice to `Icon` and `MarkedText`.
  const {icon, iconColor, textColor} = looks[comparison.comparisonResult]
  return (
    <View style={[styles.row, {gap: spacing('x2')}]}>
      <Icon icon={icon} color={iconColor} {...sharedId(id.icon)} />
      <View style={styles.text}>
        <MarkedText typography="body/s" {...sharedId(id.text)} marked={{typography: 'label/m', color: textColor}}>
          {comparison.text}
        </MarkedText>
        {comparison.note ? (
          <Text typography="body/s" color="text/active/secondary">
            {comparison.note}
          </Text>
        ) : null}
      </View>
    </View>
  )
}

/**
 * `flex: 1` holds the text to the width left beside the icon, so a long sentence wraps within the
 * row.
 */
const styles = StyleSheet.create({row: {flexDirection: 'row'}, text: {flex: 1}})
