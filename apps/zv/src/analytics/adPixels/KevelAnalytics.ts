/*
 * Turns leads, impressions and clicks on promoted listings into pixel reports. Each public method
 * checks the page and isPromoted, picks one address from the listing's premiumActions and leaves
 * the sending to a shared step, which drops the report if there is no address. Nothing is
 * remembered between calls, so an event told twice is reported twice.
 */
import type {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {LeadType} from '@/core/enquiry/enquiryTypes'
import type {AdActions} from '@/core/listing/ListingAnswer'
import type {AppState} from '@/core/older/AppState'
import {PromotedType} from '@zv/listings/listingConstants'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {LISTING_DETAILS_PAGES} from '../mapping/pageTypes'
import type {TrackRecords} from '../TrackRecords'
import type {PixelReport, PremiumSearchRemoteRepository} from './PremiumSearchRemoteRepository'

type Lead = Pick<TrackRecords['trackLead'], 'listing' | 'currentPage' | 'leadType'>

/**
 * NewLaunches is not among these, so a lead from there reports nothing, although a click there
 * does.
 */
const LEAD_EVENT_ALLOWED_SCREENS: ReadonlySet<AnalyticOrigin> = new Set(['ListingSearch', ...LISTING_DETAILS_PAGES])

interface Dependencies {
  premiumSearchRepository: Pick<PremiumSearchRemoteRepository, 'trackKevel'>
  appState: Pick<AppState, 'isDslType1AdsEnabled'>
}

/** Tells the ad server what came of the listings that were promoted through it. */
export class KevelAnalytics {
  constructor(private readonly dependencies: Dependencies) {}

  trackLead({listing, currentPage, leadType}: Lead) {
    if (!listing?.isPromoted || !LEAD_EVENT_ALLOWED_SCREENS.has(currentPage)) return
    const {ldpLeadUrl, callUrl, whatsappUrl, emailUrl} = listing.premiumActions ?? {}
    // The page decides before the kind of lead: on a detail page even SaveContact, which has no
    // branch below, goes out as ldpLead. From the results, a kind without a branch, such as Line,
    // reports nothing.
    if (LISTING_DETAILS_PAGES.has(currentPage)) this.fire('ldpLead', ldpLeadUrl)
    else if (leadType === LeadType.Call) this.fire('call', callUrl)
    else if (leadType === LeadType.WhatsApp) this.fire('whatsapp', whatsappUrl)
    else if (leadType === LeadType.Email) this.fire('email', (this.isEmailedOnPage(listing) && ldpLeadUrl) || emailUrl)
  }

  trackListingImpression({origin, listing}: TrackRecords['trackListingImpression']) {
    if (origin === 'ListingSearch' && listing.isPromoted) this.fire('impression', listing.premiumActions?.impressionUrl)
  }

  trackProductClicked({currentPage, listing}: Pick<TrackRecords['trackProductClicked'], 'currentPage' | 'listing'>) {
    const isInResults = currentPage === 'ListingSearch' || currentPage === 'NewLaunches'
    if (isInResults && listing.isPromoted) this.fire('click', listing.premiumActions?.clickUrl)
  }

  /** These advertisements count an e-mail as if it came from the listing's page. */
  private isEmailedOnPage({promotedType}: ListingRecord) {
    // Both must hold for ldpLeadUrl to be used. The action stays 'email' either way, and a listing
    // without that address still gets its emailUrl.
    return promotedType === PromotedType.Type1 && this.dependencies.appState.isDslType1AdsEnabled
  }

  private fire(action: PixelReport['action'], pixelUrl?: AdActions[keyof AdActions]) {
    // The promise can be dropped because trackKevel catches a failed request itself and resolves
    // with a failed result.
    if (pixelUrl) void this.dependencies.premiumSearchRepository.trackKevel({pixelUrl, action})
  }
}
