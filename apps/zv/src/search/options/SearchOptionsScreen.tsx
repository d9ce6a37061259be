/*
 * Lets the user choose where to search and starts the search from that choice. The criteria in the
 * route are put into a view model from the store, which also holds the typed text, the tab and the
 * suggestions. A pressed suggestion goes to pick and the keyboard's submit key to submit; either
 * way startSearch gets a function that works on the criteria.
 */
import {useFocusEffect} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {useCallback, useEffect, useRef, type ComponentRef} from 'react'
import {Keyboard, type TextInput} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {SuggestionObjectType} from '@/core/constants/search'
import {useLocale} from '../../hooks/useLocale'
import {useStore} from '../../hooks/useStore'
import {SearchHeaderLayout} from '../../kit/layouts/search-header/SearchHeaderLayout'
import {NavigationBar} from '../../navigation/bars/NavigationBar'
import type {ScreenProps} from '../../navigation/ScreenProps'
import {AutoSuggestionItem} from '../criteria/AutoSuggestionItem'
import '../searchMembers'
import {getLocationFromSuggestion} from './getLocationFromSuggestion'
import {SearchOptionFilters} from './SearchOptionFilters'
import {updateSearchCriteriaWithSuggestion} from './searchOptionsFlow'
import type {Suggestion} from './SearchOptionsViewModel'
import {Suggestions} from './suggestions/Suggestions'
import {searchOptionsTexts} from './texts/searchOptionsTexts'
import {useStartSearch} from './useStartSearch'

/** With its texts: browsers open the keyboard only while the press that leads here is handled, so the field has to be there at once. */
export async function loadSearchOptionsScreen() {
  await searchOptionsTexts.load()
  return SearchOptionsScreen
}

/** Where to search: a place or words that are typed, an earlier search, or a place around the user. */
export const SearchOptionsScreen = observer(function SearchOptionsScreen({route: {params}}: ScreenProps<'SEARCH_OPTIONS_SCREEN'>) {
  const {searchCriteria, selectedListingType, hideListingTypeFilter} = params
  const {t} = useLocale()
  const {searchOptions, searchFilterScreen} = useAutomationTest()
  const {searchOptionsViewModel: options} = useStore()
  const startSearch = useStartSearch()
  const input = useRef<ComponentRef<typeof TextInput>>(null)

  useEffect(() => {
    // The view model belongs to the store and outlives this screen, so it is reset on leaving;
    // otherwise the next visit would find the old state. When the criteria change, React runs that
    // reset first and then this, so the new criteria aren't wiped.
    options.searchCriteria = searchCriteria
    if (searchCriteria?.autoSuggestionItem) options.extractAutoSuggestionItem(searchCriteria.autoSuggestionItem)
    return () => options.reset()
  }, [options, searchCriteria])

  useFocusEffect(
    useCallback(() => {
      // Runs whenever the screen comes into focus, not just the first time. The callback has to be
      // memoized: a new one on each render would run this again and undo the tab that the user has
      // just chosen.
      options.updateFilterOption(selectedListingType ?? searchCriteria?.getListingType())
      input.current?.focus()
    }, [options, selectedListingType, searchCriteria]),
  )

  function pick(suggestion: Suggestion) {
    // A suggestion without an id names no place, so the typed words are searched instead.
    if (!suggestion.objectId) return searchText()
    Keyboard.dismiss()
    const {objectType, objectId} = suggestion
    // False for anything but a station, and possibly empty for one without a known name; in both
    // cases the id below is used.
    const station = objectType === SuggestionObjectType.MrtStation && options.getStationNameFromPoiId(String(objectId))
    const {displayText, displayDescription, displayType} = suggestion
    const place = {objectType, objectId: station || objectId, displayText, displayDescription, displayType}
    startSearch(criteria =>
      updateSearchCriteriaWithSuggestion(criteria, new AutoSuggestionItem({...place, ...getLocationFromSuggestion(suggestion)})),
    )
  }

  function searchText() {
    // Read at the moment of the press, so the function below doesn't depend on a view model that
    // may have been reset since.
    const {text, isTextEdited} = options
    startSearch(criteria => {
      // Text that nobody has touched belongs to the place already in the criteria, which therefore
      // stays.
      if (!isTextEdited) return
      // Blank text is no search for words: "  " trims to nothing and gives undefined.
      const words = text.trim() ? AutoSuggestionItem.fromFreeText(text) : undefined
      updateSearchCriteriaWithSuggestion(criteria, words && {...words, displayType: t('search_freetext')})
    })
  }

  function submit() {
    const [first] = options.suggestions
    // The first suggestion is taken only if it belongs to the text as it stands. While the list
    // still answers earlier typing, the words themselves are searched, not a place the user didn't
    // mean.
    if (first && options.isTextEdited && options.areSuggestionsCurrent) pick(first)
    else searchText()
  }

  return (
    <SearchHeaderLayout
      id={searchOptions}
      selectedTab={options.filterOption}
      onTabSelect={option => options.setFilterOption(option)}
      hideListingTypeFilter={hideListingTypeFilter}
      renderNavBar={() => (
        <NavigationBar
          leftButtonType="cancelOutlined"
          titleType="title"
          options={{title: t('tab_bar_search')}}
          hideRightButton
          withShadow={false}
          id={{leftButtonId: searchFilterScreen.backButton}}
        />
      )}
      renderSearchBar={() => <SearchOptionFilters ref={input} handleSubmitEditing={submit} />}
    >
      {options.isSuggestionsVisible ? <Suggestions onPick={pick} onSearchText={searchText} /> : null}
    </SearchHeaderLayout>
  )
})
