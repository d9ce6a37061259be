import {inject, injectable} from '@/core/container/injectable'
import {HttpClient} from '@/core/network/HttpClient'
import type {PlacesNearbyAnswer} from './answers'
import {gmapsApiClientId} from './mapsService'

const RADIUS_IN_METRES = 1000

@injectable('Transient')
export class PlacesNearbyApi {
  constructor(@inject(gmapsApiClientId) private readonly client: HttpClient) {}

  /** The location is a latitude and longitude joined by a comma, the type one kind of place. */
  getPlacesNearby({location, type}: {location: string; type: string}) {
    return this.client.get('placesNearby', {searchParams: {location, type, radius: RADIUS_IN_METRES}}).json<PlacesNearbyAnswer>()
  }
}
