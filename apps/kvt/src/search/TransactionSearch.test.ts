import {getAppliedFilterCount, newPropertyConfig, withCategory} from './TransactionSearch'

test('another category takes off what it does not know', () => {
  const shops = {...newPropertyConfig('COMMERCIAL'), buildingTypeGroupSlug: 'D', minLandArea: 1000, maxPrice: 500_000}
  expect(withCategory(shops, 'COMMERCIAL')).toBe(shops)
  expect(withCategory(shops, 'LAND')).toEqual({...newPropertyConfig('LAND'), minLandArea: 1000, maxPrice: 500_000})
  expect(withCategory(shops, 'RESIDENTIAL')).toEqual({...newPropertyConfig(), maxPrice: 500_000})
  expect([shops, newPropertyConfig('LAND')].map(getAppliedFilterCount)).toEqual([3, 0])
})
