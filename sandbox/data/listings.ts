import type {Market} from '../../core/market-data/types.ts'
import {crowdedProject, makeHome} from './homes.ts'
import {projectsOf} from './projects.ts'
import type {Listing} from './types.ts'
import {unusualEntries, type UnusualName} from './unusual.ts'

export const DEFAULT_COUNT = 60

const HOMES_IN_CROWDED_PROJECT = 10

export interface MarketListings {
  listings: Listing[]
  /** Where to find the homes that show something special. */
  named: Record<UnusualName, number>
}

/** A market's homes: the unusual ones first, then as many ordinary ones as it takes. */
export function makeListings(market: Market, count = DEFAULT_COUNT): MarketListings {
  const projects = projectsOf[market]
  const named = {} as Record<UnusualName, number>
  const listings = unusualEntries(market).map(([name, unusual], index) => {
    const fitting = projects.filter(unusual.where)
    const home = makeHome(market, index, fitting[index % fitting.length], unusual.intent ?? 'SALE')
    named[name] = home.id
    return {...home, ...unusual.with(home)}
  })
  const crowded = crowdedProject(market)
  const inCrowded = () => listings.filter(({project}) => project === crowded).length
  const ordinary = projects.filter(project => project !== crowded && !project.isNew)
  for (let index = listings.length; index < count; index++) {
    const project = index % 3 === 0 && inCrowded() < HOMES_IN_CROWDED_PROJECT ? crowded : ordinary[(index * 7) % ordinary.length]
    const isLand = project.type.endsWith('LAND')
    listings.push(makeHome(market, index, project, index % 5 < 2 && !isLand ? 'RENT' : 'SALE'))
  }
  return {listings: listings.slice(0, count), named}
}
