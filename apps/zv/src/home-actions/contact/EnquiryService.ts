import {EnquiryTokenType, EnquiryType, WDX_WHATSAPP_BUSINESS_NUMBER, ZV_WHATSAPP_BUSINESS_NUMBER} from '@/core/constants/enquiry'
import {callLink} from '@/core/enquiry/contactLinks'
import {removeUrlQueryParams} from '@/core/enquiry/leadMessage'
import {leadSource} from '@/core/enquiry/leadSource'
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
  appState: Pick<AppState, 'country' | 'isNewEnquiryFlowEnabled' | 'enableAgentEnquiry'>
  authModel: Pick<AuthViewModel, 'isAgentUser' | 'firstName'>
  enquiriesRepository: Pick<EnquiriesRepository, 'getEnquiriesToken'>
}

type Chat = Pick<Contact, 'listing' | 'agent' | 'currentPage'> & {t: Translation['t']}

/** Starts chats about a home: with the operator, who passes them on by their token, or with the lister. */
export class EnquiryService {
  constructor(private readonly dependencies: Dependencies) {}

  /** Agents among themselves do without the operator. */
  get isNewEnquiryEnabled() {
    const {appState, authModel} = this.dependencies
    return appState.isNewEnquiryFlowEnabled && !(appState.enableAgentEnquiry && authModel.isAgentUser)
  }

  async initiateWhatsAppEnquiryFlow(chat: Chat, abortController: AbortController): Promise<Result<{token?: string}>> {
    const {listing, agent, t} = chat
    const operator = this.isNewEnquiryEnabled && this.getEnquiriesMobileNumber(listing)
    if (operator) return this.chatWithOperator(operator, chat, abortController)
    const number = agent?.phoneNumber ?? listing.agent?.mobileNumber
    if (!callLink(number)) return failedResult(unknownError)
    await initiateWhatsappChat(number, constructMessage(listing, t, 0, '', this.dependencies.authModel.firstName))
    return new Result(true, {}, 200)
  }

  private async chatWithOperator(operator: string, {listing, currentPage, t}: Chat, abortController: AbortController) {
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
    await initiateWhatsappChat(operator, t('enquiry_2_listing_message', {name, token, url}).trim())
    return new Result(true, {token}, 200)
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
