import {firstId} from '../data/homes.ts'
import type {Listing} from '../data/types.ts'

export type Channel = 'sale' | 'rent' | 'new'

export function channelOf({intent, subType}: Listing): Channel {
  if (subType === 'PROJ') return 'new'
  return intent === 'SALE' ? 'sale' : 'rent'
}

/** A project whose developer adds something. */
export const hasDeal = ({id, subType}: Listing) => subType === 'PROJ' && id % 2 === 0

export const hasTour = ({id, subType, videos}: Listing) => videos.includes('tour') || (subType === 'PROJ' && id % 3 === 0)

/** The homes made by hand stand first in the market's list. */
const PLANNED = 40

/** Sold or rented out since. They are found by who asks for them. */
export const isTransacted = ({id, subType}: Listing) => id - firstId.my >= PLANNED && id % 23 === 5 && !subType

const tierOfAd: Partial<Record<NonNullable<Listing['promoted']>, number>> = {'Type 1': 4, 'Type 3': 4, project: 3, featured: 3}

/** What the lister pays for the card, from 1 to 4. */
export function tierOf({id, promoted, specialist}: Listing): number {
  if (promoted) return tierOfAd[promoted]!
  if (specialist) return 2
  return [1, 3, 1, 1, 2, 1, 1, 2, 1, 1, 4, 1, 1][id % 13]
}
