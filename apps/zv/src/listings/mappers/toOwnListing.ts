import type {ListingAnswer} from '@/core/listing/ListingAnswer'
import type {ListingRecord} from '../ListingRecord'
import {PaginatedListingsMapper} from './PaginatedListingsMapper'
import {generateListId} from './resultMarks'
import type {V1Listing} from './V1Listing'
import {V5PaginatedListingsMapper} from './V5PaginatedListingsMapper'

export type OwnListingAnswer = ListingAnswer | V1Listing

const newer = new V5PaginatedListingsMapper()
const older = new PaginatedListingsMapper()

/** A home of the user's own lists, which may tell of it as the search does or as the older listings service. */
export function toOwnListing(answer: OwnListingAnswer, page: number, index: number, limit: number): ListingRecord {
  if ('listingType' in answer) return newer.v5ToSrpListing(answer, page, index, limit)
  return {
    ...older.toListing(answer as V1Listing),
    listId: generateListId(answer.id),
    analyticsInfo: {page, rankingInPage: index + 1, limit},
  }
}
