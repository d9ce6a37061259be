/*
 * Lays out facts as rows of a label and its value, while a separate filter drops facts without a
 * value. The list doesn't filter by itself, so callers run their facts through the filter before
 * they pass them in.
 */
import {StyleSheet, View} from 'react-native'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'

export interface Fact {
  label: string
  value?: string | null
}

/** Nobody reads a row that says nothing. */
export const knownFacts = (facts: readonly Fact[]) => facts.filter(({value}) => value)

/**
 * Labels serve as keys, so no two facts in one list may share one.
 */
export function LabelValueList({items}: {items: readonly Fact[]}) {
  const {spacing} = useVandra()
  return (
    <View role="list" style={{gap: spacing('x3')}}>
      {items.map(({label, value}) => (
        <View key={label} role="listitem" style={[styles.row, {gap: spacing('x4')}]}>
          <Text typography="body/xs" color="text/active/secondary" style={styles.label}>
            {label}
          </Text>
          <Text typography="label/s" style={styles.value}>
            {value}
          </Text>
        </View>
      ))}
    </View>
  )
}

/**
 * After the gap, 200 points are split into 80 for the label and 120 for the value.
 */
const styles = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'baseline'}, label: {flex: 2}, value: {flex: 3}})
