/*
 * Turns the listing into the record that the second app keeps of a home, and announces it as
 * viewed. The atom draws on the page's listing state and stays undefined until the listing is
 * complete, so the hook can be mounted from the start.
 */
import {atom, useAtomValue} from 'jotai'
import {useEffect} from 'react'
import {backportRecentListingSyncSubject} from '@/core/change-streams/changeStreams'
import {isCompleteAtom, listingFactsAtom, listingUiAtom} from './listingUi'
import {pageParts} from './pageParts'
import {listingIdParamAtom} from './params'

/** The listing as the second app lists those that were viewed last, and those with a star; nothing in the main app. */
export const kvtListingAtom = atom(get => {
  const {listing, buildProfile} = get(listingUiAtom)
  // Half-loaded listings must not get through: the hook sends on whatever is defined here.
  if (!pageParts[buildProfile].hasOwnGallery || !get(isCompleteAtom)) return undefined
  const channel = listing.listingTypeCode.toLowerCase()
  // The timestamp is in seconds while Date takes milliseconds, hence the factor below: 1700000000
  // becomes '2023-11-14T22:13:20.000Z'. Without an auction or a time there is no date.
  const {isAuction, auctionTimestamp} = get(listingFactsAtom)
  // A missing or zero maximum falls back to the minimum: 500000 and 0 give a range from 500000 to
  // 500000.
  const {mediaCover: cover, priceMin: min, priceMax, priceTypeCode: unifiedType} = listing
  return {
    id: get(listingIdParamAtom),
    channels: [channel],
    locationTitle: listing.localizedTitle,
    propertyType: listing.projectMetaDataByType?.property?.subType?.text,
    // As the second app's own service tells it.
    prices: [{type: channel, label: channel === 'rent' ? '/mo' : null, currency: 'MYR', min, max: priceMax || min, unifiedType}],
    address: {locality: listing.locationAddressFormatted},
    cover: {url: cover, thumbnailUrl: cover},
    attributes: {
      bedroom: listing.isStudio ? 'STUDIO' : String(listing.unitDetailsBedroomsValue ?? ''),
      extraroom: listing.unitDetailsExtraroomsValue,
      bathroom: String(listing.unitDetailsBathroomsValue ?? ''),
      carPark: listing.unitDetailsParkingLot,
      roomType: listing.unitDetailsRoomType,
      maxTenants: listing.unitDetailsMaxTenants,
      tenantGender: listing.unitDetailsTenantGender,
      builtUp: listing.unitDetailsFloorSizeValue?.toLocaleString('en'),
      auctionDate: isAuction && auctionTimestamp ? new Date(auctionTimestamp * 1000).toISOString() : undefined,
    },
  }
})

/** Notes that the listing was viewed. */
export function useRecentView() {
  const listing = useAtomValue(kvtListingAtom)
  useEffect(() => {
    // The atom builds a new object whenever something it reads changes, and each new object is
    // announced again, even with equal values.
    if (listing) backportRecentListingSyncSubject.next(listing)
  }, [listing])
}
