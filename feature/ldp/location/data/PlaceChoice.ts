/** A place that the search has found. */
export interface PlaceChoice {
  placeId: string
  /** The whole description. */
  name: string
  shortName: string
  address: string
  latitude: number
  longitude: number
}
