/*
 * Maps the pictures and videos of older answers to media items, grouped by their role in a
 * listing. Pictures pass through pictureOf, which drops those without an address, and videos
 * through videoItemOf, where one that yields no item is dropped too. Floor plans by unit type rest
 * on extractUnitTypes for the types that get a list.
 */
import type {MediaItem, ProjectListingMedia, VideoItem} from '@/core/listing/ListingFacts'
import {firstOfEachId, videoItemOf} from '@/core/listing/media'
import {MediaType} from '@/core/market-data/codes'
import {extractUnitTypes} from './extractUnitTypes'
import type {V1Listing, V1Picture, V1Video} from './V1Listing'

type PictureSize = 'V800' | 'C80X60'

/** Older picture addresses name their size in the third segment of the path. */
export function resizeMedia(url: string, mediaClass: MediaType, size: PictureSize = 'V800') {
  // Splitting an absolute address at "/" gives scheme, empty string and host first, so index 5 is
  // the third segment. Videos, and pictures whose segment lacks the size word, keep their address.
  const isPicture = mediaClass === MediaType.Image || mediaClass === MediaType.FloorPlan
  return isPicture && url.split('/')[5]?.includes('V550') ? url.replace('V550', size) : url
}

export function mapMedia(list: V1Picture[] | undefined, mediaClass: MediaType): MediaItem[] {
  return (list ?? []).flatMap(picture => {
    const item = pictureOf(picture, mediaClass)
    // Only lists carry the extra v800 entry; covers and unit type plans have just the two sizes of
    // pictureOf.
    return item ? {...item, resizeUrl: {...item.resizeUrl, v800: resizeMedia(item.url, mediaClass)}} : []
  })
}

export function mapVideoMedia(list: V1Video[] | undefined, mediaClass: MediaType): VideoItem[] {
  return (list ?? []).flatMap(video => {
    const {isConverted, convertedVideoUrls, embed_html: embedHtml} = video
    // An address listed before isConverted is set is ignored.
    return videoItemOf({...video, embedHtml, convertedUrl: isConverted ? convertedVideoUrls?.[0] : undefined}, mediaClass) ?? []
  })
}

export function extractProjectListingMedia(listing: V1Listing): ProjectListingMedia {
  const media = listing.media ?? {}
  // Without a cover video its field stays undefined, while missing lists become empty ones and a
  // missing cover null.
  return {
    coverMedia: (media.cover && pictureOf(media.cover, MediaType.Image)) ?? null,
    coverVideoMedia: media.coverVideo && mapVideoMedia([media.coverVideo], MediaType.Video),
    listingMedia: mapMedia(media.listing, MediaType.Image),
    propertyMedia: mapMedia(media.property, MediaType.Image),
    floorPlanMedia: mapMedia(firstOfEachId([...(media.propertyFloorplans ?? []), ...(media.listingFloorplans ?? [])]), MediaType.FloorPlan),
    videoMedia: mapVideoMedia(media.listingVideos, MediaType.Video),
    heroVideoMedia: mapVideoMedia(media.listingHeroVideo, MediaType.Video),
    virtualTourMedia: mapVideoMedia(media.listingVirtualTours, MediaType.VirtualTour),
    unitTypeFloorPlanMedia: unitTypePlans(listing),
  }
}

export function extractCoverImageUrl({media}: V1Listing) {
  const first = (list?: V1Picture[]) => list?.find(picture => picture.V550)?.V550
  return media?.cover?.V550 ?? first(media?.listing) ?? first(media?.property)
}

function pictureOf({id, V550: url, caption}: V1Picture, mediaClass: MediaType): MediaItem | undefined {
  if (!url) return undefined
  const resizeUrl = {'400x300': resizeMedia(url, mediaClass), '80X60': resizeMedia(url, mediaClass, 'C80X60')}
  return {id, mediaClass, url, caption, resizeUrl}
}

/** Plans by unit type; those of types no longer on offer are left out. */
function unitTypePlans(listing: V1Listing): Record<string, MediaItem[]> {
  // Each type on offer starts with an empty list, so it has an entry even when no plan follows.
  const plans: Record<string, MediaItem[]> = Object.fromEntries(extractUnitTypes(listing).map(({unitTypeId}) => [unitTypeId, []]))
  const add = (key: number | undefined, floorPlans: V1Picture[] = []) => {
    const items = floorPlans.flatMap(plan => pictureOf(plan, MediaType.FloorPlan) ?? [])
    // A key without a list adds nothing, which is what leaves out types not on offer.
    plans[String(key)]?.push(...items.map(item => ({...item, isUnitTypeMedia: true})))
  }
  // If the listing's row 7 has unitTypeId 42, plans sent for 7 go under "42"; the project's plans
  // for 42 are added after them.
  for (const {unitTypeId, floorPlans} of listing.media?.unitTypes?.listing ?? []) {
    // The listing's own plans name the row of the unit type, the project's plans the type itself.
    add(listing.unitTypes?.find(({id}) => id === unitTypeId)?.unitTypeId, floorPlans)
  }
  for (const {unitTypeId, floorPlans} of listing.media?.unitTypes?.property ?? []) add(unitTypeId, floorPlans)
  return plans
}
