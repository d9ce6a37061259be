import {observer} from 'mobx-react-lite'
import {useEffect, useState} from 'react'
import {View} from 'react-native'
import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {afterInteractions} from '@/core/navigation/afterInteractions'
import {useSingleTap} from '@/design-system/internal/useSingleTap'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import type {RouteKey, RouteName} from '@zv/base/routes/routes'
import {getFilterCount} from '@zv/criteria/filterCount'
import {FilterOptions} from '@zv/criteria/FilterOptions'
import {type CriteriaRecord, SearchCriteria} from '@zv/criteria/SearchCriteria'
import {filterTexts} from '@zv/criteria/texts/filterTexts'
import {FilterTab} from '@zv/kit/controls/tabs/FilterTab'
import {createStyle} from '@zv/kit/styles/registry'
import {useTheme} from '@zv/kit/styles/theme'
import {NavigationBarWithTitle} from '@zv/navigation/bars/NavigationBarWithTitle'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {searchOptionsTexts} from '../options/texts/searchOptionsTexts'
import {resultsTexts} from '../results/texts/resultsTexts'
import {SaveSearchButton} from '../saved/SaveSearchButton'
import {savedSearchTexts} from '../saved/texts/savedSearchTexts'
import {searchMembers} from '../searchMembers'
import {FilterContent} from './FilterContent'
import {FilterFooter} from './FilterFooter'
import type {FilterViewModel} from './FilterViewModel'
import {showResults} from './showResults'

declare module '@zv/base/routes/routes' {
  interface RouteParams {
    FILTER: {
      /** Stays as it is until the filters are applied. */
      searchCriteria?: SearchCriteria
      /** The fields of a search that was edited before a reload. */
      storedCriteria?: CriteriaRecord
      /** Who opened the filters gets the search. */
      previousScreen?: RouteKey | RouteName
      isBeforeSrp?: boolean
      /** What the list below is fixed to. */
      hiddenFilters?: string[]
      isNewLaunch?: boolean
      /** A pill whose filter is to be open. */
      quickFilterCode?: string
      viewModel?: FilterViewModel
    }
  }
}

export async function loadFilterScreen() {
  await Promise.all([filterTexts.load(), resultsTexts.load(), searchOptionsTexts.load(), savedSearchTexts.load()])
  return FilterScreen
}

/** Every filter of a search, with the number of homes that it leaves. */
export const FilterScreen = observer(function FilterScreen({route: {params}, navigation}: ScreenProps<'FILTER'>) {
  const {t} = useLocale()
  const store = useStore(searchMembers)
  const {searchFilterScreen: ids} = useAutomationTest()
  const styles = useTheme().getCurrentThemeStyle(dynamicStyle)
  const viewModel = useOpenedFilters(params)

  // A reload brings back what is on this screen, not what it was opened with.
  useEffect(() => {
    if (!params.viewModel) afterInteractions(() => navigation.setParams({viewModel}))
  }, [navigation, params, viewModel])
  useEffect(() => viewModel.followListingsCount(), [viewModel])

  function startSearch() {
    // A second press comes while the screen slides away.
    if (!navigation.isFocused()) return
    showResults({navigation, params, searchCriteria: viewModel.applied(), createResults: store.createSearchResultsViewModel})
  }

  return (
    <View style={styles.page}>
      <NavigationBarWithTitle
        navigation={navigation}
        leftButtonType="cancel"
        id={{leftButtonId: ids.backButton}}
        title={t('filters')}
        options={{
          headerRight: () => (
            <View style={styles.buttons}>
              <ClearAllButton viewModel={viewModel} />
              <SaveSearchButton searchCriteria={viewModel.searchCriteria} currentPage={AnalyticOrigin.MoreFilters} />
            </View>
          ),
        }}
      />
      {params.isNewLaunch ? null : (
        <View style={styles.tabs}>
          <FilterTab
            id="search-options"
            variant="small"
            options={FilterOptions.map(({code, text}) => ({code, text: t(text)}))}
            selectedCode={viewModel.currentListingType}
            onPress={code => viewModel.updateValue(code, 'listing_type')}
          />
        </View>
      )}
      <FilterContent key={viewModel.currentListingType} viewModel={viewModel} quickFilterCode={params.quickFilterCode} />
      <FilterFooter viewModel={viewModel} startSearch={startSearch} />
    </View>
  )
})

function useOpenedFilters({viewModel: given, searchCriteria, storedCriteria, hiddenFilters}: ScreenProps<'FILTER'>['route']['params']) {
  const {createFilterViewModel} = useStore(searchMembers)
  const [viewModel] = useState(() => {
    // Filters that a link has put below a home stay there while others are opened above it.
    const opened = given ?? createFilterViewModel()
    opened.loadSearchCriteria(searchCriteria ?? new SearchCriteria(storedCriteria ?? SearchCriteria.newResidential()), hiddenFilters)
    return opened
  })
  return viewModel
}

/** Takes every filter off, and puts them back for whoever didn't mean to. */
const ClearAllButton = observer(function ClearAllButton({viewModel}: {viewModel: FilterViewModel}) {
  const {t} = useLocale()
  const {isResetUndoable, searchCriteria} = viewModel
  // The second tap of a double tap would put all of them back.
  const isSingleTap = useSingleTap()
  if (!isResetUndoable && !searchCriteria.autoSuggestionItem && !getFilterCount(searchCriteria)) return null
  return (
    <Surface.Pressable
      role="button"
      foregroundColor={DefaultSurfaceForeground}
      borderRadius="full"
      style={{padding: 8}}
      onPress={() => {
        if (!isSingleTap()) return
        if (isResetUndoable) viewModel.undoReset()
        else viewModel.resetFilter()
      }}
    >
      <Text typography="label/s">{t(isResetUndoable ? 'undo' : 'filter_clear_all')}</Text>
    </Surface.Pressable>
  )
})

const dynamicStyle = createStyle(({colors}) => ({
  page: {flex: 1, backgroundColor: colors.zv_white},
  tabs: {alignSelf: 'flex-start', marginLeft: 16, marginBottom: 8},
  buttons: {flexDirection: 'row', alignItems: 'center', gap: 8},
}))
