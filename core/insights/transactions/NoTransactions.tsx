import {StyleSheet, View} from 'react-native'
import {sharedId} from '@/core/automation/sharedId'
import {Icon} from '@/design-system/icon/Icon'
import {ChartStatisticsFlipchartPresentationGraph2Outline} from '@/design-system/icons/ChartStatisticsFlipchartPresentationGraph2Outline'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import type {RowContext} from './transactionTexts'

/** Said only when the service has looked and found none. */
export function NoTransactions({context: {say, isRent}, hasFilters}: {context: RowContext; hasFilters: boolean}) {
  const {spacing} = useVandra()
  return (
    <View {...sharedId('emptyView')} style={[styles.row, {gap: spacing('x4'), padding: spacing('x4')}]}>
      <Icon icon={ChartStatisticsFlipchartPresentationGraph2Outline} width={40} height={40} color="icon/active/secondary" />
      <View style={styles.texts}>
        <Text typography="label/m" {...sharedId('noResultText')}>
          {say(
            isRent ? 'past_transactions.transaction_history_no_rentals_header' : 'past_transactions.transaction_history_no_sales_header',
          )}
        </Text>
        <Text typography="body/xs" color="text/active/secondary">
          {say(
            hasFilters
              ? 'past_transactions.transaction_history_no_match_description'
              : 'past_transactions.transaction_history_no_data_description',
          )}
        </Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'center'}, texts: {flex: 1}})
