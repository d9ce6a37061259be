/*
 * Offers "All states" and one chip for each state the model knows, and turns a tap into a logged
 * event and a new load. Until the first page has brought the states, "All states" stands alone.
 */
import {observer} from 'mobx-react-lite'
import {StyleSheet, View} from 'react-native'
import {ChipRow} from '@/design-system/chip/ChipRow'
import {logEvent} from '@kvt/analytics/logEvent'
import {textsFrom} from '@kvt/base/texts'
import type {GreatDeals} from './GreatDeals'

const t = textsFrom({all_states: 'All states'})

/**
 * Shares the key space with the state ids, so it must not equal one of them.
 */
const ALL = 'all'

/** Narrows the deals to one state. It stays in reach while the list moves on below it. */
export const GreatDealsStateSelector = observer(function GreatDealsStateSelector({deals}: {deals: GreatDeals}) {
  const {states, state} = deals
  const choices = [{key: ALL, title: t('all_states')}, ...states.map(({id, title}) => ({key: id, title}))]

  function choose(key: string) {
    const told = {category: 'searchInteractions', action: 'tab', source: 'greatDealsState', content: 'Listing'} as const
    logEvent('search_input', told, {event_target: choices.find(choice => choice.key === key)?.title})
    // No state has the key ALL, so find gives undefined and choose gets null, which empties the
    // place ids and loads all of Malaysia.
    void deals.choose(states.find(({id}) => id === key) ?? null)
  }
  return (
    <View style={styles.bar}>
      <ChipRow choices={choices} selected={state?.id ?? ALL} onPress={choose} />
    </View>
  )
})

const styles = StyleSheet.create({bar: {height: 56, justifyContent: 'center'}})
