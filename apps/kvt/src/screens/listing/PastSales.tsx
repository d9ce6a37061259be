import {usePush} from '@/core/navigation/usePush'
import {Text} from '@/design-system/text/Text'
import {textsFrom} from '@kvt/base/texts'
import {resolvePriceType} from '@kvt/listings/listingFacts'
import {Section} from '@kvt/listings/page/Section'
import {newTransactionSearch} from '@kvt/search/TransactionSearch'
import type {HomeDetails} from './HomeDetails'

const t = textsFrom({
  transaction_history_title: 'What homes sell for here',
  transaction_history_text: 'Prices that were really paid at {{title}} and around it.',
  more: 'See past sales',
})

/** The way from an asking price to those that were paid. */
export function PastSales({home}: {home: HomeDetails}) {
  const openSales = usePush('TransactionSearchResults')
  const {locationTitle: name, multilanguagePlace, attributes} = home
  const locationId = multilanguagePlace?.placeId
  // A hidden building stays hidden.
  if (!openSales || !locationId || !name || attributes?.hideBuildingName || resolvePriceType(home) !== 'sale') return null
  const transactionSearch = newTransactionSearch({locationId, name, locationType: 'PROPERTY_NAME'})
  return (
    <Section title={t('transaction_history_title')} more={{text: t('more'), onPress: () => openSales({transactionSearch})}}>
      <Text typography="body/s">{t('transaction_history_text', {title: name})}</Text>
    </Section>
  )
}
