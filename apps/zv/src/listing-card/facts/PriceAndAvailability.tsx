import type {StyleProp, ViewStyle} from 'react-native'
import {useLocale} from '../../hooks/useLocale'
import {Text, type TextProps} from '../../kit/base/text/Text'
import {View} from '../../kit/base/view/View'
import {DividerDot} from '../../kit/display/dividers/DividerDot'
import {useTheme} from '../../kit/styles/theme'
import type {ListingRecord} from '../../search/listings/ListingRecord'
import {availabilityText} from '../listing/rooms'
import {factStyles} from './factStyles'

interface PriceAndAvailabilityProps {
  id?: string
  listing: ListingRecord
  dividerStyle?: StyleProp<ViewStyle>
  priceTextProps?: TextProps
  availabilityTextProps?: TextProps
}

/** The price of a home, and from when on it can be had. */
export function PriceAndAvailability({id, listing, dividerStyle, priceTextProps, availabilityTextProps}: PriceAndAvailabilityProps) {
  const {t} = useLocale()
  const {colors, getCurrentThemeStyle} = useTheme()
  const available = availabilityText(listing, t)
  const price = listing.prettyPrice
  if (!price && !available) return null
  return (
    <View id={id} style={getCurrentThemeStyle(factStyles).row}>
      {price ? (
        <Text type={Text.types.BodyTextBigRegular} id={id && `${id}-price`} {...priceTextProps}>
          {price}
        </Text>
      ) : null}
      {price && available ? <DividerDot style={dividerStyle} /> : null}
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
    </View>
  )
}
