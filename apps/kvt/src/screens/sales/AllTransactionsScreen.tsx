import {observer} from 'mobx-react-lite'
import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {PagedRows} from '@/core/list/PagedRows'
import {Divider} from '@/design-system/divider/Divider'
import {Waiting} from '@/core/loading/Waiting'
import {Text} from '@/design-system/text/Text'
import {logEvent, logScreen} from '@kvt/analytics/logEvent'
import {LoadFailure} from '@kvt/kit/LoadFailure'
import {SortButton} from '@kvt/kit/SortButton'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {
  getIsTransactionDetail,
  newPropertyConfig,
  newTransactionSearch,
  type TransactionSearch,
  type TransactionSortOrder,
  transactionSortOrders,
} from '@kvt/search/TransactionSearch'
import {TransactionList} from './PastSales'
import {SaleRow} from './SaleRow'
import {t} from './texts'
import {placeOf, type RollUpTransactionItem, type TransactionItem} from './transactionQueries'
import {Disclaimer} from './TransactionSearchResultsScreen'

declare module '@kvt/base/routes' {
  interface RouteParams {
    AllTransactionsListing: {transactionSearch: TransactionSearch}
  }
}

const ROW_HEIGHT = 120
const orders = transactionSortOrders.map(order => [order, t(order)] as const)

/** Every project of a place that homes were sold in, or its latest sales. */
export function AllTransactionsScreen({route: {params}, navigation}: ScreenProps<'AllTransactionsListing'>) {
  const search = params.transactionSearch
  const isDetail = getIsTransactionDetail(search.locationType)
  const [list, setList] = useState(() => new TransactionList(search))
  useEffect(() => void list.loadFirst(), [list])
  useEffect(() => logScreen('transactionAll', 'transactionAll'), [])

  function sort(sortBy: TransactionSortOrder) {
    logEvent('transaction_search', {
      category: 'transactionInteractions',
      action: 'sortBy',
      label: 'transactionAll',
      source: 'transactionAll',
    })
    const transactionSearch = {...search, sortBy}
    navigation.setParams({transactionSearch})
    setList(new TransactionList(transactionSearch))
  }

  const [renderItem] = useState(() => ({item}: {item: TransactionItem}) => (
    <>
      <SaleRow
        item={item}
        onPress={({location}: RollUpTransactionItem) =>
          navigation.push('TransactionSearchResults', {transactionSearch: newTransactionSearch(placeOf(location), newPropertyConfig())})
        }
      />
      <Divider />
    </>
  ))
  return (
    <View style={styles.page}>
      <PagedRows
        list={list}
        keyOf={keyOf}
        renderItem={renderItem}
        rowHeight={ROW_HEIGHT}
        header={<Header list={list} sortBy={isDetail ? undefined : search.sortBy} onSort={sort} />}
        end={<Disclaimer />}
        loading={<Waiting />}
        failed={LoadFailure}
        empty={null}
      />
    </View>
  )
}

const keyOf = (item: TransactionItem) =>
  'transactionCount' in item ? item.location.id : [item.location.id, item.saleDate, item.price, item.builtUpSqft, item.landAreaSqft].join()

interface HeaderProps {
  list: TransactionList
  sortBy?: TransactionSortOrder
  onSort: (sortBy: TransactionSortOrder) => void
}

const Header = observer(function Header({list, sortBy, onSort}: HeaderProps) {
  const count = list.itemCount
  return (
    <View style={styles.header}>
      <Text role="heading" typography="label/m" style={styles.title}>
        {!list.isLoaded && !list.data.length
          ? ''
          : sortBy
            ? t('transactions_result', {count, sales: list.totalTransaction.toLocaleString('en')})
            : t('transactions_detail', {count})}
      </Text>
      {sortBy && <SortButton orders={orders} current={sortBy} onChange={onSort} />}
    </View>
  )
})

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: '#FFFFFF'},
  header: {flexDirection: 'row', alignItems: 'center', minHeight: 56, paddingHorizontal: 16},
  title: {flex: 1},
})
