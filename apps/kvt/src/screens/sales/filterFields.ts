import {propertyTypes} from '@/core/market-data/propertyTypes/my'
import type {Option} from '@kvt/search/filterOptions'
import {
  type LocationType,
  newPropertyConfig,
  type PropertyCategoryType,
  type PropertyConfig,
  type TransactionSearch,
} from '@kvt/search/TransactionSearch'

export type FilterField = 'type' | 'tenure' | 'price' | 'land' | 'builtUp' | 'bedrooms' | 'floors'

/** What tells the sales of a place apart: projects by their kind and price, homes of one building by their size. */
export function filterFieldsOf(locationType: LocationType, category: PropertyCategoryType): readonly FilterField[] {
  const isResidential = category === 'RESIDENTIAL'
  const hasFloors = category === 'COMMERCIAL' || category === 'INDUSTRIAL'
  if (locationType === 'PROPERTY_NAME') {
    if (isResidential) return ['builtUp', 'bedrooms']
    return [hasFloors ? 'builtUp' : 'land']
  }
  if (locationType === 'TOWNSHIP') {
    return ['type', 'tenure', 'land', ...(isResidential ? (['bedrooms', 'floors'] as const) : hasFloors ? (['floors'] as const) : [])]
  }
  return ['type', 'tenure', 'price', ...(isResidential ? [] : (['land'] as const)), ...(hasFloors ? (['floors'] as const) : [])]
}

const valuesOf: Record<FilterField, readonly (keyof PropertyConfig)[]> = {
  // Every category has types of its own.
  type: [],
  tenure: ['tenure'],
  price: ['minPrice', 'maxPrice'],
  land: ['minLandArea', 'maxLandArea'],
  builtUp: ['minBuiltUpSize', 'maxBuiltUpSize'],
  bedrooms: ['minBedrooms', 'maxBedrooms'],
  floors: ['floors'],
}

/** Whatever the fields of the other category don't show stops narrowing the sales. */
export function withCategory(config: PropertyConfig, category: PropertyCategoryType, locationType: LocationType): PropertyConfig {
  if (category === config.propertyCategoryType) return config
  const kept = filterFieldsOf(locationType, category).flatMap(field => valuesOf[field])
  return {...newPropertyConfig(category), ...Object.fromEntries(kept.map(name => [name, config[name]]))}
}

const isLand = ({code}: {code: string}) => code.endsWith('LAND')
const optionOf = ({code, name}: (typeof propertyTypes)[number]['types'][number]): Option => ({id: code, title: name.en})
const typesOf = (group: string) => propertyTypes.find(({code}) => code === group)!.types

const ofCategory: Record<PropertyCategoryType, readonly Option[]> = {
  RESIDENTIAL: propertyTypes
    .filter(({commercial, code}) => !commercial && code !== 'L')
    .map(({code, name}) => ({id: code, title: name.en})),
  COMMERCIAL: typesOf('D').flatMap(type => (isLand(type) ? [] : optionOf(type))),
  INDUSTRIAL: typesOf('I').flatMap(type => (isLand(type) ? [] : optionOf(type))),
  LAND: ['L', 'B', 'D', 'I'].flatMap(typesOf).flatMap(type => (isLand(type) ? optionOf(type) : [])),
  // There is one kind.
  AGRICULTURE: [],
}

export const typeOptions = (category: PropertyCategoryType) => ofCategory[category]

/** The one type that sales are narrowed to. */
export const typeSoldIn = ({propertyConfig: {propertyCategoryType, buildingTypeGroupSlug}}: TransactionSearch) =>
  typeOptions(propertyCategoryType).find(({id}) => id === buildingTypeGroupSlug)?.title
