import {when} from 'mobx'
import {useContext} from 'react'
import {AnalyticOrigin} from '@/core/constants/analytics'
import type {HideEventLocation} from '@zv/analytics/vocabulary/positions'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Toast} from '@zv/kit/overlays/toast/Toast'
import type {ListingHandlers} from '@zv/navigation/RouteParams'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {MarkedListViewModel} from '@zv/home-actions/marks/MarkedListViewModel'
import {ListingActionsContext} from './ListingActions'

export const getAnalyticScreen = (page?: AnalyticOrigin) => page ?? AnalyticOrigin.ListingSearch
export const getHideActionLocation = (page: AnalyticOrigin): HideEventLocation => (page === AnalyticOrigin.MapSearch ? 'ListView' : 'Srp')

export interface ListActionsOptions {
  item: ListingRecord
  viewModel: MarkedListViewModel & {searchId: string; doneSyncListing: boolean}
  currentPage?: AnalyticOrigin
  handlers?: Pick<ListingHandlers, 'onHideToggled' | 'onShortlistToggled'>
  setIsListingAlreadyHidden: (isHidden: boolean) => void
}

/** Hides and shortlists the listing of a card. Nothing where nobody offers to. */
export function useListActions({item, viewModel, currentPage, handlers, setIsListingAlreadyHidden}: ListActionsOptions) {
  const actions = useContext(ListingActionsContext)
  const {t} = useLocale()
  const {trackListingHide, trackListingHideLimitWarning, trackShortlist} = useAnalytics()
  if (!actions) return undefined

  const page = getAnalyticScreen(currentPage)
  const {searchId} = viewModel
  /** A sign-in on the way brings a list with other marks. */
  const current = () => viewModel.data.find(({id}) => id === item.id) ?? item
  const hiding = () => ({currentPage: page, location: getHideActionLocation(page), searchId, listing: current()})

  async function toggleHidden() {
    await when(() => viewModel.isHiddenListingsLoaded)
    if (viewModel.hiddenListingIds.includes(item.id)) return setIsListingAlreadyHidden(true)
    const listing = current()
    trackListingHide({...hiding(), isHideAction: !listing.isHidden})
    let isRefused = false
    await viewModel.guardToggle(listing, 'HIDDEN', true, () => (isRefused = true))
    if (isRefused) Toast.show({props: {message: t('hide_listing_failed')}})
    else handlers?.onHideToggled?.(listing)
  }

  async function toggleShortlisted(wasKept: boolean) {
    const listing = current()
    const isShortlistAction = wasKept || !listing.isShortListed
    trackShortlist({currentPage: page, searchId, listing, isShortlistAction, location: 'ListingCard'})
    await viewModel.guardToggle(listing, 'SHORTLIST', !wasKept, actions!.handleShortlistError)
    handlers?.onShortlistToggled?.(listing)
  }

  return {
    hide: () =>
      actions.hideListing(item, {
        isLimitReached: () => viewModel.checkIfHidLimitReached(),
        onLoginSuccess: () => when(() => viewModel.isHiddenListingsLoaded),
        onHideLimitReached: () => trackListingHideLimitWarning(hiding()),
        onHideToggled: () => void toggleHidden(),
      }),
    shortlist() {
      // Who signs in to keep a home that they have kept before wants to keep it.
      let wasKept = false
      actions.shortlistListing(item, {
        async onSuccessLogin() {
          await when(() => viewModel.doneSyncListing)
          wasKept = Boolean(current().isShortListed)
        },
        onShortlistToggled: () => void toggleShortlisted(wasKept),
      })
    },
  }
}
