import {firstId} from '../data/homes.ts'
import type {Listing, UnitType} from '../data/types.ts'

export type Channel = 'sale' | 'rent' | 'new'

export function channelOf({intent, subType}: Listing): Channel {
  if (subType === 'PROJ') return 'new'
  return intent === 'SALE' ? 'sale' : 'rent'
}

/** The types of home that a project still has. */
export const typesOnOffer = ({unitTypes = []}: Listing) => unitTypes.filter(({active}) => active)

/** The cars that have a place with a home of such a type. */
export const parkingOf = ({bedrooms}: UnitType) => Math.min(2, bedrooms)

/** What a square foot costs in a project, from the cheapest to the dearest of its homes. */
export function pricesPerArea(home: Listing): [lowest: number, highest: number] {
  const prices = typesOnOffer(home).flatMap(unit => [unit.minPrice / unit.minArea, unit.maxPrice / unit.maxArea])
  return [Math.round(Math.min(...prices)), Math.round(Math.max(...prices))]
}

/** A project whose developer adds something. */
export const hasDeal = ({id, subType}: Listing) => subType === 'PROJ' && id % 2 === 0

const DAY = 24 * 3600_000

const extras = [
  {valueCode: 'PARKING', description: 'A second parking bay without charge', displayOrder: 3},
  {valueCode: 'FURNISHING', description: 'Kitchen cabinets and air-conditioning included', displayOrder: 2},
]

/** What comes on top of such a project, and until when. */
export function dealOf(home: Listing) {
  if (!hasDeal(home)) return undefined
  const {id} = home
  const tag = ['5% rebate', 'Free legal fees'][(id >> 1) % 2]
  const day = (away: number) => new Date(Date.now() + away * DAY).toISOString()
  return {
    dealTag: tag,
    title: `For the first ${20 + (id % 5) * 10} buyers`,
    status: 'ACTIVE',
    dealStartDate: day(-20),
    dealEndDate: day(12 + (id % 7) * 5),
    dealTypes: [...extras.slice(id % 3 ? 0 : 1), {valueCode: 'REBATE', description: tag, displayOrder: 1}],
    remarks: [
      '<p>For bookings made at the show flat, on the homes that are marked in the price list. Ask for the terms before you sign.</p>',
      '<ul><li>The booking fee counts towards the price</li><li>One offer for each buyer</li></ul>',
      '<p>The developer may end the offer early once all marked homes are booked, and pays it out when the loan is signed.</p>',
    ].join(''),
  }
}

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
