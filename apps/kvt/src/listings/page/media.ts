/*
 * Turns the separate media lists of a listing into one flat list and finds where each kind begins
 * in it. Pictures are kept even without an address, while players that can't be embedded drop out.
 * Grouping relies on the order in which the list is put together.
 */
import {BuildProfile} from '@/core/config/BuildProfile'
import {addressOf} from '@/core/listing/media'
import type {ListingMedia, ListingMediaType} from '@/core/storage/app/tables/ListingEntity'
import {canEmbed} from '@/platform/web-frame'
import {buildPlayerUrl} from '@kvt/base/youTube'
import type {Media} from '../Listing'

/** What there is to see of a home; the page that both apps share knows pictures by their addresses alone. */
export interface Seen {
  medias?: readonly SeenMedia[] | null
  floorPlanImages?: readonly SeenMedia[] | null
  youtubeIds?: readonly string[] | null
  /**
   * The single tour address counts only when there are no 360-degree images.
   */
  attributes?: {image360s?: readonly {url?: string | null}[] | null; threeDUrl?: string | null} | null
}
/**
 * Each field may be missing or null, so a full listing and a bare set of addresses both fit.
 */
type SeenMedia = {[Key in keyof Media]?: Media[Key] | null}

const pictures = (list: Seen['medias'], mediaType: ListingMediaType): ListingMedia[] =>
  (list ?? []).map(({url, urlTemplate}, index) => {
    // The template's address is preferred; without one the plain url is used, and then an empty
    // string. The resized addresses exist only if the first of the two does.
    const [page, full] = (['V800', '800'] as const).map(size => addressOf(urlTemplate, size, BuildProfile.Kelmora))
    const resizeUrl = page ? {800: page, full} : undefined
    return {id: `${mediaType} ${index}`, mediaType, viewType: 'image', url: page ?? url ?? '', resizeUrl}
  })

/**
 * The index is taken before anything is dropped, so ids can skip: with the second of three videos
 * unusable, 'video 0' and 'video 2' remain.
 */
const players = (list: readonly (string | null | undefined)[], mediaType: ListingMediaType): ListingMedia[] =>
  list.flatMap((url, index) => (url && canEmbed(url) ? [{id: `${mediaType} ${index}`, mediaType, viewType: 'iframe', url}] : []))

/** All of it in the one order that every gallery keeps. */
export const mediasOf = ({medias, floorPlanImages, youtubeIds, attributes}: Seen): ListingMedia[] => [
  ...pictures(medias, 'image'),
  ...pictures(floorPlanImages, 'floor_plan'),
  ...players((youtubeIds ?? []).map(buildPlayerUrl), 'video'),
  ...players(attributes?.image360s?.length ? attributes.image360s.map(({url}) => url) : [attributes?.threeDUrl], 'virtual_tour'),
]

export interface MediaGroup {
  mediaType: ListingMediaType
  count: number
  /** Where its first one stands among all. */
  index: number
}

/**
 * Pages of one kind must stand side by side, as a group is only a start and a count. Five images,
 * two floor plans and a tour give starts 0, 5 and 7.
 */
export const groupsOf = (medias: readonly ListingMedia[]): MediaGroup[] =>
  (['image', 'floor_plan', 'video', 'virtual_tour'] as const).flatMap(mediaType => {
    const index = medias.findIndex(media => media.mediaType === mediaType)
    // A kind with no pages yields no group, not one with a count of zero.
    return index < 0 ? [] : [{mediaType, index, count: medias.filter(media => media.mediaType === mediaType).length}]
  })
