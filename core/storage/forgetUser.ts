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

/** Leaves nothing of the user on the device. Stores of the older layer follow their entries. */
export async function forgetUser() {
  for (const key of asyncStorage.keysNow()) if (!deviceEntries.includes(key)) void asyncStorage.removeItem(key)
  await Promise.all(Object.values(databases).map(database => database.forgetUser().catch(error => reporterException(error))))
}
