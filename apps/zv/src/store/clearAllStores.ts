import {forget} from '@/core/older/persist'
import type {AppStore} from './AppStore'

/** Entries of the device that tell of a user. The app's language, what it knows of the market and the developer options stay. */
const personalEntries = [
  'auth',
  'user-management-data',
  'recent-searches',
  'search-options-data',
  'viewed-listings',
  'saved-location',
  'marketing-card-data',
  'user-financial-details',
  'in-principle-approval-lead',
  'otp-timer',
]

/** Leaves nothing of the user in the older layer. */
export async function clearAllStores(store: AppStore) {
  store.authModel.clear()
  forget(personalEntries)
}
