/*
 * Reports what people do with a listing: shortlisting, hiding, giving feedback, sharing, scrolling
 * and browsing its pictures. Each function takes apart its record, builds one event and hands it
 * to a method of segmentClient. Where an action has an opposite, such as shortlist and unshortlist
 * or open and close, a flag in the record picks the method. The helpers at the end hold the steps
 * shared by simple clicks, hiding and the gallery.
 */
import {segmentClient} from '../client/segmentClient'
import {AnalyticsEventBuilder} from '../events/AnalyticsEventBuilder'
import {EventKey} from '../events/eventNames'
import {SegmentEventBuilder} from '../events/segment/SegmentEventBuilder'
import {mapMediaTypePayloadToAnalytics} from '../mapping/listingPage'
import type {GalleryAction} from '../trackedTypes'
import type {TrackRecords} from '../TrackRecords'
import type {TrackFunctions} from '../useAnalytics'

/**
 * Each event starts from a new builder, so no field of an earlier event can slip into the next.
 */
const event = () => new SegmentEventBuilder()

/** What people do with a listing and its pictures. */
export const listingFunctions = {
  // The flag chooses both the client method and the event key, and the two must agree. It is taken
  // out of the record, so the builder's steps never see it.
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

  // Hiding and restoring run through the same steps; as with the shortlist, method and key have to
  // change together.
  trackListingHide: ({isHideAction, ...action}) =>
    segmentClient[isHideAction ? 'hideListing' : 'restoreListing'](
      hiding(isHideAction ? EventKey.HideListing : EventKey.RestoreListing, action),
    ),
  // The text the user typed is passed on as review, the name that the hiding helper accepts.
  trackListingHideReview: ({freeText, ...action}) =>
    segmentClient.hideListingSubmitReason(hiding(EventKey.HideListingSubmitReason, {...action, review: freeText})),
  trackListingHideAttemptReview: action => segmentClient.hideListingAttemptReason(hiding(EventKey.HideListingAttemptReason, action)),
  trackListingHideLimitWarning: action =>
    segmentClient.hideListingMaximumLimitWarning(hiding(EventKey.HideListingMaximumLimitWarning, action)),
  trackListingHideOnBoarding: action => segmentClient.hideListingOnBoarding(hiding(EventKey.HideListingOnBoarding, action)),

  // Clicking and submitting feedback differ in the event key and the client method; a change to
  // the steps of one usually belongs in the other too.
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
  // Uses the other builder, whose listing step takes the page and the listing as two arguments
  // instead of one object.
  trackReadMore: ({currentPage, listing}) =>
    segmentClient.productClick(new AnalyticsEventBuilder().withListingMeta(currentPage, listing).withReadMoreEvent().build()),
  trackClickSeeMore: ({label, ...page}) => segmentClient.clickSeeMore(click(label, page)),
  trackClickViewProjectDetails: ({label, ...page}) => segmentClient.clickViewProjectDetails(click(label, page)),
  // The media type is translated first; one without an analytics name becomes undefined, and the
  // event is still sent.
  trackTabNavigate: ({label, mediaType, ...page}) =>
    segmentClient.tabNavigate(
      event()
        .withMediaGalleryTabEvent({mediaType: mapMediaTypePayloadToAnalytics(mediaType)})
        .describe({action: 'Click', label})
        .withListingMeta(page)
        .build(),
    ),
  // Here position is the label of the event, unlike in the photostack, where it is sent as pos.
  trackScroll: ({position: label, ...page}) =>
    segmentClient.scroll(event().describe({action: 'Scroll', label}).withListingMeta(page).build()),

  // Opening and closing take fewer steps than the other gallery events: they do not use inGallery,
  // and so add no listing category or listing meta.
  trackGallery: ({isOpen, originPage, mediaType, label, ...gallery}) =>
    segmentClient[isOpen ? 'galleryOpen' : 'galleryClose'](
      event()
        .withMediaGalleryEvent({...gallery, originPageType: originPage, mediaType: mapMediaTypePayloadToAnalytics(mediaType)})
        .describe({label})
        .build(),
    ),
  trackGalleryView: gallery => segmentClient.galleryView(inGallery(gallery).build()),
  trackGalleryClick: gallery => segmentClient.galleryClick(inGallery(gallery).build()),
  // scrollDepth is added on top of the shared gallery event, which works because inGallery returns
  // an unfinished builder.
  trackGalleryScroll: ({scrollDepth, ...gallery}) => segmentClient.galleryScroll(inGallery(gallery).addPayload({scrollDepth}).build()),
  // subPage is kept from the gallery steps and given to the page type step alone.
  trackGalleryPlay: ({subPage, ...gallery}) => segmentClient.galleryPlay(inGallery(gallery).withPageTypeMetaData({subPage}).build()),

  // A toggle has no label; its direction shows in the client method alone.
  trackPhotostackToggle: ({isExpanded, ...page}) =>
    segmentClient[isExpanded ? 'photostackExpand' : 'photostackCollapse'](click(undefined, page)),
  trackPhotostackImageTap: ({position, ...page}) =>
    segmentClient.photostackImageTap(event().describe({action: 'Click'}).addPayload({pos: position}).withListingMeta(page).build()),
} satisfies Partial<TrackFunctions>

type Page = Pick<TrackRecords['trackClickSeeMore'], 'currentPage' | 'listing'>

function click(label: string | undefined, page: Page) {
  return event().describe({action: 'Click', label}).withListingMeta(page).build()
}

/**
 * The extra fields are optional because just some hiding events carry them; the on-boarding record
 * is the common base.
 */
function hiding(eventAction: EventKey, action: TrackRecords['trackListingHideOnBoarding'] & {reason?: string; review?: string}) {
  return event()
    .withListingHideEvent({eventAction, ...action})
    .withListingCategory(action)
    .withListingMeta(action)
    .withListingPagination(action)
    .addMeta({recsysVariant: action.recsysVariant})
    .build()
}

/**
 * Leaves build() to the caller. The origin page is renamed to originPageType for the gallery step,
 * and since it is taken out of gallery, the category and listing steps do not receive it.
 */
function inGallery({originPage, mediaType, label, ...gallery}: GalleryAction & {originAction?: string; durationPlayed?: string}) {
  // Detailed listing meta is switched off for these events, so a listing field expected in them
  // may have to be added as payload.
  return event()
    .withGalleryEvent({...gallery, originPageType: originPage, mediaType: mapMediaTypePayloadToAnalytics(mediaType)})
    .describe({label})
    .withListingCategory(gallery)
    .withListingMeta({...gallery, includeDetailedListingMeta: false})
}
