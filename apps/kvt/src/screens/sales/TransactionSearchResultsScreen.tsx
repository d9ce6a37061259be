import {observer} from 'mobx-react-lite'
import {useEffect, useMemo, useState} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {type FailedProps, Loaded} from '@/core/loading/Loaded'
import {Waiting} from '@/core/loading/Waiting'
import {LoadFailure} from '@/core/result-views/LoadFailure'
import {Button} from '@/design-system/button/Button'
import {Divider} from '@/design-system/divider/Divider'
import {SearchMagnifyingGlassOutline} from '@/design-system/icons/SearchMagnifyingGlassOutline'
import {Text} from '@/design-system/text/Text'
import {logEvent, logScreen} from '@kvt/analytics/logEvent'
import {EmptyView} from '@kvt/kit/EmptyView'
import {ListingRow} from '@kvt/listings/card/ListingRow'
import {impressionParameters} from '@kvt/listings/listingParameters'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {usePush} from '@kvt/navigation/usePush'
import {searchParameters} from '@kvt/search/searchParameters'
import {transactionParameters} from '@kvt/search/transactionParameters'
import {
  getIsTransactionDetail,
  MALAYSIA_ROOT_LOCATION,
  newTransactionSearch,
  type TransactionSearch,
  type TransactionSortOrder,
} from '@kvt/search/TransactionSearch'
import {Disclaimer} from './Disclaimer'
import {ListHeader, SortFailure} from './ListHeader'
import {PastSales, salesOf} from './PastSales'
import {PlaceBar} from './PlaceBar'
import {SaleRow} from './SaleRow'
import {Snapshot} from './Snapshot'
import {sources, tellOfSales} from './tellOfSales'
import {t} from './texts'
import {isNoneSold, type RollUpTransactionItem} from './transactionQueries'

declare module '@kvt/base/routes' {
  interface RouteParams {
    TransactionSearchResults: {transactionSearch?: TransactionSearch} | undefined
  }
}

const RowFailure = (props: FailedProps) => <LoadFailure isRow {...props} />

const ROWS = 5
const OFFERS = 3

/** What homes of a place really sold for. */
export function TransactionSearchResultsScreen({route, navigation}: ScreenProps<'TransactionSearchResults'>) {
  const search = route.params?.transactionSearch ?? newTransactionSearch(MALAYSIA_ROOT_LOCATION)
  // Another search begins with an empty page: nothing of one place may stand under the name of another.
  return <Results key={JSON.stringify({...search, sortBy: null})} search={search} route={route} navigation={navigation} />
}

const Results = observer(function Results({
  search,
  route,
  navigation,
}: {search: TransactionSearch} & ScreenProps<'TransactionSearchResults'>) {
  const {bottom} = useSafeAreaInsets()
  const [sales] = useState(() => new PastSales(search))
  const source = sources[search.locationType]
  useEffect(() => sales.load(), [sales])
  // oxlint-disable-next-line react/exhaustive-deps
  useEffect(() => logScreen(source, source, transactionParameters(search)), [])
  const {list, snapshot} = sales
  // One component for as long as the page stands: a new one would be spoken again.
  const [SnapshotFailure] = useState(() =>
    observer(function SnapshotFailure(props: FailedProps) {
      // Where there is no figure, the list soon tells that there was no sale.
      return isNoneSold(snapshot.error) && list.isLoading ? <Waiting /> : <LoadFailure {...props} onRetry={() => sales.load()} />
    }),
  )
  useEffect(() => {
    // On the page of all of them somebody has chosen another order.
    if (list.isLoaded && list.order !== search.sortBy) void list.sort(search.sortBy)
  }, [list, search.sortBy])

  const openPlaces = () => navigation.navigate('LocationSuggestion', {transactionSearch: search})

  async function sort(sortBy: TransactionSortOrder) {
    tellOfSales('transaction_search', 'sortBy', {...search, sortBy}, 'sort')
    await list.sort(sortBy)
    navigation.setParams({transactionSearch: {...search, sortBy: list.order}})
  }

  function openProject(item: RollUpTransactionItem) {
    const transactionSearch = salesOf(item, search)
    tellOfSales('transaction_select', 'transactionClick', transactionSearch, 'transactionListResults')
    navigation.push('TransactionSearchResults', {transactionSearch})
  }

  function openAll() {
    tellOfSales('transaction_navigation', 'showAllTransaction', search, 'transactionListResults')
    const transactionSearch = {...search, sortBy: list.order}
    navigation.push('AllTransactionsListing', {title: search.name, transactionSearch, openedBy: route.key})
  }

  const isDetail = getIsTransactionDetail(search.locationType)
  const isEmpty = list.result.status === 'success' && list.data.length === 0
  return (
    <View style={styles.page}>
      <PlaceBar
        search={search}
        onBack={navigation.goBack}
        onPlacePress={openPlaces}
        onFilterPress={() => navigation.navigate('TransactionSearchFilter', {transactionSearch: search})}
      />
      <ScrollView contentContainerStyle={{flexGrow: 1, paddingBottom: bottom + 24}}>
        {isEmpty ? (
          <EmptyView icon={SearchMagnifyingGlassOutline} title={t('nothing_title')} text={t('nothing_text')}>
            <Button onPress={openPlaces}>
              <Button.Text>{t('search_again')}</Button.Text>
            </Button>
          </EmptyView>
        ) : (
          <>
            <Loaded load={snapshot} loading={<Waiting />} failed={SnapshotFailure} empty={null}>
              {value => <Snapshot search={search} snapshot={value} />}
            </Loaded>
            {snapshot.result.status === 'success' && (
              <Loaded load={list} loading={<Waiting />} failed={RowFailure} empty={null}>
                {items => (
                  <View>
                    <ListHeader list={list} most={ROWS} onSort={order => void sort(order)} />
                    <SortFailure list={list} />
                    {items.slice(0, ROWS).map((item, index) => (
                      <View key={index}>
                        {index > 0 && <Divider />}
                        <SaleRow item={item} onPress={openProject} />
                      </View>
                    ))}
                    {list.itemCount > ROWS && (
                      <Button type="secondary" style={styles.button} onPress={openAll}>
                        <Button.Text>{isDetail ? t('show_all_transactions', {total: items.length}) : t('show_all')}</Button.Text>
                      </Button>
                    )}
                    <Disclaimer />
                  </View>
                )}
              </Loaded>
            )}
          </>
        )}
        {search.locationType !== 'TOWNSHIP' && (
          <>
            <Offers sales={sales} channel="buy" />
            <Offers sales={sales} channel="rent" />
          </>
        )}
      </ScrollView>
    </View>
  )
})

/** Who knows what was paid can look at what is asked. */
const Offers = observer(function Offers({sales, channel}: {sales: PastSales; channel: 'buy' | 'rent'}) {
  const openResults = usePush('SearchResults')
  const {result} = sales.offers[channel]
  const found = result.status === 'success' ? result.data : undefined
  const {search} = sales
  const source = sources[search.locationType]
  // What events tell of homes that stand here, and of the way to more.
  const around = useMemo(() => {
    const event_target = channel === 'buy' ? 'sale' : 'rent'
    // Reports know these homes by the sales around them, and want no type of content.
    return {...transactionParameters(search), event_target, content_type: undefined}
  }, [search, channel])
  useEffect(() => {
    if (!found?.items?.length) return
    const told = {category: 'listingInteractions', action: 'showListingInList', label: 'searchResults', source} as const
    const impressions = impressionParameters({listings: found.items.slice(0, OFFERS), list: source, page: 1, lastItemIndex: 0})
    logEvent('view_item_list', told, impressions, around)
  }, [found, source, around])
  if (!found?.items?.length) return null
  function openAll() {
    logEvent('search', {category: 'searchInteractions', action: 'search', source}, searchParameters(found!.search), around)
    openResults({search: found!.search})
  }
  return (
    <View>
      <Text role="heading" aria-level={2} typography="label/l" style={styles.heading}>
        {t(channel === 'buy' ? 'properties_sale' : 'properties_rent', {place: search.name})}
      </Text>
      {found.items.slice(0, OFFERS).map(listing => (
        <ListingRow isDetailed key={listing.id} listing={listing} source={source} around={around} />
      ))}
      {found.totalCount > OFFERS && (
        <Button type="secondary" style={styles.button} onPress={openAll}>
          <Button.Text>{t('properties_button_view', {count: found.totalCount.toLocaleString('en')})}</Button.Text>
        </Button>
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  page: {flex: 1},
  heading: {paddingHorizontal: 16, paddingTop: 16},
  button: {margin: 16},
})
