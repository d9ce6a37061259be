// The maps proxy passes on the published answers of the public places and directions services.

/** They refuse with an empty list and a status of their own, such as "OVER_QUERY_LIMIT": that isn't the same as nothing found. */
export function checked<Answer extends {status?: unknown}>(answer: Answer): Answer {
  const {status} = answer
  if (typeof status === 'string' && status !== 'OK' && status !== 'ZERO_RESULTS') throw new Error(`The maps service answers "${status}"`)
  return answer
}

interface Place {
  place_id: string
  name: string
  geometry: {location: {lat: number; lng: number}}
}

export interface PlacesNearbyAnswer {
  status?: string
  results: Array<Place & {types: string[]}>
}

export interface PlacesAutoCompleteAnswer {
  status: string
  predictions: Array<{place_id: string; description: string; structured_formatting?: {main_text?: string}}>
}

export interface PlaceAnswer {
  result: Place & {formatted_address: string}
}

interface TransitLine {
  name: string
  color: string
  text_color: string
}

export interface DirectionsAnswer {
  routes: Array<{
    legs: Array<{
      /** In seconds. */
      duration: {value: number}
      /** In metres. */
      distance: {value: number}
      steps: Array<{transit_details?: {line: TransitLine}}>
    }>
  }>
}
