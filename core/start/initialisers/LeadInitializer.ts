import {inject, injectable} from '@/core/container/injectable'
import {ListingLeads} from '@/core/enquiry/ListingLeads'
import {afterFirstScreen} from '@/core/first-screen/firstScreen'
import {AppInitializer, attempt} from './AppInitializer'

@injectable()
export class LeadInitializer extends AppInitializer {
  constructor(@inject(ListingLeads) private readonly leads: ListingLeads) {
    super()
  }

  async execute() {
    void afterFirstScreen().then(() => attempt(() => this.leads.tellWaiting()))
  }
}
