/*
 * Describes the older layer's tables as one database scheme with column names in snake case.
 * `OlderDatabase` takes its tables from the models' own schemes, which repeat these columns, so a
 * column has to be changed in both places to keep them alike.
 */
import {json, number, optional, text} from '../records/columns'
import type {DatabaseScheme} from '../records/RecordDatabase'
import {tableScheme} from '../records/StoredRecord'

/** A listing as the older layer's mapper makes it. */
type Listing = object

export const listingHidesTableScheme = tableScheme('listing_hides', {
  listingId: number(),
  action: number(),
  /** Reason codes, joined with ",". */
  reason: text(),
  feedback: optional(text()),
  createdTime: optional(text()),
  updatedTime: optional(text()),
  country: text(),
})

export const shortlistTableScheme = tableScheme('shortlist', {
  listingId: number(),
  shortlistId: number(),
  listing: json<Listing>(),
  country: text(),
})

/**
 * The times are numbers here, whereas `listing_hides` keeps its times as text.
 */
export const enquiriesTableScheme = tableScheme('enquiries', {
  listingId: number(),
  actions: optional(json<string[]>()),
  enquiryType: text(),
  actionFrom: optional(text()),
  createdTime: number(),
  updatedTime: optional(number()),
  country: text(),
  listing: json<Listing>(),
})

/**
 * A single time is kept for each story; `StoriesModel` reads both of its times from it.
 */
export const storiesTableScheme = tableScheme('stories', {
  listingId: number(),
  storyId: number(),
  listing: json<Listing>(),
  country: text(),
  fetchedTime: number(),
  lastSeenPageIndex: number(),
  seenState: number(),
  parentListingId: number(),
  priority: number(),
  listingType: text(),
})

export const AppSchema: DatabaseScheme = {
  tables: [listingHidesTableScheme, shortlistTableScheme, enquiriesTableScheme, storiesTableScheme],
  steps: [],
  columnCase: 'snake',
}
