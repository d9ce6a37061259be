/*
 * Stands in for the card of a home just hidden, and offers to undo that, to say why, or to close.
 * Whether the reasons have arrived is kept here and laid over a copy of the listing, which is how
 * ListingHidden learns of it.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {markMembers} from '@zv/actions/marks/markMembers'
import {useRestoreAction} from '@zv/actions/marks/useRestoreAction'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import type {CoreProductSource} from '@zv/analytics/vocabulary/positions'
import {useStore} from '@zv/base/hooks/useStore'
import {ListingHidden} from '@zv/listing-card/hidden/ListingHidden'
import type {ListingRecord} from '@zv/listings/ListingRecord'

interface HiddenEnquiryProps {
  listing: ListingRecord
  productSource?: CoreProductSource
  onClose: () => void
}

/** Asks why the home of an enquiry was hidden. Once it is closed the enquiry is there again: it was made, after all. */
export function HiddenEnquiry({listing, productSource, onClose}: HiddenEnquiryProps) {
  const {listingHideRepository} = useStore(markMembers)
  const {trackListingHideAttemptReview, trackListingHideReview} = useAnalytics()
  // Has three states: undefined until an answer is there, then true or false. Both of the latter
  // count as submitted, and only true as successful.
  const [hasArrived, setArrived] = useState<boolean>()
  const hiding = {currentPage: AnalyticOrigin.MyEnquiry, location: 'Enquiries', productSource, listing} as const
  const restore = useRestoreAction(hiding)
  return (
    <View style={{marginVertical: 8}}>
      <ListingHidden
        listing={{...listing, isHideFeedbackSubmitted: hasArrived !== undefined, isHideListingSuccessful: hasArrived}}
        onUndoPress={() => void restore()}
        onCloseIconPress={onClose}
        onTellUsWhyPress={() => trackListingHideAttemptReview(hiding)}
        onSubmitReason={async (reasons, freeText) => {
          // Reported before the request, so it counts even if saving fails. Two reasons "a" and
          // "b" go out as "a,b".
          trackListingHideReview({...hiding, reason: reasons.join(), freeText})
          const {isSuccessful} = await listingHideRepository.updateWithReason(listing.id, reasons, freeText)
          setArrived(isSuccessful)
          return isSuccessful
        }}
      />
    </View>
  )
}
