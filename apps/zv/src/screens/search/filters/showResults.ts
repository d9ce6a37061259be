/*
 * Sends the search on from the filter screen. The map and new homes screens get the criteria
 * alone, and no results are created for them. Otherwise a results view model is created, starts
 * its search and travels with the criteria to a results screen.
 */
import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {ROUTES} from '@zv/base/routes/routes'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {navigateBackTo} from '@zv/navigation/navigateBackTo'
import type {ParamsOf} from '@zv/navigation/RouteParams'
import type {AppNavigation} from '@zv/navigation/ScreenProps'
import type {SearchResultsViewModel} from '../results/SearchResultsViewModel'

interface Departure {
  navigation: AppNavigation
  params: ParamsOf<'FILTER'>
  searchCriteria: SearchCriteria
  createResults: () => SearchResultsViewModel
}

/** Hands the search to the screen that the filters were opened from, or to new results where there were none. */
export function showResults({navigation, params, searchCriteria, createResults}: Departure) {
  const {previousScreen, isBeforeSrp} = params
  if (previousScreen === ROUTES.MAP_SEARCH_SCREEN) return navigateBackTo('MAP_SEARCH_SCREEN', {searchCriteria})
  if (previousScreen === ROUTES.NEW_HOMES_SCREEN) return navigateBackTo('NEW_HOMES_SCREEN', {searchCriteria})

  // The request leaves before the screens move.
  const viewModel = createResults()
  viewModel.search(searchCriteria)
  // isBeforeSrp leads to the home stack whatever the previous screen, except for the two handled
  // above.
  if (isBeforeSrp || !previousScreen || previousScreen === ROUTES.HOME) {
    // The filters are left first: either back to the bottom of the stack, or by one step.
    if (isBeforeSrp) navigation.popToTop()
    else navigation.goBack()
    return navigateBackTo('SEARCH_RESULT_HOME_STACK', {searchCriteria, viewModel, originPage: AnalyticOrigin.HomePage})
  }
  navigateBackTo('SEARCH_RESULT', {searchCriteria, viewModel})
}
