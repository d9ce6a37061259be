import {getAppliedFilterCount, newPropertyConfig, type PropertyConfig, withCategory} from './TransactionSearch'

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
const left = (from: PropertyConfig['propertyCategoryType'], to: PropertyConfig['propertyCategoryType']) => {
  const config = withCategory({...newPropertyConfig(from), ...chosen}, to)
  return Object.keys(chosen).filter(name => config[name as keyof PropertyConfig] !== null)
}

test.each([
  ['COMMERCIAL', 'COMMERCIAL', Object.keys(chosen)],
  ['COMMERCIAL', 'INDUSTRIAL', ['tenure', 'maxPrice', 'minLandArea', 'minBuiltUpSize', 'floors']],
  ['COMMERCIAL', 'LAND', ['tenure', 'maxPrice', 'minLandArea']],
  ['LAND', 'RESIDENTIAL', ['tenure', 'maxPrice', 'minBuiltUpSize']],
] as const)('from %s to %s only what both know is left', (from, to, expected) => expect(left(from, to)).toEqual(expected))

test('the two ends of a range count once, and the category not at all', () => {
  expect(getAppliedFilterCount({...newPropertyConfig('LAND'), ...chosen, minPrice: 1})).toBe(7)
  expect(getAppliedFilterCount(newPropertyConfig('LAND'))).toBe(0)
})
