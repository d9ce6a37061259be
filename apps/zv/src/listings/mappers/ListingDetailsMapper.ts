/*
 * Makes the record of a single listing from either service's answer. Both ways first map the
 * listing as a list would and then pass through one shared step, which waits for reference data
 * and station data and adds the texts and lines that need them.
 */
import type {ListingAnswer} from '@/core/listing/ListingAnswer'
import {stationsOf, stationsWithLines} from '@/core/listing/stations'
import type {Market} from '@/core/market-data/types'
import type {ListingRecord} from '../ListingRecord'
import type {MRTDataService} from '../stations/MRTDataService'
import {PaginatedListingsMapper} from './PaginatedListingsMapper'
import type {V1Listing} from './V1Listing'
import {v5ToListing} from './v5ToListing'

export interface DetailsMapperDependencies {
  referenceDataService: {getPropertyGroupLabel(group?: string): Promise<string>}
  /**
   * ready is optional, so a service that has nothing to load can leave it out.
   */
  mrtDataService: Pick<MRTDataService, 'formatCodesToColorAndIds'> & Partial<Pick<MRTDataService, 'ready'>>
}

/** Turns the answer for one listing into its record. An answer without the parts that every listing has makes it throw. */
export class ListingDetailsMapper extends PaginatedListingsMapper {
  private readonly referenceDataService: DetailsMapperDependencies['referenceDataService']
  private readonly mrtDataService: DetailsMapperDependencies['mrtDataService']

  constructor({referenceDataService, mrtDataService}: DetailsMapperDependencies) {
    super()
    this.referenceDataService = referenceDataService
    this.mrtDataService = mrtDataService
  }

  v5ToListing(listing: ListingAnswer, language: string, country: Market) {
    return v5ToListing(listing, language, country)
  }

  /**
   * Not async itself: a listing that can't be mapped throws at once, while a failure in complete
   * rejects the promise.
   */
  v5ToListingDetails(listing: ListingAnswer, language: string, country: Market) {
    return this.complete(v5ToListing(listing, language, country), listing.pointOfInterest)
  }

  toListingDetails(listing: V1Listing) {
    return this.complete(this.toListing(listing), listing.pointOfInterest)
  }

  private async complete(listing: ListingRecord, pointOfInterest: ListingAnswer['pointOfInterest']): Promise<ListingRecord> {
    const propertyTypeGroupText = (await this.referenceDataService.getPropertyGroupLabel(listing.propertyTypeGroup)) ?? ''
    // Lines are looked up synchronously below, so the station data has to be there first. Awaiting
    // undefined does no harm.
    await this.mrtDataService.ready
    const mrtStationList = stationsWithLines(stationsOf(pointOfInterest?.mrt), id => {
      // Takes the first entry apart directly, so the service has to return at least one for every
      // id, or this throws.
      const [{lineId: code, trainLine: lines}] = this.mrtDataService.formatCodesToColorAndIds([id])
      return {code, lines}
    })
    // Comes after the spread so that the stations with lines replace those without that toListing
    // has set.
    return {...listing, propertyTypeGroupText, mrtStationList}
  }
}
