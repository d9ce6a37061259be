import {useAtomValue, useStore} from 'jotai'
import {View} from 'react-native'
import {useScreenEventTracker} from '@/core/analytics/useScreenEventTracker'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import type {ListingMediaType} from '@/core/storage/app/tables/ListingEntity'
import {hasOnlyOneMediaType} from '../../data/media'
import {listingScreenParamsAtom} from '../../state/params'
import {setImageIndexAtom} from '../../state/setImageIndexAtom'
import {useCommonTracker} from '../../state/useCommonTracker'
import {useBeforeClose} from '../../ui/useBeforeClose'
import {usePush} from '../../ui/usePush'
import {ListingImage} from './ListingImage'
import {mediaGalleryUiAtom} from './mediaGalleryUiAtom'
import {OtherMedia} from './OtherMedia'

/** The second app's route. */
const PROPERTY_GALLERY = 'PropertyGallery'

/** What the home looks like. A press opens it over the full screen. */
export function MediaGallery() {
  const {medias, listingJson, analyticsInfo, kvtListing, buildProfile} = useAtomValue(mediaGalleryUiAtom)
  const {handlers: opener} = useAtomValue(listingScreenParamsAtom)
  const store = useStore()
  useBeforeClose(() => opener?.onBeforeClose?.({activeImageIndex: store.get(setImageIndexAtom)}))
  const tracker = useCommonTracker()
  const track = useScreenEventTracker()
  const openPropertyGallery = usePush(PROPERTY_GALLERY)
  const openGallery = usePush(SHARED_ROUTES.MEDIA_GALLERY_SCREEN)
  const openList = usePush(SHARED_ROUTES.MEDIA_LISTING_SCREEN)

  function handleImagePress({index, mediaType}: {index: number; mediaType: ListingMediaType}) {
    track('Gallery_Engagement', {
      ...tracker,
      action: 'GalleryOpen',
      subPageType: 'Main Gallery',
      eventData: {source: 'Main', limit: medias.length, mediaType, position: index + 1},
    })
    const handlers = {onClose: (shown: number) => store.set(setImageIndexAtom, shown)}
    const shared = {listingJson, medias, analyticsInfo, originAction: 'Main Gallery', handlers}
    if (kvtListing) openPropertyGallery?.({listing: kvtListing, initialItemIndex: index})
    else if (hasOnlyOneMediaType(medias, mediaType)) openGallery?.({...shared, galleryIndex: index, hideRightButton: true})
    else openList?.({...shared, activeIndex: index, activeTab: mediaType})
  }

  const onPress = (kvtListing ? openPropertyGallery : openGallery && openList) && handleImagePress
  return (
    <View>
      <ListingImage
        medias={medias}
        buildProfile={buildProfile}
        isCarouselVisible
        counterType="absolute"
        counterStyle={{right: 12, bottom: 12}}
        style={{borderTopLeftRadius: 0, borderTopRightRadius: 0}}
        onPress={onPress}
      />
      {onPress && <OtherMedia medias={medias} onPress={onPress} />}
    </View>
  )
}
