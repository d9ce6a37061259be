import type {Listing} from '../data/types.ts'
import {ownerOf} from '../state/accounts.ts'
import {type Asker, ServiceRefusal} from './Asker.ts'
import {developers} from './organisations.ts'
import type {Topic} from './Topic.ts'

interface Enquiry {
  id: string
  input?: {email?: string; name?: string; phone?: string; message?: string}
  intents?: string[]
  leadManagement?: {leadSourceAction?: string; leadIntent?: string; listerId?: string}
}

interface Addressee {
  name: string
  agentId?: number
  home?: Listing
}

const ways: Record<string, string> = {call: 'Call', whatsapp: 'WhatsApp'}

/** Every contact is told here. Only what has a message is sent on. */
function take(enquiry: Enquiry, {name, agentId, home}: Addressee, asker: Asker) {
  const {input, intents, leadManagement} = enquiry
  const {users, deliver} = asker.world
  if (input?.message) {
    const letter = [input.message, intents?.join(', '), input.name, input.email, input.phone].filter(Boolean).join('\n')
    deliver(name, home ? `Enquiry about ${home.project.name.en}` : 'Enquiry', letter)
  }
  users.add('enquiry', asker.isKnown ? ownerOf(asker.account) : '', {
    listingId: home?.id,
    agentId,
    enquiryType: ways[leadManagement?.leadSourceAction ?? ''] ?? 'contact_form',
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
    type EnquiryAnswer { code: String, message: String, statusCode: Int, userExists: Boolean }
    extend type Mutation {
      enquireListing(
        id: String!, appId: String!, input: EnquireInput, sectionType: Int, intents: [String], leadManagement: LeadManagement
      ): EnquiryAnswer
      enquireLister(id: String!, appId: String!, input: EnquireInput, leadManagement: LeadManagement): EnquiryAnswer
      enquireOrganisation(id: String!, appId: String!, input: EnquireInput): EnquiryAnswer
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
