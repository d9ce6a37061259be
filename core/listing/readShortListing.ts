import {ListingTypeCode, MediaType, SubTypeCodes} from '@/core/market-data/codes'
import type {ListingFacts} from './ListingFacts'
import {plainTexts} from './plainTexts'

/** A listing as short lists tell it: the homes of a project, similar homes. Any part may be missing. */
export interface ShortListingAnswer {
  id: number | string
  typeCode?: string
  subTypeCode?: string | null
  isCommercial?: boolean
  localizedTitle?: string
  price?: {pretty?: string | null} | null
  location?: {fullAddress?: string} | null
  property?: {typeText?: string; topYear?: number | null; tenureText?: string | null} | null
  propertyUnit?: {parkingSpaces?: number | null; diversityFriendly?: boolean | null; furnishingText?: string | null} | null
  sizes?: Partial<Record<'bedrooms' | 'bathrooms' | 'extrarooms', {value?: number; text?: string} | null>> | null
  lcv3Fields?: {auctionDate?: {date?: string} | null} | null
  media?: {cover?: {id?: number | string; V150?: string; V550?: string} | null} | null
}

/** The same in the lists of an agent, which may say in words of their own what it is called, where it is and of what kind. */
export type AgentsListingAnswer = ShortListingAnswer & {name?: string; fullAddress?: string; typeText?: string}

const noMedia = {listingMedia: [], propertyMedia: [], floorPlanMedia: [], videoMedia: [], heroVideoMedia: [], virtualTourMedia: []}

export function readShortListing({
  typeCode,
  subTypeCode,
  property,
  propertyUnit,
  sizes,
  media,
  ...listing
}: ShortListingAnswer): ListingFacts {
  const {id, V150, V550} = media?.cover ?? {}
  const auction = listing.lcv3Fields?.auctionDate?.date
  // Phones know no other text for a time than one that begins with the year.
  const auctionTimestamp = auction && /^\d{4}-/.test(auction) ? Date.parse(auction) / 1000 : undefined
  // The smallest size is blurred on a card.
  const coverImageUrl = V550 ?? V150
  return plainTexts({
    id: Number(listing.id),
    typeCode,
    subTypeCode,
    isSale: typeCode === ListingTypeCode.Sale,
    isRent: typeCode === ListingTypeCode.Rent,
    isAuction: subTypeCode === SubTypeCodes.Auction,
    isCommercial: listing.isCommercial ?? false,
    localizedTitle: listing.localizedTitle,
    fullAddress: listing.location?.fullAddress,
    prettyPrice: listing.price?.pretty,
    auctionTimestamp,
    auctionDay: auctionTimestamp ? undefined : auction,
    propertyTypeText: property?.typeText,
    propertyTopYear: property?.topYear ?? undefined,
    propertyTenure: property?.tenureText ?? undefined,
    furnishingText: propertyUnit?.furnishingText ?? undefined,
    isDiversityFriendly: propertyUnit?.diversityFriendly ?? undefined,
    parkingSpaces: propertyUnit?.parkingSpaces ?? 0,
    bedsCount: sizes?.bedrooms?.value,
    bedsText: sizes?.bedrooms?.text,
    bathsCount: sizes?.bathrooms?.value,
    extraBedCount: sizes?.extrarooms?.value,
    coverImageUrl,
    projectListingMedia: coverImageUrl ? {...noMedia, coverMedia: {id, mediaClass: MediaType.Image, url: coverImageUrl}} : undefined,
  })
}

export const readAgentsListing = ({name: localizedTitle, fullAddress, typeText, ...home}: AgentsListingAnswer): ListingFacts =>
  readShortListing({localizedTitle, location: {fullAddress}, property: {typeText}, ...home})
