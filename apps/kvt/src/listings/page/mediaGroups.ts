import {BuildProfile} from '@/core/config/BuildProfile'
import {addressOf} from '@/core/listing/media'
import type {ListingMedia, ListingMediaType} from '@/core/storage/in-memory/tables/ListingEntity'
import type {Player} from '@/feature/ldp'
import {canEmbed} from '@/platform/web-frame'
import {textsFrom} from '@kvt/base/texts'
import {buildPlayerUrl} from '@kvt/base/youTube'
import type {Media} from '../Listing'

const t = textsFrom({tour_room_type: 'Room {{index}}'})

/** What there is to see of a home; the page that both apps share knows pictures by their addresses alone. */
export interface Seen {
  medias?: readonly SeenMedia[] | null
  floorPlanImages?: readonly SeenMedia[] | null
  youtubeIds?: readonly string[] | null
  /** The shared page knows what plays each, and counts those that nothing plays. */
  videos?: readonly (Player | undefined)[]
  attributes?: {image360s?: readonly Tour[] | null; threeDUrl?: string | null} | null
}
type Tour = {url?: string | null; roomType?: string | null}
type SeenMedia = {[Key in keyof Media]?: Media[Key] | null}

const pictures = (list: Seen['medias'], mediaType: ListingMediaType): ListingMedia[] =>
  (list ?? []).map(({url, urlTemplate}, index) => {
    const [page, full] = (['V800', '800'] as const).map(size => addressOf(urlTemplate, size, BuildProfile.Kelmora))
    const resizeUrl = page ? {800: page, full} : undefined
    return {id: `${mediaType} ${index}`, mediaType, viewType: 'image', url: page ?? url ?? '', resizeUrl}
  })

/** A page of a gallery, with what plays it. */
type SeenPage = ListingMedia & {player?: Player}

const players = (list: readonly {url?: string | null; caption?: string}[], mediaType: ListingMediaType): SeenPage[] =>
  list.flatMap(({url, caption}, index) =>
    url && canEmbed(url) ? [{id: `${mediaType} ${index}`, mediaType, viewType: 'iframe', url, caption, player: {source: {uri: url}}}] : [],
  )

/** Where each room has its own, people read which one they are in. */
const toursOf = (rooms: readonly Tour[]) =>
  rooms.map(({url, roomType}, index) => ({
    url,
    caption: rooms.length > 1 ? roomType || t('tour_room_type', {index: index + 1}) : undefined,
  }))

/** All of it in the one order that every gallery keeps. */
export const mediasOf = ({medias, floorPlanImages, youtubeIds, videos, attributes}: Seen): SeenPage[] => [
  ...pictures(medias, 'image'),
  ...pictures(floorPlanImages, 'floor_plan'),
  ...players(
    (youtubeIds ?? []).map(id => ({url: buildPlayerUrl(id)})),
    'video',
  ),
  ...(videos ?? []).map((player, index): SeenPage => ({id: `film ${index}`, mediaType: 'video', viewType: 'iframe', url: '', player})),
  ...players(attributes?.image360s?.length ? toursOf(attributes.image360s) : [{url: attributes?.threeDUrl}], 'virtual_tour'),
]

export interface MediaGroup {
  mediaType: ListingMediaType
  count: number
  /** Where its first one stands among all. */
  index: number
}

export const groupsOf = (medias: readonly ListingMedia[]): MediaGroup[] =>
  (['image', 'floor_plan', 'video', 'virtual_tour'] as const).flatMap(mediaType => {
    const index = medias.findIndex(media => media.mediaType === mediaType)
    return index < 0 ? [] : [{mediaType, index, count: medias.filter(media => media.mediaType === mediaType).length}]
  })
