/*
 * Unpacks the route's params for `PictureViewer`: it builds the players from the listing's JSON
 * and a report for full-screen events. Closing goes back in the navigation, while the opener's
 * `onClose` gets the last index separately, through `onClosed`.
 */
import {useNavigation} from '@react-navigation/native'
import type {ListingMedia} from '@/core/storage/in-memory/tables/ListingEntity'
import {PictureViewer} from './PictureViewer'
import {playersOf} from './playersOf'
import {type GallerySubject, useGalleryReport} from './useGalleryReport'

interface MediaGalleryScreenProps {
  route: {
    params?: GallerySubject & {
      medias?: readonly ListingMedia[]
      listingJson?: string
      galleryIndex?: number
      activeIndex?: number
      handlers?: {onClose?: (index: number) => void}
    }
  }
}

/** The pictures of an open listing, from the one that was pressed. */
export function MediaGalleryScreen({route: {params = {}}}: MediaGalleryScreenProps) {
  // `galleryIndex` wins over `activeIndex`, and 0 counts as given because `??` skips only null and
  // undefined.
  const {medias = [], listingJson, galleryIndex, activeIndex, handlers} = params
  const navigation = useNavigation()
  const report = useGalleryReport('fullScreen', params)
  return (
    <PictureViewer
      medias={medias}
      players={playersOf(listingJson)}
      initialIndex={galleryIndex ?? activeIndex}
      onClose={() => navigation.goBack()}
      onClosed={handlers?.onClose}
      report={report}
    />
  )
}
