import {LeadService} from '@/core/enquiry/LeadService'
import {graphql, GraphQLError} from '@kvt/base/graphql'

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

/** A contact in the service's words, which a device can keep. */
export interface LeadRequest {
  document: keyof typeof documents
  variables: object
}

/** Fails when the service refuses, also within a usual answer. */
export async function sendRequest({document, variables}: LeadRequest): Promise<void> {
  const {answer} = await graphql<Answer>(documents[document], variables)
  const {statusCode = 200, message, code} = answer ?? {}
  if (statusCode >= 400) throw new GraphQLError([{statusCode, message: message ?? code ?? 'The enquiry was refused'}])
}

/** Calls and chats. */
export const leads = new LeadService('kelmora', sendRequest)
