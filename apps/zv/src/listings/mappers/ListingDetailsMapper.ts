import type {Market} from '@/core/market-data/types'
import type {ListingRecord} from '../ListingRecord'
import {mapMrtLines, type StationLookup} from './mapMrtLines'
import {PaginatedListingsMapper} from './PaginatedListingsMapper'
import type {V1Listing} from './V1Listing'
import {v5ToListing} from './v5ToListing'
import type {V5Listing} from './V5Listing'

export interface DetailsMapperDependencies {
  referenceDataService: {getPropertyGroupLabel(group?: string): Promise<string>}
  mrtDataService: StationLookup
}

/** Turns the answer for one listing into its record. An answer without the parts that every listing has makes it throw. */
export class ListingDetailsMapper extends PaginatedListingsMapper {
  private readonly referenceDataService: DetailsMapperDependencies['referenceDataService']
  private readonly mrtDataService: StationLookup

  constructor({referenceDataService, mrtDataService}: DetailsMapperDependencies) {
    super()
    this.referenceDataService = referenceDataService
    this.mrtDataService = mrtDataService
  }

  v5ToListing(listing: V5Listing, language: string, country: Market) {
    return v5ToListing(listing, language, country)
  }

  v5ToListingDetails(listing: V5Listing, language: string, country: Market) {
    return this.complete(v5ToListing(listing, language, country), listing.pointOfInterest)
  }

  toListingDetails(listing: V1Listing) {
    return this.complete(this.toListing(listing), listing.pointOfInterest)
  }

  private async complete(listing: ListingRecord, pointOfInterest: V5Listing['pointOfInterest']): Promise<ListingRecord> {
    const propertyTypeGroupText = (await this.referenceDataService.getPropertyGroupLabel(listing.propertyTypeGroup)) ?? ''
    return {...listing, propertyTypeGroupText, mrtStationList: mapMrtLines(pointOfInterest ?? {}, this.mrtDataService)}
  }
}
