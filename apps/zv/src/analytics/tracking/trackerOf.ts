/*
 * Assembles the full tracker from the function groups and a few direct calls on segmentClient. It
 * first adds two plugins to that shared client, so a second call would add another pair. Search
 * and lead functions are built from the store's tracking members; the other groups need no store.
 */
import type {AppStore} from '@zv/base/store/AppStore'
import {AddCampaignContextPlugin} from '../client/AddCampaignContextPlugin'
import {ForwardingPlugin} from '../client/ForwardingPlugin'
import {segmentClient} from '../client/segmentClient'
import type {Tracker} from '../createTracker'
import {insightFunctions} from './insightFunctions'
import {leadFunctions} from './leadFunctions'
import {listingFunctions} from './listingFunctions'
import {screenFunctions} from './screenFunctions'
import {searchFunctions} from './searchFunctions'
import {trackingMembers} from './trackingMembers'

/** What reports to the one client, for the life of the app. */
export function trackerOf(store: AppStore): Tracker {
  // Kept in a variable because updateCampaignContext must change the same instance that the client
  // holds.
  const campaignContext = new AddCampaignContextPlugin()
  segmentClient.add(new ForwardingPlugin())
  segmentClient.add(campaignContext)
  return {
    ...screenFunctions,
    ...insightFunctions,
    ...searchFunctions(trackingMembers.of(store)),
    ...listingFunctions,
    ...leadFunctions(trackingMembers.of(store)),
    track: (name, properties) => segmentClient.track(name, properties),
    screen: (name, properties) => segmentClient.screen(name, properties),
    trackScreen: name => segmentClient.screen(name),
    // The void drops the result of flush, so callers get nothing to wait for.
    trackSyncPreference: () => void segmentClient.flush(),
    backdate: moment => segmentClient.backdate(moment),
    updateCampaignContext: campaign => campaignContext.updateCampaignContext(campaign),
  }
}
