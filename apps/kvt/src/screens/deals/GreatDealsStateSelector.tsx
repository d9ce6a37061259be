import {observer} from 'mobx-react-lite'
import {ScrollView, StyleSheet, View} from 'react-native'
import {Chip} from '@/design-system/chip/Chip'
import {logEvent} from '@kvt/analytics/logEvent'
import {textsFrom} from '@kvt/base/texts'
import type {GreatDeals} from './GreatDeals'
import type {State} from './Showcase'

const t = textsFrom({all_states: 'All states'})

/** Narrows the deals to one state. It stays in reach while the list moves on below it. */
export const GreatDealsStateSelector = observer(function GreatDealsStateSelector({deals}: {deals: GreatDeals}) {
  const {states, state} = deals
  function choose(title: string, value: State | null) {
    const told = {category: 'searchInteractions', action: 'tab', source: 'greatDealsState'} as const
    logEvent('search_input', {...told, content: 'Listing'}, {event_target: title})
    void deals.choose(value)
  }
  const chip = (title: string, value: State | null) => (
    <Chip key={title} active={state?.id === value?.id} onPress={() => choose(title, value)}>
      <Chip.Text>{title}</Chip.Text>
    </Chip>
  )
  return (
    <View style={styles.bar}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
        {states.length > 1 && [chip(t('all_states'), null), ...states.map(one => chip(one.title, one))]}
      </ScrollView>
    </View>
  )
})

const styles = StyleSheet.create({
  // There before the states are known, so that nothing moves.
  bar: {height: 56},
  chips: {alignItems: 'center', gap: 8, paddingHorizontal: 16},
})
