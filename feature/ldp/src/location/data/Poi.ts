import type {PoiBadge} from '@/core/storage/app/tables/PoiEntity'

interface Way {
  /** In seconds. */
  travelTime: number
  /** In metres. */
  travelDistance: number
}

export interface Transit {
  foot?: Way
  car?: Way
  /** Only where some of the way goes by train or bus. */
  train?: Way & {badges: PoiBadge[]}
}

/** A place near a listing, or one that the user has saved. */
export interface Poi {
  id: string
  placeId: string
  name: string
  latitude: number
  longitude: number
  /** In metres. */
  walkingDistance?: number | null
  /** In minutes. */
  walkingTime?: number | null
  /** The place type that was asked for. */
  category: string
  poiTypes?: readonly string[] | null
  badges?: readonly PoiBadge[] | null
}

export interface SavedPoi extends Poi {
  address: string
  /** When it was saved, in milliseconds. */
  createdTime: number
  transit: Transit
}

export const isSavedPoi = (poi: Poi): poi is SavedPoi => poi.category === 'saved_places'
