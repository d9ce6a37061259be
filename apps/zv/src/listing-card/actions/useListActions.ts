/*
 * Prepares the two actions of a card in a list, together with the analytics details they report.
 * The page, the search id and any recommender source are gathered once and given to both hooks, so
 * hiding and shortlisting name the same origin. Hiding also gets the location within the page and
 * a callback that takes the listing out through the view model.
 */
import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import type {MarkedListViewModel} from '@zv/actions/marks/MarkedListViewModel'
import {useHideAction} from '@zv/actions/marks/useHideAction'
import {useShortlistAction} from '@zv/actions/marks/useShortlistAction'
import {CoreProductSource, type HideEventLocation} from '@zv/analytics/vocabulary/positions'
import type {ListingRecord} from '@zv/listings/ListingRecord'

/**
 * A card that names no page counts as one in the search results.
 */
export const getAnalyticScreen = (page?: AnalyticOrigin) => page ?? AnalyticOrigin.ListingSearch
/**
 * Expects a page already settled by getAnalyticScreen; MapSearch gives 'ListView' and each other
 * page 'Srp'.
 */
export const getHideActionLocation = (page: AnalyticOrigin): HideEventLocation => (page === AnalyticOrigin.MapSearch ? 'ListView' : 'Srp')

export interface ListActionsOptions {
  item: ListingRecord
  viewModel: Pick<MarkedListViewModel, 'hide'> & {searchId: string; recsysVariant?: string}
  currentPage?: AnalyticOrigin
}

/** What brought the homes of a list to the user, if it was no search. */
export const recommenderOf = ({recsysVariant}: {recsysVariant?: string}, page: AnalyticOrigin) =>
  page === AnalyticOrigin.VeravAridu ? {productSource: CoreProductSource.VeravAridu, recsysVariant: recsysVariant || undefined} : {}

/** Hides and shortlists the listing of a card. */
export function useListActions({item, viewModel, currentPage: page}: ListActionsOptions) {
  const currentPage = getAnalyticScreen(page)
  const {searchId} = viewModel
  // For pages other than VeravAridu the spread adds nothing, so the recommender keys are absent
  // rather than undefined.
  const place = {currentPage, searchId, ...recommenderOf(viewModel, currentPage)}
  return {
    heart: useShortlistAction(item, place),
    hide: useHideAction({...place, location: getHideActionLocation(currentPage), listing: item}, () => viewModel.hide(item)),
  }
}
