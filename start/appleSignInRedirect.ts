/*
 * Gives the address that Apple's sign-in returns to, made from the address of the auth service. W3
 * asks the endpoint injected into it, which answers for Production until InternalW3Module is
 * loaded and binds another in its place.
 */
import {apiEnvironment} from '@/core/config/apiEnvironment'
import type {Environment} from '@/core/config/Environment'
import {ContainerModule} from '@/core/container/Container'
import {inject, injectable} from '@/core/container/injectable'
import {serviceAddress} from '@/core/network/serviceAddress'

const redirectUri = (environment: Environment) => new URL(`${serviceAddress('auth', environment)}/social/apple`)

@injectable('Singleton')
export class AppleSignInRedirectUriEndpoint {
  domain(): URL {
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

/** Back to the account service that is asked. */
export const InternalW3Module = new ContainerModule(({rebind}) => {
  // The environment is read at each call, not once when the module is loaded.
  rebind(AppleSignInRedirectUriEndpoint).toConstantValue({domain: () => redirectUri(apiEnvironment())})
})
