import {observer} from 'mobx-react-lite'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {useLocale} from '@zv/base/hooks/useLocale'
import {formatSelectionText} from '@zv/criteria/formatSelectionText'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {NavigationBarWithTitle} from '@zv/navigation/bars/NavigationBarWithTitle'
import {NavigationSearchBar} from '@zv/navigation/bars/NavigationSearchBar'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {QuickFilterOptions} from '../search/filters/quick/QuickFilterOptions'
import type {SearchFilterViewModel} from '../search/filters/SearchFilterViewModel'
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
  const {newHomesScreen: ids} = useAutomationTest()
  const changePlace = useChangePlace()
  const {headerTitle, hiddenFilters, isBackButtonHidden} = params ?? {}
  const title = headerTitle ?? t('discover_new_launches')
  const quickFilters = <QuickFilterOptions route={{params: {searchFilterViewModel}}} />
  const leftButton = {leftButtonType: 'back', id: {leftButtonId: ids.backButton}} as const
  if (isCampaign) return <NavigationBarWithTitle navigation={navigation} options={{}} title={title} withShadow {...leftButton} />
  if (hiddenFilters?.includes('location')) {
    return (
      <NavigationBarWithTitle navigation={navigation} options={{}} title={title} {...leftButton}>
        {quickFilters}
      </NavigationBarWithTitle>
    )
  }

  // Changes a copy of the search: who comes back without a new place finds the search as it was.
  function clearPlace() {
    const search = new SearchCriteria(searchCriteria)
    search.removeAutoSuggestionItem()
    changePlace(search)
  }
  const place = searchCriteria.autoSuggestionItem
  return (
    <NavigationSearchBar
      type="static-with-reset"
      isOutlined
      navigation={navigation}
      isLeftButtonVisible={!isBackButtonHidden}
      title={title}
      value={place ? formatSelectionText(place) : ''}
      id={{
        leftButtonId: ids.backButton,
        searchBarText: ids.searchLocationText,
        searchBarContainer: ids.searchLocationBox,
        crossButton: ids.crossButton,
      }}
      onInputPress={() => changePlace(searchCriteria)}
      onClearPress={clearPlace}
    >
      {quickFilters}
    </NavigationSearchBar>
  )
})
