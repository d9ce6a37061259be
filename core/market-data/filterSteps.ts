import type {Market} from './types'

/** The values that a range offers, from its lowest to its highest. */
interface Steps {
  salePrice: number[]
  rentPrice: number[]
  pricePerArea: number[]
  rentPerArea: number[]
  floorSize: {residential: number[]; commercial: number[]}
  landSize: number[]
}

const thousand = (...values: number[]) => values.map(value => value * 1_000)

export const filterSteps: Record<Market, Steps> = {
  sg: {
    salePrice: thousand(200, 300, 400, 500, 600, 700, 800, 900, 1000, 1250, 1500, 1750, 2000, 2500, 3000, 4000, 5000, 7500, 10000, 20000),
    rentPrice: [500, 1000, 1500, 2000, 2500, 3000, 3500, 4000, 4500, 5000, 6000, 7000, 8000, 10000, 15000, 20000],
    pricePerArea: [200, 400, 600, 800, 1000, 1250, 1500, 1750, 2000, 2500, 3000, 4000, 5000],
    rentPerArea: [2, 3, 4, 5, 6, 7, 8, 10, 12, 15],
    floorSize: {
      residential: [300, 500, 750, 1000, 1200, 1500, 2000, 2500, 3000, 4000, 5000, 7500],
      commercial: [250, 500, 1000, 2000, 3000, 5000, 10000, 20000, 50000],
    },
    landSize: [1000, 1500, 2000, 3000, 4000, 5000, 7500, 10000, 15000],
  },
  my: {
    salePrice: thousand(100, 200, 300, 400, 500, 600, 700, 800, 900, 1000, 1250, 1500, 2000, 2500, 3000, 5000, 7500, 10000),
    rentPrice: [300, 500, 750, 1000, 1250, 1500, 2000, 2500, 3000, 4000, 5000, 7500, 10000, 20000],
    pricePerArea: [100, 200, 300, 400, 500, 600, 800, 1000, 1250, 1500, 2000, 3000],
    rentPerArea: [1, 2, 3, 4, 5, 6, 8, 10, 15],
    floorSize: {
      residential: [500, 750, 1000, 1250, 1500, 2000, 2500, 3000, 4000, 5000, 7500],
      commercial: [500, 1000, 2000, 3000, 5000, 10000, 20000, 50000, 100000],
    },
    landSize: [1000, 1500, 2000, 3000, 4000, 6000, 10000, 20000, 43560],
  },
  th: {
    salePrice: thousand(1000, 1500, 2000, 3000, 4000, 5000, 7000, 10000, 15000, 20000, 30000, 50000, 100000),
    rentPrice: thousand(5, 10, 15, 20, 25, 30, 40, 50, 75, 100, 150, 200),
    pricePerArea: thousand(20, 40, 60, 80, 100, 125, 150, 200, 250, 300, 400),
    rentPerArea: [100, 200, 300, 400, 500, 600, 800, 1000, 1500],
    floorSize: {
      residential: [20, 30, 40, 50, 75, 100, 150, 200, 300, 400, 500],
      commercial: [50, 100, 200, 300, 500, 1000, 2000, 5000],
    },
    // Square wah; 400 of them are a rai.
    landSize: [20, 50, 75, 100, 200, 400, 800, 2000, 4000],
  },
}
