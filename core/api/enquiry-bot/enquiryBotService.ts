/*
 * Sets up the client token and modules of the `enquiryBot` service.
 */
import {defineService} from '../defineService'

export const {
  clientId: enquiryBotApiClientId,
  ApiModule: EnquiryBotApiModule,
  InternalApiModule: InternalEnquiryBotApiModule,
} = defineService('enquiryBot')
