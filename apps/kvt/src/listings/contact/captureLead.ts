import {Platform} from 'react-native'
import {captureException} from '@/core/report/captureException'
import {visitorId} from '@kvt/analytics/visitorId'
import type {Caller} from '@kvt/user/User'
import {type Contact, isDeveloper} from './Contact'
import {type LeadRequest, leads, sendRequest} from './leadRequest'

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
  // Nobody rents a new launch.
  return listing.channels?.[0] === 'rent' ? 'RENT' : 'BUY'
}

interface Lead {
  /** The way they chose. */
  way: 'call' | 'whatsapp' | 'email'
  account?: Caller
  platform?: string
  input?: Message
  /** What a developer is asked for. */
  intents?: readonly string[]
  withBrochure?: boolean
}

function requestOf(contact: Contact, {way, account, platform = Platform.OS, input, intents, withBrochure}: Lead): LeadRequest {
  const {listing, entities} = contact
  const [entity] = entities
  const isForDeveloper = isDeveloper(contact)
  const document = listing ? 'enquireListing' : isForDeveloper ? 'enquireOrganisation' : 'enquireLister'
  const called = listing?.listers?.find(({id}) => id === entity?.id) ?? listing?.listers?.[0]
  const leadManagement = {
    userId: account?.id,
    comId: account?.comId,
    listerId: listing ? called?.id : isForDeveloper ? undefined : entity?.id,
    listerRole: 'agent',
    leadSourceAction: way,
    leadSourcePage: leadPageOf(contact),
    leadIntent: leadIntentOf(contact),
    platform,
  }
  const variables = {
    id: listing?.id ?? entity.id,
    appId: visitorId(),
    input: {email: account?.email, ...input},
    ...(document === 'enquireListing' && input && {sectionType: withBrochure ? 2 : 1, intents}),
    // Developers learn of messages another way.
    ...(!(isForDeveloper && input) && {leadManagement}),
  }
  return {document, variables}
}

/** Tells the service that somebody writes to a lister. Fails when it refuses. */
export const sendLead = async (contact: Contact, lead: Lead): Promise<void> => sendRequest(requestOf(contact, lead))

/** Of a call or a chat. Whoever gets in touch doesn't wait for it, and isn't stopped when it fails. */
export async function captureLead(contact: Contact, lead: Lead): Promise<void> {
  try {
    await leads.tell(requestOf(contact, lead))
  } catch (error) {
    captureException(error)
  }
}
