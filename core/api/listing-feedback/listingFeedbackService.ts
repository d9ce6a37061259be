/*
 * Sets up the client token and modules of the `listingFeedback` service.
 */
import {defineService} from '../defineService'

export const {
  clientId: listingFeedbackApiClientId,
  ApiModule: ListingFeedbackApiModule,
  InternalApiModule: InternalListingFeedbackApiModule,
} = defineService('listingFeedback')
