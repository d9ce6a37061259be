/*
 * Shows a still map with pins for the agent's homes. It opens on the country's default place, is
 * fitted to the homes once the map is ready, and reads its visible area after a region change to
 * ask for the clusters there.
 */
import {useRef} from 'react'
import {StyleSheet, View} from 'react-native'
import {DEFAULT_LOCATION} from '@/core/places/map/mapDefaults'
import {buildConfig} from '@/platform/build-config'
import {type MapHandle, MapView} from '@/platform/map'
import {ListingPins} from './ListingPins'
import {MAP_HEIGHT} from './MapBox'
import {useClusters} from './useClusters'

/** Where the agent's homes are, at a glance. The box around it is pressed to see more. */
export function MapPreview() {
  const map = useRef<MapHandle>(null)
  const {clusters, look, readArea} = useClusters(map)
  return (
    <View aria-hidden style={styles.map}>
      <MapView
        ref={map}
        initialCamera={{center: DEFAULT_LOCATION[buildConfig.COUNTRY], zoom: 10, heading: 0, pitch: 0}}
        scrollEnabled={false}
        zoomEnabled={false}
        style={StyleSheet.absoluteFill}
        onMapReady={look}
        onRegionChangeComplete={() => void readArea()}
      >
        <ListingPins clusters={clusters} />
      </MapView>
    </View>
  )
}

/**
 * Touches pass through to the pressable box around the map.
 */
const styles = StyleSheet.create({map: {height: MAP_HEIGHT, pointerEvents: 'none'}})
