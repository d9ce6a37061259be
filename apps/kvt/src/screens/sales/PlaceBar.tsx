import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {headerTop} from '@/core/constants/layout'
import {failureTexts} from '@/core/result-views/failureTexts'
import {Button} from '@/design-system/button/Button'
import {RoundButton} from '@/design-system/button/RoundButton'
import {Icon} from '@/design-system/icon/Icon'
import {ArrowLeftOutline} from '@/design-system/icons/ArrowLeftOutline'
import {SearchMagnifyingGlassOutline} from '@/design-system/icons/SearchMagnifyingGlassOutline'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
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
  const {top} = useSafeAreaInsets()
  const count = getAppliedFilterCount(search.propertyConfig)
  return (
    <View style={[styles.bar, {paddingTop: headerTop(top) + 8}]}>
      <RoundButton small appearance="light" aria-label={failureTexts().back} onPress={onBack}>
        <ArrowLeftOutline />
      </RoundButton>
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
      <Button type="tertiary" size="small" onPress={onFilterPress}>
        <Button.Text>{count ? t('filters_count', {count}) : t('filters')}</Button.Text>
      </Button>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12, paddingBottom: 8},
  field: {flex: 1, height: 44, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12},
  text: {flex: 1},
})
