/*
 * Gives a button its state, label and action for keeping or dropping the current search. A press
 * goes through the login gate first, and then either to the watch list of agents or to the list of
 * saved searches. There the list has to be ready before anything is decided, and the outcome is a
 * removal, a notice or a save. A false result travels back to the gate when the login turned out
 * to be over, while undefined means that the press is dealt with. The owner of the login is noted
 * before each wait, so that a late failure isn't shown to someone else.
 */
import {useNavigation} from '@react-navigation/native'
import {useEffect, useRef} from 'react'
import {isLoginOver} from '@/core/account/endedLogin'
import {login} from '@/core/account/login'
import {useListingActionGating} from '@/core/account/useListingActionGating'
import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {SaveSearchLocation} from '@zv/analytics/vocabulary/positions'
import {useAlertDialog} from '@zv/base/hooks/useAlertDialog'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {Toast} from '@zv/kit/overlays/toast/Toast'
import type {AppNavigation} from '@zv/navigation/ScreenProps'
import {searchOptionsMembers} from '../options/searchOptionsMembers'
import {useRemoveSearches} from './useRemoveSearches'
import {useWatchList} from './watch-lists/useWatchList'

/**
 * With 9 saved a tenth still goes through; with 10 the alert comes instead.
 */
const MAX_SAVED_SEARCHES_ALLOWED = 10

/** Keeps the search on screen, or lets it go. Agents have it watched instead. Its component is an observer. */
export function useSaveSearch(searchCriteria: SearchCriteria, currentPage: AnalyticOrigin = AnalyticOrigin.ListingSearch) {
  const {savedSearchViewModel: list, authModel, appState} = useStore(searchOptionsMembers)
  const {t} = useLocale()
  const {trackApplySaveSearch, trackSaveSearch, trackSaveSearchSuccess} = useAnalytics()
  const {savedSearch: ids} = useAutomationTest()
  const navigation = useNavigation<AppNavigation>()
  const alert = useAlertDialog()
  const removeSearches = useRemoveSearches({currentPage, loc: 'SRPFooter'})
  const handleAction = useListingActionGating()
  // The search whose press is still under way, as JSON. A ref, because changing it needn't draw
  // anything.
  const pressed = useRef<string>(undefined)
  const {isForAgent, isWatched, press: watch, tip} = useWatchList(searchCriteria)
  const {isLoggedIn} = authModel

  // As of this render, for the label and for loading. A press asks anew, since a login on the way
  // may have changed the answer.
  const isAgent = isForAgent()
  useEffect(() => {
    // Agents don't need this list. The two flags keep a second load from starting when the list is
    // there or on its way.
    if (isLoggedIn && !isAgent && !list.isLoaded && !list.isLoading) void list.loadFirst()
  }, [list, isLoggedIn, isAgent])

  const openSaved = () => navigation.navigate(ROUTES.MY_SAVED_SEARCHES_SCREEN, {})

  function showLimit() {
    const manage = () => {
      alert.dismiss()
      openSaved()
    }
    alert.show({
      title: t('error_save_search_limit_title'),
      message: t('error_save_search_limit_description'),
      buttonList: [
        {title: t('cancel'), onPress: alert.dismiss, id: ids.savedSearchLimitButton},
        {title: t('my_saved_searches'), onPress: manage, id: ids.savedSearchLimitButton},
      ],
    })
  }

  /** Whose login turns out to be over hears of that, and goes on after the next one. Whoever has logged in meanwhile knows nothing of it. */
  function fail(owner?: string) {
    // A different owner by now means that the failure belongs to an earlier login.
    if (login.owner() !== owner) return undefined
    if (isLoginOver()) return false
    Toast.show({props: {message: t('error_save_search_unexpected_error')}})
    return undefined
  }

  async function save(criteria: SearchCriteria) {
    const isInFilters = currentPage === AnalyticOrigin.MoreFilters
    // Taken once before the request, so that the press and its success are reported with the same
    // search.
    const told = {
      currentPage,
      loc: isInFilters ? SaveSearchLocation.ApplyFilter : SaveSearchLocation.SRPFooter,
      param: criteria.toSearchCriteriaParam({locale: appState.locale}),
    }
    if (isInFilters) trackApplySaveSearch(told)
    else trackSaveSearch(told)
    // Read before the wait, as fail compares it with the owner after it.
    const owner = login.owner()
    const {isSuccessful} = await list.save(criteria)
    if (!isSuccessful) return fail(owner)
    const view = () => {
      Toast.hide()
      openSaved()
    }
    Toast.show({
      props: {
        message: t('save_search_success_message'),
        actionButton: {title: t('save_search_success_action_label'), onPress: view, id: ids.savedSearchToastButton},
      },
      visibilityTime: 5000,
    })
    // Reached only if the service kept the search; a failure has returned above.
    trackSaveSearchSuccess(told)
    return undefined
  }

  /** Who signs in on the way wants to keep the search, whatever their list says. */
  async function turnOver(hasJustSignedIn: boolean) {
    // Its filters may change before the list has come.
    const criteria = new SearchCriteria(searchCriteria)
    // The button may have been pressed before it knew: what it offered is what is done.
    const shouldRemove = list.savedAs(criteria).length > 0 && !hasJustSignedIn
    // Read anew after any login on the way, so it is the owner for whom the list is awaited.
    const owner = login.owner()
    if (!(await list.ready())) return fail(owner)
    // Asked again now that the list is complete. If the button offered to save while the list was
    // still coming, a match found here brings the notice that it exists and not a removal.
    const saved = list.savedAs(criteria)
    // If the search was to go and is gone already, nothing happens; it must not be saved instead.
    if (shouldRemove) {
      if (saved.length) await removeSearches(saved)
    } else if (saved.length) Toast.show({props: {message: t('save_search_exists')}})
    else if (list.data.length >= MAX_SAVED_SEARCHES_ALLOWED) showLimit()
    else return save(criteria)
    return undefined
  }

  // A method is given when someone signed in on the way, and turnOver then never removes.
  async function act(method?: string) {
    const search = JSON.stringify(searchCriteria)
    // A second press on the same search waits for the first to end, while a search with other
    // filters may start at once.
    if (pressed.current === search) return undefined
    pressed.current = search
    return (isForAgent() ? watch() : turnOver(Boolean(method))).finally(() => {
      // Clears only its own mark. If A is still running when B is pressed, the end of A leaves B
      // guarded.
      if (pressed.current === search) pressed.current = undefined
    })
  }

  // Read while rendering, so that an observer draws again when the list changes.
  const isSaved = isAgent ? isWatched : list.savedAs(searchCriteria).length > 0
  return {
    isSaved,
    label: t(isAgent ? (isSaved ? 'watching_search' : 'watch_search') : isSaved ? 'remove_this_search' : 'save_this_search'),
    tip,
    press: handleAction && (() => handleAction({productSource: 'SaveSearch', action: act})),
  }
}
