import type {Market, Point} from '../../../core/market-data/types.ts'
import {kilometresBetween} from '../places.ts'

/** What a new flat costs by area in the middle of a town, and after how many kilometres half of what the town adds is gone. */
interface Town extends Point {
  price: number
  reach: number
}

const towns: Record<Market, {elsewhere: number; towns: Town[]}> = {
  sg: {elsewhere: 1500, towns: [{lat: 1.295, lon: 103.84, price: 2900, reach: 5}]},
  my: {
    elsewhere: 260,
    towns: [
      {lat: 3.155, lon: 101.705, price: 1350, reach: 7},
      {lat: 5.43, lon: 100.31, price: 850, reach: 7},
      {lat: 1.47, lon: 103.75, price: 680, reach: 9},
      {lat: 5.98, lon: 116.08, price: 650, reach: 7},
      {lat: 1.55, lon: 110.35, price: 560, reach: 7},
    ],
  },
  th: {
    elsewhere: 34000,
    towns: [
      {lat: 13.737, lon: 100.56, price: 225000, reach: 5},
      {lat: 7.89, lon: 98.3, price: 120000, reach: 12},
      {lat: 12.92, lon: 100.87, price: 88000, reach: 9},
      {lat: 18.79, lon: 98.97, price: 84000, reach: 7},
      {lat: 12.57, lon: 99.95, price: 95000, reach: 9},
      {lat: 9.53, lon: 100.06, price: 98000, reach: 12},
    ],
  },
}

/** Where ground is so dear that nobody keeps a garden on it. */
export const isDowntown = (market: Market, point: Point) => priceAt(market, point) > 0.75 * towns[market].towns[0].price

/** What new flats cost here by area: a square foot, in Thailand a square metre. */
export function priceAt(market: Market, point: Point): number {
  const {elsewhere, towns: near} = towns[market]
  const surcharges = near.map(town => (town.price - elsewhere) * 2 ** (-kilometresBetween(point, town) / town.reach))
  return elsewhere + Math.max(...surcharges)
}
