import {newPropertyConfig, type PropertyConfig} from '@kvt/search/TransactionSearch'
import {withCategory} from './filterFields'

const chosen: Partial<PropertyConfig> = {
  buildingTypeGroupSlug: 'SHOP',
  tenure: 'FREEHOLD',
  maxPrice: 500_000,
  minLandArea: 1000,
  minBuiltUpSize: 800,
  minBedrooms: 3,
  maxBedrooms: 3,
  floors: '2',
}

test.each([
  ['CITY', 'COMMERCIAL', 'COMMERCIAL', Object.keys(chosen)],
  ['CITY', 'COMMERCIAL', 'INDUSTRIAL', ['tenure', 'maxPrice', 'minLandArea', 'floors']],
  ['CITY', 'COMMERCIAL', 'RESIDENTIAL', ['tenure', 'maxPrice']],
  ['TOWNSHIP', 'RESIDENTIAL', 'LAND', ['tenure', 'minLandArea']],
  ['PROPERTY_NAME', 'RESIDENTIAL', 'LAND', ['minLandArea']],
  ['PROPERTY_NAME', 'LAND', 'COMMERCIAL', ['minBuiltUpSize']],
] as const)('in a %s, whoever turns from %s to %s keeps only what they still see', (place, from, to, expected) => {
  const config = withCategory({...newPropertyConfig(from), ...chosen}, to, place)
  expect(Object.keys(chosen).filter(name => config[name as keyof PropertyConfig] !== null)).toEqual(expected)
})
