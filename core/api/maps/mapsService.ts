import {Platform} from 'react-native'
import {ContainerModule} from '@/core/container/Container'
import {HttpClient} from '@/core/network/HttpClient'
import {defineService} from '../defineService'
import {refererOf} from './refererOf'

export const {clientId: gmapsApiClientId, Endpoint: GmapsEndpoint, InternalApiModule: InternalGmapsApiModule} = defineService('maps')

/** The maps proxy wants to know which app is calling, and nothing of its user. */
export const GmapsApiModule = new ContainerModule(({bind}) => {
  bind(gmapsApiClientId).toResolvedValue(
    (client, endpoint) =>
      client.extend({
        prefix: endpoint.domain(),
        headers: refererOf(Platform.OS),
        hooks: {beforeRequest: [({request}) => request.headers.delete('Authorization')]},
      }),
    [HttpClient, GmapsEndpoint],
  )
})
