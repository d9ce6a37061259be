/*
 * Stores hidden listings and converts between the row and a `HideItem`, whose list of tags becomes
 * one text column.
 */
import {number, optional, text} from '../records/columns'
import {recordOf, tableScheme} from '../records/StoredRecord'

const listingHidesTableScheme = tableScheme('listing_hides', {
  listingId: number(),
  action: number(),
  /** Reason codes, joined with ",". */
  reason: text(),
  feedback: optional(text()),
  createdTime: optional(text()),
  updatedTime: optional(text()),
  country: text(),
})

export interface HideItem {
  id: number
  hiddenReason?: {tags: string[]; freetext?: string}
  createdOn?: string | null
  updatedOn?: string | null
}

const HIDDEN = 1

export class ListingHideModel extends recordOf(listingHidesTableScheme) {
  toHideItem(): HideItem {
    const item = {id: this.listingId, createdOn: this.createdTime, updatedOn: this.updatedTime}
    // Without this check ''.split(',') would give [''], one empty tag. Feedback stored without
    // tags is therefore not returned.
    if (!this.reason) return item
    const tags = this.reason.split(',')
    return {...item, hiddenReason: this.feedback ? {tags, freetext: this.feedback} : {tags}}
  }

  /** Used by builders, as is `mapReasonToField`. */
  mapToField(item: HideItem, country: string) {
    this.assign({listingId: item.id, country, action: HIDDEN, createdTime: item.createdOn, updatedTime: item.updatedOn})
    this.mapReasonToField(item)
  }

  mapReasonToField({hiddenReason}: HideItem) {
    // ['A', 'B'] becomes 'A,B', so a tag must not contain a comma, or it would come back as two.
    this.assign({reason: hiddenReason?.tags.join(','), feedback: hiddenReason?.freetext ?? ''})
  }
}
