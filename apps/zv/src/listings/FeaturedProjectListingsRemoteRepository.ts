import {BaseRemoteRepository} from '@/core/older/network/BaseRemoteRepository'
import type {ErrorRecord} from '@/core/older/network/errorRecords'
import {failedResult, Result} from '@/core/older/network/OlderResult'
import {captureException} from '@/core/report/captureException'

/** Where developers book a place for their project. */
export const FeaturedProjectListingBookingType = {HomePage: 'HOME', OverseasPage: 'OVERS', CondoPage: 'CONDO', HeroVideo: 'HEROW'} as const
export const FeaturedProjectListingTypeCode = {HomePage: 'HOMES', OverseasPage: 'OVERSEAS', NewHomes: 'NEWHS'} as const

export interface FeaturedProjectListing {
  id: number
}

const tags = {team: 'developer-product', module: 'developer-marketplace'}

export class FeaturedProjectListingsRemoteRepository extends BaseRemoteRepository {
  async fetchFeaturedProjectListings(extras: Record<string, string>): Promise<Result<FeaturedProjectListing[] | undefined>> {
    try {
      const {data, status} = await this.networkService.get<{listings?: FeaturedProjectListing[]}>({
        baseApi: this.urlService.developerMarketplaceUrl,
        path: '/v1/featured-project-listings/listings',
        data: {...this.regionData, ...extras},
      })
      return new Result(true, data.listings, status)
    } catch (error) {
      captureException(error, {extras, tags})
      return failedResult(error as ErrorRecord)
    }
  }
}
