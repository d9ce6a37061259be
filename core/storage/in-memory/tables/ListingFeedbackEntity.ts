/*
 * Defines the `listing_feedback` row, whose codes pass through a sanitizer that yields a list.
 */
import {parseJson} from '../../parseJson'
import {boolean, json, number, text} from '../../records/columns'
import {recordOf, tableScheme} from '../../records/StoredRecord'

/**
 * Accepts a list or its JSON text: '["A"]' gives ['A'], while broken text, null or an object gives
 * []. The items are not checked.
 */
function sanitizeReviewEnum(value: unknown): string[] {
  const codes = typeof value === 'string' ? parseJson(value) : value
  return Array.isArray(codes) ? codes : []
}

const listingFeedbackTableScheme = tableScheme('listing_feedback', {
  _id: text(),
  listingId: text(),
  userId: text(),
  agentId: text(),
  rating: number(),
  reviewEnum: json(sanitizeReviewEnum),
  isLiked: boolean(),
  reviewStr: text(),
  createdOn: text(),
  updatedOn: text(),
})

/** A user's report on a listing. */
export class ListingFeedbackEntity extends recordOf(listingFeedbackTableScheme) {}
