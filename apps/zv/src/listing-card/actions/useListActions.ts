import {AnalyticOrigin} from '@/core/constants/analytics'
import {CoreProductSource, type HideEventLocation} from '@zv/analytics/vocabulary/positions'
import type {MarkedListViewModel} from '@zv/home-actions/marks/MarkedListViewModel'
import {useHideAction} from '@zv/home-actions/marks/useHideAction'
import {useShortlistAction} from '@zv/home-actions/marks/useShortlistAction'
import type {ListingRecord} from '@zv/listings/ListingRecord'

export const getAnalyticScreen = (page?: AnalyticOrigin) => page ?? AnalyticOrigin.ListingSearch
export const getHideActionLocation = (page: AnalyticOrigin): HideEventLocation => (page === AnalyticOrigin.MapSearch ? 'ListView' : 'Srp')

export interface ListActionsOptions {
  item: ListingRecord
  viewModel: Pick<MarkedListViewModel, 'hide'> & {searchId: string; recsysVariant?: string}
  currentPage?: AnalyticOrigin
}

/** Hides and shortlists the listing of a card. */
export function useListActions({item, viewModel, currentPage: page}: ListActionsOptions) {
  const currentPage = getAnalyticScreen(page)
  const {searchId} = viewModel
  const productSource = currentPage === AnalyticOrigin.VeravAridu ? CoreProductSource.VeravAridu : undefined
  const place = {currentPage, searchId, recsysVariant: viewModel.recsysVariant || undefined, productSource}
  return {
    heart: useShortlistAction(item, place),
    hide: useHideAction({...place, location: getHideActionLocation(currentPage), listing: item}, () => viewModel.hide(item)),
  }
}
