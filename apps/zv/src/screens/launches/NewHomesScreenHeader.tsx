/*
 * Draws the top of the new projects screen: a title bar, a field for the place and the quick
 * filters. Route params can change the title, take away the back button or drop the place field,
 * and a campaign removes both the field and the filters. Tapping the field and clearing it both
 * end in changePlace, the first with the search itself, the second with a copy that has lost its
 * place.
 */
import {observer} from 'mobx-react-lite'
import {View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {useLocale} from '@zv/base/hooks/useLocale'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {createStyle} from '@zv/kit/styles/registry'
import {shadowStyles} from '@zv/kit/styles/shared'
import {useTheme} from '@zv/kit/styles/theme'
import {NavigationBarWithTitle} from '@zv/navigation/bars/NavigationBarWithTitle'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {QuickFilterOptions} from '../search/filters/quick/QuickFilterOptions'
import type {SearchFilterViewModel} from '../search/filters/SearchFilterViewModel'
import {PlaceField} from '../search/PlaceField'
import {useChangePlace} from '../search/results/useChangePlace'

interface NewHomesScreenHeaderProps extends ScreenProps<'NEW_HOMES_SCREEN'> {
  searchCriteria: SearchCriteria
  searchFilterViewModel: SearchFilterViewModel
  /** A campaign has chosen the projects. */
  isCampaign: boolean
}

/** Where new projects are looked for, and by what they are narrowed. */
export const NewHomesScreenHeader = observer(function NewHomesScreenHeader({
  navigation,
  route: {params},
  searchCriteria,
  searchFilterViewModel,
  isCampaign,
}: NewHomesScreenHeaderProps) {
  const {t} = useLocale()
  const {newHomesScreen, searchResultScreen, searchFilterScreen} = useAutomationTest()
  const styles = useTheme().getCurrentThemeStyle(dynamicStyle)
  const changePlace = useChangePlace()
  // The title falls back to the usual one just for null or undefined, so an empty headerTitle
  // stays empty.
  const {headerTitle, hiddenFilters, isBackButtonHidden} = params ?? {}
  // Without hiddenFilters the field is shown, unless there is a campaign. Hiding the location this
  // way leaves the quick filters in place, as they depend on the campaign alone.
  const hasPlace = !isCampaign && !hiddenFilters?.includes('location')

  // Changes a copy of the search: who comes back without a new place finds the search as it was.
  function clearPlace() {
    const search = new SearchCriteria(searchCriteria)
    // Must happen before the copy is passed on, so that the search for a new place starts without
    // the old one.
    search.removeAutoSuggestionItem()
    changePlace(search)
  }

  return (
    <View style={styles.header} {...injectGroupId(newHomesScreen.headingContainer)}>
      <NavigationBarWithTitle
        navigation={navigation}
        options={{}}
        leftButtonType={isBackButtonHidden ? undefined : 'back'}
        id={{leftButtonId: searchResultScreen.backButton}}
        title={headerTitle ?? t('discover_new_launches')}
      />
      {hasPlace ? (
        <PlaceField
          searchCriteria={searchCriteria}
          placeholder={t('default_location_title')}
          style={styles.place}
          onPress={() => changePlace(searchCriteria)}
          onClear={clearPlace}
          fieldProps={injectViewId(searchResultScreen.searchLocationBox)}
          textProps={injectViewId(searchFilterScreen.searchLocationTextBox)}
          clearProps={injectViewId(searchResultScreen.crossButton)}
        />
      ) : null}
      {isCampaign ? null : <QuickFilterOptions route={{params: {searchFilterViewModel}}} />}
    </View>
  )
})

/**
 * The zIndex lifts the header over the list or map that follows it, which would otherwise be drawn
 * on top of its shadow.
 */
const dynamicStyle = createStyle(({colors}) => ({
  header: {...shadowStyles(colors).appBarShadow, zIndex: 1},
  place: {marginHorizontal: 16, marginTop: 4},
}))
