/*
 * Has enquiries that are still waiting told once the first screen is up.
 */
import {attempt} from '@/core/async/attempt'
import {inject, injectable} from '@/core/container/injectable'
import {ConsumerLeads} from '@/core/enquiry/ConsumerLeads'
import {ListingLeads} from '@/core/enquiry/ListingLeads'
import {afterFirstScreen} from '@/core/first-screen/firstScreen'
import {AppInitializer} from './AppInitializer'

@injectable()
export class LeadInitializer extends AppInitializer {
  constructor(
    @inject(ListingLeads) private readonly listingLeads: ListingLeads,
    @inject(ConsumerLeads) private readonly consumerLeads: ConsumerLeads,
  ) {
    super()
  }

  async execute() {
    // Each kind has its own attempt, so a failure of one doesn't hold up the other, and the start
    // waits for neither.
    for (const leads of [this.listingLeads, this.consumerLeads]) void afterFirstScreen().then(() => attempt(() => leads.tellWaiting()))
  }
}
