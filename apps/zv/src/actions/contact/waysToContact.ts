import {operatorSettings} from '@/core/config/operatorSettings'
import {callLink} from '@/core/enquiry/contactLinks'
import {LeadType, Messenger} from '@/core/enquiry/enquiryTypes'
import type {AppState} from '@/core/older/AppState'
import type {Agent} from '@zv/listings/agents/Agent'
import type {ListingRecord} from '@zv/listings/ListingRecord'

/** A second number of an agent, at their agency. */
export const OFFICE = 'office'

type ListerWay = Extract<LeadType, 'WhatsApp' | 'WhatsApp2' | 'Line' | 'contact_form' | 'Call'>
export type Way = ListerWay | typeof OFFICE

type Lister = Pick<ListingRecord, 'agent' | 'isDeveloperProject' | 'isDeveloperUnitListing' | 'isPremiumProjectListing'>

type Market = Pick<AppState, 'country' | 'supportedMessenger' | 'developerUnitListingEnquiryEnabled'>

/** How the lister of a home can be reached, the quickest way first. */
export function waysToContact(
  {agent, isDeveloperProject, isDeveloperUnitListing, isPremiumProjectListing}: Lister,
  {country, supportedMessenger, developerUnitListingEnquiryEnabled}: Market,
): ListerWay[] {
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

/** Whether a project is chatted about at one press, beside the other ways. */
export const hasProjectChat = (lister: Lister, market: Market & Pick<AppState, 'isDeveloperWhatsappEnabled'>) =>
  market.isDeveloperWhatsappEnabled && waysToContact(lister, market).includes(LeadType.WhatsApp2)

/** How an agent can be reached whom nobody asks about a home. */
export function waysToReach({phoneNumber: mobileNumber, lineId, officeNumber}: Agent, market: Market): Way[] {
  const known = waysToContact({agent: {mobileNumber, lineId}}, market)
  // Some give no number, and chat all the same.
  const isOnLine = market.supportedMessenger === Messenger.Line && lineId && !known.includes(LeadType.Line)
  const ways = isOnLine ? [LeadType.Line, ...known] : known
  const office = callLink(officeNumber)
  return office && office !== callLink(mobileNumber) ? [...ways, OFFICE] : ways
}
