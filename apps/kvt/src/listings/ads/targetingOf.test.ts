import {tryConfiguration} from '@kvt/base/appConfiguration'
import type {Listing} from '../Listing'
import {targetingOf} from './targetingOf'

test.each<[string, Partial<Listing>, object]>([
  [
    'a home for sale',
    {prices: [{type: 'sale', min: 500_000}], attributes: {builtUp: '1,200'}},
    {saleprice: '500000-750000', size: '1000-1500'},
  ],
  [
    'a home to rent that is for sale as well',
    {
      channels: ['rent'],
      prices: [
        {type: 'rent', min: 20_000},
        {type: 'sale', min: 1},
      ],
    },
    {rentprice: '12000-up', sect: 'rent'},
  ],
  [
    'a home whose special price comes first',
    {
      prices: [
        {type: 'sale', min: 300_000, label: 'Bumi'},
        {type: 'sale', min: 800_000},
      ],
    },
    {saleprice: '750000-1000000'},
  ],
  ['a project with a rent', {channels: ['new'], prices: [{type: 'new', min: 90_000}]}, {saleprice: '0-250000', sect: 'buy'}],
  [
    'a home without a price',
    {channels: ['rent'], attributes: {builtUp: 'on request'}},
    {rentprice: undefined, size: undefined, bedroom: '0'},
  ],
])('%s', (_, listing, told) => expect(targetingOf({id: '1', ...listing})).toMatchObject(told))

test('an ad goes by the price that the card shows', () => {
  const prices: Listing['prices'] = [
    {type: 'rent', min: 2500},
    {type: 'rent', min: 100, label: '/day'},
  ]
  tryConfiguration({preferredPriceLabelForRent: '/day'})
  expect(targetingOf({id: '1', channels: ['rent'], prices})).toMatchObject({rentprice: '0-1000'})
  tryConfiguration()
})
