/*
 * Looks up one place by its id through the maps client; the query spells the name `placeid`, all
 * in lower case.
 */
import {inject, injectable} from '@/core/container/injectable'
import {HttpClient} from '@/core/network/HttpClient'
import {gmapsApiClientId} from './mapsService'
import type {PlaceAnswer} from './placeAnswers'

@injectable('Transient')
export class PlacesApi {
  constructor(@inject(gmapsApiClientId) private readonly client: HttpClient) {}

  getPlaces(placeId: string) {
    return this.client.get('place', {searchParams: {placeid: placeId}}).json<PlaceAnswer>()
  }
}
