/*
 * Finds places for a typed text in two steps: one request for suggestions, then one per suggestion
 * for its address and coordinates.
 */
import {PlacesApi} from '@/core/api/maps/PlacesApi'
import {PlacesAutoCompleteApi} from '@/core/api/maps/PlacesAutoCompleteApi'
import {inject, injectable} from '@/core/container/injectable'
import type {PlaceChoice} from './PlaceChoice'

/**
 * "a" is answered with an empty list and no request, "ab" is searched.
 */
const SHORTEST = 2

@injectable()
export class PlacesAutoCompleteRepository {
  constructor(
    @inject(PlacesAutoCompleteApi) private readonly suggestions: PlacesAutoCompleteApi,
    @inject(PlacesApi) private readonly places: PlacesApi,
  ) {}

  async fetchPlaces(text: string): Promise<PlaceChoice[]> {
    if (text.length < SHORTEST) return []
    const {status, predictions} = await this.suggestions.getPlacesAutoComplete(text)
    if (status !== 'OK') return []
    // The details are fetched side by side and keep the order of the suggestions. If one request
    // fails, the whole search fails.
    return Promise.all(
      predictions.map(async ({place_id, description, structured_formatting}): Promise<PlaceChoice> => {
        const {place_id: placeId, name, formatted_address: address, geometry} = (await this.places.getPlaces(place_id)).result
        const {lat: latitude, lng: longitude} = geometry.location
        return {placeId, name: description || name, shortName: structured_formatting?.main_text ?? '', address, latitude, longitude}
      }),
    )
  }
}
