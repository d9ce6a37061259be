import type {StoreWith} from '@/core/store/Members'
import {coreMembers} from '@zv/base/store/AppStore'
import {KevelAnalytics} from '../adPixels/KevelAnalytics'
import {PremiumSearchRemoteRepository} from '../adPixels/PremiumSearchRemoteRepository'
import type {VerifiedLead} from '../trackedTypes'

export const trackingMembers = coreMembers.with({
  kevelAnalytics: ({networkService, urlService, authModel, appState}) =>
    new KevelAnalytics({
      appState,
      premiumSearchRepository: new PremiumSearchRemoteRepository({networkService, urlService, authModel, appState}),
    }),
})

export type TrackingStore = StoreWith<typeof trackingMembers> & {
  /** Keeps leads among the user's enquiries. It comes with the ways to reach a lister. */
  bffAnalytics?: {trackLead(lead: VerifiedLead, isVerified: boolean): void}
}
