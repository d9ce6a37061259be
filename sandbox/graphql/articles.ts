import {template} from '../answers/media.ts'
import type {Asker} from './Asker.ts'
import {mediaOf} from './listingRecord.ts'
import type {Topic} from './Topic.ts'

const PAGE_SIZE = 10

const titles: Record<string, string[]> = {
  guides: [
    'Buying your first home: what it costs besides the price',
    'Freehold or leasehold: what the difference means for you',
    'How much can you borrow? A sum for the back of an envelope',
    'Viewing a condo: twelve things to look at twice',
    'Renting out a room: what belongs in the agreement',
    'Stamp duty, step by step',
    'What to ask before you pay a booking fee',
    'Strata titles without the fog',
    'Moving house with children and cats',
    'Reading a floor plan like an architect',
    'Your rights when the keys come late',
    'An auction from the inside',
  ],
  lifestyle: [
    'Five towns where you can leave the car at home',
    'Small balcony, large garden',
    'Where the morning market is next door',
    'A studio that feels like two rooms',
    'Quiet streets within reach of the train',
  ],
  news: [
    'A new train line brings three towns closer',
    'Fewer empty condos than a year ago',
    'What the new budget holds for first-time buyers',
    'Rents in the Klang Valley: calm after a busy year',
  ],
}

function articles({category = 'guides', pageToken = 1}: {category?: string; pageToken?: number}, {call, world}: Asker) {
  const {origin} = call.answering
  const all = titles[category] ?? []
  const homes = world.markets.my.listings
  const start = (pageToken - 1) * PAGE_SIZE
  return {
    items: all.slice(start, start + PAGE_SIZE).map((title, index) => ({
      id: `${category}-${start + index + 1}`,
      title,
      url: `${origin}/pages/en-MY/property-guides?article=${category}-${start + index + 1}`,
      category,
      thumbnail: homes.length ? mediaOf(template(origin, homes[(start + index) % homes.length].id, 'living-1')) : null,
    })),
    totalCount: all.length,
    nextPageToken: start + PAGE_SIZE < all.length ? pageToken + 1 : 0,
  }
}

/** What the editors write, by category. */
export const articlesTopic: Topic = {
  types: `
    type Article { id: ID!, title: String, url: String, category: String, snippet: String, thumbnail: Media }
    type ArticlePage { items: [Article!], totalCount: Int, nextPageToken: Int }
    extend type Query { articles(category: String, pageToken: Int): ArticlePage }
  `,
  answers: {articles},
}
