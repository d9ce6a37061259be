import type {MediaItem, ProjectListingMedia, VideoItem} from '@/core/listing/ListingFacts'
import type {ListingMedia, ListingMediaType} from '@/core/storage/app/tables/ListingEntity'
import {extractSrc, videoStill} from '@/core/text/media'

const KINDS = 'image,floor_plan,video,virtual_tour'

export type MediaByType = Record<ListingMediaType, ListingMedia[]>

/** What there is to see of a home, by kind. The cover comes first, unless it stands among the pictures anyway. */
export function getGalleryMedia(media: Partial<ProjectListingMedia> = {}, coverUrl = ''): MediaByType {
  const {coverMedia, listingMedia = [], propertyMedia = [], floorPlanMedia = [], videoMedia = [], virtualTourMedia = []} = media
  const pictures = [...listingMedia, ...propertyMedia]
  const hasCover = coverMedia && !pictures.some(({id}) => id === coverMedia.id)
  return {
    image: (hasCover ? [coverMedia, ...pictures] : pictures).map(picture => pageOfPicture(picture, 'image')),
    floor_plan: floorPlanMedia.map(plan => pageOfPicture(plan, 'floor_plan')),
    video: videoMedia.map(video => pageOfVideo(video, 'video', coverUrl)),
    virtual_tour: virtualTourMedia.map(tour => pageOfVideo(tour, 'virtual_tour', coverUrl)),
  }
}

function pageOfPicture({id = '', url, caption, resizeUrl}: MediaItem, mediaType: ListingMediaType): ListingMedia {
  return {id, mediaType, url, caption: caption ?? undefined, resizeUrl: resizeUrl as ListingMedia['resizeUrl'], viewType: 'image'}
}

/** Players that have no still of their own are embedded, all other videos show one. */
function pageOfVideo({id = '', url, thumb}: VideoItem, mediaType: ListingMediaType, coverUrl: string): ListingMedia {
  const still = extractSrc(url) ? videoStill(url) : (thumb ?? coverUrl)
  return {id, mediaType, url: still ?? url, thumb, viewType: still === undefined ? 'iframe' : 'image'}
}

interface GalleryOrder {
  medias: MediaByType
  /** Kinds joined by commas. */
  mediaTypeSequenceConfig?: string
  /** The first of each kind comes before all others. */
  hasPreview?: boolean
}

/** All media in one list, kind by kind. */
export function getTransformMedias({medias, mediaTypeSequenceConfig = KINDS, hasPreview = false}: GalleryOrder): ListingMedia[] {
  const lists = mediaTypeSequenceConfig.split(',').map(kind => medias[kind as ListingMediaType] ?? [])
  return hasPreview ? [...lists.flatMap(list => list.slice(0, 1)), ...lists.flatMap(list => list.slice(1))] : lists.flat()
}

export function hasOnlyOneMediaType(medias: ListingMedia[], mediaType: ListingMediaType): boolean {
  return medias.filter(media => media.mediaType === mediaType).length === 1
}
