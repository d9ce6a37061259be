import {segmentClient} from '../client/segmentClient'
import {EventKey} from '../events/eventNames'
import {SegmentEventBuilder} from '../events/segment/SegmentEventBuilder'
import type {TrackRecords} from '../TrackRecords'
import type {TrackFunctions} from '../useAnalytics'

const event = () => new SegmentEventBuilder()

/** What people do with a listing and its pictures. */
export const listingFunctions = {
  trackShortlist: ({isShortlistAction, ...action}) =>
    segmentClient[isShortlistAction ? 'shortlist' : 'unShortlist'](
      event()
        .withShortlistEvent({eventAction: isShortlistAction ? EventKey.Shortlist : EventKey.UnShortlist, ...action})
        .withListingCategory(action)
        .withListingMeta({...action, withNewProjectMeta: true})
        .withListingPagination(action)
        .addMeta({recsysVariant: action.recsysVariant})
        .build(),
    ),

  trackListingHide: ({isHideAction, ...action}) =>
    segmentClient[isHideAction ? 'hideListing' : 'restoreListing'](
      hiding(isHideAction ? EventKey.HideListing : EventKey.RestoreListing, action),
    ),
  trackListingHideReview: ({freeText, ...action}) =>
    segmentClient.hideListingSubmitReason(hiding(EventKey.HideListingSubmitReason, {...action, review: freeText})),
  trackListingHideAttemptReview: action => segmentClient.hideListingAttemptReason(hiding(EventKey.HideListingAttemptReason, action)),
  trackListingHideLimitWarning: action =>
    segmentClient.hideListingMaximumLimitWarning(hiding(EventKey.HideListingMaximumLimitWarning, action)),

  trackClickListingFeedback: feedback =>
    segmentClient.listingFeedbackClicked(
      event()
        .withListingFeedbackEvent({eventAction: EventKey.ClickListingFeedback, ...feedback})
        .withListingFeedbackMeta(feedback)
        .build(),
    ),
  trackSubmitListingFeedback: feedback =>
    segmentClient.listingFeedbackSubmitted(
      event()
        .withListingFeedbackEvent({eventAction: EventKey.SubmitListingFeedback, ...feedback})
        .withListingFeedbackMeta(feedback)
        .build(),
    ),

  trackShare: ({label, ...page}) => segmentClient.share(event().describe({action: 'Share', label}).withListingMeta(page).build()),

  trackPhotostackToggle: ({isExpanded, ...page}) =>
    segmentClient[isExpanded ? 'photostackExpand' : 'photostackCollapse'](
      event().describe({action: 'Click'}).withListingMeta(page).build(),
    ),
  trackPhotostackImageTap: ({position, ...page}) =>
    segmentClient.photostackImageTap(event().describe({action: 'Click'}).addPayload({pos: position}).withListingMeta(page).build()),
} satisfies Partial<TrackFunctions>

function hiding(eventAction: EventKey, action: TrackRecords['trackListingHideAttemptReview'] & {reason?: string; review?: string}) {
  return event()
    .withListingHideEvent({eventAction, ...action})
    .withListingCategory(action)
    .withListingMeta(action)
    .withListingPagination(action)
    .addMeta({recsysVariant: action.recsysVariant})
    .build()
}
