import {leadMessageParams, removeUrlQueryParams} from '@/core/enquiry/leadMessage'
import type {ListingEntity} from '@/core/storage/app/tables/ListingEntity'
import type {RenterProfileEntity} from '@/core/storage/app/tables/RenterProfileEntity'
import type {UserEntity} from '@/core/storage/app/tables/UserEntity'
import {listingText} from '../texts/listingText'

interface Lead {
  listing: ListingEntity
  user?: Pick<UserEntity, 'isAgentActive'>
  renterProfile?: Pick<RenterProfileEntity, 'shareProfile' | 'rentingOccupantAdults' | 'rentingOccupantChildren'>
  isSupportedRenterProfileVariant?: boolean
}

/** What somebody's first message to the lister says. */
export function getLeadMessage({listing, ...renter}: Lead): string {
  const {agentName, listingTypeCode: typeCode, localizedTitle: title, priceFormatted: price, unitDetailsBedroomsValue: room} = listing
  const home = {
    ...leadMessageParams({agentName, typeCode, title, price}),
    listingUrl: removeUrlQueryParams(listing.urlsListingDesktop),
    room,
  }
  const profile = sharesProfile({listing, ...renter}) ? 'with_profile_share' : 'without_profile_share'
  const rooms = room ? 'bedroom' : 'no_bedroom'
  // The address stands last: without one nothing is missing.
  return listingText(`default_enquiry_message_${profile}_and_${rooms}`, home).trim()
}

function sharesProfile({listing, user, renterProfile, isSupportedRenterProfileVariant}: Lead) {
  if (!isSupportedRenterProfileVariant || !renterProfile?.shareProfile || user?.isAgentActive) return false
  const {rentingOccupantAdults: adults, rentingOccupantChildren: children} = renterProfile
  return listing.isRent && !listing.isCorporateListing && Number(adults) + Number(children) > 0
}
