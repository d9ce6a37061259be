import {forget} from '@/core/older/persist'
import {provide} from './AppStore'

declare module './AppStore' {
  interface StoreMembers {
    /** Leaves nothing of the user in the older layer. */
    clearAllStores(): Promise<void>
    /** The same, as the developer tools call it. */
    clearAllStore(): Promise<void>
  }
}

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

provide('clearAllStores', store => async () => {
  store.authModel.clear()
  forget(personalEntries)
})
provide('clearAllStore', store => store.clearAllStores)
