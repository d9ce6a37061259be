import {shownPoint} from '@/core/places/getApproximateLocation'
import type {ListingEntity} from '@/core/storage/in-memory/tables/ListingEntity'

type Place = Pick<ListingEntity, 'locationPointLat' | 'locationPointLon' | 'locationAddressMaskLocation'>

/** Where everything around a home is measured from: "20 m to the mall" would tell a hidden address as well. */
export const listingPoint = ({locationPointLat, locationPointLon, locationAddressMaskLocation}: Place) =>
  shownPoint({latitude: locationPointLat ?? 0, longitude: locationPointLon ?? 0}, locationAddressMaskLocation)
