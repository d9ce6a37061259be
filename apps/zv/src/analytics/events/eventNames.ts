/*
 * Keeps the event names in one place, both as values for the code and, through the type of the
 * same name, as the set that event actions are checked against.
 */
import {namesOf} from '@/core/text/namesOf'

/** What events call the thing that happened. */
export const EventKey = namesOf(
  'Search',
  'Views',
  'ViewListingCard',
  'ViewSrpListingCard',
  'ClickToggleView',
  'ProductImpression',
  'ProductDetail',
  'ProductClick',
  'Lead',
  'LeadVerified',
  'ClickContactAgent',
  'ClickContactDeveloper',
  'ClickEmailEnquiry',
  'ViewAgentReviews',
  'ClickAgentReviews',
  'Shortlist',
  'UnShortlist',
  'HideListing',
  'RestoreListing',
  'HideListingSubmitReason',
  'HideListingAttemptReason',
  'HideListingMaximumLimitWarning',
  'ClickListingFeedback',
  'SubmitListingFeedback',
  'MapDetail',
  'AppLoad',
  'ReceivedDeeplink',
  'ErrorReceivedDeeplink',
)
/**
 * Taken from the keys, so a name added above is accepted here too.
 */
export type EventKey = keyof typeof EventKey
