import type {TrainLine} from '@/core/listing/ListingFacts'
import type {TravelMode} from './TravelMode'

interface Way {
  /** In seconds; nothing while nobody knows. */
  travelTime?: number | null
  /** In metres. */
  travelDistance?: number | null
  badges?: readonly TrainLine[]
}

/** The ways there are. By train only where some of the way goes by train or bus. */
export type Transit = Partial<Record<TravelMode, Way>>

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
  badges?: readonly TrainLine[] | null
}

export interface SavedPoi extends Poi {
  address: string
  transit: Transit
  /** Nothing is known of the ways yet. */
  areWaysLoading?: boolean
}

export const isSavedPoi = (poi: Poi): poi is SavedPoi => 'transit' in poi
