import {apiEnvironment} from '@/core/config/apiEnvironment'
import {operatorSettings} from '@/core/config/operatorSettings'

const environments = {
  Production: {environment: 'PROD', redirectUrl: 'vedidazev://auth'},
  Staging: {environment: 'STG', redirectUrl: 'duvederez-uzizevev://auth'},
  Integration: {environment: 'DEV', redirectUrl: 'duvederez-uzizevev://auth'},
} as const

/**
 * What the sign-in service is set up with. The sandbox's reads the client alone; the rest is for the service that takes its place in
 * `askSignInService`. The secret is the operator's, and goes nowhere else.
 */
export function signInSetup() {
  const chosen = apiEnvironment()
  return {
    ...operatorSettings.clients[chosen],
    ...environments[chosen],
    clientType: 'CONSUMER',
    options: {tokenExchangeFlow: true},
    market: 'MY',
  } as const
}
