import type {Bounds} from '@/platform/map'

/** Homes that stand together on the map at some zoom. */
export interface MapCluster {
  id: string
  /** The same wherever the map is moved and however close it is. */
  markerId: string
  /** Empty for homes that going closer takes apart. */
  listingIds: number[]
  canBeExpanded: boolean
  count: number
  latitude: number
  longitude: number
  bounds: Bounds
}

export interface SentBounds {
  NE: {lat: number; lng: number}
  SW: {lat: number; lng: number}
}

export interface SentCluster {
  ids: number[]
  n: number
  lat: number
  lng: number
  bounds: SentBounds & {hash: string}
}

export const mapBounds = ({NE, SW}: SentBounds): Bounds => ({
  northEast: {latitude: NE.lat, longitude: NE.lng},
  southWest: {latitude: SW.lat, longitude: SW.lng},
})

export const mapCluster = ({ids, n, lat, lng, bounds}: SentCluster): MapCluster => ({
  id: `${bounds.hash}${lat}${lng}`,
  markerId: `marker${lat}${lng}`,
  listingIds: ids,
  canBeExpanded: ids.length === 0,
  count: n,
  latitude: lat,
  longitude: lng,
  bounds: mapBounds(bounds),
})
