import {StyleSheet, View} from 'react-native'
import {SingleChips} from '@/design-system/selection/chips/SingleChips'
import {Text} from '@/design-system/text/Text'
import type {Option} from '../filterOptions'

interface ChoicesProps<Id extends string> {
  title: string
  options: readonly Option<Id>[]
  chosen: Id
  onChange: (id: Id) => void
}

/** One of a few, all in sight. */
export const Choices = <Id extends string>({title, options, chosen, onChange}: ChoicesProps<Id>) => (
  <View role="radiogroup" aria-label={title} style={styles.group}>
    <Text typography="label/m">{title}</Text>
    <View style={styles.row}>
      <SingleChips value={chosen} onSelectionChange={({value}) => onChange(value as Id)}>
        {options.map(({id, title: name}) => (
          <SingleChips.View key={id} value={id}>
            <SingleChips.View.Label>{name}</SingleChips.View.Label>
          </SingleChips.View>
        ))}
      </SingleChips>
    </View>
  </View>
)

const styles = StyleSheet.create({
  group: {gap: 12},
  row: {flexDirection: 'row', flexWrap: 'wrap', gap: 8},
})
