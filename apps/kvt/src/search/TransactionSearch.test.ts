import {getAppliedFilterCount, newPropertyConfig} from './TransactionSearch'

test('the two ends of a range count once, and the category not at all', () => {
  const chosen = {buildingTypeGroupSlug: 'SHOP', tenure: 'FREEHOLD', minPrice: 1, maxPrice: 500_000, minLandArea: 1000, floors: '2'}
  const more = {minBuiltUpSize: 800, minBedrooms: 3, maxBedrooms: 3}
  expect(getAppliedFilterCount({...newPropertyConfig('LAND'), ...chosen, ...more})).toBe(7)
  expect(getAppliedFilterCount(newPropertyConfig('LAND'))).toBe(0)
})
