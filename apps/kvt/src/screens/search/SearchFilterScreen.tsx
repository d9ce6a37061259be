import {observer} from 'mobx-react-lite'
import {useEffect, useState} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {PageHeading} from '@/core/navigation/PageHeading'
import {Button} from '@/design-system/button/Button'
import {buttonRow} from '@/design-system/button/buttonRow'
import {Switch} from '@/design-system/selection/switch/Switch'
import {logEvent, logScreen} from '@kvt/analytics/logEvent'
import type {RouteParams} from '@kvt/base/routes'
import {textsFrom} from '@kvt/base/texts'
import {useToggles} from '@kvt/base/Toggles'
import {FieldBar} from '@kvt/kit/FieldBar'
import {MessageDialog} from '@kvt/kit/MessageDialog'
import {PageFoot} from '@kvt/kit/PageFoot'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {ChannelToggle} from '@kvt/search/controls/ChannelToggle'
import {Bathrooms, Bedrooms, Carparks, Furnishing, RoomType, TenureType} from '@kvt/search/controls/choiceFilters'
import {CombinedSearch} from '@kvt/search/controls/CombinedSearch'
import {PropertyTypeRow} from '@kvt/search/controls/PropertyTypeRow'
import {BuiltUpSize, LandArea, Prices} from '@kvt/search/controls/ranges'
import {type Draft, turnedTo} from '@kvt/search/Draft'
import {type Channel, defaultFilters, type FiltersModel, isRoomSearch, withChoice} from '@kvt/search/FiltersModel'
import {searchFor} from '@kvt/search/picks'
import {newSearch, type Search} from '@kvt/search/Search'
import {searchParameters} from '@kvt/search/searchParameters'
import {sendSearchEventsToSegment} from '@kvt/search/sendSearchEventsToSegment'
import {SearchBoxFilter} from './SearchBoxFilter'
import {useShowResults} from './useShowResults'

declare module '@kvt/base/routes' {
  interface RouteParams {
    SearchFilter: Partial<Draft>
  }
}

const t = textsFrom({
  filters: 'Filters',
  clear_all: 'Clear all',
  search: 'Search',
  reset_filter: 'Clear all filters?',
  reset_buy_filter: 'This clears your filters for homes to buy.',
  reset_rent_filter: 'This clears your filters for homes to rent.',
  cancel: 'Cancel',
  include_buy: 'Include sold homes',
  include_rent: 'Include rented homes',
})

const told = {category: 'searchInteractions', source: 'filter'} as const

/** Every filter of a search. The results below change once people press "Search". */
export const SearchFilterScreen = observer(function SearchFilterScreen({route, navigation}: ScreenProps<'SearchFilter'>) {
  const params: RouteParams['SearchFilter'] = route.params ?? {}
  const {search = newSearch('buy'), otherFilters} = params
  const {filters} = search
  const {channel, landSizeRange} = filters
  // Who rents needs no land and no title, unless an earlier search asks for them.
  const isRent = channel === 'rent'
  const {min, max} = landSizeRange
  const {roomFilterEnabled} = useToggles()
  const showResults = useShowResults()
  const [isClearing, setClearing] = useState(false)

  useEffect(() => logScreen('propertySearchFilter', 'filter'), [])

  const choose = (changed: FiltersModel) => navigation.setParams({search: {...search, filters: changed}})

  function changeChannel(next: Channel) {
    logEvent('search_input', {...told, action: 'tab'}, {event_label: next === 'buy' ? 'Buy' : 'Rent'})
    navigation.setParams(turnedTo(next, {search, otherFilters}))
  }

  function openSearch(shown: Search, isCleared = false) {
    logEvent('search_input', {...told, action: 'tapOnSearchBox'})
    const opener = {isNavigateFromSearchResults: true, isNavigateFromSearchFilters: true}
    if (!navigation.isFocused()) return
    if (!isCleared) navigation.setParams({search: shown})
    navigation.push('Search', {search: shown, otherFilters, isCleared, ...opener})
  }

  function clear() {
    logEvent('search_input', {...told, action: 'resetFilter'})
    navigation.setParams({search: {...search, filters: defaultFilters(channel)}})
  }

  function apply() {
    logEvent('search', {...told, action: 'search', content: 'Listing'}, searchParameters(search))
    sendSearchEventsToSegment(search, true)
    showResults(search)
  }

  const control = {filters, onChange: choose}
  return (
    <View style={styles.page}>
      <PageHeading>{t('filters')}</PageHeading>
      <FieldBar>
        <SearchBoxFilter search={search} onPress={openSearch} onClear={() => openSearch(searchFor(search, {customText: ''}), true)} />
      </FieldBar>
      <ScrollView style={styles.list} contentContainerStyle={styles.filters}>
        <ChannelToggle activeChannel={channel} onChange={changeChannel} />
        {channel === 'buy' && (
          <CombinedSearch
            combination={filters.microChannelCombination}
            onChange={microChannelCombination => choose(withChoice(filters, {microChannelCombination}))}
          />
        )}
        <PropertyTypeRow {...control} />
        <Prices {...control} />
        <BuiltUpSize {...control} />
        {(!isRent || min || max) && <LandArea {...control} />}
        <Furnishing {...control} />
        {(!isRent || filters.tenure) && <TenureType {...control} />}
        <Bedrooms {...control} withRooms={roomFilterEnabled && channel === 'rent'} />
        {roomFilterEnabled && isRoomSearch(filters) && <RoomType {...control} />}
        <Bathrooms {...control} />
        <Carparks {...control} />
        {filters.microChannelCombination !== 'new' && (
          <Switch
            style={styles.switch}
            checked={filters.transactedIncluded ?? false}
            onCheckedChange={before => choose(withChoice(filters, {transactedIncluded: !before}))}
          >
            <Switch.Label>{t(`include_${channel}`)}</Switch.Label>
          </Switch>
        )}
      </ScrollView>
      <PageFoot style={buttonRow.row}>
        <Button type="secondary" style={buttonRow.button} onPress={() => setClearing(true)}>
          <Button.Text>{t('clear_all')}</Button.Text>
        </Button>
        <Button style={buttonRow.button} onPress={apply}>
          <Button.Text>{t('search')}</Button.Text>
        </Button>
      </PageFoot>
      {isClearing && (
        <MessageDialog
          title={t('reset_filter')}
          message={t(`reset_${channel}_filter`)}
          positive={{title: t('clear_all'), onPress: clear}}
          cancel={t('cancel')}
          onClose={() => setClearing(false)}
        />
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  page: {flex: 1},
  list: {flex: 1},
  filters: {gap: 28, padding: 16, paddingBottom: 32},
  // Its row has insets of its own.
  switch: {marginHorizontal: -12},
})
