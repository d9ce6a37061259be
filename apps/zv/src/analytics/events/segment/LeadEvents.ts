/*
 * Fills the record for leads, enquiry clicks, agent reviews and renter profiles, on top of the
 * search and context steps it inherits. withLeadEvent and withContactAgentEvent put a new payload
 * in place, so they have to precede steps that add to it, such as withRenterProfileEventData.
 * Where the category follows from the subject, a given agent makes it an agent page, even beside a
 * listing.
 */
import {isRenterProfileEmpty, type RenterProfile} from '@/core/account/isRenterProfileEmpty'
import type {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {putNonNull} from '@/core/analytics/putNonNull'
import type {LeadType} from '@/core/enquiry/enquiryTypes'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {getEngagementCategory, getLeadCategory} from '../../mapping/eventCategories'
import {getEnquiryContent, getLeadEventLabel, getLocLabel, mapNudgeLocationToAnalytics} from '../../mapping/leads'
import {getAnalyticsPageType} from '../../mapping/pageTypes'
import type {AgentRatingSummary, NudgeLocation, TrackedAgent, VerifiedLead} from '../../trackedTypes'
import {EventKey} from '../eventNames'
import {agentRatingOf, promotedTypesOf, textFlag, yesOrNo} from '../facts'
import {SearchEvents} from './SearchEvents'

interface LeadOptions {
  withExplainerLabel?: boolean
  /** The newer enquiry flow is on for the user. */
  enquiry2?: boolean
  eventKey?: EventKey
}

interface Subject {
  listing?: ListingRecord
  agent?: TrackedAgent
}

/** Lists of what the user keeps: a listing's place in an earlier search says nothing there. */
const unranked: readonly (AnalyticOrigin | undefined)[] = [undefined, 'ManageHiddenListings', 'MyEnquiry', 'Shortlist']

const engagementOf = ({listing, agent}: Subject) => getEngagementCategory({listing, isAgentPage: Boolean(agent)})

/** How people get in touch with listers. */
export class LeadEvents extends SearchEvents {
  withLeadEvent({eventKey = EventKey.Lead, ...lead}: Omit<VerifiedLead, 'currentPage'> & LeadOptions) {
    const {listing, agent, originPage, isNewLaunch, enquiryContent} = lead
    // A missing originPage is on the unranked list too, so page, rank and limit are taken only
    // from a known origin outside that list. The trailing {} lets the destructuring work when
    // there is no listing or no analyticsInfo.
    const {page, rankingInPage, limit} = (!unranked.includes(originPage) && listing?.analyticsInfo) || {}
    this.describe({
      action: eventKey,
      category: getLeadCategory({listing, isNewLaunch, isAgentPage: Boolean(agent)}),
      label: getLeadEventLabel(lead.leadType),
    })
    // Null is an answer here: not promoted.
    const promotion = {PL_offset: promotedTypesOf(listing, lead.withExplainerLabel)}
    // The promotion is the target and not one of the fields, because putNonNull would leave its
    // null out. The assignment replaces any earlier payload. isAgentVerified goes by the listing's
    // agent whenever there is a listing, by the given agent otherwise, and unknown becomes false.
    this.record.eventData.eventPayload = putNonNull(promotion, {
      originPageType: getAnalyticsPageType(originPage),
      loc: lead.location,
      searchId: lead.searchId,
      verified: yesOrNo(listing?.isVerified),
      everyoneWelcome: yesOrNo(listing?.isDiversityFriendly),
      enquiryContent: enquiryContent && getEnquiryContent(enquiryContent),
      subscribe: lead.subscribe,
      page,
      rankInPage: rankingInPage,
      limit,
      lead_reftoken: lead.refToken,
      enquiry2: textFlag(Boolean(lead.enquiry2)),
      isAgentVerified: (listing ? listing.agent?.isVerified : agent?.isVerified) ?? false,
    })
    // Platform sits beside eventPayload, so a later setPayload leaves it alone, while
    // withSearchEvent would clear it with the rest of eventData.
    this.record.eventData.platform = lead.isFromDeeplink ? 'MOBILE_DL' : 'MOBILE'
    return this
  }

  withContactAgentEvent({searchId, ...subject}: Subject & {searchId?: string}) {
    this.describe({action: EventKey.ClickContactAgent, category: engagementOf(subject)})
    return this.setPayload({searchId})
  }

  withClickEmailEnquiryEvent({location, ...subject}: Subject & {location?: string}) {
    return this.describe({action: EventKey.ClickEmailEnquiry, category: engagementOf(subject), label: getLocLabel(location)})
  }

  withEmailEnquiryPayload({searchId, pagePosition}: {searchId?: string; pagePosition?: string}) {
    return this.addPayload({searchId, loc: pagePosition})
  }

  withClickNativeAdsCategory({leadType}: {leadType: LeadType}) {
    // The label is the bare lead type, not the 'Type=' text that withLeadEvent gets from
    // getLeadEventLabel.
    return this.describe({action: EventKey.ClickNativeLeadAdSuccessScreen, category: 'SaleEngagement', label: leadType})
  }

  withClickContactDeveloperEvent({searchId, location}: {searchId?: string; location?: string}) {
    this.describe({action: EventKey.ClickContactDeveloper, category: 'SaleEngagement', label: getLocLabel(location)})
    return this.addPayload({searchId})
  }

  withAgentReviewsCategory({loc, action, ...subject}: Subject & {loc?: string; action: EventKey}) {
    // The label is an object here, {loc: 'top'}, where getLocLabel would give 'Loc=top'; without
    // loc no label is written.
    return this.describe({action, category: engagementOf(subject), label: loc === undefined ? undefined : {loc}})
  }

  withAgentRatingReviewEvent(event: {agentRating?: AgentRatingSummary; productSource?: string; totalReviews?: number}) {
    // The spread comes first so that the converted rating takes the place of the raw one.
    return this.addPayload({...event, agentRating: agentRatingOf(event.agentRating)})
  }

  withRenterProfileEventData(event: {
    renterProfile?: RenterProfile
    shareProfile?: boolean
    originPage?: AnalyticOrigin
    searchId?: string
  }) {
    const {renterProfile, shareProfile, originPage, searchId} = event
    // addPayload stores nothing when its fields are all missing; this line makes sure that an
    // eventPayload exists even then.
    this.record.eventData.eventPayload ??= {}
    // Without a renterProfile, hasRentalProfile is left out: an unknown profile is not reported as
    // an empty one.
    return this.addPayload({
      originPageType: getAnalyticsPageType(originPage),
      searchId,
      hasRentalProfile: renterProfile && textFlag(!isRenterProfileEmpty(renterProfile)),
      shareRentalProfile: textFlag(shareProfile),
    })
  }

  withRenterProfileViewSourceEvent({viewSource}: {viewSource?: NudgeLocation}) {
    return this.addPayload({viewSource: viewSource && mapNudgeLocationToAnalytics(viewSource)})
  }

  withClickShareProfileLabel({state}: {state?: boolean}) {
    // An unknown state still writes a label, the empty object; true gives {state: 'On'}.
    return this.describe({label: state === undefined ? {} : {state: state ? 'On' : 'Off'}})
  }
}
