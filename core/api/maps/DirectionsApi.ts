import {inject, injectable} from '@/core/container/injectable'
import {HttpClient} from '@/core/network/HttpClient'
import {gmapsApiClientId} from './mapsService'
import type {DirectionsAnswer} from './placeAnswers'

@injectable('Transient')
export class DirectionsApi {
  constructor(@inject(gmapsApiClientId) private readonly client: HttpClient) {}

  /** The way by public transport. Each end is its latitude and longitude joined by a comma. */
  getDirections({origin, destination}: {origin: string; destination: string}) {
    return this.client.get('directions', {searchParams: {origin, destination, mode: 'transit'}}).json<DirectionsAnswer>()
  }
}
