import {recordOf} from '../records/StoredRecord'
import {shortlistTableScheme} from './AppSchema'

export interface ShortlistItem {
  id: number
  shortlistId: number
  listing: object
}

export class ShortlistModel extends recordOf(shortlistTableScheme) {
  /** Used by builders. */
  mapToField({id, shortlistId, listing}: ShortlistItem, country: string, keepsShortlistId = false) {
    this.assign({listingId: id, country, listing})
    if (!keepsShortlistId) this.assign({shortlistId})
  }
}
