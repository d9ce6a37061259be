import {inject, injectable} from '@/core/container/injectable'
import {HttpClient} from '@/core/network/HttpClient'
import {marketplaceBffApiClientId} from './marketplaceBffService'

@injectable('Singleton')
export class EnquiryApi {
  constructor(@inject(marketplaceBffApiClientId) private readonly client: HttpClient) {}

  /** Done when the service has accepted the enquiry; its answer may be empty. */
  async enquiry(enquiry: object): Promise<void> {
    await this.client.post('bff/unified/enquiry', {json: enquiry})
  }
}
