import type {UserProfile} from '@/core/account/RenterProfileRepository'
import {leadMessageParams, removeUrlQueryParams} from '@/core/enquiry/leadMessage'
import type {ListingEntity} from '@/core/storage/app/tables/ListingEntity'
import {listingText} from '../texts/listingText'

interface Lead {
  listing: ListingEntity
  sharedProfile?: UserProfile
}

/** What somebody's first message to the lister says. */
export function getLeadMessage({listing, sharedProfile}: Lead): string {
  const {agentName, listingTypeCode: typeCode, localizedTitle: title, priceFormatted: price, unitDetailsBedroomsValue: room} = listing
  const home = {
    ...leadMessageParams({agentName, typeCode, title, price}),
    listingUrl: removeUrlQueryParams(listing.urlsListingDesktop),
    room,
  }
  const profile = namesOccupants(sharedProfile) ? 'with_profile_share' : 'without_profile_share'
  const rooms = room ? 'bedroom' : 'no_bedroom'
  // The address stands last: without one nothing is missing.
  return listingText(`default_enquiry_message_${profile}_and_${rooms}`, home).trim()
}

const namesOccupants = ({renting}: UserProfile = {}) => Number(renting?.occupantAdults ?? 0) + Number(renting?.occupantChildren ?? 0) > 0
