import {ASYNC_STORAGE_GEO_HIERARCHY_REFERENCEDATA_ETAG_KEY, ASYNC_STORAGE_LISTING_REFERENCEDATA_ETAG_KEY} from '@/core/config/clientInfo'
import {reporterException} from '@/core/network/reporterException'
import {asyncStorage} from '@/platform/async-storage'
import {databases} from './databases'
import {adopt, beginEra, type Fate, handOver} from './hands'
import {parseJson} from './parseJson'
import {VIEWED_LISTINGS_KEY} from './viewedListings'

/** Entries that are the device's own. Whatever isn't named here is its user's. */
const deviceEntries: readonly string[] = [
  'installation-id',
  'analytics-version',
  'developer-options',
  // The language, and what the app has introduced already.
  'locale',
  'listing-reference-data',
  'geo-reference-data',
  'marketing-card-data',
  '@storage:theme',
  '@storage:useDeviceSettings',
  '@storage:isWelcomeShown',
  '@storage:onBoarding:version',
  '@storage:user:show:tooltip',
  '@storage:inAppRating:starredListingCounter',
  '@storage:minimumBuild',
  // Whose phone this is for the service that sends messages, until it has heard that they have left.
  '@storage:user:braze',
  '@storage:recentInteraction',
  ASYNC_STORAGE_LISTING_REFERENCEDATA_ETAG_KEY,
  ASYNC_STORAGE_GEO_HIERARCHY_REFERENCEDATA_ETAG_KEY,
]

/** What the user has done and the services haven't heard of yet. It names its user, shows to nobody else, and waits for them where it is. */
const untoldEntries: readonly string[] = ['@storage:waitingLeads', '@storage:unsentEnquiries', 'unsent-shortlist-marks']

interface Growing {
  order: 'newest first' | 'newest last'
  /** What an item stands for: there is one of each thing. */
  nameOf?: (item: any) => unknown
}

/** Lists that go on with what was added while their user was away. Of everything else the user's own counts. */
const growingEntries: Readonly<Record<string, Growing>> = {
  'viewed-listings': {order: 'newest last'},
  // A place that is searched again takes the place of the older search.
  'recent-searches': {order: 'newest last', nameOf: item => [item?.listing_type, item?._autoSuggestionItem?.objectId]},
  [VIEWED_LISTINGS_KEY]: {order: 'newest first'},
  '@storage:localRecentSearches': {order: 'newest first'},
}

type Entries = Readonly<Record<string, string>>

const ENTRIES = 'entries'

function joinEntries(waited: Entries, since: Entries): Entries {
  const grown = Object.entries(growingEntries).flatMap(([key, growing]) => {
    if (!(key in waited) || !(key in since)) return []
    return [[key, JSON.stringify(joined(parseJson(waited[key]), parseJson(since[key]), growing))]]
  })
  return {...since, ...waited, ...Object.fromEntries(grown)}
}

/** Both lists, at any depth of a record, with each thing where it was added last. */
function joined(earlier: any, later: any, growing: Growing): unknown {
  if (Array.isArray(earlier) && Array.isArray(later)) {
    const {order, nameOf = item => item?.id ?? item} = growing
    const things = new Set(later.map(item => JSON.stringify(nameOf(item))))
    const before = earlier.filter(item => !things.has(JSON.stringify(nameOf(item))))
    return order === 'newest last' ? [...before, ...later] : [...later, ...before]
  }
  if (typeof earlier !== 'object' || typeof later !== 'object' || !earlier || !later) return earlier ?? later
  const names = new Set([...Object.keys(earlier), ...Object.keys(later)])
  return Object.fromEntries([...names].map(name => [name, joined(earlier[name], later[name], growing)]))
}

function handOverEntries(): Fate {
  const keys = asyncStorage.keysNow().filter(key => !deviceEntries.includes(key) && !untoldEntries.includes(key))
  const found = Object.fromEntries(keys.map(key => [key, asyncStorage.getItemNow(key)!]))
  const change = handOver(ENTRIES, found, joinEntries)
  if (!change) return 'stay'
  const {fate, things, finish} = change
  if (fate === 'go') {
    beginEra()
    forgetUntold()
  }
  for (const key of keys) if (!(key in things)) void asyncStorage.removeItem(key)
  // Stores of the older layer follow their entries.
  for (const [key, text] of Object.entries(things)) if (text !== found[key]) asyncStorage.replaceItem(key, text)
  finish()
  return fate
}

export function forgetUntold() {
  for (const key of untoldEntries) void asyncStorage.removeItem(key)
}

/** Leaves on the device what is for whoever has it in hand now, and tells what has become of the rest. */
export function changeHands() {
  const fate = handOverEntries()
  const handedOver = Promise.all(
    Object.values(databases).map(database => database.changeHands(fate).catch(error => reporterException(error))),
  )
  return {fate, handedOver}
}

/** At each start: the app may have been closed while it changed hands. Databases see to it when they open. */
export function takeStock() {
  for (const store of [ENTRIES, databases.older.name, databases.persistent.name]) adopt(store)
  handOverEntries()
}
