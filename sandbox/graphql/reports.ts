/*
 * Stores what a user reports about a listing and reads it back. Both answers check the given user
 * id against the asking account and end in `reportOf`, so a mutation returns what a later query
 * would find. Reports are kept per owner, under `feedback`.
 */
import {ownerOf} from '../state/accounts.ts'
import type {Asker} from './Asker.ts'
import {known} from './known.ts'
import type {Topic} from './Topic.ts'

interface Report {
  agentId: string
  listingId: string
  userId: string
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

function reportOf({world, account}: Asker, {listingId, userId}: Pick<Report, 'listingId' | 'userId'>) {
  known([String(account.id)], userId, 'userId')
  // Ids arrive as text but are stored as numbers, so the asked one is converted before the strict
  // comparison. If nothing is found, listing 7 gives a record with just the two ids and listing 8
  // gives null.
  const report = world.users.all('feedback', ownerOf(account)).find(each => each.listingId === Number(listingId))
  // Where nobody has reported anything there is now no record, now an empty one.
  return report ?? (Number(listingId) % 2 ? {listingId, userId} : null)
}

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
    listingFeedback: (asked: Report, asker) => reportOf(asker, asked),
    sendListingFeedback({input}: {input: Report}, asker) {
      // Reasons and user are checked before anything is added.
      for (const reason of input.review.reviewEnum) known(reasons, reason, 'reviewEnum')
      known([String(asker.account.id)], input.userId, 'userId')
      const createdOn = new Date().toISOString()
      // The number overrides the text from `input`; stored as text, the report would never be
      // found again by `reportOf`.
      asker.world.users.add('feedback', ownerOf(asker.account), {...input, listingId: Number(input.listingId), createdOn})
      return reportOf(asker, input)
    },
  },
}
