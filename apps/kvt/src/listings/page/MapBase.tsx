/*
 * Draws a map around one address, either with a marker on the home or with a circle that only
 * tells the neighbourhood. One flag decides the point, the zoom and the shape together, so they
 * can't disagree.
 */
import {StyleSheet} from 'react-native'
import {shownPoint} from '@/core/places/getApproximateLocation'
import {CustomMapMarker} from '@/core/places/pins/CustomMapMarker'
import {HomeOpenHouseFill} from '@/design-system/icons/HomeOpenHouseFill'
import {Circle, MapView, Marker} from '@/platform/map'
import {appConfiguration} from '@kvt/base/appConfiguration'
import type {Listing} from '../Listing'

export type Address = NonNullable<Listing['address']>

/**
 * As a picture the map neither scrolls nor zooms.
 */
interface MapBaseProps {
  address: Address
  isHideBuildingName: boolean
  label: string
  /** Nothing but a look at the place. */
  isPicture?: boolean
}

/** Metres within which a hidden building stands. */
const AROUND = 600

/** Where a home is. Of a hidden building it tells the surroundings, and no more. */
export function MapBase({address, isHideBuildingName, label, isPicture = false}: MapBaseProps) {
  // One reason is enough to hide: the address, the caller or the app's configuration.
  const isHidden = address.hideMarker || isHideBuildingName || appConfiguration.hideMarker
  // Camera, circle and marker all take this point, never the raw coordinates. Both coordinates
  // must be there, since the assertions check nothing at run time.
  const center = shownPoint({latitude: address.lat!, longitude: address.lng!}, isHidden)
  return (
    <MapView
      aria-label={label}
      initialCamera={{center, zoom: isHidden ? 13 : 15, heading: 0, pitch: 0}}
      scrollEnabled={!isPicture}
      zoomEnabled={!isPicture}
      zoomTapEnabled={!isPicture}
      style={StyleSheet.absoluteFill}
    >
      {isHidden ? (
        <Circle center={center} radius={AROUND} fillColor="rgba(12, 89, 188, 0.2)" />
      ) : (
        <Marker coordinate={center} anchor={{x: 0.5, y: 1}} look="home">
          <CustomMapMarker icon={HomeOpenHouseFill} color="fill/active/primary" />
        </Marker>
      )}
    </MapView>
  )
}
