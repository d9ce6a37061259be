import {View} from 'react-native'
import {unescapeHtml} from '@/core/text/masking'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {isWider, mapFilterLevelToText} from '../locationText'
import {HistoryItem} from './HistoryItem'
import {MarlixHeader} from './MarlixHeader'
import {NoTransactions} from './NoTransactions'
import type {PastTransaction} from './PastTransaction'
import {TableHeader} from './TableHeader'
import type {RowContext} from './transactionTexts'

interface TransactionListProps {
  data: readonly PastTransaction[]
  context: RowContext
  /** How far around the home the service had to look. */
  priceFilterKey?: string
  /** The newest ones are shown by the site where they are registered. */
  isPartOnSite: boolean
  hasFilters: boolean
  /** Shows them where the app has a page for that. */
  openSales?: () => void
  handleMarlixBannerPress?: (url: string) => void
  handleExpandTrack?: () => void
}

/** What was paid around a home, newest first. */
export function TransactionList({data, context, hasFilters, ...props}: TransactionListProps) {
  const {isPartOnSite, priceFilterKey, openSales, handleMarlixBannerPress, handleExpandTrack} = props
  const {spacing} = useVandra()
  const {listing, say} = context
  const location = isWider(priceFilterKey) && mapFilterLevelToText(listing, priceFilterKey, say)
  const banner = isPartOnSite && (
    <MarlixHeader context={context} priceFilterKey={priceFilterKey} openSales={openSales} onPress={handleMarlixBannerPress} />
  )
  if (data.length === 0) return banner || <NoTransactions context={context} hasFilters={hasFilters} />
  return (
    <View>
      {banner}
      {location ? (
        <Text typography="body/s" style={{padding: spacing('x4'), paddingTop: spacing('x2')}}>
          {unescapeHtml(say('past_transactions.transaction_history_wider', {location}))}
        </Text>
      ) : null}
      <TableHeader context={context} />
      {data.map((item, index) => (
        <HistoryItem
          key={`${item.contractDate}-${item.transactedPrice}-${index}`}
          item={item}
          index={index}
          context={context}
          onExpand={handleExpandTrack}
        />
      ))}
    </View>
  )
}
