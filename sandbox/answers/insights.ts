import {kilometresBetween} from '../data/places.ts'
import type {Listing} from '../data/types.ts'
import type {Transaction} from './transactions.ts'

function spread(values: number[]) {
  const sorted = values.toSorted((a, b) => a - b)
  const middle = (sorted[Math.floor((sorted.length - 1) / 2)] + sorted[Math.ceil((sorted.length - 1) / 2)]) / 2
  return {min: sorted[0], max: sorted.at(-1)!, median: Math.round(middle * 100) / 100}
}

interface Priced {
  price: number
  psf: number
}

/** What homes cost: the lowest, the highest and the one in the middle, whole and by area. */
export function priceInsight(homes: Priced[]) {
  if (homes.length === 0) return {count: 0, price: null, psf: null}
  return {count: homes.length, price: spread(homes.map(({price}) => price)), psf: spread(homes.map(({psf}) => psf))}
}

export const askedFor = ({price, floorArea = 1}: Listing): Priced => ({price, psf: Math.round((price / floorArea) * 100) / 100})

export const paidFor = ({transactedPrice, psf, psfMin, psfMax}: Transaction): Priced => ({
  price: transactedPrice,
  psf: psf ?? Math.round(((psfMin ?? 0) + (psfMax ?? 0)) * 50) / 100,
})

export const sameProject = (homes: Listing[], legacyId: number | undefined) => homes.filter(({project}) => project.legacyId === legacyId)

/** The names of the circles around a home, and their size in kilometres. */
const circles = {uberLevel9: 0.1, uberLevel8: 0.5, uberLevel7: 1.5}

/** Homes on offer like this one, from no further away than need be. */
export function similarHomes(home: Listing, homes: Listing[], least: number) {
  const alike = homes.filter(
    other =>
      other !== home && other.intent === home.intent && other.bedrooms === home.bedrooms && other.project.group === home.project.group,
  )
  const neighbours = alike.filter(({project}) => project === home.project)
  if (neighbours.length >= least) return {lastUsedFilterLevel: 'propertyId', homes: neighbours}
  for (const [lastUsedFilterLevel, radius] of Object.entries(circles)) {
    const near = alike.filter(({project}) => kilometresBetween(project, home.project) <= radius)
    if (near.length >= least) return {lastUsedFilterLevel, homes: near}
  }
  return {lastUsedFilterLevel: 'uberLevel7', homes: []}
}
