import {Result} from '@/core/older/network/OlderResult'
import type {SearchResultsDependencies} from './SearchResultsViewModel'

const unavailable = async () => new Result(false, {message: 'Not available yet', code: 'ERR_NOT_AVAILABLE'}, 400)

/** Stands in for a store without hidden listings, a shortlist and agents: nothing is kept, and whoever tries to keep something hears so. */
export const withoutSavedItems: Pick<
  SearchResultsDependencies,
  'listingHideRepository' | 'hiddenPropertiesViewModel' | 'shortlistRepository' | 'agentRepository'
> = {
  listingHideRepository: {
    fetchHiddenListings: async () => [],
    updateHiddenListings: unavailable,
    restoreListings: unavailable,
    updateWithReason: unavailable,
    isHiddenLimitReached: () => false,
  },
  hiddenPropertiesViewModel: {isLoadNeeded: false},
  shortlistRepository: {getShortlistedListingsIds: unavailable, add: unavailable, remove: unavailable},
  agentRepository: {getAgentProfileInfo: unavailable},
}
