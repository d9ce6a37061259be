/*
 * Stores shortlisted listings, each row filled from a `ShortlistItem`.
 */
import {json, number, text} from '../records/columns'
import {recordOf, tableScheme} from '../records/StoredRecord'

const shortlistTableScheme = tableScheme('shortlist', {
  listingId: number(),
  shortlistId: number(),
  listing: json<object>(),
  country: text(),
})

export interface ShortlistItem {
  id: number
  shortlistId: number
  listing: object
}

export class ShortlistModel extends recordOf(shortlistTableScheme) {
  /** Used by builders. */
  mapToField({id, shortlistId, listing}: ShortlistItem, country: string, keepsShortlistId = false) {
    this.assign({listingId: id, country, listing})
    // A column left unassigned keeps its stored value: a row with 1 stays at 1 though the item
    // says 2.
    if (!keepsShortlistId) this.assign({shortlistId})
  }
}
