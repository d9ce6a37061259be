/*
 * Maps the media of newer answers, whose picture addresses are templates with a placeholder for
 * the size. urlOf fills the placeholder, and every picture address and video thumbnail here comes
 * through it; an empty or absent template gives undefined, which drops the picture. Videos are
 * renamed to the fields that videoItemOf reads and dropped where it returns null.
 */
import {MediaType, MediaViewTypeSlug} from '@/core/market-data/codes'
import type {MediaItem, ProjectListingMedia, VideoItem} from '../ListingRecord'
import {firstOfEachId} from './v1Media'
import type {V5Media, V5Picture, V5Video} from './V5Listing'
import {videoItemOf} from './videos'

type ViewType = 'V550' | 'V800' | 'V150' | 'V120' | 'V120B'

/** The address of the first picture that has one, at the given size. */
export function extractAndReplaceViewType(list: V5Picture[] | null | undefined, size: ViewType) {
  // Pictures without a template are passed over, so a gap at the front doesn't hide a usable one
  // behind it.
  return urlOf(list?.find(({urlTemplate}) => urlTemplate)?.urlTemplate, size)
}

export function v5MapMedia(list: V5Picture[] | undefined, mediaClass: MediaType): MediaItem[] {
  return (list ?? []).flatMap(({id, caption, urlTemplate}) => {
    const url = urlOf(urlTemplate, 'V550')
    // A filled url proves that the template isn't empty, so the V800 address exists too and the
    // assertion holds.
    return url ? {id, mediaClass, url, caption, resizeUrl: {800: urlOf(urlTemplate, 'V800')!}} : []
  })
}

export function v5MapVideoMedia(list: V5Video[] | undefined, mediaClass: MediaType): VideoItem[] {
  return (list ?? []).flatMap(video => {
    const {isConverted, converted, url: file, mimeType: type, thumbnailUrl} = video
    // A converted file counts only when isConverted is set; otherwise videoItemOf has the embedded
    // player or the original file to go by.
    const convertedUrl = isConverted ? converted?.[0] : undefined
    return videoItemOf({...video, convertedUrl, file, type, thumb: urlOf(thumbnailUrl, 'V550')}, mediaClass) ?? []
  })
}

export function v5ExtractProjectListingMedia(media: V5Media = {}): ProjectListingMedia {
  const coverUrl = extractAndReplaceViewType(media.cover, 'V550')
  const cover = media.cover?.[0]
  return {
    coverMedia: coverUrl ? {id: cover?.id, caption: cover?.caption, mediaClass: MediaType.Image, url: coverUrl} : null,
    listingMedia: v5MapMedia(media.listingImages, MediaType.Image),
    propertyMedia: v5MapMedia(media.project, MediaType.Image),
    floorPlanMedia: v5MapMedia(firstOfEachId(media.projectFloorPlans, media.listingFloorPlans), MediaType.FloorPlan),
    coverVideoMedia: v5MapVideoMedia(media.coverVideo, MediaType.Video),
    videoMedia: v5MapVideoMedia(media.listingVideos, MediaType.Video),
    heroVideoMedia: v5MapVideoMedia(media.listingHeroVideos, MediaType.Video),
    virtualTourMedia: v5MapVideoMedia(media.listingVirtualTours, MediaType.VirtualTour),
  }
}

export function v5ExtractCoverImageUrl(media: V5Media = {}) {
  // urlOf never returns an empty string, so ?? reaches the next list whenever one has no address
  // to give.
  return (
    extractAndReplaceViewType(media.cover, 'V550') ??
    extractAndReplaceViewType(media.listingImages, 'V550') ??
    extractAndReplaceViewType(media.project, 'V550')
  )
}

function urlOf(template: string | undefined, size: ViewType) {
  // A function, as a replacement text would read a "$" of the size word.
  return template?.replace(MediaViewTypeSlug, () => size) || undefined
}
