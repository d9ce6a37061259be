import {Platform} from 'react-native'
import {installationId} from '@/core/config/installationId'
import {captureException} from '@/core/report/captureException'
import {graphql} from '@kvt/base/graphql'
import type {Account} from '@kvt/user/account'
import {type Contact, isDeveloper} from './Contact'

const variables = '$id: String!, $appId: String!, $input: EnquireInput'
const given = 'id: $id, appId: $appId, input: $input'
const answer = '{ code message statusCode }'

const documents = {
  enquireListing: `mutation (${variables}, $sectionType: Int, $intents: [String], $leadManagement: LeadManagement) {
    answer: enquireListing(${given}, sectionType: $sectionType, intents: $intents, leadManagement: $leadManagement) ${answer}
  }`,
  enquireLister: `mutation (${variables}, $leadManagement: LeadManagement) {
    answer: enquireLister(${given}, leadManagement: $leadManagement) ${answer}
  }`,
  enquireOrganisation: `mutation (${variables}) { answer: enquireOrganisation(${given}) ${answer} }`,
}

interface Answer {
  answer: {code?: string; message?: string; statusCode?: number} | null
}

interface Message {
  message?: string
  name?: string
  email?: string
  phone?: string
}

function leadPageOf({listing, source}: Contact) {
  if (source === 'srp' || source === 'srpBrandingSnippet') return 'SRP'
  return listing ? 'LDP' : 'APP'
}

function leadIntentOf({listing}: Contact) {
  if (!listing) return 'OTHER'
  return listing.channels?.[0] === 'sale' ? 'BUY' : 'RENT'
}

interface Lead {
  /** The way they chose. */
  way: 'call' | 'whatsapp' | 'email'
  account?: Account
  input?: Message
  /** What a developer is asked for. */
  intents?: readonly string[]
  withBrochure?: boolean
}

/** Tells the service that somebody gets in touch. Fails when it refuses, also within a usual answer. */
export async function sendLead(contact: Contact, {way, account, input, intents, withBrochure}: Lead): Promise<void> {
  const {listing, entities} = contact
  const [entity] = entities
  const isForDeveloper = isDeveloper(contact)
  const document = listing ? 'enquireListing' : isForDeveloper ? 'enquireOrganisation' : 'enquireLister'
  const leadManagement = {
    userId: account?.id,
    comId: account?.comId,
    listerId: isForDeveloper ? undefined : entity?.id,
    listerRole: 'agent',
    leadSourceAction: way,
    leadSourcePage: leadPageOf(contact),
    leadIntent: leadIntentOf(contact),
    platform: Platform.OS,
  }
  const {answer} = await graphql<Answer>(documents[document], {
    id: listing?.id ?? entity.id,
    appId: installationId(),
    input: {email: account?.email, ...input},
    ...(document === 'enquireListing' && input && {sectionType: withBrochure ? 2 : 1, intents}),
    // Developers learn of messages another way.
    ...(!(isForDeveloper && input) && {leadManagement}),
  })
  if (answer?.statusCode && answer.statusCode >= 400) throw new Error(answer.message ?? answer.code ?? 'The enquiry was refused')
}

/** Of a call or a chat. Whoever gets in touch doesn't wait for it, and isn't stopped when it fails. */
export const captureLead = (contact: Contact, lead: Lead) => sendLead(contact, lead).catch(captureException)
