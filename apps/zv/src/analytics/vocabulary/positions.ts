import {namesOf} from '@/core/text/namesOf'

/** Where on a page something was pressed, and which part of the app had put it there. */

export const HideEventLocation = namesOf(
  'Srp',
  'ListView',
  'Enquiries',
  'HiddenProperties',
  'LDPBelowSimilarProperties',
  'PLDPBelowSimilarProperties',
)
export type HideEventLocation = keyof typeof HideEventLocation

export const ShortlistEventLocation = namesOf('Header', 'ListingCard')
export type ShortlistEventLocation = keyof typeof ShortlistEventLocation

export const UnShortlistEventLocation = namesOf('Shortlist')
export type UnShortlistEventLocation = keyof typeof UnShortlistEventLocation

export const LeadEventLocation = namesOf('Bottom Card', 'Middle Card', 'ListingCard')
export type LeadEventLocation = keyof typeof LeadEventLocation

export const EmailEnquiryLocation = namesOf('Bottom Card', 'Sticky Card')
export type EmailEnquiryLocation = keyof typeof EmailEnquiryLocation

export const SaveSearchLocation = namesOf('ApplyFilter', 'SRPFooter')
export type SaveSearchLocation = keyof typeof SaveSearchLocation

export const UndoSaveSearchLocation = namesOf('MySavedSearches', 'SRPFooter')
export type UndoSaveSearchLocation = keyof typeof UndoSaveSearchLocation

export const AgentRatingLOC = namesOf('AgentBottom', 'LDPBottom')
export type AgentRatingLOC = keyof typeof AgentRatingLOC

export const ClicksMapNodeLOC = namesOf('Cluster', 'Marker')
export type ClicksMapNodeLOC = keyof typeof ClicksMapNodeLOC

export const SearchEventLOC = namesOf('Cluster', 'Marker')
export type SearchEventLOC = keyof typeof SearchEventLOC

export const Loc = namesOf('FullScreen', 'SrpBottomSheet')
export type Loc = keyof typeof Loc

export const CoreProductSource = namesOf('VeravAridu', 'MyenquiriesLCM')
export type CoreProductSource = keyof typeof CoreProductSource

export const StickyProductSource = namesOf('VeravAridu')
export type StickyProductSource = keyof typeof StickyProductSource

export const ListingFeedbackProductSource = namesOf('LdpLcm', 'MyenquiriesLCM')
export type ListingFeedbackProductSource = keyof typeof ListingFeedbackProductSource

export const AgentReviewProductSource = namesOf('AgentRatingADDBottom', 'AgentRatingADDReviewCarousel', 'AgentRatingLDPBottom')
export type AgentReviewProductSource = keyof typeof AgentReviewProductSource
