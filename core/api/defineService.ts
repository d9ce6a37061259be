import {type BuildProfile, buildProfileId} from '@/core/config/BuildProfile'
import {ContainerModule} from '@/core/container/Container'
import {inject, injectable, type ServiceIdentifier} from '@/core/container/injectable'
import {HttpClient, type ServiceDefaults} from '@/core/network/HttpClient'
import {type Service, serviceAddress} from '@/core/network/serviceAddress'
import {DebugApiEnvironmentRecord} from '@/core/storage/key-value/DebugApiEnvironmentRecord'

/**
 * What every back-end service of the modular layer has: an endpoint that knows its address, a token under which its API classes ask for
 * their client, and the container module that binds it. The internal module makes the address follow the developer options; it must be
 * loaded before an API class of the service is made.
 */
export function defineService(service: Service, defaults?: () => ServiceDefaults) {
  @injectable('Singleton')
  class Endpoint {
    constructor(@inject(buildProfileId) protected readonly buildProfile: BuildProfile) {}

    domain(): string {
      return serviceAddress(service, 'Production', this.buildProfile)
    }
  }

  @injectable('Singleton')
  class InternalEndpoint extends Endpoint {
    constructor(
      @inject(buildProfileId) buildProfile: BuildProfile,
      @inject(DebugApiEnvironmentRecord) private readonly environment: DebugApiEnvironmentRecord,
    ) {
      super(buildProfile)
    }

    override domain(): string {
      return serviceAddress(service, this.environment.get() ?? 'Staging', this.buildProfile)
    }
  }

  const clientId: ServiceIdentifier<HttpClient> = Symbol(`${service}ApiClientId`)

  const ApiModule = new ContainerModule(({bind}) => {
    bind(clientId).toResolvedValue(
      (client, endpoint) => client.extend({...defaults?.(), prefix: endpoint.domain()}),
      [HttpClient, Endpoint],
    )
  })

  const InternalApiModule = new ContainerModule(({rebind}) => {
    rebind(Endpoint).to(InternalEndpoint)
  })

  return {clientId, Endpoint, ApiModule, InternalApiModule}
}
