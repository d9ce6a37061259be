/*
 * Decides where a press on a listing's media leads and hands the next screen what it needs. The
 * hook reads the listing and its media from atoms and returns two openers, or undefined where a
 * needed route can't be pushed, so callers must check before use. Each opener passes a callback by
 * which the opened screen writes an index back into the jotai store.
 */
import {useAtomValue, useStore} from 'jotai'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {usePush} from '@/core/navigation/usePush'
import type {ListingMediaType} from '@/core/storage/in-memory/tables/ListingEntity'
import {hasOnlyOneMediaType} from '../../data/mediasOf'
import {listedIndexAtom} from '../../state/galleryOrder'
import {fullListingAtom} from '../../state/listingUi'
import {setImageIndexAtom} from '../../state/setImageIndexAtom'
import {useProjectEvents} from '../../state/useProjectEvents'
import {mediaGalleryUiAtom} from './mediaGalleryUiAtom'

/** The second app's gallery. */
const PROPERTY_GALLERY = 'PropertyGallery'

export interface MediaPlace {
  /** Counted among all media. */
  index: number
  mediaType: ListingMediaType
}

/** Opens a listing's media over the full screen: one of them, or all that are of its kind. Nothing where the app has no such screens. */
export function useMediaScreens() {
  const {title, medias, listingJson, analyticsInfo, kvtListing} = useAtomValue(mediaGalleryUiAtom)
  const listing = useAtomValue(fullListingAtom)
  const store = useStore()
  const openPropertyGallery = usePush(PROPERTY_GALLERY)
  const openGallery = usePush(SHARED_ROUTES.MEDIA_GALLERY_SCREEN)
  const openList = usePush(SHARED_ROUTES.MEDIA_LISTING_SCREEN)
  const project = useProjectEvents()

  // One gallery serves both openers here, so `mediaType` is ignored and only the index counts. Its
  // callback writes to `setImageIndexAtom`, not to `listedIndexAtom` as the screens below do.
  if (kvtListing) {
    if (!openPropertyGallery) return undefined
    const onCurrentItemIndexChanged = (shown: number) => store.set(setImageIndexAtom, shown)
    const openOne = ({index}: MediaPlace) => openPropertyGallery({listing: kvtListing, initialItemIndex: index, onCurrentItemIndexChanged})
    return {openOne, openKind: openOne}
  }

  // Both routes are needed, since `openOne` may lead to either.
  if (!openGallery || !openList) return undefined
  const handlers = {onClose: (shown: number) => store.set(listedIndexAtom, shown)}
  const shared = {title, listingJson, medias, listing, analyticsInfo, originAction: 'Main Gallery', handlers}
  const openAll = ({index, mediaType}: MediaPlace, originAction = shared.originAction) =>
    openList({...shared, originAction, activeIndex: index, activeTab: mediaType})
  // Events of homes tell both ways there by one name.
  const openKind = (place: MediaPlace) => openAll(place, listing.isDeveloperProject ? 'Main Gallery Shortcut' : undefined)
  // Stores the index first, then tells the project's event, if there is one. Only the gallery that
  // `openOne` opens directly gets this handler; the list gets the plain one from `shared`.
  function onClose(shown: number) {
    handlers.onClose(shown)
    project?.events.trackGallery({...project.page, isOpen: false, label: 'Back'})
  }
  // With one kind of media, item 3 opens full screen with `galleryIndex` 3. Otherwise the list
  // opens with `activeIndex` 3 and the tab of its kind.
  const openOne = (place: MediaPlace) =>
    hasOnlyOneMediaType(medias, place.mediaType)
      ? openGallery({...shared, handlers: {onClose}, galleryIndex: place.index, hideRightButton: true})
      : openAll(place)
  return {openOne, openKind}
}
