/*
 * Adds the marketing card repository to the core store, which supplies its dependencies.
 */
import {coreMembers} from '@zv/base/store/AppStore'
import {MarketingCardDataRepository} from './MarketingCardDataRepository'

export const marketingMembers = coreMembers.with({marketingRepository: store => new MarketingCardDataRepository(store)})
