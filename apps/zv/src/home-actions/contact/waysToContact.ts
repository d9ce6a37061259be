import {operatorSettings} from '@/core/config/operatorSettings'
import {LeadType, Messenger} from '@/core/constants/enquiry'
import {callLink} from '@/core/enquiry/contactLinks'
import type {AppState} from '@/core/older/AppState'
import type {ListingRecord} from '@zv/listings/ListingRecord'

export type Way = Extract<LeadType, 'WhatsApp' | 'WhatsApp2' | 'Line' | 'contact_form' | 'Call'>

type Lister = Pick<ListingRecord, 'agent' | 'isDeveloperProject' | 'isDeveloperUnitListing' | 'isPremiumProjectListing'>

/** How the lister of a home can be reached, the quickest way first. */
export function waysToContact(
  {agent, isDeveloperProject, isDeveloperUnitListing, isPremiumProjectListing}: Lister,
  {
    country,
    supportedMessenger,
    developerUnitListingEnquiryEnabled,
  }: Pick<AppState, 'country' | 'supportedMessenger' | 'developerUnitListingEnquiryEnabled'>,
): Way[] {
  const hasNumber = callLink(agent?.mobileNumber) !== ''
  const hasLine = supportedMessenger === Messenger.Line && Boolean(agent?.lineId)
  if (isDeveloperProject) {
    // The operator answers chats about projects, where there is one.
    const hasChat = supportedMessenger === Messenger.WhatsApp && hasNumber && operatorSettings.developerWhatsappNumbers[country]
    if (hasChat) return [LeadType.WhatsApp2, LeadType.ContactForm]
    return hasLine && isPremiumProjectListing ? [LeadType.Line, LeadType.ContactForm] : [LeadType.ContactForm]
  }
  if (!hasNumber || (developerUnitListingEnquiryEnabled && isDeveloperUnitListing)) return [LeadType.ContactForm]
  const others = [LeadType.ContactForm, LeadType.Call] as const
  if (supportedMessenger === Messenger.WhatsApp) return [LeadType.WhatsApp, ...others]
  return hasLine ? [LeadType.Line, ...others] : [...others]
}
