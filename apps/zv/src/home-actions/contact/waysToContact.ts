import {LeadType, Messenger} from '@/core/constants/enquiry'
import {callLink} from '@/core/enquiry/contactLinks'
import type {AppState} from '@/core/older/AppState'
import type {ListingRecord} from '@zv/listings/ListingRecord'

export type Way = Extract<LeadType, 'WhatsApp' | 'Line' | 'contact_form' | 'Call'>

type Lister = Pick<ListingRecord, 'agent' | 'isDeveloperProject' | 'isDeveloperUnitListing'>

/** How the lister of a home can be reached, the quickest way first. A developer answers forms only, and so does who gives no number. */
export function waysToContact(
  {agent, isDeveloperProject, isDeveloperUnitListing}: Lister,
  {supportedMessenger, developerUnitListingEnquiryEnabled}: Pick<AppState, 'supportedMessenger' | 'developerUnitListingEnquiryEnabled'>,
): Way[] {
  const isDeveloper = isDeveloperProject || (developerUnitListingEnquiryEnabled && isDeveloperUnitListing)
  if (isDeveloper || !callLink(agent?.mobileNumber)) return [LeadType.ContactForm]
  const others = [LeadType.ContactForm, LeadType.Call] as const
  if (supportedMessenger === Messenger.WhatsApp) return [LeadType.WhatsApp, ...others]
  return supportedMessenger === Messenger.Line && agent?.lineId ? [LeadType.Line, ...others] : [...others]
}
