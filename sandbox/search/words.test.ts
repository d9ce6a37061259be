/*
 * Puts typed phrases through aboutText over a market's full catalogue and compares what comes out
 * with a predicate written by hand. The first table demands the same homes in the same order, so a
 * phrase may neither miss a home nor let in another. The second allows extra homes, because a
 * place name can also be part of a street, station or school.
 */
import type {Market} from '../../core/market-data/types'
import {FULL_COUNT, makeListings} from '../data/listings'
import {placesOf, stationsNear} from '../data/places'
import type {Listing} from '../data/types'
import {aboutText} from './words'

const full: Partial<Record<Market, Listing[]>> = {}
/**
 * Made on first use and then kept, so the found and the expected homes are filtered from one array
 * and come in one order.
 */
const homesIn = (market: Market) => (full[market] ??= makeListings(market, FULL_COUNT).listings)

const isIn = (name: string) => (home: Listing) => placesOf[home.market].area(home.project.area ?? '')?.name.en === name
const isCondo = ({project}: Listing) => project.group === 'N'
const isFlatWith = (rooms: string) => (home: Listing) => home.project.group === 'H' && home.project.type.startsWith(rooms)
/**
 * The distance has to equal WALK_KM in words.ts, or the station phrases and this predicate would
 * draw the line at different homes.
 */
const isAtStation = ({market, project}: Listing) => stationsNear(market, project, 1.2).length > 0

test.each<[Market, string, (home: Listing) => boolean]>([
  ['sg', '3-room flat', isFlatWith('3')],
  ['sg', '4 room HDB', isFlatWith('4')],
  ['sg', '3-room New Generation', ({project}) => project.type === '3NG'],
  ['sg', 'near MRT', isAtStation],
  ['sg', '2 bedroom condo under 1.5m', home => isCondo(home) && home.bedrooms === 2 && home.price <= 1.5e6],
  ['sg', 'room for rent', ({room}) => room !== undefined],
  ['sg', 'landed', ({landArea, floorArea}) => Boolean(landArea && floorArea)],
  ['sg', 'District 9', ({project}) => project.district === 'D09'],
  // A name is a name, whatever its words mean.
  ['sg', 'Joo Chiat Place Shophouses', ({project}) => project.name.en === 'Joo Chiat Place Shophouses'],
  ['my', 'Laman Tirtamas', ({project}) => project.name.en === 'Laman Tirtamas'],
  ['sg', 'Maid’s Room', ({features}) => features.includes('MAID')],
  ['my', 'Petaling Jaya', isIn('Petaling Jaya')],
  ['my', 'semi-d', ({project}) => project.type === 'SEMI'],
  ['my', 'rumah teres', ({project}) => project.type.startsWith('TER')],
  ['th', 'คอนโดไม่เกิน 3 ล้าน', home => isCondo(home) && home.price <= 3e6],
  ['th', 'ทาวน์โฮม', ({project}) => project.type === 'TOWN'],
  ['th', 'คอนโดใกล้ BTS', home => isCondo(home) && isAtStation(home)],
])('%s: "%s" finds those homes and no others', (market, typed, fits) => {
  const found = homesIn(market).filter(aboutText(typed))
  // Two empty lists would be equal as well, so a phrase that finds nothing has to fail here.
  expect(found.length).toBeGreaterThan(0)
  expect(found).toEqual(homesIn(market).filter(fits))
})

// "thonglor" is matched by sound: it becomes "tonglo", as "thong lo" does once its blank is gone.
test.each<[Market, string, string]>([
  ['sg', 'condo bedok', 'Bedok'],
  ['my', 'bangsar kondo', 'Bangsar'],
  ['th', 'คอนโดทองหล่อ', 'Thong Lo'],
  ['th', 'condo thonglor', 'Thong Lo'],
])('%s: "%s" finds condos of that place', (market, typed, place) => {
  const found = homesIn(market).filter(aboutText(typed))
  expect(found.every(isCondo)).toBe(true)
  const condos = homesIn(market).filter(home => isCondo(home) && isIn(place)(home))
  // Only one direction is checked: no condo of the place may be missing, but others may be there.
  expect(found).toEqual(expect.arrayContaining(condos))
})
