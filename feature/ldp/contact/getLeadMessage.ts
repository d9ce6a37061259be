import type {UserProfile} from '@/core/account/RenterProfileRepository'
import {hasPrice, leadMessageParams, removeUrlQueryParams} from '@/core/enquiry/leadMessage'
import type {UnitTypeRecord} from '@/core/listing/ListingFacts'
import {formatUnitPrice} from '@/core/listing/unitTypeWording'
import type {ListingEntity} from '@/core/storage/in-memory/tables/ListingEntity'
import {listingText} from '../texts/listingText'

interface Lead {
  listing: ListingEntity
  /** The type of home that is asked about, in a developer's project. */
  unitType?: UnitTypeRecord
  sharedProfile?: UserProfile
}

/** What somebody's first message to the lister says. */
export function getLeadMessage({listing, unitType, sharedProfile}: Lead): string {
  const {agentName, listingTypeCode: typeCode, localizedTitle: title} = listing
  const price = formatUnitPrice(unitType, listingText) ?? listing.priceFormatted
  const room = unitType ? unitType.bedroom : listing.unitDetailsBedroomsValue
  const home = {
    ...leadMessageParams({agentName, typeCode, title, price, isOffice: listing.isDeveloperProject}, listingText),
    listingUrl: removeUrlQueryParams(listing.urlsListingDesktop),
    room,
  }
  const profile = namesOccupants(sharedProfile) ? 'with_profile_share' : 'without_profile_share'
  // A room to let has -1.
  const rooms = Number(room) > 0 ? 'bedroom' : 'no_bedroom'
  // The address stands last: without one nothing is missing.
  const key = `default_enquiry_message_${profile}_and_${rooms}` as const
  return listingText(hasPrice(price) ? key : `${key}_unpriced`, home).trim()
}

const namesOccupants = ({renting}: UserProfile = {}) => Number(renting?.occupantAdults ?? 0) + Number(renting?.occupantChildren ?? 0) > 0
