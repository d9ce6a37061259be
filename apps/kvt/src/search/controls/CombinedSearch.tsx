import {StyleSheet, View} from 'react-native'
import {SingleChips} from '@/design-system/selection/chips/SingleChips'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {textsFrom} from '@kvt/base/texts'
import type {MicroChannelCombination} from '../FiltersModel'
import {filterOptions} from '../filterOptions'

const t = textsFrom({show_properties: 'Show me'})

interface CombinedSearchProps {
  combination: MicroChannelCombination | null
  onChange: (combination: MicroChannelCombination) => void
}

/** What somebody who buys wants to see: all, or homes of owners, new launches or auctions only. */
export function CombinedSearch({combination, onChange}: CombinedSearchProps) {
  const {spacing} = useVandra()
  const {channel: options} = filterOptions
  return (
    <View style={{gap: spacing('x3')}}>
      <Text typography="label/m">{t('show_properties')}</Text>
      <View style={[styles.row, {gap: spacing('x2')}]}>
        <SingleChips value={combination ?? options[0].id} onSelectionChange={({value}) => onChange(value)}>
          {options.map(({id, title}) => (
            <SingleChips.View key={id} value={id}>
              <SingleChips.View.Label>{title}</SingleChips.View.Label>
            </SingleChips.View>
          ))}
        </SingleChips>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({row: {flexDirection: 'row', flexWrap: 'wrap'}})
