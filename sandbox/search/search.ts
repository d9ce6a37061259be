import {SortField} from '../../core/market-data/codes.ts'
import type {Listing} from '../data/types.ts'
import type {Criteria} from './criteria.ts'
import {matches, pricePerArea} from './matches.ts'
import {aboutText} from './words.ts'

const PAGE_SIZE = 20

/** Products that let a home stand above its place in the order. */
const adProducts = ['PROMOTED_LISTING', 'FEATURED_LISTING', 'PROJECT_LISTING']

/** Where a run of promoted homes begins, and how long it is. */
const adSlots = [
  {at: 0, length: 2},
  {at: 9, length: 2},
]

const sortValues: Record<string, (home: Listing) => number> = {
  [SortField.Date]: home => -home.postedDaysAgo,
  [SortField.Price]: home => home.price,
  [SortField.FloorSize]: home => home.floorArea ?? 0,
  [SortField.PricePerArea]: pricePerArea,
}

export interface Page {
  listings: Listing[]
  page: number
  total: number
  totalPages: number
}

function sorted(found: Listing[], {sort, order}: Criteria, products: string[]): Listing[] {
  const valueOf = sortValues[sort ?? SortField.Date]
  const direction = (order ?? (sort ? 'asc' : 'desc')) === 'asc' ? 1 : -1
  const inOrder = found.toSorted((a, b) => (valueOf(a) - valueOf(b)) * direction || a.id - b.id)
  // Who asks for the cheapest first gets the cheapest first.
  if ((sort ?? SortField.Date) !== SortField.Date || !products.some(product => adProducts.includes(product))) return inOrder
  const ads = inOrder.filter(home => home.promoted)
  const others = inOrder.filter(home => !home.promoted)
  for (const {at, length} of adSlots) others.splice(at, 0, ...ads.splice(0, length))
  return [...others, ...ads]
}

export function allMatching(homes: Listing[], criteria: Criteria): Listing[] {
  const isMeant = aboutText(criteria.freetext ?? '')
  return homes.filter(home => matches(home, criteria) && isMeant(home))
}

/** A page of the homes that fit. Each home stands on one page, once. */
export function search(homes: Listing[], criteria: Criteria, products: string[] = []): Page {
  const {page = 1, limit = PAGE_SIZE} = criteria
  const found = sorted(allMatching(homes, criteria), criteria, products)
  return {listings: found.slice((page - 1) * limit, page * limit), page, total: found.length, totalPages: Math.ceil(found.length / limit)}
}
