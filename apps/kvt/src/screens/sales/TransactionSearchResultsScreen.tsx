import {observer} from 'mobx-react-lite'
import {useEffect, useState} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {Loaded} from '@/core/loading/Loaded'
import {usePush} from '@/core/navigation/usePush'
import {Button} from '@/design-system/button/Button'
import {Divider} from '@/design-system/divider/Divider'
import {Waiting} from '@/core/loading/Waiting'
import {SearchMagnifyingGlassOutline} from '@/design-system/icons/SearchMagnifyingGlassOutline'
import {Text} from '@/design-system/text/Text'
import {logEvent, logScreen} from '@kvt/analytics/logEvent'
import type {ScreenName, Source} from '@kvt/analytics/vocabulary'
import {EmptyView} from '@kvt/kit/EmptyView'
import {LoadFailure} from '@kvt/kit/LoadFailure'
import {ListingRow} from '@kvt/listings/card/ListingRow'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {
  getIsTransactionDetail,
  type LocationType,
  MALAYSIA_ROOT_LOCATION,
  newPropertyConfig,
  newTransactionSearch,
  type TransactionSearch,
} from '@kvt/search/TransactionSearch'
import {offersIn, PastSales} from './PastSales'
import {PlaceBar} from './PlaceBar'
import {SaleRow} from './SaleRow'
import {Snapshot} from './Snapshot'
import {t} from './texts'
import {placeOf, type RollUpTransactionItem} from './transactionQueries'

declare module '@kvt/base/routes' {
  interface RouteParams {
    TransactionSearchResults: {transactionSearch?: TransactionSearch} | undefined
  }
}

const ROWS = 5
const OFFERS = 3

/** How events name the page of a place. */
export const sources: Record<LocationType, Source & ScreenName> = {
  COUNTRY: 'transactionCountry',
  STATE: 'transactionDistrict',
  CITY: 'transactionArea',
  TOWNSHIP: 'transactionTownship',
  PROPERTY_NAME: 'transactionBuilding',
}

/** What homes of a place really sold for. */
export function TransactionSearchResultsScreen({route, navigation}: ScreenProps<'TransactionSearchResults'>) {
  const search = route.params?.transactionSearch ?? newTransactionSearch(MALAYSIA_ROOT_LOCATION)
  // Another search begins with an empty page: nothing of one place may stand under the name of another.
  return <Results key={JSON.stringify(search)} search={search} navigation={navigation} />
}

const Results = observer(function Results({
  search,
  navigation,
}: {search: TransactionSearch} & Pick<ScreenProps<'TransactionSearchResults'>, 'navigation'>) {
  const {bottom} = useSafeAreaInsets()
  const [sales] = useState(() => new PastSales(search))
  const source = sources[search.locationType]
  useEffect(() => sales.load(), [sales])
  useEffect(() => logScreen(source, source), [source])

  const openPlaces = () => navigation.navigate('LocationSuggestion', {transactionSearch: search})

  function openProject({location}: RollUpTransactionItem) {
    const config = location.locationType === 'TOWNSHIP' ? {...search.propertyConfig, minPrice: null, maxPrice: null} : newPropertyConfig()
    logEvent('transaction_select', {category: 'transactionInteractions', action: 'transactionClick', label: source, source})
    navigation.push('TransactionSearchResults', {transactionSearch: newTransactionSearch(placeOf(location), config)})
  }

  function openAll() {
    logEvent('transaction_navigation', {category: 'transactionInteractions', action: 'showAllTransaction', label: source, source})
    navigation.push('AllTransactionsListing', {transactionSearch: search})
  }

  const {list, snapshot} = sales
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
            <Loaded
              load={snapshot}
              loading={<Waiting />}
              failed={props => <LoadFailure {...props} onRetry={() => sales.load()} />}
              empty={null}
            >
              {value => <Snapshot search={search} snapshot={value} />}
            </Loaded>
            {snapshot.result.status === 'success' && (
              <Loaded load={list} loading={<Waiting />} failed={props => <LoadFailure isRow {...props} />} empty={null}>
                {items => (
                  <View>
                    <Text role="heading" typography="label/l" style={styles.heading}>
                      {isDetail
                        ? t('transactions_detail', {count: list.itemCount})
                        : t('transactions_result', {count: list.itemCount, sales: list.totalTransaction.toLocaleString('en')})}
                    </Text>
                    {items.slice(0, ROWS).map((item, index) => (
                      <View key={index}>
                        {index > 0 && <Divider />}
                        <SaleRow item={item} onPress={openProject} />
                      </View>
                    ))}
                    {list.itemCount > ROWS && (
                      <Button type="secondary" style={styles.button} onPress={openAll}>
                        <Button.Text>{t(isDetail ? 'show_all_transactions' : 'show_all')}</Button.Text>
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

export const Disclaimer = () => (
  <Text typography="caption/xs" color="text/active/secondary" style={styles.disclaimer}>
    {t('disclaimer')}
  </Text>
)

/** Who knows what was paid can look at what is asked. */
const Offers = observer(function Offers({sales, channel}: {sales: PastSales; channel: 'buy' | 'rent'}) {
  const openResults = usePush('SearchResults')
  const {result} = sales.offers[channel]
  const found = result.status === 'success' ? result.data : undefined
  if (!found?.items?.length) return null
  const {search} = sales
  return (
    <View>
      <Text role="heading" typography="label/l" style={styles.heading}>
        {t(channel === 'buy' ? 'properties_sale' : 'properties_rent', {place: search.name})}
      </Text>
      {found.items.slice(0, OFFERS).map(listing => (
        <ListingRow key={listing.id} listing={listing} source={sources[search.locationType]} />
      ))}
      {found.totalCount > OFFERS && openResults && (
        <Button type="secondary" style={styles.button} onPress={() => openResults({search: offersIn(search, channel)})}>
          <Button.Text>{t('properties_button_view', {count: found.totalCount.toLocaleString('en')})}</Button.Text>
        </Button>
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: '#FFFFFF'},
  heading: {paddingHorizontal: 16, paddingTop: 16},
  button: {margin: 16},
  disclaimer: {padding: 16},
})
