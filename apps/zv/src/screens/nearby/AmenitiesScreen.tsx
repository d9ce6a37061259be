/*
 * Shows the places around a home on a full map, with category chips above and a list that can be
 * opened. The view model holds the selected place and the traffic switch, its service the
 * categories and places; the screen itself keeps only whether the list is open and the tip closed.
 * Presses on a marker and in the list take the same path, so map and list agree on what is
 * selected. The camera is moved through a ref.
 */
import {observer} from 'mobx-react-lite'
import {useRef, useState} from 'react'
import {PageHeading} from '@/core/navigation/PageHeading'
import {FullMap} from '@/core/places/map/FullMap'
import type {PlacesMapHandle} from '@/core/places/map/PlacesMap'
import type {Poi} from '@/core/places/Poi'
import {loadMap} from '@/platform/map'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import type {AmenitiesViewModel} from './AmenitiesViewModel'
import {AmenitiesList} from './list/AmenitiesList'
import type {MapPoiService} from './MapPoiService'
import {nearbyMembers} from './nearbyMembers'
import {PoiCategoryChips} from './PoiCategoryChips'
import {nearbyTexts} from './texts/nearbyTexts'
import {useMapDetail} from './useMapDetail'
import {useOnLeave} from './useOnLeave'

declare module '@zv/base/routes/routes' {
  interface RouteParams {
    AMENITIES_SCREEN: {
      listing: ListingRecord
      /** With what the opener knows already. */
      amenitiesViewModel?: AmenitiesViewModel
      /** What the map opens for. */
      selectedPoi?: Poi
      /** Take over what people have found, once they leave. */
      handlers?: {onClose?: (service: MapPoiService) => void}
    }
  }
}

/**
 * Both the map and the texts have to be there before the screen is handed out, since it uses them
 * in its first render. If either fails to load, the whole promise rejects.
 */
export async function loadAmenitiesScreen() {
  await Promise.all([loadMap(), nearbyTexts.load()])
  return AmenitiesScreen
}

/** What is around a home, on the whole screen. */
const AmenitiesScreen = observer(function AmenitiesScreen({navigation, route: {params}}: ScreenProps<'AMENITIES_SCREEN'>) {
  const {listing, selectedPoi, handlers} = params
  const {t} = useLocale()
  const {createMapPoiService, createAmenitiesViewModel} = useStore(nearbyMembers)
  // Runs once, so later changes of the params don't replace the model. One that the opener passes
  // is used as it is, with its searches and ways, and a selection made here shows there too.
  const [viewModel] = useState(() => {
    const known = params.amenitiesViewModel ?? createAmenitiesViewModel({mapPoiService: createMapPoiService(listing)})
    if (selectedPoi) known.setSelectedAmenityId(selectedPoi.id)
    return known
  })
  const {mapPoiService, selectedAmenityId, showTraffic} = viewModel
  const {selectedCategory, home, shownPlaces, skipIndex} = mapPoiService
  const report = useMapDetail(listing, 'FullScreenMap')
  const map = useRef<PlacesMapHandle>(null)
  const [isListOpen, openList] = useState(Boolean(selectedPoi))
  const [isTipClosed, closeTip] = useState(false)
  useOnLeave(() => handlers?.onClose?.(mapPoiService))

  // The tip closes before the camera moves to the place. The ref is empty until the map is
  // mounted, hence the optional call.
  const select = (poi: Poi) => {
    closeTip(true)
    viewModel.setSelectedAmenityId(poi.id)
    map.current?.lookAt(poi)
  }
  const deselect = () => viewModel.setSelectedAmenityId(null)

  return (
    <>
      <PageHeading>{t('nearby_places')}</PageHeading>
      <FullMap
        say={t}
        map={{
          ref: map,
          home,
          isHidden: Boolean(listing.isMaskedLocation),
          places: shownPlaces,
          showsAll: selectedCategory.sectionKey === 'saved_places',
          skipIndex,
          selectedId: selectedAmenityId,
          hidesTip: isTipClosed,
          onCloseTip: () => closeTip(true),
          onPanDrag: () => closeTip(true),
          onPressMarker: select,
          onCloseCallout: deselect,
          // A press beside the markers clears everything at once: tip, selection and list.
          onPress() {
            closeTip(true)
            deselect()
            openList(false)
          },
        }}
        chips={
          <PoiCategoryChips
            viewModel={viewModel}
            listing={listing}
            subPage="FullScreenMap"
            onChange={isFromSavedPlaces => {
              // Another category brings the tip back, even if it was closed before.
              closeTip(false)
              map.current?.recentre(isFromSavedPlaces ? 'closest' : 'same')
            }}
          />
        }
        buttons={{
          showsTraffic: showTraffic,
          onTraffic() {
            report('OverlayTraffic')
            viewModel.toggleShowTraffic()
          },
          // Deselects as well, since the camera leaves the place that was selected.
          onRecentre() {
            map.current?.recentre('closest')
            deselect()
          },
        }}
        list={scroller => (
          <AmenitiesList
            mapPoiService={mapPoiService}
            listing={listing}
            subPage="FullScreenMap"
            onPress={select}
            selectedId={selectedAmenityId}
            scroller={scroller}
          />
        )}
        hasFailed={mapPoiService.getPlaces(selectedCategory).result.status === 'failure'}
        isListOpen={isListOpen}
        onList={openList}
        onClose={() => navigation.goBack()}
      />
    </>
  )
})
