/*
 * Draws a still map with the given points gathered into clusters. It renders in two steps: first
 * an empty frame, whose layout gives the width, then the map, with camera and clusters worked out
 * for that size. The map takes no touches, and screen readers get the label in place of its
 * contents.
 */
import {useMemo, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {Text} from '@/design-system/text/Text'
import {type Coordinate, MapView, Marker} from '@/platform/map'
import {clusterPoints} from './clusterPoints'

const HEIGHT = 176

interface AreasMapProps {
  points: readonly Coordinate[]
  label: string
  id?: string
}

/** Where an agent's homes are, as a picture. */
export function AreasMap({points, label, id}: AreasMapProps) {
  const [width, setWidth] = useState(0)
  // A new array is clustered again even if its points are the same, so callers do well to keep
  // theirs. The map's key is the width, so a new width mounts a new map that starts with the new
  // camera.
  const {camera, clusters} = useMemo(() => clusterPoints(points, {width, height: HEIGHT}), [points, width])
  return (
    <View
      accessible
      role="img"
      aria-label={label}
      style={styles.frame}
      onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}
      {...injectViewId(id)}
    >
      {width ? (
        <View style={styles.still} aria-hidden>
          <MapView
            key={width}
            initialCamera={camera}
            scrollEnabled={false}
            zoomEnabled={false}
            zoomTapEnabled={false}
            showsBuildings={false}
            style={StyleSheet.absoluteFill}
          >
            {clusters.map(({count, ...coordinate}) => (
              <Marker key={`${coordinate.latitude} ${coordinate.longitude}`} coordinate={coordinate} look={String(count)}>
                <View style={[styles.pin, count > 1 && styles.cluster]}>
                  {count > 1 ? (
                    <Text typography="label/xs" color="text/static/primary">
                      {count}
                    </Text>
                  ) : null}
                </View>
              </Marker>
            ))}
          </MapView>
        </View>
      ) : null}
    </View>
  )
}

/**
 * A single point is a dot of 14 without a number. From two on, the cluster style widens it to 32,
 * of which the radius of 16 is just half, so it stays round.
 */
const styles = StyleSheet.create({
  frame: {height: HEIGHT, borderRadius: 12, overflow: 'hidden'},
  still: {flex: 1, pointerEvents: 'none'},
  pin: {width: 14, height: 14, borderRadius: 16, borderWidth: 2, borderColor: '#FFFFFF', backgroundColor: '#C20000'},
  cluster: {width: 32, height: 32, alignItems: 'center', justifyContent: 'center'},
})
