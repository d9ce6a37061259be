import {availabilityText} from '@/core/listing/wording'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Text, type TextProps} from '@zv/kit/basics/text/Text'
import {useTheme} from '@zv/kit/styles/theme'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {FactLine} from './FactLine'

interface PriceAndAvailabilityProps {
  id?: string
  listing: ListingRecord
  priceTextProps?: TextProps
  availabilityTextProps?: TextProps
}

/** The price of a home, and from when on it can be had. */
export function PriceAndAvailability({id, listing, priceTextProps, availabilityTextProps}: PriceAndAvailabilityProps) {
  const {t} = useLocale()
  const {colors} = useTheme()
  const available = availabilityText(listing, t, 'card')
  const price = listing.prettyPrice
  return (
    <FactLine id={id}>
      {price ? (
        <Text type={Text.types.BodyTextBigBold} id={id && `${id}-price`} {...priceTextProps}>
          {price}
        </Text>
      ) : null}
      {available ? (
        <Text
          type={Text.types.BodyTextSmallRegular}
          color={colors.zv_grey_darker}
          id={id && `${id}-availability`}
          {...availabilityTextProps}
        >
          {available}
        </Text>
      ) : null}
    </FactLine>
  )
}
