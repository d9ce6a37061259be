import {json, number, optional, text} from '../../records/columns'
import {recordOf, tableScheme} from '../../records/StoredRecord'

/** A line that serves a station. */
export interface PoiBadge {
  name: string
  color: string
  /** A colour token of the design system. */
  textColor: string
}

const poiTableScheme = tableScheme('point_of_interest', {
  listingId: text(),
  placeId: text(),
  name: text(),
  latitude: number(),
  longitude: number(),
  /** The distance in metres. */
  walkingDistance: optional(number()),
  /** The time in minutes. */
  walkingTime: optional(number()),
  /** The place type that was asked for. */
  category: text(),
  poiTypes: optional(json<string[]>()),
  badges: optional(json<PoiBadge[]>()),
})

/** A place near a listing. */
export class PoiEntity extends recordOf(poiTableScheme) {}
