import type {BuildProfile} from '@/core/config/BuildProfile'
import {operatorSettings} from '@/core/config/operatorSettings'
import {MediaType, MediaViewTypeSlug} from '@/core/market-data/codes'
import type {AnswerMedia, AnswerPicture, AnswerTypePlans, AnswerVideo} from './ListingAnswer'
import type {MediaItem, ProjectListingMedia, UnitTypeRecord, VideoItem} from './ListingFacts'

/** The words for sizes that the picture service knows. */
type PictureSize = 'V550' | 'V800' | '800' | 'V150' | 'V120' | 'V120B' | 'C80X60'

/** Of some products' premium pictures there is one size only. */
const premiumSizes: Partial<Record<BuildProfile, string>> = {kvt: '500x500-fit'}

export function addressOf(template: string | null | undefined, size: PictureSize, buildProfile?: BuildProfile): string | undefined {
  const word = (buildProfile && template?.includes('/premium') && premiumSizes[buildProfile]) || size
  // A function, as a replacement text would read a "$" of the size word.
  return template?.replace(MediaViewTypeSlug, () => word) || undefined
}

/** The address of the first picture that has one. */
export function firstPicture(list: AnswerPicture[] | null | undefined, size: PictureSize, buildProfile?: BuildProfile) {
  return addressOf(list?.find(({urlTemplate}) => urlTemplate)?.urlTemplate, size, buildProfile)
}

export function coverOf(media: AnswerMedia | null | undefined, buildProfile?: BuildProfile): string | undefined {
  const {cover, listingImages, project} = media ?? {}
  return [cover, listingImages, project].map(list => firstPicture(list, 'V550', buildProfile)).find(Boolean)
}

export function mediaOf(
  media: AnswerMedia | null | undefined,
  buildProfile?: BuildProfile,
  unitTypes: readonly UnitTypeRecord[] = [],
): ProjectListingMedia {
  const {cover, projectFloorPlans = [], listingFloorPlans = [], ...lists} = media ?? {}
  const coverUrl = firstPicture(cover, 'V550', buildProfile)
  return {
    coverMedia: coverUrl ? {id: cover?.[0].id, caption: cover?.[0].caption, mediaClass: MediaType.Image, url: coverUrl} : null,
    listingMedia: picturesOf(lists.listingImages, MediaType.Image, buildProfile),
    propertyMedia: picturesOf(lists.project, MediaType.Image, buildProfile),
    floorPlanMedia: picturesOf(firstOfEachId([...projectFloorPlans, ...listingFloorPlans]), MediaType.FloorPlan, buildProfile),
    coverVideoMedia: videosOf(lists.coverVideo, MediaType.Video),
    videoMedia: videosOf(lists.listingVideos, MediaType.Video),
    heroVideoMedia: videosOf(lists.listingHeroVideos, MediaType.Video),
    virtualTourMedia: videosOf(lists.listingVirtualTours, MediaType.VirtualTour),
    unitTypeFloorPlanMedia: unitTypes.length ? plansByType(lists.unitTypes, unitTypes, buildProfile) : undefined,
  }
}

/** The floor plans of each type of home in a developer's project, by its `unitTypeId`. */
function plansByType(plans: AnswerMedia['unitTypes'], unitTypes: readonly UnitTypeRecord[], buildProfile?: BuildProfile) {
  const {listing = [], property = []} = plans ?? {}
  const plansOf = (entries: AnswerTypePlans[], typeId: number) =>
    entries.flatMap(({unitTypeId, floorPlans}) => (unitTypeId === typeId ? picturesOf(floorPlans, MediaType.FloorPlan, buildProfile) : []))
  return Object.fromEntries(
    unitTypes.map(({id, unitTypeId}) => [unitTypeId, firstOfEachId([...plansOf(listing, id), ...plansOf(property, unitTypeId)])]),
  )
}

function picturesOf(list: AnswerPicture[] | undefined, mediaClass: MediaType, buildProfile?: BuildProfile): MediaItem[] {
  return (list ?? []).flatMap(({id, caption, urlTemplate}) => {
    const [url, large, full, small] = (['V550', 'V800', '800', 'C80X60'] as const).map(size => addressOf(urlTemplate, size, buildProfile))
    return url ? {id, mediaClass, url, caption, resizeUrl: {800: large!, full: full!, '80X60': small!}} : []
  })
}

/** A plan that belongs to the project and to the listing shows once. */
export const firstOfEachId = <T extends {id?: number | string}>(all: T[]): T[] =>
  all.filter((entry, index) => all.findIndex(other => other.id === entry.id) === index)

const videosOf = (list: AnswerVideo[] | undefined, mediaClass: MediaType): VideoItem[] =>
  (list ?? []).flatMap(video => {
    const {converted, isConverted, url, mimeType, type, thumbnailUrl} = video
    const convertedUrl = isConverted ? converted?.[0] : undefined
    const source = {...video, convertedUrl, file: url, type: mimeType ?? type, thumb: addressOf(thumbnailUrl, 'V550')}
    return videoItemOf(source, mediaClass) ?? []
  })

/** Types of files that the player plays, as the services name them. */
const PLAYABLE = ['mp4', 'm4v', 'webm', 'mov', '3gp', 'video/mp4', 'video/x-m4v', 'video/webm', 'video/quicktime', 'video/3gpp']

const EMBEDDED_SOURCE = /src="(.*?)["*]/
const {mediaHost} = operatorSettings
const UPLOADED_VIDEO = new RegExp(String.raw`^(?:https?:)?//(?:[\w-]+\.)*${mediaHost.replaceAll('.', String.raw`\.`)}/[\w.~-]+`)

/** A video of either generation of answers, with its fields under one set of names. */
export interface VideoSource {
  id?: number | string
  caption?: string | null
  isCover?: boolean
  thumb?: string
  convertedUrl?: string
  embedHtml?: string | null
  file?: string | null
  type?: string | null
  generatedBy?: string | null
}

/** The video in the form that plays best, or null when nothing here can play it. */
export function videoItemOf(video: VideoSource, mediaClass: MediaType): VideoItem | null {
  const item = {id: video.id, mediaClass, thumb: video.thumb, caption: video.caption, isCover: video.isCover ?? false}
  if (video.convertedUrl) return {...item, url: video.convertedUrl, isFile: true}
  if (!video.embedHtml) return video.file && PLAYABLE.includes(video.type ?? '') ? {...item, url: video.file, isFile: true} : null
  const source = EMBEDDED_SOURCE.exec(video.embedHtml)?.[1] ?? ''
  const isFile = mediaHost !== '' && UPLOADED_VIDEO.test(source)
  return {...item, url: isFile ? source : video.embedHtml, isFile, generatedBy: video.generatedBy ?? null}
}
