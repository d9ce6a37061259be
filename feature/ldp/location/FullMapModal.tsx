/*
 * Shows the places around a home on a map that fills the screen, with chips for the kinds of
 * places and a list over the same data. Whether the sheet is open and which place is selected live
 * in shared atoms, so other components can open it or select beforehand; traffic and the open list
 * are local state. A pressed marker and a pressed row go through one handler, so both select the
 * place and move the map.
 */
import {useAtom, useAtomValue, useSetAtom} from 'jotai'
import {useRef, useState} from 'react'
import {FullMap} from '@/core/places/map/FullMap'
import type {PlacesMapHandle} from '@/core/places/map/PlacesMap'
import type {Poi} from '@/core/places/Poi'
import {listingText} from '../texts/listingText'
import {FullScreenSheet} from '../ui/FullScreenSheet'
import {PoiChipGroup} from './list/PoiChipGroup'
import {PoiList} from './list/PoiList'
import {poiMapAtom, setDisplayMapModalAtom, setSelectedPoiIdAtom, shownPlacesResultAtom} from './locationUiAtom'

export function FullMapModal() {
  const [isVisible, show] = useAtom(setDisplayMapModalAtom)
  const selectPoi = useSetAtom(setSelectedPoiIdAtom)
  // The selection is shared and outlives the sheet, so it is cleared on closing.
  const close = () => {
    show(false)
    selectPoi('')
  }
  return (
    <FullScreenSheet title={listingText('listing_details_map_title')} page="FullScreenMap" isVisible={isVisible} onClose={close}>
      <FullMapOfPlaces onClose={close} />
    </FullScreenSheet>
  )
}

function FullMapOfPlaces({onClose}: {onClose: () => void}) {
  const selectPoi = useSetAtom(setSelectedPoiIdAtom)
  const shown = useAtomValue(poiMapAtom)
  const hasFailed = useAtomValue(shownPlacesResultAtom).status === 'failure'
  // Null until the map has mounted, hence the optional calls.
  const map = useRef<PlacesMapHandle>(null)
  const [showsTraffic, setTraffic] = useState(false)
  const [isListOpen, openList] = useState(false)
  const look = (poi: Poi) => {
    selectPoi(poi.id)
    map.current?.lookAt(poi)
  }
  return (
    <FullMap
      say={listingText}
      map={{ref: map, ...shown, onPressMarker: look, onCloseCallout: () => selectPoi('')}}
      chips={<PoiChipGroup subPageType="Full Map View" onPress={() => map.current?.recentre()} />}
      buttons={{
        showsTraffic,
        onTraffic: setTraffic,
        onRecentre() {
          map.current?.recentre()
          selectPoi('')
        },
      }}
      list={scroller => <PoiList subPageType="Full Map View" onPressListItem={look} scroller={scroller} />}
      hasFailed={hasFailed}
      isListOpen={isListOpen}
      onList={openList}
      onClose={onClose}
    />
  )
}
