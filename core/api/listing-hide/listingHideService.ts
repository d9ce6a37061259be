/*
 * Sets up the client token and modules of the `listingHide` service.
 */
import {defineService} from '../defineService'

export const {
  clientId: listingHideApiClientId,
  ApiModule: ListingHideApiModule,
  InternalApiModule: InternalListingHideApiModule,
} = defineService('listingHide')
