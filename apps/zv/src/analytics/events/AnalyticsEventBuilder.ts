/*
 * Collects the facts of a listing and an action in one record through chained calls, and hands it
 * over with build or toJson. Listing facts go to metaData and actions to eventData, and a later
 * call adds to what earlier ones wrote.
 */
import type {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {type Fields, putNonNull} from '@/core/analytics/putNonNull'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {type Experiment, processExperimentValue} from '../mapping/processExperimentValue'

export const ListingMeta = {
  EXPERIMENT: 'experiment',
  TYPE: 'listingType',
  BATHROOM: 'bathroom',
  BEDROOM: 'bedroom',
  DISTRICT: 'district',
  REGION: 'region',
  AREA: 'area',
  FLOOR_AREA: 'floorArea',
  NEW_PROJECT: 'newProject',
  LISTING_ID: 'listingId',
  ORIGIN: 'origin',
  PRICE: 'price',
} as const

export const BaseEvent = {ACTION: 'action', LINK: 'link', MORE: 'more'} as const
export const SALE = 'sale'
export const RENT = 'rent'

/** An event with the plain facts of a listing. */
export class AnalyticsEventBuilder {
  private readonly record = {payload: {}, metaData: {} as Fields, eventData: {} as Fields}

  /**
   * Goes to eventData unless 'meta' is asked for. Unlike the with-methods it returns nothing, so
   * it cannot stand in a chain.
   */
  putNonNull(key: string, value: unknown, target: 'meta' | 'event' = 'event') {
    putNonNull(target === 'meta' ? this.record.metaData : this.record.eventData, {[key]: value})
  }

  withListingMeta(origin: AnalyticOrigin, listing: ListingRecord, experiment?: Experiment) {
    // A listing marked for both sale and rent counts as sale, and one marked for neither has no
    // type. The floor area is that of the first entry in listing.floorArea, whatever its key.
    putNonNull(this.record.metaData, {
      [ListingMeta.EXPERIMENT]: processExperimentValue(experiment),
      [ListingMeta.TYPE]: (listing.isSale && SALE) || (listing.isRent && RENT) || undefined,
      [ListingMeta.BATHROOM]: listing.bathsCount,
      [ListingMeta.BEDROOM]: listing.bedsCount,
      [ListingMeta.DISTRICT]: listing.districtCode,
      [ListingMeta.REGION]: listing.regionCode,
      [ListingMeta.AREA]: listing.areaCode,
      [ListingMeta.FLOOR_AREA]: Object.values(listing.floorArea ?? {})[0]?.area,
      [ListingMeta.NEW_PROJECT]: listing.isNewLaunch,
      [ListingMeta.LISTING_ID]: listing.id,
      [ListingMeta.ORIGIN]: origin,
      [ListingMeta.PRICE]: listing.rawPrice,
    })
    return this
  }

  withActionEvent(action: string) {
    this.putNonNull(BaseEvent.ACTION, action)
    return this
  }

  withReadMoreEvent() {
    this.putNonNull(BaseEvent.LINK, 'ReadMore')
    // Reports group by this text.
    this.putNonNull(BaseEvent.MORE, 'undefined')
    return this
  }

  build() {
    // Only the outer object is new: metaData and eventData are still the builder's own, so a later
    // with-call also shows in a result handed out before. Use toJson where that matters.
    return {...this.record}
  }

  /** A copy that nothing changes any more, without what is absent. */
  toJson(): ReturnType<this['build']> {
    return JSON.parse(JSON.stringify(this.build()))
  }
}
