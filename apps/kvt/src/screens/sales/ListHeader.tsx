import {observer} from 'mobx-react-lite'
import {StyleSheet, View} from 'react-native'
import {LoadFailure} from '@/core/result-views/LoadFailure'
import {Text} from '@/design-system/text/Text'
import {SortButton} from '@kvt/kit/SortButton'
import {getIsTransactionDetail, type TransactionSortOrder, transactionSortOrders} from '@kvt/search/TransactionSearch'
import type {TransactionList} from './PastSales'
import {t} from './texts'

const orders = transactionSortOrders.map(order => [order, t(order)] as const)

interface ListHeaderProps {
  list: TransactionList
  /** How many rows stand below it, where it isn't all there are. */
  most?: number
  onSort: (order: TransactionSortOrder) => void
}

function titleOf({search, itemCount: count, data, totalTransaction}: TransactionList, most: number) {
  if (!getIsTransactionDetail(search.locationType) && totalTransaction === 1) return t('transactions_result_single')
  if (!getIsTransactionDetail(search.locationType))
    return totalTransaction ? t('transactions_result', {count, sales: totalTransaction.toLocaleString('en')}) : t('projects', {count})
  const shown = Math.min(data.length, most)
  return shown < count ? t('transactions_detail_latest', {shown, count}) : t('transactions_detail', {count})
}

/** How many there are, and in which order. Single sales stand by their date. */
export const ListHeader = observer(function ListHeader({list, most = Infinity, onSort}: ListHeaderProps) {
  return (
    <View style={styles.header}>
      <Text role="heading" aria-level={2} typography="label/l" style={styles.title}>
        {list.data.length ? titleOf(list, most) : ''}
      </Text>
      {!getIsTransactionDetail(list.search.locationType) && <SortButton orders={orders} current={list.order} onChange={onSort} />}
    </View>
  )
})

/** The rows in sight are the old ones. */
export const SortFailure = observer(({list}: {list: TransactionList}) =>
  list.hasRefreshFailed ? <LoadFailure isRow failure={list.failure!} onRetry={() => void list.again()} /> : null,
)

const styles = StyleSheet.create({
  header: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', minHeight: 44, paddingTop: 8, paddingLeft: 16, paddingRight: 8},
  title: {flexGrow: 1},
})
