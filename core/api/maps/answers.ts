// The maps proxy passes on the published answers of the public places and directions services.

interface Place {
  place_id: string
  name: string
  geometry: {location: {lat: number; lng: number}}
}

export interface PlacesNearbyAnswer {
  results: Array<Place & {types: string[]}>
}

export interface PlacesAutoCompleteAnswer {
  status: string
  predictions: Array<{place_id: string; description: string; structured_formatting?: {main_text?: string}}>
}

export interface PlaceAnswer {
  result: Place & {formatted_address: string}
}

export interface DirectionsAnswer {
  routes: Array<{legs: Array<{duration: {value: number}; distance: {value: number}; steps: any[]}>}>
}
