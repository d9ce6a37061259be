import {atom} from 'jotai'
import type {ListingEntity, ListingMediaType} from '@/core/storage/app/tables/ListingEntity'
import {listingUiAtom, mediasAtom} from '../../state/listingUi'

const KINDS: ListingMediaType[] = ['image', 'floor_plan', 'video', 'virtual_tour']

export interface Shortcut {
  mediaType: ListingMediaType | 'map_view'
  count: number
  /** The address of its picture; the map has one of ours. */
  imgSource?: string
}

/** One for each kind of media, and one for the map. Plans show themselves, everything else the listing's cover. */
export function getGalleryShortcutData({mediaCover, medias}: Pick<ListingEntity, 'mediaCover' | 'medias'>, isMapViewVisible: boolean) {
  const shortcuts = KINDS.flatMap((mediaType): Shortcut[] => {
    const [first, ...others] = (medias ?? []).filter(media => media.mediaType === mediaType)
    if (!first) return []
    const cover = mediaCover || medias?.find(media => media.mediaType === 'image')?.url
    return [{mediaType, count: others.length + 1, imgSource: mediaType === 'floor_plan' ? first.url : cover}]
  })
  return isMapViewVisible ? [...shortcuts, {mediaType: 'map_view', count: 1} satisfies Shortcut] : shortcuts
}

export const mediaGalleryShortcutUiAtom = atom(get => {
  const {listing, isMapViewVisible} = get(listingUiAtom)
  const galleryShortcutData = getGalleryShortcutData({mediaCover: listing.mediaCover, medias: get(mediasAtom)}, isMapViewVisible)
  return {visibility: galleryShortcutData.length > 0, galleryShortcutData}
})
