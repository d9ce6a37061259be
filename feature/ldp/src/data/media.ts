import {BuildProfile} from '@/core/config/BuildProfile'
import {MEDIA_HOST, MediaViewTypeSlug} from '@/core/market-data/codes'
import type {ListingMedia, ListingMediaType} from '@/core/storage/app/tables/ListingEntity'
import {videoStill} from '@/core/text/media'
import type {AnswerMedia, AnswerPicture, AnswerVideo} from './ListingAnswer'

const KINDS = 'image,floor_plan,video,virtual_tour'

const UPLOADED = new RegExp(String.raw`//(?:[\w-]+\.)*${MEDIA_HOST.replaceAll('.', String.raw`\.`)}/[\w.~-]+`)

/** What an embed text loads; undefined for a plain address. */
const sourceOf = (text: string) => /src="(.*?)["*]/.exec(text)?.[1]

/** Of the second app's premium pictures there is one size only. */
function fillTemplate(template: string | null | undefined, viewType: string, buildProfile: BuildProfile) {
  const size = buildProfile === BuildProfile.Kelmora && template?.includes('/premium') ? '500x500-fit' : viewType
  return template?.replace(MediaViewTypeSlug, () => size)
}

interface Pictures {
  medias?: AnswerPicture[]
  viewType: string
  buildProfile: BuildProfile
}

/** The address of the first picture that has one. */
export function extractAndReplaceViewType({medias, viewType, buildProfile}: Pictures): string | undefined {
  return fillTemplate(medias?.find(({urlTemplate}) => urlTemplate)?.urlTemplate, viewType, buildProfile)
}

export function extractCoverImageUrl({cover, listingImages, project}: AnswerMedia, buildProfile: BuildProfile): string {
  for (const medias of [cover, listingImages, project]) {
    const url = extractAndReplaceViewType({medias, viewType: 'V550', buildProfile})
    if (url) return url
  }
  return ''
}

function picturesOf(list: AnswerPicture[] | undefined, mediaType: ListingMediaType, buildProfile: BuildProfile): ListingMedia[] {
  return (list ?? []).flatMap(({id, caption, urlTemplate}) => {
    const url = fillTemplate(urlTemplate, 'V550', buildProfile)
    if (!url) return []
    return {
      id,
      mediaType,
      url,
      caption: caption ?? undefined,
      resizeUrl: {800: fillTemplate(urlTemplate, '800', buildProfile)!},
      viewType: 'image',
    }
  })
}

/** A video as a page of the gallery: players that have no still of their own are embedded, all others show one. */
export function pageOfVideo(
  video: {id: number | string; text: string; thumb?: string},
  mediaType: ListingMediaType,
  cover: string,
): ListingMedia {
  const {id, text, thumb} = video
  const still = sourceOf(text) ? videoStill(text) : (thumb ?? cover)
  return {id, mediaType, url: still ?? text, thumb, viewType: still === undefined ? 'iframe' : 'image'}
}

function videosOf(list: AnswerVideo[] | undefined, mediaType: ListingMediaType, cover: string): ListingMedia[] {
  return (list ?? []).flatMap(video => {
    const text = textOf(video)
    if (text === undefined) return []
    const thumb = video.thumbnailUrl?.replace(MediaViewTypeSlug, 'V550')
    return pageOfVideo({id: video.id, text, thumb}, mediaType, cover)
  })
}

/** The file's address or the embed text, whichever there is; undefined for what can't be played. */
function textOf({isConverted, converted, embedHtml, url, type}: AnswerVideo): string | undefined {
  if (isConverted && converted) return converted[0] ?? ''
  if (!embedHtml) return url && (type === 'mp4' || type === 'webm') ? url : undefined
  const source = sourceOf(embedHtml)
  return source && UPLOADED.test(source) ? source : embedHtml
}

export type MediaByType = Record<ListingMediaType, ListingMedia[]>

export function getGalleryMedia({media}: {media?: AnswerMedia | null}, buildProfile: BuildProfile): MediaByType {
  const {cover, listingImages, project, projectFloorPlans = [], listingFloorPlans = [], listingVideos, listingVirtualTours} = media ?? {}
  const pictures = [...picturesOf(listingImages, 'image', buildProfile), ...picturesOf(project, 'image', buildProfile)]
  const coverUrl = extractCoverImageUrl(media ?? {}, buildProfile)
  return {
    image: withCover(picturesOf(cover, 'image', buildProfile)[0], pictures),
    floor_plan: firstOfEachId(picturesOf([...projectFloorPlans, ...listingFloorPlans], 'floor_plan', buildProfile)),
    video: videosOf(listingVideos, 'video', coverUrl),
    virtual_tour: videosOf(listingVirtualTours, 'virtual_tour', coverUrl),
  }
}

/** The cover comes first, unless it stands among the pictures anyway. */
export const withCover = (cover: ListingMedia | undefined, pictures: ListingMedia[]) =>
  cover && !pictures.some(({id}) => id === cover.id) ? [cover, ...pictures] : pictures

const firstOfEachId = (medias: ListingMedia[]) => medias.filter(({id}, index) => medias.findIndex(media => media.id === id) === index)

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
