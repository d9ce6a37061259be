/*
 * Sets up the client of the `auth` service, which carries the headers of `XClientAuth` besides the
 * address.
 */
import {XClientAuth} from '@/core/config/XClientAuth'
import {ContainerModule} from '@/core/container/Container'
import {HttpClient} from '@/core/network/HttpClient'
import {defineService} from '../defineService'

export const {clientId: authApiClientId, Endpoint: AuthEndpoint, InternalApiModule: InternalAuthApiModule} = defineService('auth')

/** The auth service also wants to know which app is calling. */
export const AuthApiModule = new ContainerModule(({bind}) => {
  // Resolves the same `AuthEndpoint` that the internal module rebinds, so the developer options
  // reach this client too.
  bind(authApiClientId).toResolvedValue(
    (client, endpoint, clientAuth) => client.extend({prefix: endpoint.domain(), headers: clientAuth.headers()}),
    [HttpClient, AuthEndpoint, XClientAuth],
  )
})
