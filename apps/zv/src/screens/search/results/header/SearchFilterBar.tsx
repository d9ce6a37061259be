import {observer} from 'mobx-react-lite'
import {View} from 'react-native'
import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {Icon} from '@/design-system/icon/Icon'
import {Settings6SliderThreeOutline} from '@/design-system/icons/Settings6SliderThreeOutline'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {useLocale} from '@zv/base/hooks/useLocale'
import {getFilterCount} from '@zv/criteria/filterCount'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {useTheme} from '@zv/kit/styles/theme'
import {useOpenFilters} from '../../filters/useOpenFilters'
import {PlaceField} from '../../PlaceField'
import {useChangePlace} from '../useChangePlace'
import {headerStyles} from './headerStyles'

interface SearchFilterBarProps {
  searchCriteria: SearchCriteria
  isMapView?: boolean
}

/** Where is searched, and with how many filters. */
export const SearchFilterBar = observer(function SearchFilterBar({searchCriteria, isMapView}: SearchFilterBarProps) {
  const {t} = useLocale()
  const changePlace = useChangePlace(isMapView ? AnalyticOrigin.MapSearch : AnalyticOrigin.ListingSearch)
  const {searchResultScreen} = useAutomationTest()
  const styles = useTheme().getCurrentThemeStyle(headerStyles)

  // Changes a copy of the search: who comes back without a new place finds the search as it was.
  function clearPlace() {
    const criteria = new SearchCriteria(searchCriteria)
    criteria.removeAutoSuggestionItem()
    changePlace(criteria)
  }

  return (
    <View style={styles.headerTopContainer}>
      <PlaceField
        searchCriteria={searchCriteria}
        placeholder={t('default_location_title')}
        style={styles.searchContainer}
        onPress={() => changePlace(searchCriteria)}
        onClear={clearPlace}
        fieldProps={injectViewId(searchResultScreen.searchLocationBox)}
        textProps={injectViewId(searchResultScreen.searchLocationText)}
        clearProps={injectViewId(searchResultScreen.crossButton)}
      />
      <FilterButton searchCriteria={searchCriteria} />
    </View>
  )
})

const FilterButton = observer(function FilterButton({searchCriteria}: {searchCriteria: SearchCriteria}) {
  const {t} = useLocale()
  const {spacing} = useVandra()
  const openFilters = useOpenFilters()
  const {searchResultScreen} = useAutomationTest()
  const styles = useTheme().getCurrentThemeStyle(headerStyles)
  const count = getFilterCount(searchCriteria)

  return (
    <Surface.Pressable
      role="button"
      aria-label={count ? `${t('filters')}, ${count}` : t('filters')}
      backgroundColor="fill/neutral/secondary"
      foregroundColor={DefaultSurfaceForeground}
      borderRadius="full"
      borderWidth={1}
      style={styles.filterButton}
      onPress={() => openFilters(searchCriteria)}
      {...injectViewId(searchResultScreen.filterButton)}
    >
      <Icon icon={Settings6SliderThreeOutline} />
      {count ? (
        <Surface
          backgroundColor="fill/active/primary"
          borderRadius="full"
          style={[styles.redDotWithNumber, {height: spacing('x4'), minWidth: spacing('x4')}]}
        >
          <Text typography="caption/s" color="text/static/primary">
            {count}
          </Text>
        </Surface>
      ) : null}
    </Surface.Pressable>
  )
})
