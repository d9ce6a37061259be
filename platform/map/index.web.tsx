import {lazy, Suspense} from 'react'
import {StyleSheet, View} from 'react-native'
import {useColorScheme} from '@/platform/color-scheme'
import {Attribution} from './Attribution'
import type {MapViewProps} from './types'

export type * from './types'
export {Circle, Marker, Polygon} from './browser/shapes'

/** Whether traffic can be shown. */
export const hasTraffic = false

/** The library comes with the first map that somebody opens, or when a screen that is all map asks for it. */
export const loadMap = () => import('./browser/BrowserMap')
const BrowserMap = lazy(async () => ({default: (await loadMap()).BrowserMap}))

export function MapView({coveredBelow, ...props}: MapViewProps) {
  const isDark = useColorScheme() === 'dark'
  return (
    <View style={[styles.ground, isDark && styles.night, props.style]} testID={props.testID}>
      <Suspense>
        <BrowserMap {...props} />
      </Suspense>
      <Attribution bottom={coveredBelow} />
    </View>
  )
}

// The colour of land, until there are tiles: no home stands in the sea.
const styles = StyleSheet.create({
  ground: {backgroundColor: '#F5F3EE', overflow: 'hidden', zIndex: 0},
  night: {backgroundColor: '#242F3E'},
})
