import {View} from 'react-native'
import {injectGroupId, injectViewId, viewIdOf} from '@/core/automation/injectViewId'
import {Icon} from '@/design-system/icon/Icon'
import {ChevronRightSmallOutline} from '@/design-system/icons/ChevronRightSmallOutline'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {UnitType} from './UnitType'

const UNIT_TYPE_LIMIT = 2

interface UnitTypesSectionProps {
  listing: ListingRecord
  /** Told the place of the type among all of the project's. */
  onItemPress: (index: number) => void
  onViewAllPress: () => void
}

/** Two of the types of home that a project offers, from the one that was searched for, and the way to all of them. */
export function UnitTypesSection({listing: {unitTypes = [], leadingUnitType = 0}, onItemPress, onViewAllPress}: UnitTypesSectionProps) {
  const {t} = useLocale()
  const styles = useStyles()
  const first = Math.max(0, Math.min(leadingUnitType, unitTypes.length - UNIT_TYPE_LIMIT))
  return (
    <View style={styles.section} {...injectGroupId('unitTypesSection')}>
      <Text typography="caption/m" {...injectViewId('titleText')}>
        {t('available_unit_types')}
      </Text>
      <View testID={viewIdOf('unitTypesList')} style={styles.list}>
        {unitTypes.slice(first, first + UNIT_TYPE_LIMIT).map((unitType, index) => (
          <UnitType key={unitType.id} unitType={unitType} onPress={() => onItemPress(first + index)} />
        ))}
      </View>
      <Touchable id="viewAllLink" style={styles.link} onPress={onViewAllPress}>
        <Text typography="caption/m" color="text/active/secondary" underline>
          {t('view_all_unit_types', {count: unitTypes.length})}
        </Text>
        <Icon icon={ChevronRightSmallOutline} />
      </Touchable>
    </View>
  )
}

const useStyles = themedStyles(({spacing}) => ({
  list: {gap: spacing('x2')},
  section: {gap: spacing('x2'), marginTop: spacing('x3')},
  link: {flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', minHeight: 44},
}))
