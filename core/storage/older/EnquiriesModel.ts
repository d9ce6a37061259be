/*
 * Stores enquiries and converts between the flat row and the nested `StoredEnquiry`. `mapToField`
 * fills a draft within a builder, and `toEnquiry` turns a row back.
 */
import {json, number, optional, text} from '../records/columns'
import {recordOf, tableScheme} from '../records/StoredRecord'

const enquiriesTableScheme = tableScheme('enquiries', {
  listingId: number(),
  actions: optional(json<string[]>()),
  enquiryType: text(),
  actionFrom: optional(text()),
  createdTime: number(),
  updatedTime: optional(number()),
  country: text(),
  listing: json<object>(),
})

export interface StoredEnquiry {
  listingId: number
  actions: string[] | null
  actionFrom: string | null
  metadata: {enquiryType: string}
  createdOn: number
  updatedOn: number | null
  listing: object
}

export class EnquiriesModel extends recordOf(enquiriesTableScheme) {
  toEnquiry(): StoredEnquiry {
    const {listingId, actions, actionFrom, enquiryType, createdTime, updatedTime, listing} = this
    return {listingId, actions, actionFrom, metadata: {enquiryType}, createdOn: createdTime, updatedOn: updatedTime, listing}
  }

  /** Used by builders. */
  mapToField({metadata, createdOn, updatedOn, ...enquiry}: StoredEnquiry, country: string) {
    // The rest object carries `listingId`, `actions`, `actionFrom` and `listing`, whose names
    // match the columns; the other fields are renamed by hand. `country` is stored, but
    // `toEnquiry` doesn't return it.
    this.assign({...enquiry, enquiryType: metadata.enquiryType, createdTime: createdOn, updatedTime: updatedOn, country})
  }
}
