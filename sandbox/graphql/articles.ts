import {template} from '../answers/media.ts'
import {articles as written} from '../data/articles.ts'
import type {Asker} from './Asker.ts'
import {mediaOf} from './listingRecord.ts'
import type {Topic} from './Topic.ts'

const PAGE_SIZE = 10

interface Wanted {
  category?: string
  pageToken?: number
  projectId?: string
}

function articles({category: wanted = 'guides', pageToken = 1, projectId}: Wanted, {call, world}: Asker) {
  // What is told on the page of a project comes from the guides.
  const category = projectId ? 'guides' : wanted
  const {origin} = call.answering
  const all = written[category] ?? []
  const homes = world.markets.my.listings
  const start = (pageToken - 1) * PAGE_SIZE
  function picturesOf(home: number | undefined, scene: string) {
    const picture = home === undefined ? null : mediaOf(template(origin, home, `${scene}-1`))
    return {thumbnail: picture, cover: picture}
  }
  return {
    items: all.slice(start, start + PAGE_SIZE).map(([title, scene], index) => ({
      id: `${category}-${start + index + 1}`,
      title,
      snippet: 'What to look at, what to ask, and what it costs.',
      url: `${origin}/pages/en-MY/property-guides?article=${category}-${start + index + 1}`,
      category,
      ...picturesOf(homes[(start + index) % homes.length]?.id, scene),
    })),
    totalCount: all.length,
    nextPageToken: start + PAGE_SIZE < all.length ? pageToken + 1 : 0,
  }
}

/** What the editors write, by category. */
export const articlesTopic: Topic = {
  types: `
    type Article { id: ID!, title: String, url: String, category: String, snippet: String, thumbnail: Media, cover: Media }
    type ArticlePage { items: [Article], totalCount: Int, nextPageToken: Int }
    extend type Query { articles(category: String, pageToken: Int, projectId: String): ArticlePage }
  `,
  answers: {articles},
}
