import {CountryName} from '@/core/config/markets'
import {DateService} from '@/core/dates/DateService'
import {Load} from '@/core/loading/Load'
import {StatusCode} from '@/core/market-data/codes'
import {Result} from '@/core/older/network/OlderResult'
import {buildConfig} from '@/platform/build-config'
import {
  FeaturedProjectListingBookingType,
  FeaturedProjectListingsRemoteRepository,
  FeaturedProjectListingTypeCode,
} from '@zv/listings/FeaturedProjectListingsRemoteRepository'
import {listingMembers} from '@zv/listings/listingMembers'
import type {ListingRecord} from '@zv/listings/ListingRecord'

export const projectMembers = listingMembers.with({
  /** Projects whose developers have booked a place on the home page for today, as far as they are still on the market. */
  latestProjects: store =>
    new Load(async (): Promise<Result<ListingRecord[]>> => {
      const today = DateService.today()
      const featured = await new FeaturedProjectListingsRemoteRepository(store).fetchFeaturedProjectListings({
        bookingType: FeaturedProjectListingBookingType.HomePage,
        country: CountryName[buildConfig.COUNTRY],
        end_date_from: today,
        start_date_to: today,
        statusCode: StatusCode.Act,
        typeCode: FeaturedProjectListingTypeCode.HomePage,
      })
      if (!featured.isSuccessful) return featured
      const ids = featured.data?.map(({id}) => id) ?? []
      if (!ids.length) return new Result(true, [], featured.status)
      const active = await store.listingsRepository.checkActiveListingsWithDetails(ids)
      return active.isSuccessful ? new Result(true, active.data.items, active.status) : active
    }),
})
