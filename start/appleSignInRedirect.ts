import {ContainerModule} from '@/core/container/Container'
import {inject, injectable} from '@/core/container/injectable'
import type {Environment} from '@/core/config/Environment'
import {serviceAddress} from '@/core/network/serviceAddress'
import {DebugApiEnvironmentRecord} from '@/core/storage/key-value/DebugApiEnvironmentRecord'

const redirectUri = (environment: Environment) => new URL(`${serviceAddress('auth', environment)}/social/apple`)

@injectable('Singleton')
export class AppleSignInRedirectUriEndpoint {
  domain(): URL | undefined {
    return redirectUri('Production')
  }
}

/** Where Apple sends people back to. */
@injectable('Singleton')
export class W3 {
  constructor(@inject(AppleSignInRedirectUriEndpoint) private readonly endpoint: AppleSignInRedirectUriEndpoint) {}

  provideAppleSignInRedirectUri() {
    return this.endpoint.domain()
  }
}

/** Follows the environment chosen in the developer options. */
export const InternalW3Module = new ContainerModule(({rebind}) => {
  rebind(AppleSignInRedirectUriEndpoint).toResolvedValue(
    record => ({
      domain() {
        const environment = record.get()
        return environment && redirectUri(environment)
      },
    }),
    [DebugApiEnvironmentRecord],
  )
})
