/*
 * Draws a sideways row of unit types with a heading, for choosing among all of them or for listing
 * those besides the leading one. The types are numbered before they are filtered, and from then on
 * two counts are in use: the position in the row marks and scrolls to the selected item, while the
 * index among all types goes to the item together with `onItemPress`. The selection itself belongs
 * to the caller.
 */
import {type ComponentRef, useEffect, useRef} from 'react'
import {type LayoutChangeEvent, ScrollView, type StyleProp, View, type ViewStyle} from 'react-native'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {useLocale} from '@zv/base/hooks/useLocale'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {ITEM_WIDTH, PriceDetailsItem} from './PriceDetailsItem'

/**
 * Serves both as the gap in the row and in the sum for scrolling; the two must agree or the row
 * stops beside the selected item.
 */
const ITEM_SEPARATOR = 12

interface DeveloperPriceDetailsProps {
  id?: string
  /** Among those shown. */
  selectedIndex?: number
  listing: ListingRecord
  /** One of all types is chosen here. Without it the row has the others than the one that the card above tells. */
  includeFullDetails?: boolean
  /** Told the place of a type among all of them. */
  onItemPress: (index: number) => void
  style?: StyleProp<ViewStyle>
  onLayout?: (event: LayoutChangeEvent) => void
}

/** What the types of home in a developer's project cost, side by side. */
export function DeveloperPriceDetails(props: DeveloperPriceDetailsProps) {
  const {id, selectedIndex = 0, listing, includeFullDetails = false, onItemPress, style, onLayout} = props
  const {t} = useLocale()
  const styles = useStyles()
  const row = useRef<ComponentRef<typeof ScrollView>>(null)
  const {isDeveloperProject, unitTypes = [], leadingUnitType = 0, propertyName: name = ''} = listing
  // Numbering comes before filtering, so the original index survives: of three types with 0
  // leading, positions 0 and 1 hold indexes 1 and 2.
  const shown = unitTypes.map((unitType, index) => ({unitType, index})).filter(({index}) => includeFullDetails || index !== leadingUnitType)
  // Position 2 starts at two item widths plus 24.
  const start = selectedIndex * (ITEM_WIDTH + ITEM_SEPARATOR)

  // `contentOffset` gives the place at first, and this effect follows later changes of the
  // selection. It stays above the early return to keep the order of hooks, and the optional call
  // covers the case where no row was drawn.
  useEffect(() => row.current?.scrollTo({x: start}), [start])

  if (!isDeveloperProject || !shown.length) return null
  return (
    <View style={[styles.block, style]} onLayout={onLayout}>
      <View style={styles.heading}>
        <Text typography="caption/m" numberOfLines={1} style={styles.title}>
          {includeFullDetails ? t('unit_types_in', {name}) : t('more_unit_types', {count: shown.length})}
        </Text>
        {includeFullDetails ? <Text typography="caption/m">{`${selectedIndex + 1}/${shown.length}`}</Text> : null}
      </View>
      <ScrollView
        ref={row}
        horizontal
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        contentOffset={{x: start, y: 0}}
        contentContainerStyle={styles.row}
      >
        {shown.map(({unitType, index}, position) => (
          <PriceDetailsItem
            key={unitType.id}
            id={id && `${id}-${position}`}
            isSelected={position === selectedIndex}
            onPress={onItemPress}
            {...{unitType, index, listing, includeFullDetails}}
          />
        ))}
      </ScrollView>
    </View>
  )
}

/**
 * Only the title may shrink, so a long project name is cut to one line and the "2/5" beside it
 * stays whole.
 */
const useStyles = themedStyles(({spacing}) => ({
  block: {gap: spacing('x2')},
  heading: {flexDirection: 'row', justifyContent: 'space-between', gap: spacing('x4'), paddingHorizontal: spacing('x4')},
  title: {flexShrink: 1},
  row: {gap: ITEM_SEPARATOR, paddingHorizontal: spacing('x4')},
}))
