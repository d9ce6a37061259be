import {APPLICATION_TOKEN} from '@/core/config/clientInfo'
import {SrpFdlSlot1Variant} from '@/core/config/remoteConfig'
import type {ListingAnswer} from '@/core/listing/ListingAnswer'
import type {AgentRating} from '@/core/listing/ListingFacts'
import type {AppState} from '@/core/older/AppState'
import {attempt, record, reported} from '@/core/older/network/attempt'
import type {RemoteRepositoryDependencies} from '@/core/older/network/BaseRemoteRepository'
import {unknownError} from '@/core/older/network/errorRecords'
import type {RequestOptions} from '@/core/older/network/NetworkService'
import {Result} from '@/core/older/network/OlderResult'
import {buildConfig} from '@/platform/build-config'
import {type ShareSheet, shareSheet} from '@/platform/share'
import type {ListingId} from '@zv/criteria/CriteriaFields'
import {type ListingProduct, ListingProducts, PAGE_SIZE, type SearchParams, type SearchQuery, STATUS_CODE} from '@zv/criteria/searchParams'
import {inChunks, ListingsAnswer} from './inChunks'
import {ListingFeedbackCalls} from './ListingFeedbackCalls'
import type {ListingRecord, PaginatedListings} from './ListingRecord'
import type {ListingDetailsMapper} from './mappers/ListingDetailsMapper'
import type {PaginatedListingsMapper} from './mappers/PaginatedListingsMapper'
import type {PaginatedMapPinListingsMapper} from './mappers/PaginatedMapPinListingsMapper'
import type {V1Listing} from './mappers/V1Listing'
import type {V5PaginatedListingsMapper} from './mappers/V5PaginatedListingsMapper'

type SearchState = Pick<
  AppState,
  'locale' | 'language' | 'country' | 'isFdlEnabled' | 'srpFdlSlot1Variant' | 'isNewSRPCardsEnabled' | 'isAgentProfileV2Enabled'
>

export interface ListingsRemoteDependencies extends RemoteRepositoryDependencies<SearchState> {
  mapper: PaginatedListingsMapper
  v5Mapper: V5PaginatedListingsMapper
  listingDetailsMapper: ListingDetailsMapper
  mapPinListingsMapper: PaginatedMapPinListingsMapper
  shareService?: ShareSheet
}

export interface ListingsRequest {
  pageNumber: number
  searchCriteriaParam?: SearchParams | null
  limit?: number
  requestOptions?: RequestOptions
  /** The products to ask for instead of the market's. */
  products?: ListingProduct[]
}

export interface PicksRequest {
  searchCriteriaParam?: SearchParams | null
  brazeContextualData?: object
  visitedListings?: string[]
}

/** Every call of the older layer for listings. Nothing is cached, and a failure comes back as a failed result. */
export class ListingsRemoteRepository extends ListingFeedbackCalls<SearchState> {
  private readonly mapper: PaginatedListingsMapper
  private readonly v5Mapper: V5PaginatedListingsMapper
  private readonly listingDetailsMapper: ListingDetailsMapper
  private readonly mapPinListingsMapper: PaginatedMapPinListingsMapper
  private readonly shareService: ShareSheet

  constructor(dependencies: ListingsRemoteDependencies) {
    super(dependencies)
    this.mapper = dependencies.mapper
    this.v5Mapper = dependencies.v5Mapper
    this.listingDetailsMapper = dependencies.listingDetailsMapper
    this.mapPinListingsMapper = dependencies.mapPinListingsMapper
    this.shareService = dependencies.shareService ?? shareSheet
  }

  fetchListingsCount(searchCriteria: SearchParams, options?: RequestOptions) {
    return attempt({searchCriteria}, () =>
      this.networkService.get<{listings_count: number}>({
        baseApi: this.urlService.bffUrl,
        path: '/v2/listings/count',
        data: {...searchCriteria, statusCode: STATUS_CODE, region: this.regionData.region},
        options: {...options, ignoreAuth: true},
      }),
    )
  }

  fetchListings({pageNumber, searchCriteriaParam, limit = PAGE_SIZE, requestOptions, products}: ListingsRequest) {
    const {isNewSRPCardsEnabled, isAgentProfileV2Enabled} = this.appState
    return attempt({searchCriteria: searchCriteriaParam}, async () => {
      const answer = await this.networkService.post<ListingsAnswer<ListingAnswer>>({
        baseApi: this.urlService.bffUrl,
        path: '/v5/search',
        data: {
          searchParams: {page: pageNumber, limit, statusCode: STATUS_CODE, ...this.regionData, ...searchCriteriaParam},
          products: products ?? this.getProducts(searchCriteriaParam?.isCommercial, searchCriteriaParam?.districtCode),
          user: this.user,
          ...((isNewSRPCardsEnabled || isAgentProfileV2Enabled) && {newSRPCards: true}),
        },
        options: {headers: this.searchHeaders, ...requestOptions},
      })
      return {...answer, data: this.v5Mapper.v5Map(record(answer.data))}
    })
  }

  fetchSimilarListings(page: number, searchCriteria?: SearchQuery | null, limit = PAGE_SIZE, options?: RequestOptions) {
    return attempt({searchCriteria}, async () => {
      const answer = await this.networkService.get<ListingsAnswer<V1Listing>>({
        baseApi: this.urlService.zvsfURL,
        path: '/v1/listings',
        data: {
          page,
          limit,
          status_code: STATUS_CODE,
          ...this.listingsServiceQuery,
          ...(searchCriteria && this.injectUserId(searchCriteria)),
        },
        options: {...this.authenticationData, qs: {encode: false}, headers: this.installationHeader, ...options},
      })
      return {...answer, data: this.mapper.map(record(answer.data))}
    })
  }

  v5FetchListingDetails(listingId: ListingId, options?: RequestOptions) {
    return attempt({listingId}, async () => {
      const answer = await this.networkService.get<ListingAnswer>({
        baseApi: this.urlService.bffUrl,
        path: `/v5/listings/${listingId}`,
        data: this.listingsServiceQuery,
        options: {...this.authenticationData, ...options},
      })
      const {language, country} = this.appState
      return {...answer, data: await this.listingDetailsMapper.v5ToListingDetails(record(answer.data), language, country)}
    })
  }

  fetchListingDetails(listingId: ListingId, options?: RequestOptions) {
    return attempt({listingId}, async () => {
      const answer = await this.networkService.get<V1Listing>({
        baseApi: this.urlService.zvsfURL,
        path: `/v1/listings/${listingId}`,
        data: this.listingsServiceQuery,
        options: {...this.authenticationData, ...options},
      })
      return {...answer, data: await this.listingDetailsMapper.toListingDetails(record(answer.data))}
    })
  }

  /** Which of the listings are still on the market. */
  checkBatchActiveListingsWithId(listingIds: ListingId[], useSearchEndpoint = false) {
    return attempt({listingIds, useSearchEndpoint}, async () => {
      const answer = await (useSearchEndpoint ? this.activeListingsV1(listingIds) : this.activeListings(listingIds))
      return {...answer, data: {idList: answer.data.listings.map(({id}) => id)}}
    })
  }

  checkBatchActiveListingsWithDetails(listingIds: ListingId[], options?: RequestOptions, useSearchEndpoint = false) {
    return attempt({listingIds, useSearchEndpoint}, async () => {
      if (useSearchEndpoint) {
        const answer = await this.activeListingsV1(listingIds, options)
        return {...answer, data: this.mapper.map(answer.data)}
      }
      const answer = await this.activeListings(listingIds, options)
      return {...answer, data: this.v5Mapper.v5Map(answer.data)}
    })
  }

  loadMapPinListings(listingIds: ListingId[], options?: RequestOptions) {
    return attempt({listingIds}, async () => {
      const answer = await this.activeListings(listingIds, options)
      return {...answer, data: this.mapPinListingsMapper.v5Map(answer.data)}
    })
  }

  async shareListing(listing: ListingRecord): Promise<Result<string>> {
    const title = listing.localizedTitle ?? ''
    try {
      const {success, message} = await this.shareService.open({url: listing.url ?? '', title, subject: title})
      return success ? new Result(true, message, 200) : new Result(false, {message}, 500)
    } catch (error) {
      return reported(error, {listing})
    }
  }

  /** Listings picked for the user. Guests are known by what they looked at. */
  fetchVeravAriduListings({searchCriteriaParam, brazeContextualData, visitedListings}: PicksRequest) {
    return attempt({searchCriteria: searchCriteriaParam, brazeContextualData}, async () => {
      const answer = await this.networkService.post<ListingsAnswer<V1Listing> & {recsysVariant?: string; isServerError?: boolean}>({
        baseApi: this.urlService.zvsfURL,
        path: '/v1/zorva-picks',
        data: {
          searchParams: {...searchCriteriaParam, ...this.injectUserId({}), veravAridu: true},
          brazeContext: {...brazeContextualData},
          ...(!this.authViewModel?.isLoggedIn && visitedListings?.length && {visitedListings: visitedListings.join(',')}),
        },
        options: {
          ...this.authenticationData,
          headers: this.installationHeader,
          qs: {encode: false},
          param: {
            access_token: APPLICATION_TOKEN[buildConfig.COUNTRY],
            locale: this.regionData.locale,
            country: buildConfig.COUNTRY,
            listing_type: searchCriteriaParam?.listingType ?? 'sale',
          },
        },
      })
      const {isServerError, total, listings, recsysVariant} = record(answer.data)
      if (isServerError) throw unknownError
      const picks: PaginatedListings = this.mapper.map({total, page: 1, totalPages: 1, listings})
      return {...answer, data: {...picks, recsysVariant}}
    })
  }

  getRatingsAndReviews(agentIds: (string | number)[]) {
    return attempt({agentIds}, () =>
      this.networkService.post<{data: Record<string, AgentRating>}>({
        baseApi: this.urlService.agentPerformanceUrl,
        path: '/v1/agent-feedback/consumer/forms/fetchOverallRatings',
        data: {agentIds},
        options: {...this.authenticationData, param: this.regionData},
      }),
    )
  }

  /** What a search of the market brings back beside ordinary listings. */
  getProducts(isCommercial = false, districtCode?: string[]): ListingProduct[] {
    const {OrganicListing, FeaturedAgent, FeaturedListing, PromotedListing, ProjectListing} = ListingProducts
    const products: Partial<Record<string, ListingProduct[]>> = {
      sg: [OrganicListing, isCommercial ? FeaturedListing : PromotedListing, FeaturedAgent],
      my: [OrganicListing, ProjectListing, FeaturedAgent],
    }
    const asked = products[this.appState.country] ?? [OrganicListing, FeaturedAgent]
    if (!this.appState.isFdlEnabled) return asked
    const isVariant = isSrpFdlSlot1Variant(this.appState.srpFdlSlot1Variant, districtCode)
    return [...asked, isVariant ? ListingProducts.FeaturedDeveloperListingVariant : ListingProducts.FeaturedDeveloperListing]
  }

  injectUserId<T extends object>(query: T): T & {user_id?: string | number} {
    const userId = this.authViewModel?.userId
    return userId ? {...query, user_id: userId} : query
  }

  private get user() {
    return {umstid: this.authViewModel?.umstIds ?? '', zvutId: this.getDeviceId()}
  }

  private get installationHeader() {
    return {'x-user-zvutid': this.getDeviceId()}
  }

  private get searchHeaders() {
    return {'x-user-ip': '', ...this.installationHeader}
  }

  private get listingsServiceQuery() {
    return {...this.regionData, access_token: APPLICATION_TOKEN[buildConfig.COUNTRY]}
  }

  private activeListings(listingIds: ListingId[], options?: RequestOptions) {
    return inChunks<ListingAnswer>(listingIds, async listingId => {
      const answer = await this.networkService.post<ListingsAnswer<ListingAnswer>>({
        baseApi: this.urlService.bffUrl,
        path: '/v5/search',
        data: {
          searchParams: {limit: PAGE_SIZE, listingId, ...this.regionData, _includePhotos: true},
          products: [ListingProducts.OrganicListing],
          user: this.user,
        },
        options: {headers: this.searchHeaders, ...options},
      })
      // A search that finds none may answer without a list.
      return answer.data?.total === 0 ? {...answer, data: {listings: [], ...answer.data}} : answer
    })
  }

  private activeListingsV1(listingIds: ListingId[], options?: RequestOptions) {
    return inChunks<V1Listing>(listingIds, listing_id =>
      this.networkService.get({
        baseApi: this.urlService.zvsfURL,
        path: '/v1/listings',
        data: this.injectUserId({...this.listingsServiceQuery, listing_id, limit: PAGE_SIZE, _includePhotos: true}),
        options: {...this.authenticationData, ...options},
      }),
    )
  }
}

export function isSrpFdlSlot1Variant(variant: SrpFdlSlot1Variant | undefined, districtCode: string[] = []) {
  return variant === SrpFdlSlot1Variant.All || (variant === SrpFdlSlot1Variant.District && districtCode.length > 0)
}
