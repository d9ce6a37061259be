import {isRenterProfileEmpty} from '@/core/account/isRenterProfileEmpty'
import type {AuthViewModel} from '@zv/base/account/AuthViewModel'
import type {Translation} from '@zv/base/providers/TranslationProvider'
import type {ListingRecord} from '@zv/listings/ListingRecord'

interface Enquiry {
  authViewModel: Pick<AuthViewModel, 'isLoggedIn' | 'isAgentUser' | 'userProfile'>
  listing?: Pick<ListingRecord, 'isRent' | 'isCorporateListing'>
}

/** Whether the lister of this home may be told what the renter looks for. */
export const isRenterProfileFeatureSupported = ({authViewModel, listing}: Enquiry): boolean =>
  Boolean(listing?.isRent && !listing.isCorporateListing && authViewModel.isLoggedIn && !authViewModel.isAgentUser)

/** Whether there is something to tell, and the renter wants it told. */
export function shouldIncludeRenterProfile(enquiry: Enquiry): boolean {
  const {shareProfile, renting} = enquiry.authViewModel.userProfile ?? {}
  return isRenterProfileFeatureSupported(enquiry) && shareProfile === true && !isRenterProfileEmpty(renting)
}

/** How a message to the lister ends. */
export const getProfileEnquiriesNote = ({
  t,
  firstName,
  isProfileShared,
}: {
  t: Translation['t']
  firstName?: string
  isProfileShared?: boolean
}) => ({
  additionalNote: isProfileShared ? `\n\n${t('enquiries_shared_preference')}` : '',
  userName: firstName ? `,\n${firstName}` : '',
})
