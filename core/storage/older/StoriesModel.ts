/*
 * Stores stories and converts between the row and a `StoredStory`, whose names differ for the id,
 * the last page seen and the time. `mapToField` writes within a builder and `toStory` reads back.
 */
import {json, number, text} from '../records/columns'
import {recordOf, tableScheme} from '../records/StoredRecord'

const storiesTableScheme = tableScheme('stories', {
  listingId: number(),
  storyId: number(),
  /** As the older layer's mapper makes it. */
  listing: json<object>(),
  country: text(),
  fetchedTime: number(),
  lastSeenPageIndex: number(),
  seenState: number(),
  parentListingId: number(),
  priority: number(),
  listingType: text(),
})

export interface StoredStory {
  id: number
  listingId: number
  listing: {typeCode?: string}
  lastSeenIndex: number
  seenState: number
  parentListingId: number
  priority: number
  fetchedOn: number
  lastSeenTime: number
}

export class StoriesModel extends recordOf(storiesTableScheme) {
  toStory(): StoredStory {
    const {storyId, listingId, listing, lastSeenPageIndex, seenState, parentListingId, priority, fetchedTime} = this
    // One column feeds both times, and `mapToField` ignores `lastSeenTime`: a story written with
    // `fetchedOn` 5 and `lastSeenTime` 9 reads back with 5 for both.
    const times = {fetchedOn: fetchedTime, lastSeenTime: fetchedTime}
    return {id: storyId, listingId, listing, lastSeenIndex: lastSeenPageIndex, seenState, parentListingId, priority, ...times}
  }

  /** Used by builders. */
  mapToField(story: StoredStory, country: string) {
    const {listingId, listing, seenState, parentListingId, priority} = story
    // `listingType` copies the listing's type code at the time of writing, so a changed listing
    // needs another `mapToField`.
    const shared = {listingId, listing, seenState, parentListingId, priority, listingType: listing.typeCode, country}
    this.assign({...shared, storyId: story.id, fetchedTime: story.fetchedOn, lastSeenPageIndex: story.lastSeenIndex})
  }
}
