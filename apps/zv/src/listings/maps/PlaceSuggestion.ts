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

/** A place that the user wants to know the way to, under a name of their own. */
export interface SavedLocation extends Omit<PlaceSuggestion, 'shortName'> {
  shortName?: string
  /** When it was first saved; a text once it was kept. */
  createdTime?: Date | string
}
