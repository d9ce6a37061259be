import {ConsumerEnquiriesApi} from '@/core/api/mobile-bff/ConsumerEnquiriesApi'
import {inject, injectable} from '@/core/container/injectable'
import {LeadService} from './LeadService'

/** Who has got in touch from elsewhere in the main app: a card, or the profile of an agent. */
@injectable('Singleton')
export class ConsumerLeads extends LeadService<object> {
  constructor(@inject(ConsumerEnquiriesApi) api: ConsumerEnquiriesApi) {
    super('consumer', enquiry => api.create(enquiry), {team: 'consumer-conversion', module: 'enquiry'})
  }
}
