/** The places of past sales, from the largest. */
export type LocationType = 'COUNTRY' | 'STATE' | 'CITY' | 'TOWNSHIP' | 'PROPERTY_NAME'

export const propertyCategoryTypes = ['RESIDENTIAL', 'COMMERCIAL', 'INDUSTRIAL', 'LAND', 'AGRICULTURE'] as const
export type PropertyCategoryType = (typeof propertyCategoryTypes)[number]

/** As people choose them, on the home tab as in the filters. */
export const categoryTitles: Record<PropertyCategoryType, string> = {
  RESIDENTIAL: 'Residential',
  COMMERCIAL: 'Commercial',
  INDUSTRIAL: 'Industrial',
  LAND: 'Land',
  AGRICULTURE: 'Agriculture',
}

const categories: Record<string, PropertyCategoryType> = {
  AC: 'COMMERCIAL',
  D: 'COMMERCIAL',
  I: 'INDUSTRIAL',
  L: 'LAND',
  G: 'LAND',
  A: 'AGRICULTURE',
}

/** Of a group of property types, as homes on offer have it: homes, unless it says otherwise. */
export const categoryOfGroup = (group: string): PropertyCategoryType => categories[group] ?? 'RESIDENTIAL'

/** What narrows past sales; an end that is open is null. */
export interface PropertyConfig {
  propertyCategoryType: PropertyCategoryType
  buildingTypeGroupSlug: string | null
  tenure: string | null
  minPrice: number | null
  maxPrice: number | null
  minLandArea: number | null
  maxLandArea: number | null
  minBuiltUpSize: number | null
  maxBuiltUpSize: number | null
  /** One number of them: both ends are the same. */
  minBedrooms: number | null
  maxBedrooms: number | null
  floors: string | null
}

export const newPropertyConfig = (propertyCategoryType: PropertyCategoryType = 'RESIDENTIAL'): PropertyConfig => ({
  propertyCategoryType,
  buildingTypeGroupSlug: null,
  tenure: null,
  minPrice: null,
  maxPrice: null,
  minLandArea: null,
  maxLandArea: null,
  minBuiltUpSize: null,
  maxBuiltUpSize: null,
  minBedrooms: null,
  maxBedrooms: null,
  floors: null,
})

/** The two ends of a range count once, and the category not at all. */
export function getAppliedFilterCount(config: PropertyConfig): number {
  const {minPrice, maxPrice, minLandArea, maxLandArea, minBuiltUpSize, maxBuiltUpSize} = config
  const ranges = [minPrice || maxPrice, minLandArea || maxLandArea, minBuiltUpSize || maxBuiltUpSize]
  return [config.buildingTypeGroupSlug, config.tenure, config.minBedrooms, config.floors, ...ranges].filter(Boolean).length
}

export const transactionSortOrders = [
  'transaction-count-desc',
  'transaction-count-asc',
  'median-price-desc',
  'median-price-asc',
  'median-psf-desc',
  'median-psf-asc',
] as const
export type TransactionSortOrder = (typeof transactionSortOrders)[number]

/** Past sales of one place. It never changes: whoever wants others makes another search. */
export interface TransactionSearch {
  locationId: string
  /** What homes on offer know the place by. */
  nanoId?: string
  name: string
  /** What somebody typed who then took the first place that was found; empty where the home page led to the place. */
  text?: string
  locationType: LocationType
  /** As the names of places are numbered, where it is known. */
  locationLevel?: number
  /** Larger places around it, from the smallest: "Petaling, Selangor". */
  around?: string
  /** Their ids. */
  within?: Partial<Record<LocationType, string>>
  /** What a building is: "Condominium, freehold". */
  kind?: string
  /** Its type alone, where it has one. */
  type?: string
  propertyConfig: PropertyConfig
  sortBy: TransactionSortOrder
}

export const newTransactionSearch = (
  place: Omit<TransactionSearch, 'propertyConfig' | 'sortBy'>,
  propertyConfig = newPropertyConfig(),
): TransactionSearch => ({...place, propertyConfig, sortBy: 'transaction-count-desc'})

export const MALAYSIA_ROOT_LOCATION = {locationId: 'ctr_23684', name: 'Malaysia', locationType: 'COUNTRY'} as const

/** A building or a township shows single sales; larger places show their projects. */
export const getIsTransactionDetail = (locationType: LocationType) => locationType === 'TOWNSHIP' || locationType === 'PROPERTY_NAME'
