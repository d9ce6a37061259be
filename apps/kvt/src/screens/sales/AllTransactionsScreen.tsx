import {CommonActions} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {useEffect, useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {PagedRows} from '@/core/list/PagedRows'
import type {RowsHandle} from '@/core/list/Rows.types'
import {Waiting} from '@/core/loading/Waiting'
import {LoadFailure} from '@/core/result-views/LoadFailure'
import {Divider} from '@/design-system/divider/Divider'
import {Text} from '@/design-system/text/Text'
import {logScreen} from '@kvt/analytics/logEvent'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {transactionParameters} from '@kvt/search/transactionParameters'
import {categoryTitles, type TransactionSearch, type TransactionSortOrder} from '@kvt/search/TransactionSearch'
import {Disclaimer} from './Disclaimer'
import {Explanation, intervalOf} from './Explanation'
import {typeSoldIn} from './filterFields'
import {ListHeader} from './ListHeader'
import {salesOf, TransactionList} from './PastSales'
import {SaleRow} from './SaleRow'
import {tellOfSales} from './tellOfSales'
import {t} from './texts'
import type {RollUpTransactionItem, TransactionItem} from './transactionQueries'

declare module '@kvt/base/routes' {
  interface RouteParams {
    /** `title` names the place. The page that it was opened from takes over the order. */
    AllTransactionsListing: {title: string; transactionSearch: TransactionSearch; openedBy?: string}
  }
}

const ROW_HEIGHT = 120

/** Every project of a place that homes were sold in, or its latest sales. */
export function AllTransactionsScreen({route: {params}, navigation}: ScreenProps<'AllTransactionsListing'>) {
  const {transactionSearch: search, openedBy} = params
  const [list] = useState(() => new TransactionList(search))
  const rows = useRef<RowsHandle>(null)
  useEffect(() => void list.loadFirst(), [list])
  // oxlint-disable-next-line react/exhaustive-deps
  useEffect(() => logScreen('transactionAll', 'transactionAll', transactionParameters(search)), [])
  // Who goes back finds the page below in the order chosen here, which reports count as a choice there.
  useEffect(
    () => () => {
      const {order, search: opened} = list
      if (order !== opened.sortBy) tellOfSales('transaction_search', 'sortBy', {...opened, sortBy: order}, 'sort')
    },
    [list],
  )

  async function sort(order: TransactionSortOrder) {
    tellOfSales('transaction_search', 'sortBy', {...search, sortBy: order}, 'sort', 'transactionAll')
    await list.sort(order)
    // There the new order begins, or stands why it didn't come.
    rows.current?.scrollTo(0)
    const change = CommonActions.setParams({transactionSearch: {...search, sortBy: list.order}})
    navigation.dispatch(change)
    if (openedBy && navigation.getState().routes.some(({key}) => key === openedBy)) navigation.dispatch({...change, source: openedBy})
  }

  const [renderItem] = useState(() => ({item}: {item: TransactionItem}) => (
    <>
      <SaleRow item={item} onPress={openProject} />
      <Divider />
    </>
  ))
  function openProject(item: RollUpTransactionItem) {
    const transactionSearch = salesOf(item, search)
    tellOfSales('transaction_select', 'transactionClick', transactionSearch, 'transactionListResults', 'transactionAll')
    navigation.push('TransactionSearchResults', {transactionSearch})
  }

  return (
    <View style={styles.page}>
      <ListHeader list={list} onSort={order => void sort(order)} />
      <PagedRows
        handle={rows}
        list={list}
        keyOf={keyOf}
        renderItem={renderItem}
        rowHeight={ROW_HEIGHT}
        header={<About list={list} />}
        end={<Disclaimer />}
        loading={<Waiting />}
        failed={LoadFailure}
        empty={null}
      />
    </View>
  )
}

/** What the rows are of: nothing above them tells it here. */
const About = observer(function About({list}: {list: TransactionList}) {
  const {search, transactionWindow, totalTransaction, itemCount} = list
  const interval = intervalOf(transactionWindow)
  if (!list.data.length) return null
  return (
    <View style={styles.about}>
      <Text typography="body/xs" color="text/active/secondary">
        {[
          typeSoldIn(search) ?? categoryTitles[search.propertyConfig.propertyCategoryType],
          interval && t('transactions_interval', interval),
        ]
          .filter(Boolean)
          .join(' · ')}
      </Text>
      <Explanation total={totalTransaction ?? itemCount} interval={interval} />
    </View>
  )
})

const keyOf = (item: TransactionItem) =>
  'transactionCount' in item ? item.location.id : [item.street, item.saleDate, item.price, item.builtUpSqft, item.landAreaSqft].join()

const styles = StyleSheet.create({
  page: {flex: 1},
  about: {paddingHorizontal: 16},
})
