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

/** The user's shortlist at its service. */
export class ShortListRemoteRepository extends UserRemoteRepository {
  private readonly mapper = new V5PaginatedListingsMapper()

  get(): Promise<Result<{total: number; listings: ListingRecord[]}>> {
    return this.ask(async () => {
      const {data, status} = await this.networkService.get<ShortlistAnswer>({
        baseApi: this.urlService.bffUrl,
        path: '/v1/consumer/shortlist',
        data: this.regionData,
        options: this.authenticationData,
      })
      const answers = data.listings ?? []
      const listings = readEach([...answers.entries()], ([index, {shortlistId, ...answer}]) => ({
        ...this.mapper.v5ToSrpListing(answer, 1, index, answers.length),
        shortlistId,
      }))
      return {data: {total: data.total ?? listings.length, listings}, status}
    }, {})
  }
}
