import {View} from 'react-native'
import type {UnitTypeRecord} from '@/core/listing/ListingFacts'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {ProjectInteriorInfo} from '../facts/ProjectInteriorInfo'
import {ProjectPrice} from '../facts/ProjectPrice'

interface PriceDetailsItemProps {
  id?: string
  unitType: UnitTypeRecord
  listing: ListingRecord
  /** Its place among all of the project's types. */
  index: number
  isSelected: boolean
  includeFullDetails?: boolean
  onPress: (index: number) => void
}

export const ITEM_WIDTH = 280

/** What one type of home costs, and how large it is. */
export function PriceDetailsItem({id, unitType, listing, index, isSelected, includeFullDetails, onPress}: PriceDetailsItemProps) {
  const styles = useStyles()
  const {name, propertyTypeText} = unitType
  return (
    <Touchable
      aria-selected={includeFullDetails ? isSelected : undefined}
      style={[styles.card, includeFullDetails && isSelected && styles.selected]}
      onPress={() => onPress(index)}
    >
      <ProjectPrice unitType={unitType} id={id} />
      <View>
        <ProjectInteriorInfo
          listing={listing}
          index={index}
          type={includeFullDetails ? 'SELECTION' : 'CARD'}
          withPSF={includeFullDetails}
        />
      </View>
      {includeFullDetails ? (
        <Text typography="caption/xs" color="text/active/secondary" numberOfLines={1}>
          {[name, propertyTypeText].filter(Boolean).join(' · ')}
        </Text>
      ) : null}
    </Touchable>
  )
}

const useStyles = themedStyles(({color, spacing, borderRadius, selectionTileBorderRadius}) => ({
  card: {
    minWidth: ITEM_WIDTH,
    gap: spacing('x1'),
    padding: spacing('x3'),
    borderWidth: 1,
    borderColor: color('border/active/secondary'),
    borderRadius: borderRadius(selectionTileBorderRadius()),
    backgroundColor: color('fill/neutral/secondary'),
  },
  selected: {borderColor: color('border/active/primary')},
}))
