import {parseJson} from '../../parseJson'
import {json, number, optional, text} from '../../records/columns'
import {recordOf, tableScheme} from '../../records/StoredRecord'

export interface HiddenReason {
  reasons: string[]
  freetext: string
}

function sanitizeHiddenReason(value: unknown): HiddenReason {
  const reason = typeof value === 'string' ? parseJson(value) : value
  return (reason || {reasons: [], freetext: ''}) as HiddenReason
}

const listingHideTableScheme = tableScheme('listing_hide', {
  hideId: number(),
  listingId: number(),
  userId: text(),
  hiddenReason: json(sanitizeHiddenReason),
  createdOn: text(),
  /** When the listing was last hidden again; empty until then. */
  updatedOn: text(),
  hiddenFrom: optional(text()),
  lastAccessedFrom: optional(text()),
})

/** A listing that a user has hidden. */
export class ListingHideEntity extends recordOf(listingHideTableScheme) {}
