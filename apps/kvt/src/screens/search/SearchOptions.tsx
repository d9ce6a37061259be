import {StyleSheet, View} from 'react-native'
import {logEvent} from '@kvt/analytics/logEvent'
import {usePush} from '@kvt/navigation/usePush'
import {ChannelToggle} from '@kvt/search/controls/ChannelToggle'
import {CombinedSearch} from '@kvt/search/controls/CombinedSearch'
import {type Draft, turnedTo} from '@kvt/search/Draft'
import {type Channel, type MicroChannelCombination, withChoice} from '@kvt/search/FiltersModel'
import {searchParameters} from '@kvt/search/searchParameters'
import {Explore} from './explore/Explore'
import type {SelectorType} from './explore/selectors'
import {type Opener, pickedTarget, sourceOf} from './tellOfSearch'

interface SearchOptionsProps {
  draft: Draft
  opener: Opener
  onChange: (draft: Draft) => void
}

/** What can be chosen without typing: whether to buy or to rent, which kind of homes, and places from a list. */
export function SearchOptions({draft, opener, onChange}: SearchOptionsProps) {
  const {search} = draft
  const {filters} = search
  const openSelector = usePush('ExploreSelector')
  const told = {category: 'searchInteractions', source: sourceOf(opener)} as const

  function changeChannel(channel: Channel) {
    logEvent('search_input', {...told, action: 'pickedChannel', label: channel})
    onChange(turnedTo(channel, draft))
  }

  function chooseCombination(microChannelCombination: MicroChannelCombination) {
    logEvent('search_input', {...told, action: 'pickedSubChannel'}, {event_label: microChannelCombination})
    onChange({...draft, search: {...search, filters: withChoice(filters, {microChannelCombination})}})
  }

  function explore(selectorType: SelectorType) {
    const action = selectorType === 'localitySelector' ? 'tapOnSelectStateAndArea' : 'tapOnTrainStation'
    logEvent('search_input', {...told, action}, searchParameters(search), pickedTarget(search))
    openSelector({selectorType, search, ...opener})
  }

  return (
    <View style={styles.options}>
      <ChannelToggle activeChannel={filters.channel} onChange={changeChannel} />
      {filters.channel === 'buy' && <CombinedSearch combination={filters.microChannelCombination} onChange={chooseCombination} />}
      <Explore onPress={explore} />
    </View>
  )
}

const styles = StyleSheet.create({options: {gap: 20, paddingHorizontal: 16, paddingTop: 8}})
