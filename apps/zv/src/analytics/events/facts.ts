import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {AgentRatingSummary} from '../trackedTypes'
import type {IntentType} from '../vocabulary/categories'

// Facts in the form in which events carry them.

export const intentOf = (isSale?: boolean): IntentType => (isSale ? 'Sale' : 'Rent')

export const yesOrNo = (flag?: boolean) => (flag ? 'yes' : 'no')

/** Nothing for what is not known. */
export const textFlag = (flag?: boolean) => (flag === undefined ? undefined : flag ? 'True' : 'False')

/** Numbers and texts alike; 0 and the empty text name nobody. */
export const idText = (id?: number | string | null) => (id ? String(id) : undefined)

export const promotedTypesOf = (listing: ListingRecord | undefined, withExplainerLabel?: boolean) =>
  (withExplainerLabel && listing?.isPromoted && listing.promotedTypes) || null

export const agentRatingOf = (rating?: AgentRatingSummary) =>
  rating && {reviewCount: rating.totalRating ?? 0, ratingAverage: rating.averageRating ?? 0}
