import {lazy, Suspense} from 'react'
import {StyleSheet, View} from 'react-native'
import {Attribution} from './Attribution'
import type {MapViewProps} from './types'

export type * from './types'
export {Circle, Marker, Polygon} from './browser/shapes'

/** Whether traffic can be shown. */
export const hasTraffic = false

/** The library comes with the first map that somebody opens, or when a screen that is all map asks for it. */
export const loadMap = () => import('./browser/BrowserMap')
const BrowserMap = lazy(async () => ({default: (await loadMap()).BrowserMap}))

export const MapView = ({coveredBelow, ...props}: MapViewProps) => (
  <View style={[styles.ground, props.style]} testID={props.testID}>
    <Suspense>
      <BrowserMap {...props} />
    </Suspense>
    <Attribution bottom={coveredBelow} />
  </View>
)

// The colour of land, until there are tiles: no home stands in the sea.
const styles = StyleSheet.create({ground: {backgroundColor: '#F5F3EE', overflow: 'hidden', zIndex: 0}})
