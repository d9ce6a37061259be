import {View} from 'react-native'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import type {UnitTypeRecord} from '@/core/listing/ListingFacts'
import {countName} from '@/core/listing/wording'
import {PriceType} from '@/core/market-data/codes'
import {unescapeHtml} from '@/core/text/masking'
import {BathOutline} from '@/design-system/icons/BathOutline'
import {BedOutline} from '@/design-system/icons/BedOutline'
import {RulerOutline} from '@/design-system/icons/RulerOutline'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'
import {IconText} from '../facts/IconText'

/** One type of home in a developer's project. */
export function UnitType({unitType, onPress}: {unitType: UnitTypeRecord; onPress: () => void}) {
  const {t} = useLocale()
  const styles = useStyles()
  const {id, bedroom, bathroom, minFloorArea, minPricePerArea, priceType, minPrice} = unitType
  const isOnRequest = priceType === PriceType.Ask
  return (
    <Touchable id={`unitType-${id}`} style={styles.row} onPress={onPress}>
      <View style={styles.column}>
        <View style={styles.facts} {...injectGroupId('unitDetailsContainer')}>
          {bedroom ? (
            <IconText icon={BedOutline} text={bedroom} name={countName('bedrooms', String(bedroom), t)} id="bedroomValueText" />
          ) : null}
          {bathroom ? (
            <IconText icon={BathOutline} text={bathroom} name={countName('bathrooms', String(bathroom), t)} id="bathroomValueText" />
          ) : null}
          {minFloorArea ? <IconText icon={RulerOutline} text={minFloorArea} id="floorAreaValueText" /> : null}
        </View>
        {minPricePerArea ? (
          <Text typography="body/xs" color="text/active/secondary" {...injectViewId('psfValueText')}>
            {unescapeHtml(minPricePerArea)}
          </Text>
        ) : null}
      </View>
      {priceType ? (
        <View style={[styles.column, styles.price]}>
          <Text typography="body/xs" color="text/active/secondary" {...injectViewId('priceLabelText')}>
            {t(isOnRequest ? 'price_on_ask' : 'starting_from')}
          </Text>
          {minPrice && !isOnRequest ? (
            <Text typography="label/m" {...injectViewId('priceValueText')}>
              {minPrice}
            </Text>
          ) : null}
        </View>
      ) : null}
    </Touchable>
  )
}

const useStyles = themedStyles(({color, spacing, borderRadius}) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing('x2'),
    padding: spacing('x3'),
    borderWidth: 1,
    borderColor: color('border/active/primary'),
    borderRadius: borderRadius('medium'),
  },
  column: {flexShrink: 1, gap: spacing('x1')},
  facts: {flexDirection: 'row', flexWrap: 'wrap', gap: spacing('x2')},
  price: {alignItems: 'flex-end'},
}))
