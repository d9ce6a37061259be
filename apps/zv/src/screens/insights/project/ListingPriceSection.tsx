/*
 * Lists asking prices, one row each with dividers between, and ends with a link to an explanation.
 * The mapper in prices makes the rows from the raw figures, and this component adds the formatted
 * price and the handlers.
 */
import {Fragment} from 'react'
import {View} from 'react-native'
import {Divider} from '@/design-system/divider/Divider'
import {useLocale} from '@zv/base/hooks/useLocale'
import {InfoDetailsRow} from './InfoDetailsRow'
import {LinkRow} from './LinkRow'
import type {PriceInsights} from './mapProjectInsights'
import {formatInsightsDisplayPrice, mapListingPriceToInfoDetailsRow} from './prices'
import type {ModalInfoType} from './ProjectInsightViewModel'

interface ListingPriceSectionProps {
  listingPrice: PriceInsights['listingPrice']
  onModalPress: (what: ModalInfoType) => void
}

/** What people ask for homes here. */
export function ListingPriceSection({listingPrice, onModalPress}: ListingPriceSectionProps) {
  // Rows are keyed by title, so titles must differ within the list. Only a median row gets an info
  // button, as the explanation it opens is about medians.
  const {t} = useLocale()
  return (
    <View>
      {mapListingPriceToInfoDetailsRow(listingPrice, t).map(({isMedian, price, ...row}, index) => (
        <Fragment key={row.title}>
          {index > 0 && <Divider />}
          <InfoDetailsRow
            {...row}
            id="listing-price"
            price={formatInsightsDisplayPrice(price, t)}
            onInfoPress={isMedian ? () => onModalPress('PriceListingMedian') : undefined}
          />
        </Fragment>
      ))}
      <LinkRow id="listing-price-explanation" text={t('project_insight.about_prices')} onPress={() => onModalPress('PriceListingBottom')} />
    </View>
  )
}
