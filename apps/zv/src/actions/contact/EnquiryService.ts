/*
 * Opens WhatsApp chats by one of two routes. `initiateWhatsAppEnquiryFlow` takes the operator's
 * where the new flow is on and the market has a number, and the lister's own otherwise. Both first
 * look up which preferences a renter shares; the operator's then fetches a token that goes into
 * the message. A missing number, a missing token or a chat that doesn't open comes back as a
 * failed result, so callers check the result.
 */
import type {RenterProfile} from '@/core/account/isRenterProfileEmpty'
import {shouldIncludeRenterProfile, isRenterProfileFeatureSupported} from '@/core/account/shouldIncludeRenterProfile'
import {orUnknown} from '@/core/async/orUnknown'
import {RenterProfileVariant} from '@/core/config/remoteConfig'
import {callLink} from '@/core/enquiry/contactLinks'
import {EnquiryTokenType, EnquiryType, getProfilingApiCode} from '@/core/enquiry/enquiryTypes'
import {removeUrlQueryParams} from '@/core/enquiry/leadMessage'
import {leadSource} from '@/core/enquiry/leadSource'
import {WDX_WHATSAPP_BUSINESS_NUMBER, ZV_WHATSAPP_BUSINESS_NUMBER} from '@/core/enquiry/operatorContacts'
import {sharedPreferences} from '@/core/enquiry/sharedPreferences'
import type {AppState} from '@/core/older/AppState'
import {unknownError} from '@/core/older/network/errorRecords'
import {failedResult, Result} from '@/core/older/network/OlderResult'
import type {UrlService} from '@/core/older/network/UrlService'
import {captureException} from '@/core/report/captureException'
import {getAnalyticsPageType} from '@zv/analytics/mapping/pageTypes'
import type {AuthViewModel} from '@zv/base/account/AuthViewModel'
import type {Translation} from '@zv/base/providers/TranslationProvider'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {constructAgentMessage} from './constructAgentMessage'
import {constructMessage} from './constructMessage'
import type {Contact} from './contactSheet'
import type {EnquiriesRepository} from './EnquiriesRepository'
import {initiateWhatsappChat} from './startChat'

interface Dependencies {
  appState: Pick<AppState, 'country' | 'isNewEnquiryFlowEnabled' | 'enableAgentEnquiry' | 'renterProfileVariant'>
  authModel: Pick<AuthViewModel, 'isLoggedIn' | 'isAgentUser' | 'firstName' | 'userProfile' | 'fetchUserProfileInfo'>
  enquiriesRepository: Pick<EnquiriesRepository, 'getEnquiriesToken'>
  urlService: Pick<UrlService, 'regionBaseUrl'>
}

type Chat = Pick<Contact, 'listing' | 'agent' | 'currentPage' | 'leadIntent'> & {t: Translation['t']}

interface StartedChat {
  token?: string
  /** What the lister learns of the renter. */
  renterProfile?: RenterProfile
}

/** Starts chats about a home or with an agent: through the operator, who passes them on by their token, or with the lister. */
export class EnquiryService {
  constructor(private readonly dependencies: Dependencies) {}

  /** Agents among themselves do without the operator. */
  get isNewEnquiryEnabled() {
    // With the flow and `enableAgentEnquiry` both on, an agent gets false and anybody else true.
    // With `enableAgentEnquiry` off, agents get true as well.
    const {appState, authModel} = this.dependencies
    return appState.isNewEnquiryFlowEnabled && !(appState.enableAgentEnquiry && authModel.isAgentUser)
  }

  async initiateWhatsAppEnquiryFlow(chat: Chat, abortController: AbortController): Promise<Result<StartedChat>> {
    const {listing, agent, t} = chat
    // False while the flow is off and undefined where the market has no number; either one leads
    // to the lister.
    const operator = this.isNewEnquiryEnabled && this.getEnquiriesMobileNumber(listing)
    const number = agent?.phoneNumber ?? listing?.agent?.mobileNumber
    // Comes before the profile is fetched, so a chat that can't start fails without a wait. An
    // operator makes the lister's number unnecessary.
    if (!operator && !callLink(number)) return failedResult(unknownError)
    const renterProfile = await this.profileToShare(listing)
    if (operator) return this.chatWithOperator(operator, chat, renterProfile, abortController)
    // The profile may take a while, and a chat given up meanwhile must not open after all. The
    // operator's route hands the controller to its token request instead.
    if (abortController.signal.aborted) return failedResult(unknownError)
    const note = renterProfile && t('enquiries_shared_preference')
    const {firstName} = this.dependencies.authModel
    // `agent!` relies on the caller: a chat without a listing has to carry an agent.
    const message = listing ? constructMessage(listing, t, 0, note, firstName) : constructAgentMessage(agent!, t, chat.leadIntent)
    if (!(await initiateWhatsappChat(number, message))) return failedResult(unknownError)
    return new Result(true, {renterProfile}, 200)
  }

  /** The preferences of a renter who wants them told. Nobody is kept from getting in touch for want of them. */
  async profileToShare(listing?: ListingRecord): Promise<RenterProfile | undefined> {
    const {appState, authModel} = this.dependencies
    const isAsked = appState.renterProfileVariant !== RenterProfileVariant.Control
    // Cheap checks come first, so the profile isn't fetched for somebody whose preferences
    // couldn't be shared anyway. The final decision waits for the fetch, because it reads the
    // user's profile.
    if (!isAsked || !isRenterProfileFeatureSupported({user: authModel, listing})) return undefined
    await orUnknown(authModel.fetchUserProfileInfo())
    return shouldIncludeRenterProfile({user: authModel, listing}) ? authModel.userProfile?.renting : undefined
  }

  private async chatWithOperator(
    operator: string,
    chat: Chat,
    renterProfile: RenterProfile | undefined,
    abortController: AbortController,
  ): Promise<Result<StartedChat>> {
    // What is left in `subject` is the type, target and brand, which go at the top of the request.
    // `leadIntent` belongs in its `context`, and `message` is held back until there is a token.
    const {message, leadIntent, ...subject} = chat.listing ? this.aboutListing(chat.listing, chat.t) : this.aboutAgent(chat)
    const answer = await this.dependencies.enquiriesRepository.getEnquiriesToken(
      {
        ...subject,
        context: {
          leadIntent,
          leadSourcePlatform: leadSource.leadSourcePlatform,
          leadSourcePage: getAnalyticsPageType(chat.currentPage),
          consumerSharedPreferences: renterProfile && sharedPreferences(renterProfile),
        },
      },
      abortController,
    )
    const token = answer.isSuccessful ? answer.data.enquiryAuthorizationToken : undefined
    // A successful answer may still lack its token, and without one the operator couldn't tell
    // whom the message is about. Both cases are reported.
    if (!token) {
      captureException(answer.isSuccessful ? 'An enquiry got no token' : answer, {
        extras: {targetId: subject.targetId},
        tags: {feature: 'enquiry2.0'},
      })
      // A failed answer goes back as it is, so its cause survives. A success without a token has
      // to become a failure, or the caller would believe that a chat had started.
      return answer.isSuccessful ? failedResult(unknownError) : answer
    }
    if (!(await initiateWhatsappChat(operator, message(token)))) return failedResult(unknownError)
    return new Result(true, {token, renterProfile}, 200)
  }

  private aboutListing(listing: ListingRecord, t: Translation['t']) {
    const {id, isRent, localizedTitle: name} = listing
    // The mobile address is preferred, and the other steps in when nothing is left of it.
    const url = removeUrlQueryParams(listing.mobileUrl) || removeUrlQueryParams(listing.url)
    return {
      type: EnquiryTokenType.Listing,
      targetId: String(id),
      brand: this.isCommercialInSingapore(listing) ? ('wdx' as const) : ('zv' as const),
      leadIntent: isRent ? EnquiryType.Rent : EnquiryType.Buy,
      // A function, because the text needs a token that is fetched later.
      message: (token: string) => t('enquiry_2_listing_message', {name, token, url}).trim(),
    }
  }

  private aboutAgent({agent, leadIntent, t}: Chat) {
    // Reached just when the chat has no listing, so the agent has to be there. The default keeps a
    // missing name from showing up as "undefined" in the message.
    const {agentId, agentName = ''} = agent!
    const url = `${this.dependencies.urlService.regionBaseUrl}/agent/${agentId}`
    return {
      type: EnquiryTokenType.Agent,
      targetId: String(agentId),
      brand: 'zv' as const,
      leadIntent: getProfilingApiCode(leadIntent) || EnquiryType.Other,
      message: (token: string) => t('enquiry_2_agent_message', {name: agentName, token, url}).trim(),
    }
  }

  /** Not every market has an operator to write to. */
  private getEnquiriesMobileNumber(listing?: ListingRecord) {
    // A country without an entry gives undefined, which sends `initiateWhatsAppEnquiryFlow` to the
    // lister's own number.
    return this.isCommercialInSingapore(listing)
      ? WDX_WHATSAPP_BUSINESS_NUMBER
      : ZV_WHATSAPP_BUSINESS_NUMBER[this.dependencies.appState.country]
  }

  /**
   * Decides both the operator's number and the brand of the token, so the two always match. A
   * commercial listing gives true in 'sg' and false elsewhere; the empty default makes a chat
   * about an agent alone false too.
   */
  private isCommercialInSingapore({isCommercial}: Pick<ListingRecord, 'isCommercial'> = {}) {
    return Boolean(isCommercial) && this.dependencies.appState.country === 'sg'
  }
}
