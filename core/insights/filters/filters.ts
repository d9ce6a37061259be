import type {AnyListing} from '@/core/listing/ListingFacts'
import {LISTING_TYPE_GROUP_CONDO, ListingIntent} from '@/core/market-data/codes'
import type {Market} from '@/core/market-data/types'

export type Intent = (typeof ListingIntent)[keyof typeof ListingIntent]

/** Which of a place's transactions are shown. Sizes are in square feet, as they were typed or chosen. */
export interface AppliedFilters {
  bedroom?: readonly string[]
  hdbFlatType?: readonly string[]
  minSize?: string
  maxSize?: string
}

export const noFilters: AppliedFilters = {bedroom: [], hdbFlatType: []}

export const hasFilters = ({bedroom = [], hdbFlatType = [], minSize, maxSize}: AppliedFilters) =>
  bedroom.length + hdbFlatType.length > 0 || Boolean(minSize || maxSize)

/** As the service takes them. */
export const bedroomFilterOptions = ['1', '2', '3', '4', '5+'] as const

/** What the service takes, and the text for it. */
export const flatTypeFilterOptions = {
  '1 Room': '1-room',
  '2 Room': '2-room',
  '3 Room': '3-room',
  '4 Room': '4-room',
  '5 Room': '5-room',
  Executive: 'executive',
  'Multi-Generation': 'multi-generation',
} as const

export interface SizeOption {
  code: string
  description: string
}

const size = (code: string, description: string): SizeOption => ({code, description})

/** Sizes to choose from, smallest first. */
export const FilterData = {
  RESIDENTIAL: [
    size('500', '500 sqft (46 sqm)'),
    size('750', '750 sqft (70 sqm)'),
    size('1000', '1K sqft (93 sqm)'),
    size('1200', '1.2K sqft (112 sqm)'),
    size('1500', '1.5K sqft (139 sqm)'),
    size('2000', '2K sqft (186 sqm)'),
    size('2500', '2.5K sqft (232 sqm)'),
    size('3000', '3K sqft (279 sqm)'),
    size('4000', '4K sqft (372 sqm)'),
    size('5000', '5K sqft (465 sqm)'),
    size('7500', '7.5K sqft (697 sqm)'),
    size('10000', '10K sqft (929 sqm)'),
  ],
  LAND_SIZE: [
    size('1000', '1K sqft (93 sqm)'),
    size('2500', '2.5K sqft (232 sqm)'),
    size('5000', '5K sqft (465 sqm)'),
    size('7500', '7.5K sqft (697 sqm)'),
    size('10000', '10K sqft (929 sqm)'),
    size('15000', '15K sqft (1395 sqm)'),
    size('20000', '20K sqft (1858 sqm)'),
    size('30000', '30K sqft (2787 sqm)'),
    size('40000', '40K sqft (3716 sqm)'),
    size('50000', '50K sqft (4645 sqm)'),
  ],
} satisfies Record<string, SizeOption[]>

/** Houses are sold by their land and rented by their rooms. */
const isSizedByLand = ({isLanded, isLandOnly}: AnyListing, intent: Intent) => isLandOnly || (isLanded && intent === ListingIntent.Sale)

export const sizeOptionsOf = (listing: AnyListing, intent: Intent) =>
  isSizedByLand(listing, intent) ? FilterData.LAND_SIZE : FilterData.RESIDENTIAL

/** Malaysia's rentals are registered without their bedrooms, and houses everywhere. */
export const hasBedroomFilter = ({isLanded}: AnyListing, market: Market, intent: Intent) =>
  !isLanded && !(market === 'my' && intent === ListingIntent.Rent)

/** The options that a size lies between; either may be missing. */
export function mapListingSizeRange(area: number, options: readonly SizeOption[]): Pick<AppliedFilters, 'minSize' | 'maxSize'> {
  return {
    minSize: options.findLast(({code}) => Number(code) <= area)?.code,
    maxSize: options.find(({code}) => Number(code) > area)?.code,
  }
}

/** A studio counts among homes with one bedroom. */
export function mapListingBed(bedrooms?: number | null): string | undefined {
  if (bedrooms == null) return undefined
  return bedrooms < 5 ? String(bedrooms || 1) : '5+'
}

const roomsOfFlat = /^([1-5])(R|A|I|S|RF|NG|NGm|Am|Im|STD|PA)$/

/** Which kind of public flat a code such as "3NGm" stands for. */
export function mapListingHdbFlatType(code = ''): string | undefined {
  if (code === 'MG') return 'Multi-Generation'
  if (['EA', 'EM', 'TE'].includes(code)) return 'Executive'
  const rooms = roomsOfFlat.exec(code)?.[1]
  return rooms && `${rooms} Room`
}

/** What is shown first: transactions of homes like this one. */
export function filtersLike(listing: AnyListing, market: Market, intent: Intent): AppliedFilters {
  const {isLanded, isRent, propertyTypeGroup, bedsCount, hdbTypeCode} = listing
  if (isLanded) {
    const area = (isSizedByLand(listing, intent) ? listing.landArea : listing.floorArea)?.sqft?.area
    return {...noFilters, ...(area && mapListingSizeRange(area, sizeOptionsOf(listing, intent)))}
  }
  if (propertyTypeGroup === LISTING_TYPE_GROUP_CONDO) {
    const bedrooms = mapListingBed(bedsCount && Math.max(0, bedsCount))
    const isKnown = bedrooms && (market === 'sg' || !isRent)
    return {...noFilters, bedroom: isKnown ? [bedrooms] : []}
  }
  const flatType = mapListingHdbFlatType(hdbTypeCode)
  return {...noFilters, hdbFlatType: flatType ? [flatType] : []}
}
