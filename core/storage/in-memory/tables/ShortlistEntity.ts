import {text} from '../../records/columns'
import {recordOf, tableScheme} from '../../records/StoredRecord'

export const ShortlistColumnName = {ShortlistId: 'shortlistId', ListingId: 'listingId'} as const

const shortlistTableScheme = tableScheme('shortlists', {
  /** The server's id of the mark; the listing's id while the server doesn't know of it. */
  [ShortlistColumnName.ShortlistId]: text(),
  [ShortlistColumnName.ListingId]: text(),
})

/** A mark on a listing. One listing may have several. */
export class ShortlistEntity extends recordOf(shortlistTableScheme) {}
