/*
 * Sets up the client token and modules of the `finance` service.
 */
import {defineService} from '../defineService'

export const {
  clientId: fintechApiClientId,
  ApiModule: FintechApiModule,
  InternalApiModule: InternalFintechApiModule,
} = defineService('finance')
