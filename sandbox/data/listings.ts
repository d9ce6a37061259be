import type {Market} from '../../core/market-data/types.ts'
import {auctioned, crowdedProject, makeHome, ROOM_EVERY, singleRoom, withFittingFacts} from './homes.ts'
import {projectsOf} from './projects.ts'
import {Random} from './random.ts'
import type {Listing, PlacedProject} from './types.ts'
import {unusualEntries, type UnusualName} from './unusual.ts'
import {wholeProject} from './wholeProject.ts'

/** What a known state has when it doesn't say. */
export const DEFAULT_COUNT = 60

/** Enough for homes to buy and to rent wherever people look for them. */
export const FULL_COUNT = 5200

/** In Malaysia one home in so many to buy is up for auction. */
const AUCTION_EVERY = 23

const HOMES_IN_CROWDED_PROJECT = 10

/** Where new launches have their ids, however long the list is. */
const LAUNCHES = 900000

/** Ordinary homes have their ids from here on. Unusual ones that came later have theirs further up, so that no other home changes. */
const ORDINARY = 27
const LATER = 800000

export interface MarketListings {
  listings: Listing[]
  /** Where to find the homes that show something special. */
  named: Record<UnusualName, number>
}

/**
 * A market's homes: the unusual ones first, then one to buy and one to rent in each building. Those of the best known places have their
 * turn first and twice. A longer list goes round again.
 */
export function makeListings(market: Market, count = DEFAULT_COUNT): MarketListings {
  const projects = projectsOf[market]
  const described = projects.filter(({near, launch}) => !near && !launch)
  const named = {} as Record<UnusualName, number>
  const crowded = crowdedProject(market)
  const unusual = unusualEntries.map(([name, {where, intent = 'SALE', with: change}], index) => {
    const isLater = index >= ORDINARY
    const fitting = described.filter(project => where(project) && !(isLater && project === crowded))
    const home = makeHome(market, isLater ? LATER + index : index, fitting[index % fitting.length], intent)
    named[name] = home.id
    return {...home, ...change(home)}
  })

  const ordinary = (list: PlacedProject[]) => list.filter(project => project !== crowded && !project.isNew)
  const mixed = ordinary(described).toSorted((a, b) => new Random(a.name.en).next() - new Random(b.name.en).next())
  const others = ordinary(projects.filter(({near}) => near))
  const known = [...mixed, ...others.filter(({isRemote}) => !isRemote)]
  const turns = [...known, ...known, ...others.filter(({isRemote}) => isRemote)]
  const missing = HOMES_IN_CROWDED_PROJECT - unusual.filter(({project}) => project === crowded).length
  const usual = Array.from({length: Math.max(0, count - unusual.length)}, (_, turn) => {
    const project = turn < missing ? crowded : turns[Math.floor((turn - missing) / 2) % turns.length]
    const isForRent = turn % 2 === 1 && !project.type.endsWith('LAND')
    const home = makeHome(market, ORDINARY + turn, project, isForRent ? 'RENT' : 'SALE')
    const isRoom = isForRent && project.group === 'N' && turn % ROOM_EVERY === 0
    if (isRoom) return {...home, ...singleRoom(home)}
    const isAuctioned = market === 'my' && turn > DEFAULT_COUNT && turn % (2 * AUCTION_EVERY) === 0
    return isAuctioned ? {...home, ...auctioned(home)} : home
  })
  // A short list makes do with the projects among the unusual ones.
  const launches = projects.filter(({launch}) => launch && count > DEFAULT_COUNT)
  const offered = launches.map((project, index) => {
    const home = makeHome(market, LAUNCHES + index, project, 'SALE')
    return {...home, ...wholeProject(home)}
  })
  return {listings: [...[...unusual, ...usual].slice(0, count), ...offered].map(withFittingFacts), named}
}
