/*
 * Draws the search entry screen and turns what is typed, picked or submitted into a started
 * search. The text and its suggestions live in the view model, while `useRowKeys` keeps the row
 * that the keys have marked. `submit` decides between the marked row, the typed words and the
 * search as it stands; `pick` and `searchText` resolve the place. These paths end in
 * `startSearch`, which takes a function that edits the criteria, so nothing is written into them
 * beforehand.
 */
import {useFocusEffect} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {useCallback, useEffect, useRef, type ComponentRef} from 'react'
import {Keyboard, type ScrollView, type TextInput} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {headerTop, TAB_BAR_BOTTOM_INSET, TAB_BAR_HEIGHT} from '@/core/navigation/barSizes'
import {focusOnArrival} from '@/core/navigation/focusOnArrival'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {AutoSuggestionItem} from '@zv/criteria/AutoSuggestionItem'
import {FilterTypeCode} from '@zv/criteria/config/filterCodes'
import {SuggestionObjectType} from '@zv/criteria/SuggestionObjectType'
import {NavigationBar} from '@zv/navigation/bars/NavigationBar'
import {SearchHeaderLayout} from '@zv/navigation/bars/SearchHeaderLayout'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {savedSearchTexts} from '../saved/texts/savedSearchTexts'
import {SearchOptionFilters} from './SearchOptionFilters'
import {placeOf, updateSearchCriteriaWithSuggestion} from './searchOptionsFlow'
import {searchOptionsMembers} from './searchOptionsMembers'
import type {Suggestion} from './SearchOptionsViewModel'
import {SearchTabs} from './SearchTabs'
import {TEXT_ROW} from './suggestions/rowKeys.types'
import {Suggestions} from './suggestions/Suggestions'
import {useRowKeys} from './suggestions/useRowKeys'
import {searchOptionsTexts} from './texts/searchOptionsTexts'
import {useStartSearch} from './useStartSearch'

/**
 * Starts a search without touching the criteria, so the place they already have stays.
 */
const keepPlace = () => {}

/** Loads the screen with its texts: the field has to be there at once for a browser to bring up the keyboard. */
export async function loadSearchOptionsScreen() {
  await Promise.all([searchOptionsTexts.load(), savedSearchTexts.load()])
  return SearchOptionsScreen
}

/** Where to search: a place or words that are typed, an earlier search, or a place around the user. */
export const SearchOptionsScreen = observer(function SearchOptionsScreen({route, navigation}: ScreenProps<'SEARCH_OPTIONS_SCREEN'>) {
  const {searchCriteria, selectedListingType, hideListingTypeFilter, isTabbedScreen} = route.params
  const {t} = useLocale()
  const insets = useSafeAreaInsets()
  const {trackClickEvent} = useAnalytics()
  const {searchOptions, searchFilterScreen} = useAutomationTest()
  const {searchOptionsViewModel: options} = useStore(searchOptionsMembers)
  const {text, suggestions, isSuggestionsVisible} = options
  const startSearch = useStartSearch()
  // After a failed request the list may still hold what an older text found, so the typed text is
  // marked then, just as when the list is empty.
  const firstRow = suggestions.length === 0 || options.hasSuggestionsFailed ? TEXT_ROW : 0
  // Without an edit no row is preset, and `submit` takes that as a wish to go on with the search
  // as it is.
  const rows = useRowKeys({text, count: suggestions.length, preset: options.isTextEdited ? firstRow : undefined})
  const page = useRef<ComponentRef<typeof ScrollView>>(null)
  const input = useRef<ComponentRef<typeof TextInput>>(null)

  useEffect(() => {
    // `open` empties the text, so the chosen place has to be filled in after it. The function it
    // returns is the cleanup of this effect.
    const close = options.open(searchCriteria)
    const place = searchCriteria?.autoSuggestionItem
    // A position has an address, but nobody finds it by its name.
    if (place && place.objectType !== SuggestionObjectType.Location) options.extractAutoSuggestionItem(place)
    return close
  }, [options, searchCriteria])

  useFocusEffect(
    useCallback(() => {
      // The route's own choice goes before that of the criteria, and whatever isn't rent selects
      // Buy. As this runs on every focus, someone who comes back from the seller screen no longer
      // has Sell selected.
      options.updateFilterOption(selectedListingType ?? searchCriteria?.getListingType())
      return focusOnArrival(input)
    }, [options, selectedListingType, searchCriteria]),
  )

  useEffect(() => {
    if (isSuggestionsVisible) page.current?.scrollTo({y: 0, animated: true})
  }, [text, isSuggestionsVisible])

  async function pick(suggestion: Suggestion) {
    // A row without an id names no place, so the typed words are searched instead.
    if (!suggestion.objectId) return searchText()
    Keyboard.dismiss()
    const {objectType, objectId} = suggestion
    // Gives `false` for anything but a station and `undefined` for an id that the station map
    // lacks; in both cases the suggestion keeps its own id below.
    const station = objectType === SuggestionObjectType.MrtStation && (await options.getStationNameFromPoiId(String(objectId)))
    const place = placeOf({...suggestion, objectId: station || objectId})
    startSearch(criteria => updateSearchCriteriaWithSuggestion(criteria, place))
  }

  function searchText() {
    // Text of spaces alone gives no words, and the search then covers the whole market.
    const words = text.trim() ? {...AutoSuggestionItem.fromFreeText(text), displayType: t('search_freetext')} : undefined
    startSearch(criteria => updateSearchCriteriaWithSuggestion(criteria, words))
  }

  function submit() {
    const {marked, isChosen} = rows
    // Nothing was edited and no row was chosen by key.
    if (marked === undefined) return startSearch(keepPlace)
    const suggestion = suggestions[marked]
    // What was found for an older text is not what someone types and sends.
    if (suggestion && (isChosen || options.areSuggestionsCurrent)) void pick(suggestion)
    else searchText()
  }

  function choose(option: FilterTypeCode) {
    options.setFilterOption(option)
    // Buy and Rent only change the filter here, while Sell also leads to a screen of its own.
    if (option !== FilterTypeCode.Sell) return
    trackClickEvent({currentPage: AnalyticOrigin.SearchOptions, label: 'ClickTab'})
    navigation.navigate(ROUTES.SELLER_PROPERTY_SEARCH_SCREEN)
  }

  return (
    <SearchHeaderLayout
      ref={page}
      id={searchOptions}
      selectedTab={options.filterOption}
      onTabSelect={choose}
      hideListingTypeFilter={hideListingTypeFilter}
      containerStyles={{paddingBottom: isTabbedScreen ? TAB_BAR_HEIGHT + TAB_BAR_BOTTOM_INSET : insets.bottom}}
      renderNavBar={() => (
        <NavigationBar
          leftButtonType="cancelOutlined"
          titleType="title"
          options={{title: t('tab_bar_search')}}
          hideRightButton
          withShadow={false}
          id={{leftButtonId: searchFilterScreen.backButton}}
          style={{paddingTop: headerTop(insets.top) + 14, paddingBottom: 8}}
        />
      )}
      renderSearchBar={() => <SearchOptionFilters ref={input} inputProps={rows.inputProps} handleSubmitEditing={submit} />}
    >
      {isSuggestionsVisible ? <Suggestions {...rows} onPick={pick} onSearchText={searchText} /> : <SearchTabs />}
    </SearchHeaderLayout>
  )
})
