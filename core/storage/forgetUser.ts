import {ASYNC_STORAGE_GEO_HIERARCHY_REFERENCEDATA_ETAG_KEY, ASYNC_STORAGE_LISTING_REFERENCEDATA_ETAG_KEY} from '@/core/config/clientInfo'
import {reporterException} from '@/core/network/reporterException'
import {asyncStorage} from '@/platform/async-storage'
import {databases} from './databases'

/** Entries that are the device's own. Whatever isn't named here goes with the user. */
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
  // Most people look for homes without an account.
  '@storage:localRecentSearches',
  ASYNC_STORAGE_LISTING_REFERENCEDATA_ETAG_KEY,
  ASYNC_STORAGE_GEO_HIERARCHY_REFERENCEDATA_ETAG_KEY,
]

/** What the user has done and the services haven't heard of yet. */
const untoldEntries: readonly string[] = ['@storage:waitingLeads', '@storage:unsentEnquiries', 'unsent-shortlist-marks']

export function forgetUntold() {
  for (const key of untoldEntries) void asyncStorage.removeItem(key)
}

/** Leaves nothing of the user on the device, unless they may come back to have the services told. Stores of the older layer follow their entries. */
export async function forgetUser({mayComeBack = false} = {}) {
  const kept = mayComeBack ? [...deviceEntries, ...untoldEntries] : deviceEntries
  for (const key of asyncStorage.keysNow()) if (!kept.includes(key)) void asyncStorage.removeItem(key)
  await Promise.all(Object.values(databases).map(database => database.forgetUser().catch(error => reporterException(error))))
}
