import type {Listing} from '../data/types.ts'
import {ownerOf} from '../state/accounts.ts'
import {type Asker, ServiceRefusal} from './Asker.ts'
import {known} from './known.ts'
import {developers} from './organisations.ts'
import type {Topic} from './Topic.ts'

interface Enquiry {
  id: string
  input?: {email?: string; name?: string; phone?: string; message?: string}
  sectionType?: number | null
  intents?: string[]
  leadManagement?: {listerId?: string; listerRole?: string; leadSourceAction?: string; leadSourcePage?: string; leadIntent?: string}
}

interface Addressee {
  name: string
  agentId?: number
  home?: Listing
}

const ways = {call: 'Call', whatsapp: 'WhatsApp', email: 'contact_form'}
const reasons = ['price_deal_discount', 'unit_availability', 'floor_plans', 'brochures']

/** Whoever counts leads later on finds nothing under words of somebody's own. */
function checkedWay({sectionType, intents, leadManagement: lead}: Enquiry) {
  if (sectionType) known(['1', '2'], String(sectionType), 'sectionType')
  for (const intent of intents ?? []) known(reasons, intent, 'intents')
  known(['agent'], lead?.listerRole, 'listerRole')
  known(['SRP', 'LDP', 'APP'], lead?.leadSourcePage, 'leadSourcePage')
  known(['BUY', 'RENT', 'OTHER'], lead?.leadIntent, 'leadIntent')
  return ways[known(['call', 'whatsapp', 'email'], lead?.leadSourceAction, 'leadSourceAction') ?? 'email']
}

/** Every contact is told here. Only what has a message is sent on. */
function take(enquiry: Enquiry, {name, agentId, home}: Addressee, asker: Asker) {
  const {input, intents, leadManagement} = enquiry
  const {users, deliver} = asker.world
  const enquiryType = checkedWay(enquiry)
  if (input?.message) {
    const letter = [input.message, intents?.join(', '), input.name, input.email, input.phone].filter(Boolean).join('\n')
    deliver(name, home ? `Enquiry about ${home.project.name.en}` : 'Enquiry', letter)
  }
  users.add('enquiry', asker.isKnown ? ownerOf(asker.account) : '', {
    listingId: home?.id,
    agentId,
    enquiryType,
    leadIntent: leadManagement?.leadIntent,
    actionFrom: 'kelmora',
    createdOn: new Date().toISOString(),
    sent: enquiry,
  })
  const userExists = users.all('account').some(({email}) => email === input?.email)
  return {code: 'OK', message: 'Received', statusCode: 200, userExists}
}

/** Whom people get in touch with, and how. */
export const enquiries: Topic = {
  types: `
    input EnquireInput { name: String, email: String, phone: String, message: String }
    input LeadManagement {
      userId: String, comId: String, listerId: String, listerRole: String
      leadSourceAction: String, leadSourcePage: String, leadIntent: String, platform: String
    }
    type ListingEnquired { code: String, message: String, statusCode: Int, userExists: Boolean }
    type Enquired { code: String, message: String, statusCode: Int }
    extend type Mutation {
      enquireListing(
        id: String!, appId: String!, input: EnquireInput, sectionType: Int, intents: [String], leadManagement: LeadManagement
      ): ListingEnquired
      enquireLister(id: String!, appId: String!, input: EnquireInput, leadManagement: LeadManagement): Enquired
      enquireOrganisation(id: String!, appId: String!, input: EnquireInput): Enquired
    }
  `,
  answers: {
    enquireListing(enquiry: Enquiry, asker: Asker) {
      const home = asker.world.listing(Number(enquiry.id))
      if (!home) throw new ServiceRefusal(404, 'This listing is no longer offered')
      if (home.subType === 'PROJ') return take(enquiry, {name: home.project.developer?.en ?? home.project.name.en, home}, asker)
      const agent = asker.world.agent(Number(enquiry.leadManagement?.listerId)) ?? home.agent
      return take(enquiry, {name: agent.name.en, agentId: agent.id, home}, asker)
    },
    enquireLister(enquiry: Enquiry, asker: Asker) {
      const agent = asker.world.agent(Number(enquiry.id))
      if (!agent) throw new ServiceRefusal(404, 'There is no such agent')
      return take(enquiry, {name: agent.name.en, agentId: agent.id}, asker)
    },
    enquireOrganisation(enquiry: Enquiry, asker: Asker) {
      const developer = developers.find(({id}) => id === enquiry.id)
      if (!developer) throw new ServiceRefusal(404, 'There is no such developer')
      return take(enquiry, developer, asker)
    },
  },
}
