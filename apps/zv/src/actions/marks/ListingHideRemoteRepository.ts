/*
 * Reads which listings a user has hidden and sends changes to that list, all under the path
 * `/v1/listing-hide`. Reading turns the answer into plain records. The changes share one private
 * method, which takes the HTTP method, the rest of the path and the listings, and which reports a
 * refusal within an answer as a failed result.
 */
import type {ErrorRecord} from '@/core/older/network/errorRecords'
import {failedResult, type Result} from '@/core/older/network/OlderResult'
import {UserRemoteRepository} from '@/core/older/network/UserRemoteRepository'

export interface HideItem {
  id: number
  hiddenReason?: {tags: string[]; freetext?: string}
}

export function createHideItem(id: number, reasons: string[] = [], freeText?: string): HideItem {
  // Without a reason the free text is left out as well: `createHideItem(5, [], 'Noisy')` gives
  // `{id: 5}`.
  if (!reasons.length) return {id}
  return {id, hiddenReason: {tags: reasons, ...(freeText && {freetext: freeText})}}
}

export interface HiddenListing {
  id: number
  /** When it was hidden, as far as the service tells. */
  createdOn?: string
}

interface HideAnswer {
  isSuccess?: boolean
  data?: {listings?: {id: number | string; createdOn?: string}[]}
}

/** The user's hidden listings at their service. */
export class ListingHideRemoteRepository extends UserRemoteRepository {
  async fetchHiddenListings(): Promise<Result<HiddenListing[]>> {
    const umstId = this.authViewModel?.umstIds
    return this.ask(async () => {
      const {data, status} = await this.networkService.get<HideAnswer>({
        baseApi: this.urlService.listingHideURL,
        path: '/v1/listing-hide',
        data: {...this.regionData, umstId},
        options: this.authenticationData,
      })
      // Ids may come as text, so '12' becomes 12. An answer without listings counts as an empty
      // list.
      return {data: (data.data?.listings ?? []).map(({id, createdOn}) => ({id: Number(id), createdOn})), status}
    }, {})
  }

  updateHiddenListings(item: HideItem) {
    return this.change('post', '', [item])
  }

  updateWithReason(item: HideItem) {
    return this.change('patch', '/reasons', [item])
  }

  restoreHiddenListings(listingIds: readonly number[]) {
    // An id given twice is sent once: [4, 4, 7] goes out as [4, 7].
    return this.change('post', '/restore', [...new Set(listingIds)])
  }

  private async change(method: 'post' | 'patch', path: string, listings: readonly (HideItem | number)[]): Promise<Result<HideAnswer>> {
    const request = () =>
      this.networkService[method]<HideAnswer>({
        baseApi: this.urlService.listingHideURL,
        path: `/v1/listing-hide${path}`,
        data: {listings, user: {umstId: this.authViewModel?.umstIds}},
        options: {...this.authenticationData, param: this.regionData},
      })
    const result = await this.ask(request, {listingIds: listings.map(listing => (typeof listing === 'number' ? listing : listing.id))})
    // Just an explicit `false` is a refusal. An answer that leaves `isSuccess` out stays
    // successful.
    return result.isSuccessful && result.data.isSuccess === false ? failedResult(refused) : result
  }
}

/** The service has answered, and done nothing. */
const refused: ErrorRecord = {message: 'Refused', code: 'ERR_REFUSED'}
