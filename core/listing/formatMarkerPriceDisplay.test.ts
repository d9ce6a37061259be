/*
 * Checks the short price texts around the edges of the tiers, with words from the Singapore
 * English table.
 */
import {formatMarkerPriceDisplay} from './formatMarkerPriceDisplay'
import texts from './texts/en-SG.json'

const t = (key: string) => texts[key as keyof typeof texts]

test.each([
  [950, '950'],
  ['1,500', '1.5K'],
  [9_999, '10K'],
  [12_345, '12.3K'],
  [123_456, '123K'],
  [123_600, '124K'],
  [999_400, '999K'],
  [999_500, '1M'],
  [1_250_000, '1.3M'],
  ['1,000,000', '1M'],
  [1_500_000_000, '1.5B'],
  [1e12, '1T'],
  [2e12, '1T+'],
  ['abc', null],
  [undefined, null],
])('%p is as short as %p', (value, short) => {
  expect(formatMarkerPriceDisplay(value, t)).toBe(short)
})

// Three-digit rounding gives 123K for this amount; the last flag skips it.
test('a chart keeps its decimals', () => {
  expect(formatMarkerPriceDisplay(123_456, t, true, 1, true)).toBe('123.5 K')
})
