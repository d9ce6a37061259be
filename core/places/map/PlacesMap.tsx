import {type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {sharedId} from '@/core/automation/sharedId'
import {Icon} from '@/design-system/icon/Icon'
import {CrossedSmallDeleteRemoveFill} from '@/design-system/icons/CrossedSmallDeleteRemoveFill'
import {HomeOpenHouseFill} from '@/design-system/icons/HomeOpenHouseFill'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {buildConfig} from '@/platform/build-config'
import {Circle, type Coordinate, type EdgePadding, type MapHandle, MapView, type MapViewProps, Marker} from '@/platform/map'
import {calculateMaskTopTipLatitude} from '../getApproximateLocation'
import {CustomMapMarker} from '../pins/CustomMapMarker'
import {getCustomMarkerSpec} from '../pins/getCustomMarkerSpec'
import type {Poi} from '../Poi'
import type {Say} from '../texts/placesTexts'
import {BalloonTail} from './BalloonTail'
import {MapCallout, textOfCallout} from './MapCallout'
import {DEFAULT_LOCATION, UPPER_CASE_ALPHABET} from './mapDefaults'

const TIP = {x: 0.5, y: 1}
const MASK_RADIUS = 600
const MASK_TIP = 750
const TIP_WIDTH = 288

export interface PlacesMapHandle {
  /** Back to the home, as near as at first; or as near as now, where people have looked closer or nothing but the kind of places changes. */
  recentre(zoom?: 'first' | 'closest' | 'same'): void
  lookAt(place: Coordinate): void
}

export interface PlacesMapProps extends Omit<MapViewProps, 'ref' | 'initialCamera' | 'children'> {
  ref?: Ref<PlacesMapHandle>
  'aria-label': string
  say: Say
  /** Where the home may be shown; nothing for one without a place. */
  home?: Coordinate
  isHidden: boolean
  places: readonly Poi[]
  /** Saved places may be anywhere: they are shown all at once, together with the home. */
  showsAll: boolean
  /** So many of them come before the one with the letter A. */
  skipIndex?: number
  selectedId?: string | null
  zoom: number
  /** Stays free when the map shows all places. */
  edgePadding: EdgePadding
  /** Without it the pins are a picture. */
  onPressMarker?: (poi: Poi) => void
  onCloseCallout?: () => void
  /** Without it the note that the address is hidden stays. */
  onCloseTip?: () => void
  hidesTip?: boolean
}

/** A home and the places around it. */
export function PlacesMap({
  ref,
  say,
  home,
  isHidden,
  places,
  showsAll,
  skipIndex = 0,
  selectedId,
  zoom,
  edgePadding,
  onPressMarker,
  onCloseCallout,
  onCloseTip,
  hidesTip = false,
  ...props
}: PlacesMapProps) {
  const map = useRef<MapHandle>(null)
  const [isReady, setReady] = useState(false)
  const [initialCamera] = useState(() => ({center: home ?? DEFAULT_LOCATION[buildConfig.COUNTRY], zoom, heading: 0, pitch: 0}))
  useImperativeHandle(ref, () => ({
    async recentre(wanted = 'first') {
      const {center, ...first} = initialCamera
      if (wanted === 'same') return map.current?.animateCamera({center})
      const now = wanted === 'closest' ? await map.current?.getCamera().catch(() => undefined) : undefined
      map.current?.animateCamera({...first, center, zoom: Math.max(zoom, now?.zoom ?? 0)})
    },
    lookAt: ({latitude, longitude}) => map.current?.animateCamera({center: {latitude, longitude}}),
  }))

  const selected = places.find(({id}) => id === selectedId)
  const look = useEffectEvent(() => {
    if (selected) map.current?.animateCamera({center: selected})
  })
  // A place that was chosen in a list is what the map opens for.
  useEffect(() => {
    if (isReady) look()
  }, [isReady])

  const spots = showsAll ? places.map(({latitude, longitude}) => `${latitude},${longitude}`).join(' ') : ''
  const shownSpots = useRef(spots)
  const showAll = useEffectEvent(() => {
    // Who looks at one place sees a new one all the same.
    if (selected && spots === shownSpots.current) return
    shownSpots.current = spots
    const {center} = initialCamera
    const withTip = home && isHidden && !hidesTip
    const {left, right} = edgePadding
    map.current?.fitToCoordinates([...places, center, ...(withTip ? [tipOver(home)] : [])], {
      edgePadding: withTip ? {...edgePadding, left: Math.max(left, TIP_WIDTH / 2), right: Math.max(right, TIP_WIDTH / 2)} : edgePadding,
    })
  })
  useEffect(() => {
    if (isReady && spots) showAll()
  }, [isReady, spots, edgePadding.bottom])

  return (
    <MapView {...props} ref={map} initialCamera={initialCamera} onMapReady={() => setReady(true)}>
      {home && <Home home={home} isHidden={isHidden} />}
      {home && isHidden && !hidesTip && <MaskedLocationTooltip home={home} say={say} onClose={onCloseTip} />}
      {places.map((poi, index) => {
        const isSelected = poi === selected
        const position = Math.max(0, index - skipIndex)
        const letter = UPPER_CASE_ALPHABET[position]
        return (
          <Marker
            key={poi.id}
            coordinate={poi}
            anchor={TIP}
            zIndex={isSelected ? 999 : position}
            identifier={poi.id}
            aria-label={poi.name.trim()}
            {...sharedId(`marker-${poi.id}`)}
            aria-expanded={onPressMarker && onCloseCallout && isSelected}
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
          aria-label={say('close_place', {name: textOfCallout(selected, say)})}
          onPress={onCloseCallout}
        >
          <MapCallout poi={selected} say={say} />
        </Marker>
      ) : null}
    </MapView>
  )
}

/** A pin, or a circle around where a hidden home may be. */
function Home({home, isHidden}: {home: Coordinate; isHidden: boolean}) {
  if (isHidden) return <Circle center={home} radius={MASK_RADIUS} fillColor="rgba(44, 44, 44, 0.2)" testID="maskedLocationCircle" />
  return (
    <Marker coordinate={home} anchor={TIP} zIndex={20} look="home" {...sharedId('locationHomeMarker')}>
      <CustomMapMarker icon={HomeOpenHouseFill} />
    </Marker>
  )
}

const tipOver = (home: Coordinate) => ({latitude: calculateMaskTopTipLatitude(MASK_TIP, home), longitude: home.longitude})

function MaskedLocationTooltip({home, say, onClose}: {home: Coordinate; say: Say; onClose?: () => void}) {
  const {spacing} = useVandra()
  const text = say('map_masking_description')
  return (
    <Marker
      coordinate={tipOver(home)}
      zIndex={20}
      look="masked"
      aria-label={onClose && say('close_place', {name: text})}
      {...sharedId('maskedLocationMarker')}
      onPress={onClose}
    >
      <View style={styles.tip}>
        <Surface backgroundColor="surface" borderRadius="large" style={[styles.card, {padding: spacing('x4'), gap: spacing('x2')}]}>
          <Text typography="label/xs" color="text/active/secondary" style={styles.text}>
            {text}
          </Text>
          {onClose && <Icon icon={CrossedSmallDeleteRemoveFill} />}
        </Surface>
        <BalloonTail />
      </View>
    </Marker>
  )
}

const styles = StyleSheet.create({
  tip: {alignItems: 'center'},
  card: {flexDirection: 'row', width: TIP_WIDTH},
  text: {flex: 1},
})
