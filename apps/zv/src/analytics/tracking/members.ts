import {provide} from '@zv/base/store/AppStore'
import '@zv/base/store/coreMembers'
import {KevelAnalytics} from '../adPixels/KevelAnalytics'
import {PremiumSearchRemoteRepository} from '../adPixels/PremiumSearchRemoteRepository'
import type {VerifiedLead} from '../trackedTypes'

declare module '@zv/base/store/AppStore' {
  interface StoreMembers {
    /** Keeps leads among the user's enquiries. It comes with the enquiries; until then they are only reported. */
    bffAnalytics?: {trackLead(lead: VerifiedLead, isVerified: boolean): void}
    kevelAnalytics: KevelAnalytics
  }
}

provide('kevelAnalytics', ({networkService, urlService, authModel, appState}) => {
  return new KevelAnalytics({
    appState,
    premiumSearchRepository: new PremiumSearchRemoteRepository({networkService, urlService, authModel, appState}),
  })
})
