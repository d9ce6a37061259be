import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import type {Analytics} from '@zv/analytics/useAnalytics'
import {ROUTES} from '@zv/base/routes/routes'
import {PAGE_SIZE} from '@zv/criteria/searchParams'
import {recommenderOf} from '@zv/listing-card/actions/useListActions'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {ListingHandlers, ParamsOf} from '@zv/navigation/RouteParams'
import type {AppNavigation} from '@zv/navigation/ScreenProps'
import type {BaseSearchResultsViewModel} from './BaseSearchResultsViewModel'

/** What a card tells of the press on it. */
export interface OpenedCard {
  item: ListingRecord
  /** The unit type that its prices stand at. */
  priceUnitIndex?: number
  /** The picture that it shows. */
  activeImageIndex?: number
  handlers?: Pick<ListingHandlers, 'onBeforeClose'>
}

interface Results {
  navigation: AppNavigation
  viewModel: Pick<BaseSearchResultsViewModel, 'searchId' | 'data'> & {recsysVariant?: string}
  params?: Pick<ParamsOf<'SEARCH_RESULT'>, 'isNewLaunch' | 'originPage'>
  analytics: Pick<Analytics, 'trackProductClicked'>
  /** The page with the results, if it isn't the list. */
  currentPage?: AnalyticOrigin
}

/** Opens the page of a result. */
export function openListing(card: OpenedCard, {navigation, viewModel, params, analytics, ...page}: Results) {
  // The second press of a double tap still hits the card.
  if (!navigation.isFocused()) return
  const {item, priceUnitIndex, activeImageIndex, handlers} = card
  const {searchId} = viewModel
  const currentPage = page.currentPage ?? (params?.isNewLaunch ? AnalyticOrigin.NewLaunches : AnalyticOrigin.ListingSearch)
  const position = 1 + viewModel.data.findIndex(({listId}) => listId === item.listId)
  const recommender = recommenderOf(viewModel, currentPage)
  navigation.push(ROUTES.LISTING_DETAILS_STACK, {
    listing: item,
    isDeveloperProject: item.isDeveloperProject,
    isNewLaunch: params?.isNewLaunch,
    searchId,
    unitTypeIndex: priceUnitIndex ?? item.leadingUnitType,
    initialImageIndex: activeImageIndex,
    originPageNumber: Math.ceil(position / PAGE_SIZE),
    rankInOriginPage: position && ((position - 1) % PAGE_SIZE) + 1,
    analyticsInfo: {absolutePosition: position, originPage: currentPage, ...recommender},
    handlers,
  })
  analytics.trackProductClicked({
    listing: item,
    currentPage,
    originPage: params?.originPage,
    searchId,
    absolutePosition: position,
    ...recommender,
  })
}
