import {template} from '../answers/media.ts'
import {articles as written} from '../data/articles.ts'
import {type Asker, ServiceRefusal} from './Asker.ts'
import {mediaOf} from './listingRecord.ts'
import type {Topic} from './Topic.ts'

const PAGE_SIZE = 10

/** What is told on the page of a project comes from the guides. */
const OF_PROJECT = 'primary-pdp'

interface Wanted {
  category: string
  pageSize?: number | null
  pageToken?: number | null
  projectId?: string | null
}

function articles({category: wanted, pageSize, pageToken, projectId}: Wanted, {call, world}: Asker) {
  if ((wanted === OF_PROJECT) !== Boolean(projectId)) throw new ServiceRefusal(400, `"${OF_PROJECT}" and a project’s id belong together`)
  const category = wanted === OF_PROJECT ? 'guides' : wanted
  const all = written[category]
  if (!all) throw new ServiceRefusal(400, `There are no articles about "${wanted}"`)
  const {origin} = call.answering
  const homes = world.markets.my.listings
  const size = pageSize ?? PAGE_SIZE
  const page = pageToken ?? 1
  const start = (page - 1) * size
  function pictureOf(home: number | undefined, scene: string) {
    return home === undefined ? null : mediaOf(template(origin, home, `${scene}-1`))
  }
  return {
    items: all.slice(start, start + size).map(([title, scene], index) => {
      const place = start + index + 1
      const picture = pictureOf(homes[(start + index) % homes.length]?.id, scene)
      return {
        id: `${category}-${place}`,
        title,
        snippet: 'What to look at, what to ask, and what it costs.',
        url: `${origin}/pages/en-MY/property-guides/${category}-${place}`,
        category,
        thumbnail: picture,
        cover: picture,
      }
    }),
    totalCount: all.length,
    // After the last page comes now 0, now nothing.
    nextPageToken: start + size < all.length ? page + 1 : category === 'news' ? 0 : null,
  }
}

/** What the editors write, by category. */
export const articlesTopic: Topic = {
  types: `
    type ArticlePicture { url: String }
    type Article { id: ID, title: String, url: String, category: String, snippet: String, thumbnail: ArticlePicture, cover: ArticlePicture }
    type ArticlePage { items: [Article], totalCount: Int, nextPageToken: Int }
    extend type Query { articles(category: String!, pageSize: Int, pageToken: Int, projectId: String): ArticlePage }
  `,
  answers: {articles},
}
