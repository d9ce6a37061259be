import {EnquiryApi, type UnifiedEnquiry} from '@/core/api/marketplace-bff/EnquiryApi'
import {inject, injectable} from '@/core/container/injectable'
import {LeadService} from './LeadService'

/** Who has got in touch from the page of a home, which both apps share. */
@injectable('Singleton')
export class ListingLeads extends LeadService<UnifiedEnquiry> {
  constructor(@inject(EnquiryApi) api: EnquiryApi) {
    super('listing', enquiry => api.enquiry(enquiry))
  }
}
