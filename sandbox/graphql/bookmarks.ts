import {ownerOf} from '../state/accounts.ts'
import {type Asker, ServiceRefusal} from './Asker.ts'
import {listingRecord} from './listingRecord.ts'
import type {Topic} from './Topic.ts'

const keptBy = ({account, world}: Asker) =>
  world.users
    .all('shortlist', ownerOf(account))
    .filter(({market}) => market === 'my')
    .toReversed()

/** The homes that a user keeps, with those that Zorvani's hearts keep in Malaysia. */
export const bookmarks: Topic = {
  types: `
    type Bookmark { listing: Listing }
    type Pagination { page: Int, limit: Int, total: Int, nextPageToken: Int }
    type BookmarkPage { items: [Bookmark], pagination: Pagination }
    input BookmarksInput { limit: Int!, page: Int! }
    input BookmarkInput { id: String! }
    extend type Query { viewerBookmarks(input: BookmarksInput!): BookmarkPage }
    extend type Mutation { addViewerBookmark(input: BookmarkInput!): Boolean, removeViewerBookmark(input: BookmarkInput!): Boolean }
  `,
  answers: {
    viewerBookmarks({input: {limit, page}}, asker: Asker) {
      const kept = keptBy(asker)
      const homes = kept.slice((page - 1) * limit, page * limit).map(({listingId}) => asker.world.listing(listingId))
      return {
        items: homes.flatMap(home => (home ? {listing: listingRecord(home, asker)} : [])),
        pagination: {page, limit, total: kept.length, nextPageToken: page * limit < kept.length ? page + 1 : null},
      }
    },
    addViewerBookmark({input}, asker: Asker) {
      const id = Number(input.id)
      if (!asker.world.listing(id)) throw new ServiceRefusal(404, 'There is no such listing')
      if (!keptBy(asker).some(({listingId}) => listingId === id)) {
        asker.world.users.add('shortlist', ownerOf(asker.account), {listingId: id, market: 'my', savedAt: new Date().toISOString()})
      }
      return true
    },
    removeViewerBookmark({input}, asker: Asker) {
      const gone = keptBy(asker).filter(({listingId}) => listingId === Number(input.id))
      asker.world.users.remove(...gone.map(({id}) => id))
      return true
    },
  },
}
