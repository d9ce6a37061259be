import {template} from '../answers/media.ts'
import {articles as written} from '../data/articles.ts'
import type {Asker} from './Asker.ts'
import {mediaOf} from './listingRecord.ts'
import type {Topic} from './Topic.ts'

const PAGE_SIZE = 10

function articles({category = 'guides', pageToken = 1}: {category?: string; pageToken?: number}, {call, world}: Asker) {
  const {origin} = call.answering
  const all = written[category] ?? []
  const homes = world.markets.my.listings
  const start = (pageToken - 1) * PAGE_SIZE
  return {
    items: all.slice(start, start + PAGE_SIZE).map(([title, scene], index) => ({
      id: `${category}-${start + index + 1}`,
      title,
      url: `${origin}/pages/en-MY/property-guides?article=${category}-${start + index + 1}`,
      category,
      thumbnail: homes.length ? mediaOf(template(origin, homes[(start + index) % homes.length].id, `${scene}-1`)) : null,
    })),
    totalCount: all.length,
    nextPageToken: start + PAGE_SIZE < all.length ? pageToken + 1 : 0,
  }
}

/** What the editors write, by category. */
export const articlesTopic: Topic = {
  types: `
    type Article { id: ID!, title: String, url: String, category: String, snippet: String, thumbnail: Media }
    type ArticlePage { items: [Article], totalCount: Int, nextPageToken: Int }
    extend type Query { articles(category: String, pageToken: Int): ArticlePage }
  `,
  answers: {articles},
}
