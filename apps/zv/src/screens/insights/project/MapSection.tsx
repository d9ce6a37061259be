/*
 * Shows places on a still map in a rounded frame. It fixes the look and switches off moving and
 * zooming, while the caller decides what is on the map.
 */
import {StyleSheet, View} from 'react-native'
import {injectGroupId} from '@/core/automation/injectViewId'
import {PlacesMap} from '@/core/places/map/PlacesMap'
import type {Poi} from '@/core/places/Poi'
import type {Coordinate} from '@/platform/map'
import {useLocale} from '@zv/base/hooks/useLocale'

/**
 * Kept outside the component so that the map gets the same object in each render.
 */
const EDGE_PADDING = {top: 50, right: 50, bottom: 50, left: 50}

interface MapSectionProps {
  id: string
  title: string
  home?: Coordinate
  places: readonly Poi[]
  selectedId?: string
  skipIndex?: number
}

/** A picture of where the project and the places around it lie. */
export function MapSection({id, title, ...map}: MapSectionProps) {
  // What is left in map, from home to skipIndex, goes on to PlacesMap as it is, so a new prop
  // added to MapSectionProps reaches it too.
  const {t} = useLocale()
  return (
    <View style={styles.frame}>
      <PlacesMap
        {...map}
        aria-label={t('project_insight.map_of', {title})}
        {...injectGroupId(`${id}-map`)}
        say={t}
        isHidden={false}
        showsAll
        zoom={14}
        edgePadding={EDGE_PADDING}
        scrollEnabled={false}
        zoomEnabled={false}
        style={styles.map}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  // Presses and swipes are the page's.
  frame: {height: 200, borderRadius: 24, overflow: 'hidden', pointerEvents: 'none'},
  map: {flex: 1},
})
