/** A place that the search has found. */
export interface PlaceSuggestion {
  id: string
  placeId: string
  /** The whole description. */
  name: string
  longName?: string
  shortName: string
  address: string
  latitude: number
  longitude: number
}
