/*
 * Gathers what the gallery of the listing page needs: the media in listed order, the title, the
 * tracking details and the raw listing. For build profiles with a gallery of their own it also
 * reshapes the listing into that gallery's format, and for the others that field stays undefined.
 */
import {atom} from 'jotai'
import type {ListingFacts} from '@/core/listing/ListingFacts'
import type {ListingEntity} from '@/core/storage/in-memory/tables/ListingEntity'
import {embedAddress} from '@/core/text/embedAddress'
import {listedMediasAtom} from '../../state/galleryOrder'
import {listingFactsAtom, listingUiAtom} from '../../state/listingUi'
import {pageParts} from '../../state/pageParts'
import {recommenderAtom} from '../../state/params'
import {playerOf} from './viewer/playersOf'

export const mediaGalleryUiAtom = atom(get => {
  const {listing, title, isDeveloperProject, buildProfile} = get(listingUiAtom)
  return {
    visibility: true,
    title,
    analyticsInfo: {
      originPage: isDeveloperProject ? 'Project Listing Detail' : 'ListingDetail',
      productSource: get(recommenderAtom).productSource ?? '',
    },
    medias: get(listedMediasAtom),
    listingJson: listing.rawString,
    buildProfile,
    kvtListing: pageParts[buildProfile].hasOwnGallery ? kvtListing(listing, get(listingFactsAtom)) : undefined,
  }
})

/** The listing the way the second app's gallery takes it. */
function kvtListing({listingImages, floorplans, virtualTour}: ListingEntity, {projectListingMedia}: ListingFacts) {
  // The list type allows for missing pictures, which count as none, so the lengths below are
  // always numbers.
  const pictures = (list: ListingEntity['listingImages']) => (list ?? []).map(({url}) => ({url, urlTemplate: null, thumbnailUrl: url}))
  const medias = pictures(listingImages)
  const floorPlanImages = pictures(floorplans)
  // The two indexes say where plans and videos begin when all are laid end to end: 12 pictures and
  // 2 plans give 12 and 14. Without tours, attributes is left out altogether. A tour whose address
  // can't be used keeps its entry, with a null url.
  return {
    medias,
    floorPlanImages,
    videos: (projectListingMedia?.videoMedia ?? []).map(playerOf),
    ...(virtualTour?.length && {
      attributes: {image360s: virtualTour.map(({url}) => ({url: embedAddress(url) ?? null, urlTemplate: null}))},
    }),
    floorplansIndex: medias.length,
    videosIndex: medias.length + floorPlanImages.length,
  }
}
