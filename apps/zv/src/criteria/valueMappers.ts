import {ANY_CODE, LISTING_TYPE_GROUP_HDB, SortField} from '@/core/market-data/codes'
import type {Market} from '@/core/market-data/types'
import {RentalType} from './config/filterCodes'

// Filter values as a criteria holds them, turned into values of the search query and back.

export const DEFAULT_KEY = '0'
export const ONE_MONTH_KEY = '1'
export const TWO_MONTHS_KEY = '2'
export const THREE_MONTHS_KEY = '3'
export const THREE_PLUS_MONTHS_KEY = '4'

const OPEN = -1

export interface AvailabilityWindow {
  minAvailabilityFrom: number
  maxAvailabilityTo: number
}

/** Days from today. */
const availabilityWindows: Record<string, AvailabilityWindow> = {
  [DEFAULT_KEY]: {minAvailabilityFrom: OPEN, maxAvailabilityTo: 0},
  [ONE_MONTH_KEY]: {minAvailabilityFrom: OPEN, maxAvailabilityTo: 30},
  [TWO_MONTHS_KEY]: {minAvailabilityFrom: 30, maxAvailabilityTo: 60},
  [THREE_MONTHS_KEY]: {minAvailabilityFrom: 60, maxAvailabilityTo: 90},
  [THREE_PLUS_MONTHS_KEY]: {minAvailabilityFrom: 90, maxAvailabilityTo: OPEN},
}

export const LEASE_TERM_YEAR_SUFFIX = 'YR'
export const THREE_OR_MORE_KEY = '3More'

/** Codes that stand for a run of years. */
export const LEASE_TERM_RANGES: Record<string, {start: number; length: number}> = {
  [THREE_OR_MORE_KEY + LEASE_TERM_YEAR_SUFFIX]: {start: 3, length: 18},
}

/** So many of the projects that pay for their place lead the new launches. */
export const PREMIUM_PROJECT_LISTING_LIMITS: Record<Market, number> = {my: 7, sg: 0, th: 0}

/** An entry may join several codes with ",". */
export function mapArray(list?: string[]) {
  return list?.flatMap(entry => entry.split(','))
}

export function mapBeds(rentalType: string | undefined, beds: string[] | undefined, bedroomValues?: {code: string}[]) {
  if (rentalType === RentalType.RoomOnly) return [ANY_CODE]
  if (beds?.length || rentalType !== RentalType.EntireUnit || !bedroomValues?.length) return mapArray(beds)
  // A whole unit with any number of bedrooms: naming them all leaves out rooms.
  return mapArray(bedroomValues.map(({code}) => code))
}

/** Some look for a room or a small flat, whichever they find. */
export function rentalTypeOf(beds: string[] = []) {
  if (!beds.includes(ANY_CODE)) return beds.length ? RentalType.EntireUnit : RentalType.All
  return beds.length === 1 ? RentalType.RoomOnly : RentalType.All
}

export function mapAvailability(keys?: string[]): Partial<AvailabilityWindow> {
  if (!keys?.length) return {}
  const windows = keys.flatMap(key => availabilityWindows[key] ?? [])
  if (keys.length === 1) return {...windows[0]}
  if (!windows.length) return {minAvailabilityFrom: OPEN, maxAvailabilityTo: OPEN}
  return {
    minAvailabilityFrom: Math.min(...windows.map(window => window.minAvailabilityFrom)),
    maxAvailabilityTo: keys.includes(THREE_PLUS_MONTHS_KEY) ? OPEN : Math.max(...windows.map(window => window.maxAvailabilityTo)),
  }
}

/** The keys whose windows lie within the given one, by their end; the open-ended one comes first. */
export function reverseMapAvailability({minAvailabilityFrom: from, maxAvailabilityTo: to}: AvailabilityWindow) {
  const bounded = [DEFAULT_KEY, ONE_MONTH_KEY, TWO_MONTHS_KEY, THREE_MONTHS_KEY].filter(key => {
    const window = availabilityWindows[key]
    return (from === OPEN || from <= window.minAvailabilityFrom) && (to === OPEN || to >= window.maxAvailabilityTo)
  })
  const isOpenEnded = from >= 90 || (to === OPEN && bounded.length > 0)
  return isOpenEnded ? [THREE_PLUS_MONTHS_KEY, ...bounded] : bounded
}

export function mapLeaseTerms(terms?: string[] | string): {lease_term?: string[]} {
  let codes = terms === undefined ? [] : [terms].flat().map(String)
  for (const [range, {start, length}] of Object.entries(LEASE_TERM_RANGES)) {
    if (!codes.includes(range)) continue
    const years = Array.from({length}, (_, index) => `${start + index}${LEASE_TERM_YEAR_SUFFIX}`)
    codes = [...new Set([...codes.filter(code => code !== range), ...years])]
  }
  return {lease_term: codes.length ? codes : undefined}
}

export function mapSort(code?: string): {sort?: string; order?: 'asc' | 'desc'} {
  if (!code) return {}
  const [sort, direction] = code.split('_')
  return {sort, order: direction === 'high' || direction === 'new' ? 'desc' : 'asc'}
}

/** The code of an order. */
export function mapSortReversed(field: string, order = 'asc') {
  const isAscending = order === 'asc'
  if (field === SortField.Date) return `${field}_${isAscending ? 'old_to_new' : 'new_to_old'}`
  return `${field}_${isAscending ? 'low_to_high' : 'high_to_low'}`
}

export function mapListingFeatures(features?: string[]): Record<string, 1> {
  return Object.fromEntries((mapArray(features) ?? []).map(feature => [feature, 1]))
}

export function mapFeatures(features?: string[]) {
  return features?.join(',')
}

export function reverseMapFeatures(features?: string) {
  return features?.split(',')
}

/** "ownerStays" is chosen to leave such homes out. */
export function mapTenancyConditions(conditions?: string[]): Record<string, boolean> {
  return Object.fromEntries((mapArray(conditions) ?? []).map(condition => [condition, condition !== 'ownerStays']))
}

export function mapHDBPropertyTypeCode(codes: string[] | undefined, group: string | undefined): {hdb_type?: string[]} {
  return group === LISTING_TYPE_GROUP_HDB ? {hdb_type: codes} : {}
}
