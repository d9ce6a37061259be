import {INACTIVE_LISTING_STATUS, NOT_FOUND_STATUS} from '@/core/constants/statuses'
import type {ListingAnswer} from '@/core/listing/ListingAnswer'
import type {Result} from '@/core/older/network/OlderResult'
import {UserRemoteRepository} from '@/core/older/network/UserRemoteRepository'
import {readEach} from '@/core/report/readEach'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {V5PaginatedListingsMapper} from '@zv/listings/mappers/V5PaginatedListingsMapper'

interface ShortlistAnswer {
  total?: number
  /** All of them: the list has no pages. */
  listings?: (ListingAnswer & {shortlistId?: number | string})[]
}

export interface ShortlistEntry {
  /** The listing's. */
  id: number
  shortlistId?: number | string
}

/** The user's shortlist at its service. */
export class ShortListRemoteRepository extends UserRemoteRepository {
  private readonly mapper = new V5PaginatedListingsMapper()

  get(): Promise<Result<{total: number; listings: ListingRecord[]}>> {
    return this.ask(async () => {
      const {data, status} = await this.fetch()
      const answers = data.listings ?? []
      const listings = readEach([...answers.entries()], ([index, {shortlistId, ...answer}]) => ({
        ...this.mapper.v5ToSrpListing(answer, 1, index, answers.length),
        shortlistId,
      }))
      return {data: {total: data.total ?? listings.length, listings}, status}
    }, {})
  }

  getShortlistedListingsIds(): Promise<Result<ShortlistEntry[]>> {
    return this.ask(async () => {
      const {data, status} = await this.fetch()
      return {data: (data.listings ?? []).map(({id, shortlistId}) => ({id, shortlistId: shortlistId || id})), status}
    }, {})
  }

  add(listingId: number): Promise<Result<{ids?: (number | string)[]}>> {
    const request = () =>
      this.networkService.post({
        baseApi: this.urlService.zvsfURL,
        path: '/v1/shortlists',
        data: {listingId, ...this.regionData},
        options: {...this.authenticationData, headers: this.createDefaultHeaders()},
      })
    return this.ask(request, {listingId})
  }

  /** Done when every entry is gone. */
  remove(shortlistIds: (number | string)[]): Promise<Result<unknown[]>> {
    const removeEntry = (id: number | string) =>
      this.networkService.delete({
        baseApi: this.urlService.zvsfURL,
        path: `/v1/shortlists/${id}`,
        data: this.regionData,
        // Somebody was faster elsewhere, or the home has left the market: no reason to keep the others.
        options: {...this.authenticationData, validateStatuses: [NOT_FOUND_STATUS, INACTIVE_LISTING_STATUS]},
      })
    return this.ask(
      async () => {
        await Promise.all(shortlistIds.map(removeEntry))
        return {data: [], status: 200}
      },
      {shortlistIds},
    )
  }

  private fetch() {
    return this.networkService.get<ShortlistAnswer>({
      baseApi: this.urlService.bffUrl,
      path: '/v1/consumer/shortlist',
      data: this.regionData,
      options: this.authenticationData,
    })
  }
}
