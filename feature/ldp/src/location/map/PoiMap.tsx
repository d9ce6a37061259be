import {useAtomValue} from 'jotai'
import {type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {UPPER_CASE_ALPHABET} from '@/core/constants/places'
import {calculateMaskTopTipLatitude} from '@/core/places/getApproximateLocation'
import {CustomMapMarker} from '@/core/places/pins/CustomMapMarker'
import {getCustomMarkerSpec} from '@/core/places/pins/getCustomMarkerSpec'
import {HomeOpenHouseFill} from '@/design-system/icons/HomeOpenHouseFill'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {Circle, type Coordinate, type EdgePadding, type MapHandle, MapView, type MapViewProps, Marker} from '@/platform/map'
import {listingText} from '../../texts/listingText'
import type {Poi} from '../data/Poi'
import {locationUiAtom, setSelectedCategoryAtom, setSelectedPoiIdAtom} from '../locationUiAtom'
import {MapCallout} from './MapCallout'

const TIP = {x: 0.5, y: 1}
const MASK_RADIUS = 600
const MASK_TIP = 750

export interface PoiMapHandle {
  /** Back to the home. */
  recentre(): void
  lookAt(place: Coordinate): void
}

interface PoiMapProps extends Omit<MapViewProps, 'ref' | 'initialCamera' | 'children'> {
  ref?: Ref<PoiMapHandle>
  'aria-label': string
  zoom: number
  /** Stays free when the map shows all saved places. */
  edgePadding: EdgePadding
  /** Without it the pins are a picture. */
  onPressMarker?: (poi: Poi) => void
  onCloseCallout?: () => void
}

/** The home and the places of the chosen category around it. */
export function PoiMap({ref, zoom, edgePadding, onPressMarker, onCloseCallout, ...props}: PoiMapProps) {
  const {home, isLocationAddressMasked, poiList} = useAtomValue(locationUiAtom)
  const category = useAtomValue(setSelectedCategoryAtom)
  const selectedId = useAtomValue(setSelectedPoiIdAtom)
  const map = useRef<MapHandle>(null)
  const [isReady, setReady] = useState(false)
  const [initialCamera] = useState(() => ({center: home, zoom, heading: 0, pitch: 0}))
  const recentre = () => map.current?.animateCamera(initialCamera)
  useImperativeHandle(ref, () => ({recentre, lookAt: center => map.current?.animateCamera({center})}))

  const selected = poiList.find(({id}) => id === selectedId)
  const look = useEffectEvent(() => {
    if (selected) map.current?.animateCamera({center: selected})
  })
  // A place that was chosen in a list is what the map opens for.
  useEffect(() => {
    if (isReady) look()
  }, [isReady])

  // Saved places may be anywhere: they are shown all at once, together with the home.
  const savedPlaces = category === 'saved_places' ? poiList : []
  const spots = savedPlaces.map(({latitude, longitude}) => `${latitude},${longitude}`).join(' ')
  useEffect(() => {
    if (!isReady || !spots) return
    const places = spots.split(' ').map(spot => spot.split(',').map(Number))
    map.current?.fitToCoordinates([...places.map(([latitude, longitude]) => ({latitude, longitude})), initialCamera.center], {edgePadding})
  }, [isReady, spots, initialCamera, edgePadding])

  return (
    <MapView {...props} ref={map} initialCamera={initialCamera} onMapReady={() => setReady(true)}>
      {isLocationAddressMasked ? (
        <>
          <Circle center={home} radius={MASK_RADIUS} fillColor="rgba(44, 44, 44, 0.2)" testID="maskedLocationCircle" />
          <MaskedLocationTooltip home={home} />
        </>
      ) : (
        <Marker coordinate={home} anchor={TIP} zIndex={20} look="home" testID="locationHomeMarker">
          <CustomMapMarker icon={HomeOpenHouseFill} />
        </Marker>
      )}
      {poiList.map((poi, index) => {
        const isSelected = poi === selected
        const letter = UPPER_CASE_ALPHABET[index]
        return (
          <Marker
            key={poi.id}
            coordinate={poi}
            anchor={TIP}
            zIndex={isSelected ? 999 : index}
            identifier={poi.id}
            aria-label={poi.name.trim()}
            look={`${poi.category} ${letter} ${isSelected}`}
            onPress={onPressMarker && (() => onPressMarker(poi))}
          >
            <CustomMapMarker {...getCustomMarkerSpec(poi.category)} text={letter} isSelected={isSelected} />
          </Marker>
        )
      })}
      {selected && onCloseCallout ? (
        <Marker
          coordinate={selected}
          anchor={TIP}
          zIndex={1000}
          look={`callout ${selected.id}`}
          aria-label={listingText('close_place', {name: selected.name.trim()})}
          onPress={onCloseCallout}
        >
          <MapCallout poi={selected} />
        </Marker>
      ) : null}
    </MapView>
  )
}

function MaskedLocationTooltip({home}: {home: Coordinate}) {
  const {spacing} = useVandra()
  const coordinate = {latitude: calculateMaskTopTipLatitude(MASK_TIP, home), longitude: home.longitude}
  return (
    <Marker coordinate={coordinate} zIndex={20} look="masked" testID="maskedLocationMarker">
      <View style={styles.tip}>
        <Surface backgroundColor="surface" borderRadius="large" style={{width: 288, padding: spacing('x4')}}>
          <Text typography="label/xs" color="text/active/secondary">
            {listingText('map_masking_description')}
          </Text>
        </Surface>
        <View style={styles.pointer} />
      </View>
    </Marker>
  )
}

const styles = StyleSheet.create({
  tip: {alignItems: 'center'},
  pointer: {borderWidth: 12, borderBottomWidth: 0, borderColor: 'transparent', borderTopColor: 'white', marginTop: -1},
})
