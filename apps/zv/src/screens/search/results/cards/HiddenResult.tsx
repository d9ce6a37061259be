/*
 * Offers to undo the hiding of a listing, to dismiss the notice or to say why it was hidden.
 * Undoing and giving reasons are both reported to analytics and carried out by the view model;
 * dismissing goes to the view model alone.
 */
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Toast} from '@zv/kit/overlays/toast/Toast'
import {getAnalyticScreen, getHideActionLocation, recommenderOf} from '@zv/listing-card/actions/useListActions'
import {ListingHidden} from '@zv/listing-card/hidden/ListingHidden'
import type {ResultCardProps} from './ResultCardProps'

/** What is left of a result that the user has hidden. */
export function HiddenResult({item, viewModel, currentPage}: Pick<ResultCardProps, 'item' | 'viewModel' | 'currentPage'>) {
  const {t} = useLocale()
  const {trackListingHide, trackListingHideAttemptReview, trackListingHideReview} = useAnalytics()
  const page = getAnalyticScreen(currentPage)
  // Shared by all reports below, so that they carry the same page, location and search id.
  const hiding = {
    currentPage: page,
    location: getHideActionLocation(page),
    searchId: viewModel.searchId,
    listing: item,
    ...recommenderOf(viewModel, page),
  }

  async function restore() {
    // Reported before the outcome is known, so a failed attempt counts too; the user learns of it
    // from the toast.
    trackListingHide({...hiding, isHideAction: false})
    const {isSuccessful} = await viewModel.restore(item)
    if (!isSuccessful) Toast.show({props: {message: t('restore_listing_failed')}})
  }
  return (
    <ListingHidden
      key={item.listId}
      listing={item}
      onUndoPress={() => void restore()}
      onCloseIconPress={() => viewModel.hideFromShowing(item)}
      onTellUsWhyPress={() => trackListingHideAttemptReview(hiding)}
      onSubmitReason={(reasons, freeText) => {
        // Analytics get the reasons as one text, 'a,b' for two of them, while the view model gets
        // the list.
        trackListingHideReview({...hiding, reason: reasons.join(), freeText})
        return viewModel.submitHideReason(item, reasons, freeText)
      }}
    />
  )
}
