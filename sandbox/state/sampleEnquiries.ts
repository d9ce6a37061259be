import type {Listing} from '../data/types.ts'
import type {Kept} from './UserRecords.ts'

const HOUR = 3_600_000

/** What somebody has asked over the last weeks: by every way, answered and not, some about homes that are gone, some never sent. */
export function sampleEnquiries(listings: Listing[], count: number): Kept['enquiry'][] {
  const homes = listings.filter(({unitTypes}) => !unitTypes)
  const step = Math.max(1, Math.floor(homes.length / Math.max(1, count)))
  return Array.from({length: Math.min(count, homes.length)}, (_, index) => {
    const {id: listingId, agent, intent, market} = homes[index * step]
    const age = (count - index) * 17 * HOUR
    const at = (later: number) => new Date(Date.now() - age + later).toISOString()
    return {
      listingId,
      agentId: agent.id,
      enquiryType: [market === 'th' ? 'Line' : 'WhatsApp', 'Call', 'contact_form'][index % 3],
      leadIntent: intent === 'SALE' ? 'BUY' : 'RENT',
      actionFrom: 'ANDROID',
      createdOn: at(0),
      contactedOn: index % 4 === 1 ? at(2 * HOUR) : undefined,
      isOver: index % 10 === 7,
      sent: {isSendEnquiryFormStart: index % 9 === 5},
    }
  })
}
