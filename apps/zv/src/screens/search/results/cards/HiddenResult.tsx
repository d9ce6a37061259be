import {useAnalytics} from '@zv/analytics/useAnalytics'
import {getAnalyticScreen, getHideActionLocation} from '@zv/listing-card/actions/useListActions'
import {ListingHidden, type ListingHiddenProps} from '@zv/listing-card/hidden/ListingHidden'
import {Toast} from '@zv/kit/overlays/toast/Toast'
import {useLocale} from '@zv/base/hooks/useLocale'
import type {ResultCardProps} from './ResultCardProps'

type HiddenResultProps = Pick<ResultCardProps, 'item' | 'viewModel' | 'currentPage' | 'handlers'> &
  Pick<ListingHiddenProps, 'isListingAlreadyHidden' | 'setIsListingAlreadyHidden'>

/** What is left of a result that the user has hidden. */
export function HiddenResult({
  item,
  viewModel,
  currentPage,
  handlers,
  isListingAlreadyHidden,
  setIsListingAlreadyHidden,
}: HiddenResultProps) {
  const {t} = useLocale()
  const {trackListingHide, trackListingHideAttemptReview, trackListingHideReview} = useAnalytics()
  const page = getAnalyticScreen(currentPage)
  const hiding = {currentPage: page, location: getHideActionLocation(page), searchId: viewModel.searchId, listing: item}

  async function restore() {
    trackListingHide({...hiding, isHideAction: false})
    let isRefused = false
    await viewModel.guardToggle(item, 'HIDDEN', true, () => (isRefused = true))
    if (isRefused) Toast.show({props: {message: t('restore_listing_failed')}})
    else handlers?.onHideToggled?.(item)
  }
  return (
    <ListingHidden
      key={item.listId}
      listing={item}
      isListingAlreadyHidden={isListingAlreadyHidden}
      setIsListingAlreadyHidden={setIsListingAlreadyHidden}
      onUndoPress={() => void restore()}
      onCloseIconPress={listing => viewModel.hideFromShowing(listing)}
      onTellUsWhyPress={() => trackListingHideAttemptReview(hiding)}
      onSubmitReason={(listing, reasons, freeText) => {
        trackListingHideReview({...hiding, reason: reasons.join(), freeText})
        return viewModel.submitHideReason(listing, reasons, freeText)
      }}
    />
  )
}
