import {noNetworkError, unknownError} from '@/core/older/network/errorRecords'
import {failedResult, Result} from '@/core/older/network/OlderResult'
import type {ContentCards} from '@zv/base/engagement/ContentCards'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import type {SearchIntent} from '@zv/criteria/SearchIntent'
import type {SearchParams} from '@zv/criteria/searchParams'
import type {PaginatedListings} from '@zv/listings/ListingRecord'
import {type SearchResultsDependencies, SearchResultsViewModel} from '../results/SearchResultsViewModel'

const none: PaginatedListings = {items: [], totalItems: 0, totalPages: 0, page: 1}

interface Dependencies extends Omit<SearchResultsDependencies, 'recentSearchRepository'> {
  contentCards: Pick<ContentCards, 'load' | 'ready' | 'contextualData'>
  searchIntent: Pick<SearchIntent, 'listingType'>
}

/** Homes that were picked for the user. */
export class PicksViewModel extends SearchResultsViewModel {
  private readonly contentCards: Dependencies['contentCards']

  constructor({contentCards, searchIntent, ...dependencies}: Dependencies) {
    // Nobody has searched for them.
    super({...dependencies, recentSearchRepository: {addRecentSearches() {}}})
    this.contentCards = contentCards
    this.searchCriteria = searchIntent.listingType === 'rent' ? SearchCriteria.newRentalResidential() : SearchCriteria.newResidential()
  }

  protected override async requestPage(_pageNumber: number, searchCriteriaParam: SearchParams): Promise<Result<PaginatedListings>> {
    const {contentCards} = this
    await contentCards.ready()
    const {contextualData: brazeContextualData, load} = contentCards
    if (!brazeContextualData && load.failure) return failedResult(load.failure === 'offline' ? noNetworkError : unknownError)
    if (!brazeContextualData) return new Result(true, none, 200)
    const result = await this.listingsRepository.fetchVeravAriduListings({searchCriteriaParam, brazeContextualData})
    if (!result.isSuccessful) return result
    const items = result.data.items.map(listing => ({...listing, listId: String(listing.id)}))
    return new Result(true, {...result.data, items}, result.status)
  }
}
