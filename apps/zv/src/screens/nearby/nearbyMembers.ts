/*
 * Adds the factories for the places around a home to the listing members. Both view models take
 * the `MapPoiService` as an argument, so a caller can build them on the same one.
 */
import {listingMembers} from '@zv/listings/listingMembers'
import {AmenitiesViewModel} from './AmenitiesViewModel'
import {MapPoiService, type PoiListing} from './MapPoiService'
import {NearbyViewModel} from './NearbyViewModel'

export const nearbyMembers = listingMembers.with({
  /** Each open home has one; `hydrateData` shares what is known between two. */
  createMapPoiService:
    ({mapsRepository}) =>
    (listing?: PoiListing) => {
      const service = new MapPoiService({mapsRepository})
      // Without a listing the service is returned uninitialised.
      if (listing) service.initialize(listing)
      return service
    },
  createAmenitiesViewModel: () => (dependencies: {mapPoiService: MapPoiService}) => new AmenitiesViewModel(dependencies),
  createNearbyViewModel: () => (dependencies: {mapPoiService: MapPoiService}) => new NearbyViewModel(dependencies),
})
