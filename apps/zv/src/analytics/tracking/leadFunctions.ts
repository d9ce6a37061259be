/*
 * Reports how people contact agents and developers, from the first lead to the renter profile they
 * share. Leads are the special case: they can go to three receivers, the store's bffAnalytics,
 * kevelAnalytics and Segment, and the lead type decides whether Segment hears of them. The
 * remaining functions build one Segment event each. Lead events also read the app state for flags
 * and experiments, which is why these functions are created from a store.
 */
import {LeadType} from '@/core/enquiry/enquiryTypes'
import {segmentClient} from '../client/segmentClient'
import {EventKey} from '../events/eventNames'
import {SegmentEventBuilder} from '../events/segment/SegmentEventBuilder'
import {SEF_LEAD_TYPE} from '../mapping/leads'
import {shouldIncludeListingProducts} from '../mapping/pageTypes'
import type {VerifiedLead} from '../trackedTypes'
import type {TrackRecords} from '../TrackRecords'
import type {TrackFunctions} from '../useAnalytics'
import {experimentOf} from './experimentOf'
import type {TrackingStore} from './trackingMembers'

const event = () => new SegmentEventBuilder()

/** How people get in touch with listers. */
export function leadFunctions(store: TrackingStore) {
  // These two are bound once, when the functions are created. bffAnalytics is read from the store
  // on each call instead, so it may be absent at first and set later.
  const {appState, kevelAnalytics} = store

  // The page and the renter profile are taken out of the lead because later steps receive them
  // separately. Without an eventKey this is a plain lead; the verified one passes its own key.
  function leadEvent({currentPage, renterProfile, shareProfile, ...lead}: VerifiedLead, eventKey?: EventKey) {
    // Returned unbuilt, so that a caller can still add to it, as trackLead does with price
    // insights.
    return event()
      .withLeadEvent({
        ...lead,
        eventKey,
        enquiry2: appState.isNewEnquiryFlowEnabled,
        withExplainerLabel: appState.isExplainerLabelAvailable,
      })
      .withListingMeta({
        ...lead,
        currentPage,
        includeListingProducts: shouldIncludeListingProducts(currentPage, lead.originPage),
        withNewProjectMeta: true,
      })
      .withExperimentMeta({experiment: experimentOf(appState)})
      .withRenterProfileEventData({renterProfile, shareProfile})
  }

  return {
    trackLead(lead) {
      // The second argument tells the receiver whether the lead is verified.
      store.bffAnalytics?.trackLead(lead, false)
      kevelAnalytics.trackLead(lead)
      // Saving a contact is told to the two receivers above but not to Segment, so this check has
      // to stay below their calls.
      if (lead.leadType === LeadType.SaveContact) return
      segmentClient.lead(leadEvent(lead).withPriceInsightsEventPayload(lead).build())
    },

    trackLeadVerified(lead) {
      // Told of every verified lead, whereas Segment gets just the types in SEF_LEAD_TYPE.
      // kevelAnalytics is not called again at this stage.
      store.bffAnalytics?.trackLead(lead, true)
      if (SEF_LEAD_TYPE.includes(lead.leadType)) segmentClient.leadVerified(leadEvent(lead, EventKey.LeadVerified).build())
    },

    trackClickContactAgent: click =>
      segmentClient.clickContactAgent(event().withContactAgentEvent(click).withListingMeta(click).withListingRanking(click).build()),

    // The click and its success send the same content and differ in the client method alone.
    trackClickContactDeveloper: click => segmentClient.clickContactDeveloper(developerEvent(click)),
    trackClickContactDeveloperSuccess: click => segmentClient.clickContactDeveloperSuccess(developerEvent(click)),

    trackClickEmailEnquiry: click =>
      segmentClient.clickEmailEnquiry(
        event().withClickEmailEnquiryEvent(click).withEmailEnquiryPayload(click).withListingMeta(click).withListingRanking(click).build(),
      ),

    trackClickNativeAdSuccessScreen: click =>
      segmentClient.clickNativeAdLeadGenSuccessScreen(event().withNativeAdsEvent(click).withClickNativeAdsCategory(click).build()),
    trackViewNativeAdSuccessScreen: view =>
      segmentClient.viewNativeAdLeadGenSuccessScreen(event().describe({action: 'View'}).withNativeAdsEvent(view).build()),

    trackClickRemoveEnquiry: enquiry =>
      segmentClient.clickRemoveEnquiry(event().describe({action: 'Click'}).withListingMeta(enquiry).build()),

    // searchId is held back from the listing step and added as payload instead.
    trackAgentContactCardViewed: ({searchId, ...card}) =>
      segmentClient.screenViewed(
        event().describe({action: 'View', label: 'AgentContactCard'}).withListingMeta(card).addPayload({searchId}).build(),
      ),

    // Opening the summary and viewing the review page share one client method, so the action key
    // is what separates them.
    trackClickReviewSummary: ({agentRating, ...review}) =>
      segmentClient.agentRatingReview(
        event()
          .withAgentReviewsCategory({...review, action: EventKey.ClickAgentReviews})
          .withAgentRatingReviewEvent({agentRating})
          .withListingMeta(review)
          .build(),
      ),
    trackViewReviewScrollPage: ({agentRating, productSource, totalReviews, ...review}) =>
      segmentClient.agentRatingReview(
        event()
          .withAgentReviewsCategory({...review, action: EventKey.ViewAgentReviews})
          .withAgentRatingReviewEvent({agentRating, productSource, totalReviews})
          .withListingMeta(review)
          .build(),
      ),

    // The location of the nudge is renamed to viewSource, the name under which the renter profile
    // helper passes it on.
    trackClickRentProfileNudge: ({location: viewSource, ...nudge}) =>
      segmentClient.clickRentProfileNudge(renterProfileEvent('Click', {...nudge, viewSource}).build()),
    trackViewRentProfileNudge: ({location: viewSource, ...nudge}) =>
      segmentClient.viewRentProfileNudge(renterProfileEvent('View', {...nudge, viewSource}).build()),
    trackViewRentProfileNudgeSuccess: profile => segmentClient.viewRentProfileUpdateSucceed(renterProfileEvent('View', profile).build()),
    // The state goes into the label step alone and is kept out of the shared profile event.
    trackClickShareProfileToggle: ({state, ...profile}) =>
      segmentClient.clickShareProfileToggle(renterProfileEvent('Click', profile).withClickShareProfileLabel({state}).build()),
  } satisfies Partial<TrackFunctions>
}

function developerEvent(click: TrackRecords['trackClickContactDeveloper']) {
  return event().withClickContactDeveloperEvent(click).withListingMeta(click).withListingRanking(click).build()
}

/**
 * Returns the builder and not a finished event, so each caller must call build() itself; the
 * toggle adds its label first. The category is fixed to rent, whatever listing is passed.
 */
function renterProfileEvent(action: string, profile: TrackRecords['trackViewRentProfileNudgeSuccess']) {
  return event()
    .describe({action, category: 'RentEngagement'})
    .withRenterProfileEventData(profile)
    .withRenterProfileViewSourceEvent(profile)
    .withListingMeta(profile)
}
