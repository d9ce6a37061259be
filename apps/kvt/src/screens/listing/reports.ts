import {graphql} from '@kvt/base/graphql'

const SEND = `mutation ($input: ListingFeedbackInput) {
  sendListingFeedback(input: $input) { agentId createdOn listingId review { reviewEnum reviewText } type updatedOn userId }
}`

const REPORTED = `query ($listingId: String!, $userId: String!) { listingFeedback(listingId: $listingId, userId: $userId) { createdOn } }`

export interface Report {
  listingId: string
  agentId: string
  userId: string
  review: {reviewEnum: string[]; reviewText: string}
}

export const sendReport = (input: Report) => graphql(SEND, {input})

/** When somebody has reported a listing; nothing if they haven't. */
export const reportedOn = async (asked: {listingId: string; userId: string}, signal?: AbortSignal) =>
  (await graphql<{listingFeedback: {createdOn?: string} | null}>(REPORTED, asked, signal)).listingFeedback?.createdOn
