/*
 * Translates lead types, enquiry types and places of the app into the wording of analytics by
 * lookup tables. A miss has a different result in each: no label for a lead type, 'Others' for an
 * enquiry type, the page type for a nudge location.
 */
import type {NudgeTag} from '@/core/account/NudgeTag'
import type {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {EnquiryType, LeadType, ProjectEnquiryType} from '@/core/enquiry/enquiryTypes'
import type {NudgeLocation} from '../trackedTypes'
import type {EnquiryContent} from '../vocabulary/categories'
import {getAnalyticsPageType} from './pageTypes'

/** Leads that a form sends: they are counted again once the person is verified. */
export const SEF_LEAD_TYPE: readonly LeadType[] = [LeadType.Email, LeadType.ContactForm, LeadType.NativeAdEmail]

/**
 * Email and ContactForm share one label, so the label alone does not tell them apart.
 */
const leadLabels: Partial<Record<LeadType, string>> = {
  [LeadType.Call]: 'Type=Call',
  [LeadType.WhatsApp]: 'Type=WhatsApp',
  [LeadType.WhatsApp2]: 'Type=WhatsApp2',
  [LeadType.Line]: 'Type=LINE',
  [LeadType.Email]: 'Type=Email',
  [LeadType.ContactForm]: 'Type=Email',
  [LeadType.NativeAdEmail]: 'Type=NativeAd_email',
  [LeadType.ViewPhone]: 'Type=Phone_Reveal',
}

export function getLeadEventLabel(leadType: LeadType) {
  return leadLabels[leadType]
}

const enquiryContents: Partial<Record<EnquiryType | ProjectEnquiryType, EnquiryContent>> = {
  [EnquiryType.Buy]: 'Buying',
  [EnquiryType.Let]: 'Leasing',
  [EnquiryType.Rent]: 'Renting',
  [EnquiryType.Sell]: 'Selling',
  [ProjectEnquiryType.Price]: 'Pricing',
  [ProjectEnquiryType.Availability]: 'Unit',
  [ProjectEnquiryType.FloorPlan]: 'FloorPlan',
  [ProjectEnquiryType.Brochure]: 'Brochure',
}

export function getEnquiryContent(types: (EnquiryType | ProjectEnquiryType)[]): EnquiryContent[] {
  // Gives one entry for each type, in the same order, repeats included.
  return types.map(type => enquiryContents[type] ?? 'Others')
}

export function getLocLabel(location?: string) {
  // 'top' becomes 'Loc=top'; undefined stays undefined, so no label is written.
  return location && `Loc=${location}`
}

/**
 * satisfies makes the compiler ask for a text for each NudgeTag, while the wider declared type
 * allows a lookup by page names as well.
 */
const nudges: Partial<Record<string, string>> = {
  AgentCard: 'Agent Card',
  Details: 'Property Details',
  ContactBottomSheet: 'Contact Sheet',
} satisfies Record<NudgeTag, string>

/** The nudge to fill in the renter profile sits within pages and is a reason to open them. */
export function mapNudgeLocationToAnalytics(viewSource: NudgeLocation) {
  return nudges[viewSource] ?? getAnalyticsPageType(viewSource as AnalyticOrigin)
}
