/*
 * Lists what was paid for homes in a project, one row per transaction, with a note below on how
 * many are shown and over which period. Prices, details and dates are formatted here by the shared
 * helpers. A link at the end opens the explanation through onModalPress.
 */
import {Fragment} from 'react'
import {View} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {DateService} from '@/core/dates/DateService'
import {dateText} from '@/core/insights/transactions/transactionTexts'
import {Divider} from '@/design-system/divider/Divider'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {useLocale} from '@zv/base/hooks/useLocale'
import {InfoDetailsRow} from './InfoDetailsRow'
import {LinkRow} from './LinkRow'
import type {PriceInsights} from './mapProjectInsights'
import {formatInsightsDisplayPrice, mapToItems, psfOf} from './prices'
import type {ModalInfoType} from './ProjectInsightViewModel'

interface PastTransactionsSectionProps {
  transactions: PriceInsights['transactions']
  onModalPress: (what: ModalInfoType) => void
}

/** What was paid for homes here. */
export function PastTransactionsSection({transactions: {data, count: total}, onModalPress}: PastTransactionsSectionProps) {
  const {t} = useLocale()
  const {spacing} = useVandra()
  // The rows at hand can be fewer than the total the service counted. With 10 rows of 37 the note
  // speaks of the latest 10 of 37; when the total is 10 it says that these are all.
  const count = data.length
  // The service tells of the last twelve months.
  const time = [DateService.sub(undefined, 1, 'year'), DateService.now()]
    .map(date => DateService.format(date, 'MMM YYYY', true))
    .join(' – ')
  // Transactions carry no id, so the position serves as the key. It is also part of itemsId, since
  // two homes may be sold on the same date and would otherwise share their test ids.
  return (
    <View>
      {data.map((transaction, index) => (
        <Fragment key={index}>
          {index > 0 && <Divider />}
          <InfoDetailsRow
            id="past-transaction"
            title={dateText({contractDate: transaction.date})}
            price={formatInsightsDisplayPrice(transaction.price, t)}
            psf={psfOf(transaction, t)}
            items={mapToItems(transaction, t)}
            itemsId={`transaction-${transaction.date}-${index}`}
          />
        </Fragment>
      ))}
      <Text
        typography="caption/xs"
        color="text/active/secondary"
        style={{paddingVertical: spacing('x2')}}
        {...injectViewId('listing-price-footer')}
      >
        {total > count ? t('project_insight.latest_of', {count, total, time}) : t('project_insight.all_of_them', {count, time})}
      </Text>
      <LinkRow
        id="listing-price-explanation"
        text={t('project_insight.about_prices')}
        onPress={() => onModalPress('PricePastTransactionsBottom')}
      />
    </View>
  )
}
