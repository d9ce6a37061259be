import {inject, injectable} from '@/core/container/injectable'
import {HttpClient} from '@/core/network/HttpClient'
import {mobileBffApiClientId} from './mobileBffService'

export interface Coordinates {
  latitude: number
  longitude: number
}

interface Route {
  durationInSeconds: number
  distanceInMeters: number
}

@injectable('Singleton')
export class RouteTableApi {
  constructor(@inject(mobileBffApiClientId) private readonly client: HttpClient) {}

  /** One row per destination, in their order. */
  getRouteDistance(route: {source: Coordinates; destinations: Coordinates[]}) {
    return this.client.post('v1/route/table', {json: {modes: ['foot', 'car'], ...route}}).json<Array<{foot?: Route; car?: Route}>>()
  }
}
