import {transactionParameters} from './transactionParameters'
import {newPropertyConfig, newTransactionSearch} from './TransactionSearch'

test('events tell where the sales are that somebody looks at, and what narrows them', () => {
  const place = {locationId: 'b1', name: 'Akasia', locationType: 'PROPERTY_NAME', within: {STATE: 's1', CITY: 'c1'}} as const
  const config = {...newPropertyConfig(), minBedrooms: 3, maxBedrooms: 3, minPrice: 500_000, tenure: 'FREEHOLD'}
  expect(transactionParameters(newTransactionSearch(place, config))).toMatchObject({
    transaction_location_level_1_id: 's1',
    transaction_location_level_2_id: 'c1',
    transaction_location_level_3_id: 'b1',
    transaction_location_level_4_id: '',
    transaction_bedroom: 3,
    transaction_price_range: '500000-',
    transaction_land_area_range: '-',
    transaction_tenure: 'freehold',
  })
})
