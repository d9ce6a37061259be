import {inject, injectable} from '@/core/container/injectable'
import {HttpClient} from '@/core/network/HttpClient'
import {mobileBffApiClientId} from './mobileBffService'

@injectable('Singleton')
export class ConsumerEnquiriesApi {
  constructor(@inject(mobileBffApiClientId) private readonly client: HttpClient) {}

  create(enquiry: object) {
    return this.client.post('v1/consumer/enquiries', {json: enquiry}).json<any>()
  }
}
