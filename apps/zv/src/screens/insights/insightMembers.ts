/*
 * Adds to the core store what the insight screens need: a repository for transactions and two
 * functions that make view models from it. The repository is registered in a first step because
 * the factories in the second one take it from the store.
 */
import {coreMembers} from '@zv/base/store/AppStore'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {type KnownInsights, PriceInsightsViewModel} from './PriceInsightsViewModel'
import {PropertyTransactionRepository} from './PropertyTransactionRepository'
import {TransactionHistoryViewModel} from './TransactionHistoryViewModel'

export const insightMembers = coreMembers
  .with({
    propertyTransactionRepository: ({networkService, urlService, appState}) =>
      new PropertyTransactionRepository({networkService, urlService, appState}),
  })
  .with({
    // Gives back a function, not a view model, so each call with a listing makes a fresh one with
    // its own filters and page.
    createTransactionHistoryViewModel:
      ({propertyTransactionRepository}) =>
      (listing: ListingRecord) =>
        new TransactionHistoryViewModel(propertyTransactionRepository, listing),
    /** Each listing has its own. */
    createPriceInsightsViewModel:
      ({propertyTransactionRepository}) =>
      (listing: ListingRecord, known?: KnownInsights) =>
        new PriceInsightsViewModel(propertyTransactionRepository, listing, known),
  })
