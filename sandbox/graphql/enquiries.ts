import {ownerOf} from '../state/accounts.ts'
import type {World} from '../state/World.ts'
import {type Asker, ServiceRefusal} from './Asker.ts'
import {developers} from './organisations.ts'
import type {Topic} from './Topic.ts'

interface Enquiry {
  id: string
  input?: {email?: string; name?: string; phone?: string; message?: string}
  leadManagement?: {leadSourceAction?: string; leadIntent?: string}
}

const mailOf = ({input = {}}: Enquiry) => [input.message, input.name, input.email, input.phone].filter(Boolean).join('\n')

function taken({users}: World, {input}: Enquiry) {
  const userExists = users.all('account').some(({email}) => email === input?.email)
  return {code: 'OK', message: 'Received', statusCode: 200, userExists}
}

/** Whom people get in touch with, and how. Calls and chats are told here, too; only what has a message is sent on. */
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
      const {world} = asker
      const home = world.listing(Number(enquiry.id))
      if (!home) throw new ServiceRefusal(404, 'This listing is no longer offered')
      const {leadSourceAction = 'email', leadIntent} = enquiry.leadManagement ?? {}
      if (enquiry.input?.message) world.deliver(home.agent.name.en, `Enquiry about ${home.project.name.en}`, mailOf(enquiry))
      const ways: Record<string, string> = {call: 'Call', whatsapp: 'WhatsApp'}
      world.users.add('enquiry', asker.isKnown ? ownerOf(asker.account) : '', {
        listingId: home.id,
        agentId: home.agent.id,
        enquiryType: ways[leadSourceAction] ?? 'Email',
        leadIntent,
        actionFrom: 'kelmora',
        createdOn: new Date().toISOString(),
        sent: enquiry,
      })
      return taken(world, enquiry)
    },
    enquireLister(enquiry: Enquiry, {world}: Asker) {
      const agent = world.agent(Number(enquiry.id))
      if (!agent) throw new ServiceRefusal(404, 'There is no such agent')
      if (enquiry.input?.message) world.deliver(agent.name.en, 'Enquiry', mailOf(enquiry))
      return taken(world, enquiry)
    },
    enquireOrganisation(enquiry: Enquiry, {world}: Asker) {
      const developer = developers.find(({id}) => id === enquiry.id)
      if (!developer) throw new ServiceRefusal(404, 'There is no such developer')
      world.deliver(developer.name, 'Enquiry', mailOf(enquiry))
      return taken(world, enquiry)
    },
  },
}
