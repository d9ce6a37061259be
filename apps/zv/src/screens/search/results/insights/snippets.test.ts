import {mapLocationResponse, mapPriceInsightsResponse} from '../../../insights/project/mapProjectInsights'
import {snippetsOf} from './snippetsOf'

const t = ((key: string, params?: object) => [key.split('.').at(-1), ...Object.values(params ?? {})].join(' ')) as never

const station = (name: string, km: number) => ({id: name, name, nearestPoi: {walkingDistanceInKm: km, latitude: 1.3, longitude: 103.8}})

test('tells what homes with so many bedrooms cost, and the nearest station', () => {
  const priceInsights = mapPriceInsightsResponse({
    isSuccess: true,
    bedrooms: 2,
    listingPrice: {listingCount: 4, medianListings: [{price: 1_600_000}, {price: 1_800_000}]},
    transactions: {count: 9, data: [{transactedPrice: 1_500_000, contractDate: '2025-09-15'}]},
  })
  const mrt = [station('Novena', 0.9), {id: 'far', name: 'far'}, station('Newton', 0.4)]
  const location = mapLocationResponse({isSuccess: true, data: {mrt}})
  const tell = (withLocation: boolean) => snippetsOf({priceInsights, location}, {isRent: false, withLocation, t})
  const snippets = tell(true)
  expect(snippets.map(({title, description}) => `${title}: ${description}`.replaceAll('\u00a0', ' '))).toEqual([
    'asking_price bedrooms_short 2: asking_price_median currency_sign 1.70million',
    'last_sold bedrooms_short 2: price_in_year currency_sign 1.50million 2025',
    'Newton: station_walk 5',
  ])
  expect(tell(false)).toEqual(snippets.slice(0, 2))
})

test('a project without homes, sales and stations has nothing to tell', () => {
  const empty = {
    priceInsights: mapPriceInsightsResponse(),
    location: mapLocationResponse({isSuccess: false, data: {mrt: [station('A', 1)]}}),
  }
  expect(snippetsOf(empty, {isRent: false, withLocation: true, t})).toEqual([])
})
