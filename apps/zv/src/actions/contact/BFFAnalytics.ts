/*
 * Turns a lead into a record and hands it to `saveEnquiry`, once leads without a subject, those
 * already listed and those of developers have been sorted out. The same method serves a form's
 * opening and its sending, and `isVerified` tells the two apart. Nothing waits for the saving, so
 * callers go on at once.
 */
import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {EnquiryType, getProfilingApiCode, LeadType} from '@/core/enquiry/enquiryTypes'
import {getListingProducts} from '@zv/analytics/mapping/getListingProducts'
import {getAnalyticsPageType} from '@zv/analytics/mapping/pageTypes'
import type {VerifiedLead} from '@zv/analytics/trackedTypes'
import {FlagType} from '@zv/listings/listingConstants'
import type {EnquiriesRepository} from './EnquiriesRepository'
import type {EnquiryService} from './EnquiryService'

interface Dependencies {
  enquiriesRepository: Pick<EnquiriesRepository, 'saveEnquiry'>
  enquiryService: Pick<EnquiryService, 'isNewEnquiryEnabled'>
}

/** These open a form first. */
const LEAD_START_SUPPORTED_EVENTS: readonly LeadType[] = [LeadType.ContactForm, LeadType.Email, LeadType.NativeAdEmail]

/** Keeps leads among the user's enquiries. */
export class BFFAnalytics {
  constructor(private readonly dependencies: Dependencies) {}

  /** A form's lead comes twice: when it opens, and `isVerified` once it was sent. */
  trackLead(lead: VerifiedLead, isVerified: boolean) {
    const {listing, agent, currentPage, leadType, enquiryContent = [], shouldIncludeRenterProfile, name} = lead
    const {enquiriesRepository, enquiryService} = this.dependencies
    const isEnquiryV2Enabled = enquiryService.isNewEnquiryEnabled
    if (!listing && !agent) return
    // It is on that list already, unless its form had not been sent.
    if (currentPage === AnalyticOrigin.MyEnquiry && !isEnquiryV2Enabled && !isVerified) return
    // Developers keep their leads elsewhere.
    if (listing && (listing.isNewLaunch || listing.isDeveloperProject || listing.flagType === FlagType.Developer)) return

    // Chosen contents win over the lead's own intent, and that wins over the kind of listing. An
    // empty `enquiryContent` joins to an empty text, which `||` passes over. With an agent alone
    // and no choice this stays undefined.
    const intent = enquiryContent.join() || (lead.leadIntent ?? (listing && (listing.isSale ? EnquiryType.Buy : EnquiryType.Rent)))
    // An email is recorded as a contact form, but the start flag looks at the original `leadType`.
    // An email form that opens is thus a `ContactForm` with the flag set, while an unverified call
    // leaves it unset.
    void enquiriesRepository.saveEnquiry(
      {
        listingId: String(listing?.id ?? ''),
        agentId: String(agent?.agentId ?? listing?.agent?.id ?? ''),
        enquiryType: leadType === LeadType.Email ? LeadType.ContactForm : leadType,
        createdOn: Date.now(),
        leadIntent: getProfilingApiCode(intent),
        marketplace: 'zv',
        isEnquiryV2Enabled,
        isSendEnquiryFormStart: !isVerified && LEAD_START_SUPPORTED_EVENTS.includes(leadType),
        actionScreen: getAnalyticsPageType(currentPage),
        ...(listing && {adProductCode: getListingProducts(listing)}),
      },
      {renterProfile: shouldIncludeRenterProfile ? lead.renterProfile : undefined, name},
    )
  }
}
