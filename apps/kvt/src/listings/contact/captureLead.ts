import {Platform} from 'react-native'
import {graphql} from '@kvt/base/graphql'
import type {Account} from '@kvt/user/account'
import type {Listing} from '../Listing'

const answer = '{ code message statusCode }'

const documents = {
  enquireListing: `mutation enquireListing($id: String!, $appId: String!, $input: EnquireInput, $leadManagement: LeadManagement) {
  enquireListing(id: $id, appId: $appId, input: $input, leadManagement: $leadManagement) ${answer}
}`,
  enquireLister: `mutation enquireLister($id: String!, $appId: String!, $input: EnquireInput, $leadManagement: LeadManagement) {
  enquireLister(id: $id, appId: $appId, input: $input, leadManagement: $leadManagement) ${answer}
}`,
}

export interface Lead {
  /** What it is about, if it isn't the lister alone. */
  listing?: Listing
  listerId?: string
  leadSourceAction: 'call' | 'whatsapp' | 'email'
  /** The results, a listing's page, or an agent's. */
  leadSourcePage?: 'SRP' | 'LDP' | 'APP'
}

/** Who wants what, as every kind of enquiry tells it. */
export const leadManagement = ({listing, listerId, leadSourceAction, leadSourcePage}: Lead, account?: Account) => ({
  userId: account?.id,
  comId: account?.comId,
  listerId,
  listerRole: 'agent',
  leadSourceAction,
  leadSourcePage,
  leadIntent: listing ? (listing.channels?.[0] === 'sale' ? 'BUY' : 'RENT') : 'OTHER',
  platform: Platform.OS,
})

/** Tells the service that somebody calls or writes to a lister. They go on whether it has heard or not. */
export async function captureLead(lead: Lead, account?: Account): Promise<void> {
  const id = lead.listing?.id ?? lead.listerId
  const variables = {id, appId: '', input: {email: account?.email}, leadManagement: leadManagement(lead, account)}
  await graphql(documents[lead.listing ? 'enquireListing' : 'enquireLister'], variables).catch(() => {})
}
