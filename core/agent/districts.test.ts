/*
 * Expands every region code into its districts and expects exactly D01 to D28; the set absorbs
 * D12, which regions C and D share.
 */
import {districts, getDistrictCodesFromRegion} from './districts'

test('a home in any district is found by a region', () => {
  const found = new Set(districts.flatMap(({code}) => getDistrictCodesFromRegion(code)))
  expect([...found].sort()).toEqual(Array.from({length: 28}, (_, index) => `D${String(index + 1).padStart(2, '0')}`))
})
