import {atom} from 'jotai'
import type {ListingMedia, ListingMediaType} from '@/core/storage/in-memory/tables/ListingEntity'
import {listedMediasAtom} from '../../state/galleryOrder'
import {listingUiAtom} from '../../state/listingUi'

export interface Shortcut {
  mediaType: ListingMediaType | 'map_view'
  count: number
  /** The address of its picture; the map has one of ours. */
  imgSource?: string
}

interface Media {
  mediaCover?: string | null
  medias: readonly ListingMedia[]
}

/** One for each kind of media, and one for the map. Plans show themselves, everything else the listing's cover. */
export function getGalleryShortcutData({mediaCover, medias}: Media, isMapViewVisible: boolean) {
  const cover = mediaCover || medias.find(media => media.mediaType === 'image')?.url
  const shortcuts = [...new Set(medias.map(({mediaType}) => mediaType))].map((mediaType): Shortcut => {
    const ofKind = medias.filter(media => media.mediaType === mediaType)
    return {mediaType, count: ofKind.length, imgSource: mediaType === 'floor_plan' ? ofKind[0].url : cover}
  })
  return isMapViewVisible ? [...shortcuts, {mediaType: 'map_view', count: 1} satisfies Shortcut] : shortcuts
}

export const mediaGalleryShortcutUiAtom = atom(get => {
  const {listing, isMapViewVisible} = get(listingUiAtom)
  const galleryShortcutData = getGalleryShortcutData({mediaCover: listing.mediaCover, medias: get(listedMediasAtom)}, isMapViewVisible)
  return {visibility: galleryShortcutData.length > 0, galleryShortcutData}
})
