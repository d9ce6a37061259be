import {tryConfiguration} from './appConfiguration'
import {formatPriceRange, formatPrices, type PriceObject} from './price'

test.each<[string, PriceObject, string]>([
  ['one amount', {type: 'sale', min: 500_000, max: 500_000}, 'RM 500,000'],
  ['a rent', {type: 'rent', min: 2500, max: 2500, label: '/mo'}, 'RM 2,500 /mo'],
  ['a span', {type: 'new', min: 310_000, max: 1_150_000}, 'RM 310,000 – RM 1,150,000'],
  ['the lowest', {type: 'new', min: 310_000, max: 0}, 'From RM 310,000'],
  ['the highest', {type: 'sale', min: null, max: 2500}, 'Up to RM 2,500'],
  ['none', {type: 'rent', min: 0, max: null, label: '/mo'}, 'Price on request'],
])('a price that tells %s', (_, price, text) => expect(formatPrices([price]).replaceAll('\u00a0', ' ')).toBe(text))

test('of several prices the first of each type stands on a card, before those with a label', () => {
  const prices = [
    {type: 'sale', min: 9, max: 9, label: 'furnished'},
    {type: 'sale', min: 8, max: 8},
    {type: 'rent', min: 7, max: 7},
  ]
  const separator = ' | '
  expect(formatPrices(prices, {separator})).toBe('RM\u00a08 | RM\u00a07')
  expect(formatPrices(prices, {separator, showsAllPrices: true})).toBe('RM\u00a09 furnished | RM\u00a08 | RM\u00a07')
})

test('a market may name the type of a price, and prefer those with a label', () => {
  tryConfiguration({showsPriceTypeLabel: true, preferredPriceLabelForRent: 'monthly'})
  const prices = [
    {type: 'sale', min: 9, max: 9},
    {type: 'rent', min: 96, max: 96, label: 'yearly'},
    {type: 'rent', min: 8, max: 8, label: 'monthly'},
  ]
  expect(formatPrices(prices)).toBe('Sale: RM\u00a09\nRent: RM\u00a08 monthly')
  expect(formatPrices([{type: 'new', min: 7, max: 7}])).toBe('RM\u00a07')
  tryConfiguration()
})

test('a span to search within is short', () =>
  expect([{max: 950}, {min: 1250, max: 500_000}, {min: 1_250_000}, {max: 999_999}, {}].map(formatPriceRange)).toEqual([
    'Up to RM\u00a0950',
    'RM\u00a01.25k – RM\u00a0500k',
    'RM\u00a01.25M+',
    'Up to RM\u00a01M',
    undefined,
  ]))
