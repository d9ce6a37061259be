import {isRenterProfileEmpty} from './isRenterProfileEmpty'
import type {UserProfile} from './RenterProfileRepository'

interface Enquiry {
  user: {isLoggedIn: boolean; isAgentUser: boolean; userProfile?: UserProfile | null}
  listing?: {isRent?: boolean; isCorporateListing?: boolean}
}

/** Whether the lister of this home may be told what the renter looks for. */
export const isRenterProfileFeatureSupported = ({user, listing}: Enquiry): boolean =>
  Boolean(listing?.isRent && !listing.isCorporateListing && user.isLoggedIn && !user.isAgentUser)

/** Whether there is something to tell, and the renter wants it told. */
export function shouldIncludeRenterProfile(enquiry: Enquiry): boolean {
  const {shareProfile, renting} = enquiry.user.userProfile ?? {}
  return isRenterProfileFeatureSupported(enquiry) && shareProfile === true && !isRenterProfileEmpty(renting)
}
