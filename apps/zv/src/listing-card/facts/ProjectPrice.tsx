import type {ComponentProps} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'
import type {UnitTypeRecord} from '@/core/listing/ListingFacts'
import {formatUnitPrice} from '@/core/listing/unitTypeWording'
import {PriceType} from '@/core/market-data/codes'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Text} from '@zv/kit/basics/text/Text'
import type {TextType} from '@zv/kit/basics/text/TextType'
import {View} from '@zv/kit/basics/view/View'
import {PillLabel} from '@zv/kit/display/labels/PillLabel'
import {useTheme} from '@zv/kit/styles/theme'
import {ProjectPriceFormatType} from '@zv/listings/listingConstants'
import {factStyles} from './factStyles'

interface ProjectPriceProps {
  id?: string
  unitType?: UnitTypeRecord
  formatType?: ProjectPriceFormatType
  textType?: TextType
  style?: StyleProp<ViewStyle>
  pillLabelProps?: ComponentProps<typeof PillLabel>
}

/** What homes of one type cost in a developer's project. */
export function ProjectPrice({
  id,
  unitType,
  formatType = ProjectPriceFormatType.Default,
  textType = Text.types.Title1,
  style,
  pillLabelProps,
}: ProjectPriceProps) {
  const {t} = useLocale()
  const styles = useTheme().getCurrentThemeStyle(factStyles)
  const price = formatUnitPrice(unitType, t, formatType)
  if (!price) return null
  return (
    <View style={[styles.row, styles.price, style]}>
      <Text id={id} type={textType}>
        {price}
      </Text>
      {unitType?.priceType === PriceType.Start ? (
        <PillLabel
          title={t(formatType === ProjectPriceFormatType.Short ? 'starting' : 'starting_from')}
          isFilled
          style={styles.startingLabel}
          {...pillLabelProps}
        />
      ) : null}
    </View>
  )
}
