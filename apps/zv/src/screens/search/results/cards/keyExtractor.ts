import type {ListingRecord} from '@zv/listings/ListingRecord'

/** The key of a row: a listing may stand in the results more than once. */
export const keyExtractor = ({listId, id}: ListingRecord) => listId ?? String(id)
