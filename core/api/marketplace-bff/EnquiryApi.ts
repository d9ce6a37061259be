import type {Country, Locale} from '@/core/config/markets'
import {inject, injectable} from '@/core/container/injectable'
import {HttpClient} from '@/core/network/HttpClient'
import {marketplaceBffApiClientId} from './marketplaceBffService'

/** Somebody has got in touch about a home. */
export interface UnifiedEnquiry {
  actions: ['ENQUIRE']
  actionFrom: string
  /** The screen they came from. */
  actionScreen: string
  agentId: string[]
  country: Country
  enquiryType: 'WHATSAPP' | 'CALL' | 'LINE' | 'CONTACT_FORM'
  isEnquiryV2Enabled?: boolean
  isLeadCallOnly: boolean
  leadIntent: 'BUY' | 'RENT'
  locale: Locale
  marketplace: 'ZV' | 'KVT'
  listingId: string
  userApiId: string
  /** The main app's installation. */
  zvutId?: string
  /** The second app's account. */
  userId?: unknown
}

@injectable('Singleton')
export class EnquiryApi {
  constructor(@inject(marketplaceBffApiClientId) private readonly client: HttpClient) {}

  /** Done when the service has accepted the enquiry; its answer may be empty. */
  async enquiry(enquiry: UnifiedEnquiry): Promise<void> {
    await this.client.post('bff/unified/enquiry', {json: enquiry})
  }
}
