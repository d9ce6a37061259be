/*
 * Draws the list of ways to search a place without typing and acts on the one pressed. The rows
 * come from CONFIG for the build's country, less those that don't fit the current search, with one
 * more row once a nearby city is known. A press goes through choose, which either starts a search
 * at once, opens a picker screen with the criteria, or first looks for the user's position. That
 * last path is asynchronous, so its progress and its failure are kept in state and shown on its
 * own row.
 */
import {useNavigation, useRoute} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {Fragment, useEffect, useRef, useState} from 'react'
import {View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId} from '@/core/automation/injectViewId'
import {afterFirstScreen} from '@/core/first-screen/firstScreen'
import {Divider} from '@/design-system/divider/Divider'
import {useVandra} from '@/design-system/theme/useVandra'
import {buildConfig} from '@/platform/build-config'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {SvgDistrictSearch} from '@zv/kit/icons/svg/SvgDistrictSearch'
import type {AppNavigation, ScreenProps} from '@zv/navigation/ScreenProps'
import {placeOf, updateSearchCriteriaWithSuggestion} from '../searchOptionsFlow'
import {searchOptionsMembers} from '../searchOptionsMembers'
import {useStartSearch} from '../useStartSearch'
import {CONFIG, type SearchByChoice} from './searchByChoices'
import {SearchOption} from './SearchOption'
import {useApplyCurrentLocationCriteria} from './useApplyCurrentLocationCriteria'

/**
 * The keys are the failed states of position and the values are the text keys of their messages,
 * so a new kind of failure needs just an entry here and a place that sets it.
 */
const positionProblems = {'not found': 'current_location_failed', outside: 'current_location_outside'} as const
type PositionProblem = keyof typeof positionProblems

/** Choices that open a screen of their own. */
const pickers = {
  LOCATION: ROUTES.SEARCH_PICK_LOCATION,
  MRT: ROUTES.SEARCH_BY_MRT,
  DISTRICT: ROUTES.SEARCH_BY_DISTRICT_SCREEN,
  HDB: ROUTES.SEARCH_BY_HDB_ESTATE_SCREEN,
  AREA: ROUTES.SEARCH_BY_AREA_SCREEN,
  STATE: ROUTES.SEARCH_BY_STATE,
} as const

/** Ways to choose a place without typing. */
export const SearchOptions = observer(function SearchOptions() {
  const {t} = useLocale()
  const {spacing} = useVandra()
  const {searchOptions: ids} = useAutomationTest()
  const {searchOptionsViewModel, nearbyCity} = useStore(searchOptionsMembers)
  const {trackCityFetchFailure} = useAnalytics()
  const {place: city} = nearbyCity
  // The page that people begin with doesn't share its line with that.
  useEffect(
    () => void afterFirstScreen().then(() => nearbyCity.find(error => trackCityFetchFailure({error}))),
    [nearbyCity, trackCityFetchFailure],
  )
  const {searchCriteria, startNewSearch} = useRoute<ScreenProps<'SEARCH_OPTIONS_SCREEN'>['route']>().params
  const startSearch = useStartSearch()
  const navigation = useNavigation<AppNavigation>()
  const {applyLocation} = useApplyCurrentLocationCriteria()
  // Goes from unasked to sought on a press, then back to unasked or on to one of the problems.
  // Just the current-location row reads it: sought makes it busy, a problem gives it a message.
  const [position, setPosition] = useState<'unasked' | 'sought' | PositionProblem>('unasked')

  // Who types or changes the tab meanwhile has another search in mind.
  const isShown = useRef(false)
  // A ref rather than state, because the search around the user reads it after waiting and must
  // see the value of that moment. It is set on mount too, since a cleanup leaves it false should
  // the effect run again.
  useEffect(() => {
    isShown.current = true
    return () => {
      isShown.current = false
    }
  }, [])

  // The callback fills in problem before applyLocation settles, so the last line sees the final
  // answer. When permission is refused the callback doesn't run, problem stays undefined and the
  // row goes back to unasked under the alert.
  async function searchAroundUser() {
    setPosition('sought')
    let problem: PositionProblem | undefined
    await applyLocation(
      () => searchOptionsViewModel.getCurrentLocation(),
      (place, isOutside) => {
        // The problem is noted whether or not the options are still shown, but a found place
        // starts a search only while they are.
        if (!place) problem = isOutside ? 'outside' : 'not found'
        else if (isShown.current) startSearch(criteria => updateSearchCriteriaWithSuggestion(criteria, place))
      },
    )
    setPosition(problem ?? 'unasked')
  }

  // The first two branches take the choices that have no entry in pickers, which leaves the last
  // one with keys that pickers does have. A new choice needs either a branch or a picker.
  function choose(type: SearchByChoice['type']) {
    if (type === 'CURRENT_LOCATION') void searchAroundUser()
    else if (type === 'ANYWHERE') startSearch(criteria => updateSearchCriteriaWithSuggestion(criteria))
    else navigation.navigate(pickers[type], {searchCriteria, selectedListingType: searchOptionsViewModel.selectedListingType})
  }

  // A new search has no place yet; one that shows its results without one goes over the whole market.
  const isAnywhere = Boolean(searchCriteria) && !startNewSearch && !searchCriteria?.autoSuggestionItem
  // Without criteria both fields are undefined, which the visibility rules take as an ordinary
  // home search.
  const search = {market: searchCriteria?.getMarket(), isNewLaunchSearch: searchCriteria?.getIsNewLaunchSearch()}
  // A choice without a rule gives undefined, which becomes true; a rule's false is kept, as ??
  // replaces only null and undefined.
  const offered = CONFIG(ids)[buildConfig.COUNTRY].searchOptions.filter(({isVisible}) => isVisible?.(search) ?? true)
  return (
    <View {...injectGroupId(`${ids.tabContainer}-${ids.searchOptionsTab}`)}>
      {offered.map((option, index) => (
        <Fragment key={option.text_id}>
          {index > 0 ? <Divider style={{marginHorizontal: spacing('x4')}} /> : null}
          <SearchOption
            option={option}
            text={t(option.text_id)}
            onPress={() => choose(option.type)}
            isChosen={option.type === 'ANYWHERE' && isAnywhere}
            {...(option.type === 'CURRENT_LOCATION' && {
              isBusy: position === 'sought',
              problem: position in positionProblems ? t(positionProblems[position as PositionProblem]) : undefined,
            })}
          />
        </Fragment>
      ))}
      {city ? (
        <>
          <Divider style={{marginHorizontal: spacing('x4')}} />
          <SearchOption
            option={{iconV2: SvgDistrictSearch, id: ids.suggestionText}}
            text={t('search_in_city', {city: city.displayText})}
            onPress={() => startSearch(criteria => updateSearchCriteriaWithSuggestion(criteria, placeOf(city)))}
          />
        </>
      ) : null}
    </View>
  )
})
