/*
 * Gives the codes that tell enquiries, leads and messengers apart, and lists that pair some of
 * them with text keys. Each group of codes is a constant with a type of the same name, the union
 * of its values, so a plain 'BUY' is checked as well. The lists repeat the codes by hand: a wrong
 * one doesn't compile, but one that is left out goes unnoticed.
 */
import type {TextKey} from '@/core/i18n/older/TextKey'

export const EnquiryType = {Buy: 'BUY', Rent: 'RENT', RoomRental: 'ROOM', Sell: 'SELL', Let: 'LET', Other: 'OTHER'} as const
export type EnquiryType = (typeof EnquiryType)[keyof typeof EnquiryType]

interface Option<Code> {
  code: Code
  /** Key of the text. */
  description: TextKey
}

/** The intents an enquiry form offers. */
export const EnquiryTypeList: readonly Option<EnquiryType>[] = [
  {code: 'BUY', description: 'enquiry_buy'},
  {code: 'RENT', description: 'enquiry_rent'},
  {code: 'SELL', description: 'enquiry_sell'},
  {code: 'LET', description: 'enquiry_let'},
  {code: 'OTHER', description: 'enquiry_other'},
]

/** The profiling service knows the intents that forms offer, by the same codes. */
export function getProfilingApiCode(enquiryType: unknown): string {
  // 'ROOM' is a code that forms don't offer, so it gives '' just as an unknown value does. The
  // comparison is strict: 'buy' gives '' too.
  return EnquiryTypeList.find(({code}) => code === enquiryType)?.code ?? ''
}

export const EnquiryStatus = {NotSent: 'NOT_SENT', Received: 'RECEIVED', Contacted: 'CONTACTED'} as const
export type EnquiryStatus = (typeof EnquiryStatus)[keyof typeof EnquiryStatus]

export const ProjectEnquiryType = {
  Price: 'pricing_info',
  Availability: 'unit_availability',
  FloorPlan: 'floor_plan',
  Brochure: 'brochure',
} as const
export type ProjectEnquiryType = (typeof ProjectEnquiryType)[keyof typeof ProjectEnquiryType]

export const ProjectEnquiryTypeList: readonly Option<ProjectEnquiryType>[] = [
  {code: 'pricing_info', description: 'enquiry_price'},
  {code: 'unit_availability', description: 'enquiry_availability'},
  {code: 'floor_plan', description: 'enquiry_floorplan'},
  {code: 'brochure', description: 'enquiry_brochure'},
]

export const EnquiryTokenType = {Listing: 'listing', Agent: 'agent'} as const
export type EnquiryTokenType = (typeof EnquiryTokenType)[keyof typeof EnquiryTokenType]

export const ENQUIRIES_PAGE_SIZE = 20

/**
 * LINE is 'LINE' here but 'Line' among the lead types, so one can't be passed for the other.
 * 'WhatsApp' is the same in both.
 */
export const Messenger = {Line: 'LINE', WhatsApp: 'WhatsApp'} as const
export type Messenger = (typeof Messenger)[keyof typeof Messenger]

export const LeadType = {
  Email: 'Email',
  WhatsApp: 'WhatsApp',
  WhatsApp2: 'WhatsApp2',
  Line: 'Line',
  Call: 'Call',
  SaveContact: 'SaveContact',
  ContactForm: 'contact_form',
  NativeAdEmail: 'NativeAd_email',
  ViewPhone: 'phone_reveal',
} as const
export type LeadType = (typeof LeadType)[keyof typeof LeadType]

/** Nobody waits longer for a chat to open. */
export const ENQUIRY_TOKEN_TIMEOUT = 2000
