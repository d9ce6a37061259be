/*
 * Flattens a listing's media into gallery pages, each with an address and a way to draw it.
 * Entries that have an isFile key are treated as videos, the others as pictures. A page keeps the
 * media class of its entry, by which rowOfFacts later picks the pages of each kind.
 */
import {getGalleryDataSource, getGalleryMedia, type GalleryItem, type HomeToSee} from '@/core/listing/gallery'
import type {ListingFacts} from '@/core/listing/ListingFacts'
import type {ListingMedia, ListingMediaType} from '@/core/storage/in-memory/tables/ListingEntity'
import {extractSrc, videoStill} from '@/core/text/videoLinks'

/** The pages of a listing's gallery. */
export const mediasOf = (listing: HomeToSee & Pick<ListingFacts, 'coverImageUrl'>): ListingMedia[] =>
  getGalleryDataSource(getGalleryMedia(listing)).map(item =>
    'isFile' in item ? pageOfVideo(item, listing.coverImageUrl) : pageOfPicture(item),
  )

function pageOfPicture({id = '', mediaClass, url, caption, resizeUrl}: GalleryItem & {resizeUrl?: Record<string, string>}): ListingMedia {
  const mediaType = mediaClass as ListingMediaType
  return {id, mediaType, url, caption: caption ?? undefined, resizeUrl: resizeUrl as ListingMedia['resizeUrl'], viewType: 'image'}
}

/** Players that have no still of their own are embedded, all other videos show one. */
function pageOfVideo({id = '', mediaClass, url, thumb}: GalleryItem & {thumb?: string}, coverUrl = ''): ListingMedia {
  // A player's markup has a src: a YouTube short yields the address of its still, a tour yields
  // undefined and is embedded by its url. A file shows its thumb, or else the cover. With neither,
  // the still is an empty text, which isn't undefined, so the page remains an image.
  const still = extractSrc(url) ? videoStill(url) : (thumb ?? coverUrl)
  return {id, mediaType: mediaClass as ListingMediaType, url: still ?? url, thumb, viewType: still === undefined ? 'iframe' : 'image'}
}

/**
 * False for none as well as for two or more.
 */
export function hasOnlyOneMediaType(medias: readonly ListingMedia[], mediaType: ListingMediaType): boolean {
  return medias.filter(media => media.mediaType === mediaType).length === 1
}
