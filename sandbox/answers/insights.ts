import {Random} from '../data/random.ts'
import type {Listing, PlacedProject} from '../data/types.ts'

const round = (value: number) => Math.round(value)

function spread(values: number[]) {
  const sorted = values.toSorted((a, b) => a - b)
  return {min: round(sorted[0]), max: round(sorted.at(-1)!), median: round(sorted[Math.floor(sorted.length / 2)])}
}

/** What homes cost: the lowest, the highest and the one in the middle, whole and by area. */
export function priceInsight(homes: {price: number; floorArea?: number}[]) {
  if (homes.length === 0) return {count: 0, price: null, psf: null}
  return {
    count: homes.length,
    price: spread(homes.map(({price}) => price)),
    psf: spread(homes.map(({price, floorArea = 1}) => price / floorArea)),
  }
}

/** Sales or rentals of the last two years in a project, newest first. */
export function pastTransactions({name, salePerArea, rentPerArea, market, commercial}: PlacedProject, isSale: boolean, now: Date) {
  const random = new Random(`transactions ${name.en} ${isSale}`)
  return Array.from({length: 14}, (_, index) => {
    const bedrooms = commercial ? null : random.whole(1, 4)
    const floorArea = (market === 'th' ? 28 : 380) * (bedrooms ?? 3) + random.whole(0, market === 'th' ? 12 : 160)
    const psf = (isSale ? salePerArea : rentPerArea) * random.between(0.84, 1.05) * (1 - index * 0.004)
    const contractDate = new Date(now.getTime() - (index * 48 + random.whole(3, 40)) * 86400000).toISOString().slice(0, 10)
    return {bedrooms, floorArea, transactedPrice: round(psf * floorArea), psf: Math.round(psf * 100) / 100, contractDate}
  })
}

export const sameProject = (homes: Listing[], legacyId: number | undefined) => homes.filter(({project}) => project.legacyId === legacyId)
