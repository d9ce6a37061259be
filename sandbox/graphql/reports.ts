import {ownerOf} from '../state/accounts.ts'
import type {Asker} from './Asker.ts'
import {known} from './known.ts'
import type {Topic} from './Topic.ts'

interface Report {
  agentId: string
  listingId: string
  review: {reviewEnum: string[]; reviewText: string}
}

const reasons = [
  'discrimination',
  'uncontactable-agent',
  'no-longer-available',
  'duplicate-listing',
  'unauthorized-listing',
  'fake-listing',
  'inaccurate-details',
  'inaccurate-price',
  'inaccurate-size',
  'inaccurate-location',
  'inaccurate-photo',
  'others',
]

const reportOf = ({world, account}: Asker, listingId: string) =>
  world.users.all('feedback', ownerOf(account)).find(report => report.listingId === Number(listingId))

/** What people find wrong with a listing. */
export const reports: Topic = {
  types: `
    input ReviewInput { reviewEnum: [String!]!, reviewText: String! }
    input ListingFeedbackInput { agentId: String!, listingId: String!, review: ReviewInput!, userId: String! }
    type FeedbackReview { reviewEnum: [String], reviewText: String }
    type ListingFeedback {
      agentId: String, createdOn: String, listingId: String, review: FeedbackReview, type: String, updatedOn: String, userId: String
    }
    extend type Query { listingFeedback(listingId: String!, userId: String!): ListingFeedback }
    extend type Mutation { sendListingFeedback(input: ListingFeedbackInput): ListingFeedback }
  `,
  answers: {
    listingFeedback: ({listingId}: Report, asker) => reportOf(asker, listingId),
    sendListingFeedback({input}: {input: Report}, asker) {
      for (const reason of input.review.reviewEnum) known(reasons, reason, 'reviewEnum')
      const createdOn = new Date().toISOString()
      asker.world.users.add('feedback', ownerOf(asker.account), {...input, listingId: Number(input.listingId), createdOn})
      return reportOf(asker, input.listingId)
    },
  },
}
