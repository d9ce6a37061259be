/*
 * Fetches the whole shortlist in one request and turns each entry into a listing that also carries
 * the entry's own id.
 */
import type {Result} from '@/core/older/network/OlderResult'
import {UserRemoteRepository} from '@/core/older/network/UserRemoteRepository'
import {readEach} from '@/core/report/readEach'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {toOwnListing, type OwnListingAnswer} from '@zv/listings/mappers/toOwnListing'

interface ShortlistAnswer {
  total?: number
  /** All of them: the list has no pages. */
  listings?: (OwnListingAnswer & {shortlistId?: number | string})[]
}

/** The user's shortlist at its service. */
export class ShortListRemoteRepository extends UserRemoteRepository {
  get(): Promise<Result<{total: number; listings: ListingRecord[]}>> {
    return this.ask(async () => {
      const {data, status} = await this.networkService.get<ShortlistAnswer>({
        baseApi: this.urlService.bffUrl,
        path: '/v1/consumer/shortlist',
        data: this.regionData,
        options: this.authenticationData,
      })
      const answers = data.listings ?? []
      // The index is paired with its answer beforehand, so that `toOwnListing` gets the entry's
      // place in the full answer. `shortlistId` is taken out of what is mapped and put back last,
      // just as the service gave it.
      const listings = readEach([...answers.entries()], ([index, {shortlistId, ...answer}]) => ({
        ...toOwnListing(answer, 1, index, answers.length),
        shortlistId,
      }))
      // A total of 0 is kept; the listings are counted just when the service names no total.
      return {data: {total: data.total ?? listings.length, listings}, status}
    }, {})
  }
}
