/*
 * Connects the picture carousel of the listing page to the page's state, its tracking and the full
 * screen. Two orders of the same media are in play: the card shows pagedMediasAtom, while the full
 * screen takes places in the listed order of mediaGalleryUiAtom. A press therefore translates its
 * index before it opens the screen, and closing the page tells the opener which picture was in
 * sight last.
 */
import {useAtomValue, useStore} from 'jotai'
import {useScreenEventTracker} from '@/core/analytics/useScreenEventTracker'
import {pagedIndexAtom, pagedMediasAtom} from '../../state/galleryOrder'
import {listingScreenParamsAtom} from '../../state/params'
import {setImageIndexAtom} from '../../state/setImageIndexAtom'
import {useCommonTracker} from '../../state/useCommonTracker'
import {useBeforeClose} from '../../ui/useBeforeClose'
import {ListingImage} from './ListingImage'
import {mediaGalleryUiAtom} from './mediaGalleryUiAtom'
import {type MediaPlace, useMediaScreens} from './useMediaScreens'

/** What the home looks like. A press opens it over the full screen. */
export function MediaGallery() {
  const {medias, buildProfile} = useAtomValue(mediaGalleryUiAtom)
  const pages = useAtomValue(pagedMediasAtom)
  const {handlers: opener} = useAtomValue(listingScreenParamsAtom)
  const store = useStore()
  // Reads the store when the page closes, so the index is the latest one and swiping needs no
  // render here. A value below zero is reported as 0.
  useBeforeClose(() => opener?.onBeforeClose?.({activeImageIndex: Math.max(0, store.get(setImageIndexAtom))}))
  const tracker = useCommonTracker()
  const track = useScreenEventTracker()
  const screens = useMediaScreens()

  function handleImagePress({index, mediaType}: MediaPlace) {
    track('Gallery_Engagement', {
      ...tracker,
      action: 'GalleryOpen',
      subPageType: 'Main Gallery',
      eventData: {source: 'Main', limit: medias.length, mediaType, position: index + 1},
    })
    // Finds the pressed item by identity, so both lists have to hold the same objects. A copied
    // item would give -1.
    screens?.openOne({index: medias.indexOf(pages[index]), mediaType})
  }

  // Without screens to open, onPress stays unset and the pages can't be pressed.
  return (
    <ListingImage
      medias={pages}
      indexAtom={pagedIndexAtom}
      buildProfile={buildProfile}
      isCarouselVisible
      counterType="absolute"
      counterStyle={{right: 12, bottom: 12}}
      style={{borderTopLeftRadius: 0, borderTopRightRadius: 0}}
      onPress={screens && handleImagePress}
    />
  )
}
