import type {ComponentProps} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'
import {PriceType} from '@/core/market-data/codes'
import {useLocale} from '../../hooks/useLocale'
import {Text} from '../../kit/base/text/Text'
import type {TextType} from '../../kit/base/text/TextType'
import {View} from '../../kit/base/view/View'
import {PillLabel} from '../../kit/display/labels/PillLabel'
import {useTheme} from '../../kit/styles/theme'
import type {UnitTypeRecord} from '../../search/listings/ListingRecord'
import {ProjectPriceFormatType} from '../../search/listings/listingConstants'
import {formatUnitPrice} from '../listing/unitTypes'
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
  const {colors, getCurrentThemeStyle} = useTheme()
  const styles = getCurrentThemeStyle(factStyles)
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
          accentColor={colors.zv_grey}
          titleColor={colors.zv_black}
          style={styles.startingLabel}
          {...pillLabelProps}
        />
      ) : null}
    </View>
  )
}
