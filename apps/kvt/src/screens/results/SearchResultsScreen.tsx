import {when} from 'mobx'
import {useCallback, useEffect, useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useArrival} from '@/core/async/useArrival'
import {firstRows} from '@/core/first-screen/firstRows'
import {isFirstScreenUp} from '@/core/first-screen/firstScreen'
import {LIST_HEADER_HEIGHT} from '@/core/list/collapse'
import {PagedRows} from '@/core/list/PagedRows'
import {useScrollPosition} from '@/core/list/useScrollPosition'
import {LoadingScreen} from '@/core/navigation/LoadingScreen'
import {LoadFailure} from '@/core/result-views/LoadFailure'
import {useStore} from '@/core/store/useStore'
import {logEvent} from '@kvt/analytics/logEvent'
import type {Source} from '@kvt/analytics/vocabulary'
import {renderCardPreview} from '@kvt/listings/card/cardPreview'
import {CARD_HEIGHT, ListingCard} from '@kvt/listings/card/ListingCard'
import {ListingCardsToCome} from '@kvt/listings/card/ListingCardsToCome'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import type {FiltersModel} from '@kvt/search/FiltersModel'
import {searchMembers} from '@kvt/search/RecentSearches'
import {newSearch, type Search, type SortOrder} from '@kvt/search/Search'
import {searchParameters} from '@kvt/search/searchParameters'
import {sendSearchEventsToSegment} from '@kvt/search/sendSearchEventsToSegment'
import {AdSlot} from './ads/AdSlot'
import {isAd} from './ads/withAds'
import {HeaderItem} from './HeaderItem'
import {ItemsProvider, type ResultItem} from './ItemsProvider'
import {FewResults, NoResults} from './NoResults'
import {ResultsHeader} from './ResultsHeader'
import {useSearchedStations, walkToStation} from './walkToStation'

declare module '@kvt/base/routes' {
  interface RouteParams {
    SearchResults: {search?: Search}
  }
}

/** Cards are flung past faster than they can be fetched. */
const ROWS_AHEAD = 25

const everything = newSearch('buy')

/** What a search found. The search itself lives among the route's parameters, so that no choice is lost on a reload or on the way back. */
export function SearchResultsScreen({route: {params}, navigation}: ScreenProps<'SearchResults'>) {
  const {search = everything} = params ?? {}
  const [itemsProvider] = useState(() => new ItemsProvider())
  const [opened] = useState(() => {
    if (isFirstScreenUp()) return true
    void itemsProvider.show(search)
    return firstRows(itemsProvider).then(() => true)
  })
  return useArrival(opened) ? <Results {...{search, itemsProvider, navigation}} /> : <LoadingScreen />
}

interface ResultsProps extends Pick<ScreenProps<'SearchResults'>, 'navigation'> {
  search: Search
  itemsProvider: ItemsProvider
}

function Results({search, itemsProvider, navigation}: ResultsProps) {
  const {recentSearches} = useStore(searchMembers)
  const scrollPosition = useScrollPosition()
  const refined = useRef<Search>(undefined)
  const stations = useSearchedStations(search)
  const renderItem = useCallback(
    ({item}: {item: ResultItem}) =>
      isAd(item) ? <AdSlot item={item} /> : <ListingCard listing={item} source="srp" near={walkToStation(item, stations)} />,
    [stations],
  )

  useEffect(() => {
    if (itemsProvider.search !== search) void itemsProvider.show(search)
    const {developer} = search
    if (!developer || developer.title) {
      // Step by step somebody finds out what they want: one search, not ten.
      refined.current = recentSearches.insert(search, refined.current) ? search : undefined
      return
    }
    // A link knows them by their id alone.
    const nameOf = () => [itemsProvider.firstPage?.developerSuggestion].find(told => told?.id === developer.developerId)?.name
    return when(
      () => Boolean(nameOf()),
      () => {
        const named = {...search, developer: {...developer, title: nameOf()!}}
        // Its homes are here already.
        itemsProvider.search = named
        navigation.setParams({search: named})
      },
    )
  }, [itemsProvider, recentSearches, navigation, search])

  function change(choice: Partial<Search>, told: {action: 'sort' | 'search'; source: Source}, event: object) {
    const changed = {...search, ...choice}
    logEvent('search', {category: 'searchInteractions', label: told.source, ...told}, searchParameters(changed), event)
    sendSearchEventsToSegment(changed, true)
    navigation.setParams({search: changed})
  }
  const sort = (sortOrder: SortOrder) => change({sortOrder}, {action: 'sort', source: 'srp'}, {event_label: sortOrder})
  const filter = (filters: FiltersModel, source: Source = 'srp', target = 'search') =>
    change({filters}, {action: 'search', source}, {event_target: target})

  return (
    <View style={styles.page}>
      <ResultsHeader search={search} scrollPosition={scrollPosition} onFilter={filter} />
      <PagedRows
        list={itemsProvider}
        keyOf={({id}) => id}
        kindOf={item => (isAd(item) ? 'ad' : String(item.tier))}
        renderItem={renderItem}
        renderPreview={renderPreview}
        rowHeight={CARD_HEIGHT}
        rowsAhead={ROWS_AHEAD}
        topInset={LIST_HEADER_HEIGHT}
        scrollPosition={scrollPosition}
        onViewableChange={seeAds}
        header={<HeaderItem itemsProvider={itemsProvider} search={search} onSort={sort} />}
        loading={<ListingCardsToCome />}
        failed={LoadFailure}
        end={<FewResults list={itemsProvider} search={search} onFilter={filter} />}
        empty={<NoResults search={search} onFilter={filter} />}
      />
    </View>
  )
}

const seeAds = (seen: readonly unknown[]) => (seen as readonly ResultItem[]).forEach(item => isAd(item) && void item.see())
const renderPreview = renderCardPreview && (({item}: {item: ResultItem}) => (isAd(item) ? <></> : renderCardPreview!({item})))

const styles = StyleSheet.create({page: {flex: 1}})
