import {shouldIncludeRenterProfile, isRenterProfileFeatureSupported} from '@/core/account/shouldIncludeRenterProfile'
import type {RenterProfile} from '@/core/account/isRenterProfileEmpty'
import {orUnknown} from '@/core/async/orUnknown'
import {RenterProfileVariant} from '@/core/config/remoteConfig'
import {EnquiryTokenType, EnquiryType, WDX_WHATSAPP_BUSINESS_NUMBER, ZV_WHATSAPP_BUSINESS_NUMBER} from '@/core/constants/enquiry'
import {callLink} from '@/core/enquiry/contactLinks'
import {removeUrlQueryParams} from '@/core/enquiry/leadMessage'
import {leadSource} from '@/core/enquiry/leadSource'
import {sharedPreferences} from '@/core/enquiry/sharedPreferences'
import type {AppState} from '@/core/older/AppState'
import {unknownError} from '@/core/older/network/errorRecords'
import {failedResult, Result} from '@/core/older/network/OlderResult'
import {captureException} from '@/core/report/captureException'
import {getAnalyticsPageType} from '@zv/analytics/mapping/pages'
import type {AuthViewModel} from '@zv/base/account/AuthViewModel'
import type {Translation} from '@zv/base/providers/TranslationProvider'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {constructMessage} from './constructMessage'
import type {Contact} from './contactSheet'
import type {EnquiriesRepository} from './EnquiriesRepository'
import {initiateWhatsappChat} from './startChat'

interface Dependencies {
  appState: Pick<AppState, 'country' | 'isNewEnquiryFlowEnabled' | 'enableAgentEnquiry' | 'renterProfileVariant'>
  authModel: Pick<AuthViewModel, 'isLoggedIn' | 'isAgentUser' | 'firstName' | 'userProfile' | 'fetchUserProfileInfo'>
  enquiriesRepository: Pick<EnquiriesRepository, 'getEnquiriesToken'>
}

type Chat = Pick<Contact, 'listing' | 'agent' | 'currentPage'> & {t: Translation['t']}

interface StartedChat {
  token?: string
  /** What the lister learns of the renter. */
  renterProfile?: RenterProfile
}

/** Starts chats about a home: with the operator, who passes them on by their token, or with the lister. */
export class EnquiryService {
  constructor(private readonly dependencies: Dependencies) {}

  /** Agents among themselves do without the operator. */
  get isNewEnquiryEnabled() {
    const {appState, authModel} = this.dependencies
    return appState.isNewEnquiryFlowEnabled && !(appState.enableAgentEnquiry && authModel.isAgentUser)
  }

  async initiateWhatsAppEnquiryFlow(chat: Chat, abortController: AbortController): Promise<Result<StartedChat>> {
    const {listing, agent, t} = chat
    const operator = this.isNewEnquiryEnabled && this.getEnquiriesMobileNumber(listing)
    const number = agent?.phoneNumber ?? listing.agent?.mobileNumber
    if (!operator && !callLink(number)) return failedResult(unknownError)
    const renterProfile = await this.profileToShare(listing)
    if (operator) return this.chatWithOperator(operator, chat, renterProfile, abortController)
    if (abortController.signal.aborted) return failedResult(unknownError)
    const note = renterProfile && t('enquiries_shared_preference')
    const isOpened = await initiateWhatsappChat(number, constructMessage(listing, t, 0, note, this.dependencies.authModel.firstName))
    if (!isOpened) return failedResult(unknownError)
    return new Result(true, {renterProfile}, 200)
  }

  /** The preferences of a renter who wants them told. A chat doesn't fail for want of them. */
  private async profileToShare(listing: ListingRecord): Promise<RenterProfile | undefined> {
    const {appState, authModel} = this.dependencies
    const isAsked = appState.renterProfileVariant !== RenterProfileVariant.Control
    if (!isAsked || !isRenterProfileFeatureSupported({user: authModel, listing})) return undefined
    await orUnknown(authModel.fetchUserProfileInfo())
    return shouldIncludeRenterProfile({user: authModel, listing}) ? authModel.userProfile?.renting : undefined
  }

  private async chatWithOperator(
    operator: string,
    {listing, currentPage, t}: Chat,
    renterProfile: RenterProfile | undefined,
    abortController: AbortController,
  ): Promise<Result<StartedChat>> {
    const {id, isRent, localizedTitle: name} = listing
    const answer = await this.dependencies.enquiriesRepository.getEnquiriesToken(
      {
        type: EnquiryTokenType.Listing,
        targetId: String(id),
        brand: this.isCommercialInSingapore(listing) ? 'wdx' : 'zv',
        context: {
          leadIntent: isRent ? EnquiryType.Rent : EnquiryType.Buy,
          leadSourcePlatform: leadSource.leadSourcePlatform,
          leadSourcePage: getAnalyticsPageType(currentPage),
          consumerSharedPreferences: renterProfile && sharedPreferences(renterProfile),
        },
      },
      abortController,
    )
    const token = answer.isSuccessful ? answer.data.enquiryAuthorizationToken : undefined
    if (!token) {
      captureException(answer.isSuccessful ? 'An enquiry got no token' : answer, {extras: {listingId: id}})
      return answer.isSuccessful ? failedResult(unknownError) : answer
    }
    const url = removeUrlQueryParams(listing.mobileUrl) || removeUrlQueryParams(listing.url)
    if (!(await initiateWhatsappChat(operator, t('enquiry_2_listing_message', {name, token, url}).trim())))
      return failedResult(unknownError)
    return new Result(true, {token, renterProfile}, 200)
  }

  /** Not every market has an operator to write to. */
  private getEnquiriesMobileNumber(listing: ListingRecord) {
    return this.isCommercialInSingapore(listing)
      ? WDX_WHATSAPP_BUSINESS_NUMBER
      : ZV_WHATSAPP_BUSINESS_NUMBER[this.dependencies.appState.country]
  }

  private isCommercialInSingapore({isCommercial}: ListingRecord) {
    return Boolean(isCommercial) && this.dependencies.appState.country === 'sg'
  }
}
