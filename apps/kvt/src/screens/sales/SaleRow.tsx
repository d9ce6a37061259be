/*
 * Draws one row of a list of sales, either a project with its median or a single sale, told apart
 * by whether the item has a `transactionCount`. Both file their price per square foot under land
 * or floor, and show what `mainPriceOf` makes of it beside the price. Facts that are missing are
 * dropped before the others are joined, so an incomplete record still makes a row. Only a project
 * can be pressed.
 */
import {View} from 'react-native'
import {mainPriceOf} from '@/core/listing/floorAndLand'
import {Surface} from '@/design-system/surface/Surface'
import {surfaceBackground} from '@/design-system/surface/surfaceBackground'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {formatSaleDate} from '@kvt/base/dates'
import {formatArea, formatPlot, formatSize} from '@kvt/base/size'
import {isKnown, isSoldByLand, pricesPerSquareFoot, ringgit, sentenceCase} from './figures'
import {t} from './texts'
import {aroundOf, nameOf, type RollUpTransactionItem, type TransactionItem, type TransactionSearchDetail} from './transactionQueries'

interface SaleRowProps {
  item: TransactionItem
  onPress: (item: RollUpTransactionItem) => void
}

/** A project with what its homes sold for, or a single sale. */
export const SaleRow = ({item, onPress}: SaleRowProps) =>
  'transactionCount' in item ? <Project item={item} onPress={() => onPress(item)} /> : <Sale item={item} />

function Project({item, onPress}: {item: RollUpTransactionItem; onPress: () => void}) {
  const {spacing} = useVandra()
  const {location, buildingTypes, agricultureTypes, tenures, medianPrice, medianPricePerSqft, transactionCount} = item
  // An empty list counts as missing, so a farm with `buildingTypes: []` still tells its
  // agriculture types; `??` alone would keep the empty list.
  const types = buildingTypes?.length ? buildingTypes : (agricultureTypes ?? [])
  const kind = [...types, ...(tenures ?? []).map(sentenceCase)].filter(isKnown).join(' · ')
  const perArea = pricesPerSquareFoot({[agricultureTypes?.length || isSoldByLand(types) ? 'land' : 'floor']: medianPricePerSqft})
  return (
    <Surface.Pressable role="link" backgroundColor={surfaceBackground} style={{gap: 2, padding: spacing('x4')}} onPress={onPress}>
      <Text typography="label/m">{nameOf(location)}</Text>
      <Text typography="body/xs" color="text/active/secondary">
        {aroundOf(location)}
      </Text>
      <View style={{flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing('x2'), paddingTop: spacing('x1')}}>
        <Text typography="label/s">{t('median', {price: ringgit(medianPrice)})}</Text>
        <Text typography="body/xs">{mainPriceOf(perArea)}</Text>
      </View>
      <Text typography="body/xs" color="text/active/secondary">
        {[t('sales', {count: transactionCount}), kind].filter(Boolean).join(' · ')}
      </Text>
    </Surface.Pressable>
  )
}

/** Nothing stands on them that would have been sold, too. */
const plots = ['LAND', 'AGRICULTURE']

export function Sale({item}: {item: TransactionSearchDetail}) {
  const {spacing} = useVandra()
  const {saleDate, price, pricePerSqft, builtUpSqft, landPricePerSqft, bedrooms, floors, ...kind} = item
  const {buildingType, buildingSubType, agricultureType, street, tenure} = kind
  const isPlot = plots.includes(item.propertyCategoryType?.toUpperCase() ?? '')
  // A plot goes by its lot size first, anything else by its land area, and each falls back on the
  // other. With `||` a size of 0 falls back as well.
  const land = isPlot ? item.lotSizeSqft || item.landAreaSqft : item.landAreaSqft || item.lotSizeSqft
  // Without a land price beside it, `pricePerSqft` is of land for a plot, a sale with a lot size
  // or a type sold by land: a farm at 9 gives {land: 9}. With one, `pricePerSqft` is the floor's
  // and both are passed on.
  const isByLand = !landPricePerSqft && (isPlot || item.lotSizeSqft || isSoldByLand([buildingType ?? '']))
  const perArea = pricesPerSquareFoot(isByLand ? {land: pricePerSqft} : {floor: pricePerSqft, land: landPricePerSqft})
  // Entries may be 0, false or undefined, which the filter below takes out. The floor price joins
  // them only beside a land price.
  const facts = [
    bedrooms && t('bedrooms', {count: bedrooms}),
    !isPlot && floors && t('floors', {count: floors}),
    !isPlot && builtUpSqft && formatSize(builtUpSqft),
    land && t('land', {size: isPlot ? formatPlot(land) : formatArea(land)}),
    perArea.land && perArea.floor,
  ]
  const what = [[buildingType, agricultureType].find(isKnown), buildingSubType, sentenceCase(tenure)]
  return (
    // Whoever has no pointer moves through the list by them.
    <View tabIndex={0} style={{gap: 2, padding: spacing('x4')}}>
      <View style={{flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: spacing('x2')}}>
        <Text typography="label/m">{ringgit(price)}</Text>
        <Text typography="body/xs">{mainPriceOf(perArea)}</Text>
      </View>
      <Text typography="body/s">{facts.filter(Boolean).join(' · ')}</Text>
      <Text typography="body/xs" color="text/active/secondary">
        {[formatSaleDate(saleDate), street, ...what].filter(isKnown).join(' · ')}
      </Text>
    </View>
  )
}
