import {StyleSheet} from 'react-native'
import {Button} from '@/design-system/button/Button'
import {Icon} from '@/design-system/icon/Icon'
import {SearchMagnifyingGlassOutline} from '@/design-system/icons/SearchMagnifyingGlassOutline'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {FieldBar, FIELD_HEIGHT} from '@kvt/kit/FieldBar'
import {getAppliedFilterCount, type TransactionSearch} from '@kvt/search/TransactionSearch'
import {t} from './texts'

interface PlaceBarProps {
  search: TransactionSearch
  onBack: () => void
  onPlacePress: () => void
  onFilterPress: () => void
}

/** Whose sales these are; each of its parts changes them. */
export function PlaceBar({search, onBack, onPlacePress, onFilterPress}: PlaceBarProps) {
  const count = getAppliedFilterCount(search.propertyConfig)
  return (
    <FieldBar onBack={onBack}>
      <Surface.Pressable
        role="button"
        backgroundColor="fill/neutral/primary"
        foregroundColor={DefaultSurfaceForeground}
        borderRadius="small-medium"
        style={styles.field}
        onPress={onPlacePress}
      >
        <Icon icon={SearchMagnifyingGlassOutline} width={20} height={20} />
        <Text typography="body/s" numberOfLines={1} style={styles.text}>
          {search.name}
        </Text>
      </Surface.Pressable>
      <Button type="tertiary" size="small" style={styles.filters} onPress={onFilterPress}>
        <Button.Text>{count ? t('filters_count', {count}) : t('filters')}</Button.Text>
      </Button>
    </FieldBar>
  )
}

const styles = StyleSheet.create({
  field: {flex: 1, height: FIELD_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12},
  text: {flex: 1},
  filters: {alignSelf: 'center'},
})
