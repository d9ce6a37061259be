import {BuildProfile} from '@/core/config/BuildProfile'
import type {ListingFacts} from '@/core/listing/ListingFacts'
import {mediaOf} from '@/core/listing/media'
import {formatPrices} from '@kvt/base/price'
import type {Listing} from '@kvt/listings/Listing'
import {resolvePriceType} from '@kvt/listings/listingFacts'

const countOf = (count?: string | number | null) => Number.parseInt(String(count), 10) || undefined

/** What our lists know of a home, in the words of the page that both apps share: it is drawn at once. */
export function cardOf(listing: Listing): ListingFacts {
  const {id, locationTitle, title, prices, address, attributes, medias, floorPlanImages} = listing
  const type = resolvePriceType(listing)
  const media = mediaOf({listingImages: medias ?? [], listingFloorPlans: floorPlanImages ?? []}, BuildProfile.Kelmora)
  return {
    id: Number(id),
    typeCode: type === 'rent' ? 'RENT' : 'SALE',
    isRent: type === 'rent',
    isSale: type !== 'rent',
    localizedTitle: locationTitle ?? undefined,
    localizedHeadline: title ?? undefined,
    fullAddress: address?.formattedAddress ?? undefined,
    prettyPrice: prices?.length ? formatPrices(prices) : undefined,
    bedsCount: attributes?.bedroom === 'STUDIO' ? 0 : countOf(attributes?.bedroom),
    extraBedCount: attributes?.extraroom ?? undefined,
    bathsCount: countOf(attributes?.bathroom),
    coverImageUrl: media.listingMedia[0]?.url,
    projectListingMedia: media,
  }
}
