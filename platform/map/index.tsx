import {useImperativeHandle, useRef} from 'react'
import Native, {
  Circle as NativeCircle,
  Marker as NativeMarker,
  Polygon as NativePolygon,
  PROVIDER_GOOGLE,
  UrlTile,
  type Details,
  type MapMarkerProps,
  type MapPressEvent,
} from 'react-native-maps'
import {buildConfig} from '@/platform/build-config'
import {tiles} from './tiles'
import type {CircleProps, MapHandle, MapViewProps, MarkerProps, PolygonProps, Region} from './types'

export type * from './types'

// The usual ground needs a key; without one it is made of our own tiles.
const hasKey = Boolean(buildConfig.GOOGLE_MAPS_API_ANDROID) && !buildConfig.MAP_TILES

/** Whether traffic can be shown. */
export const hasTraffic = hasKey

export function MapView({ref, children, onMapReady, onPress, zoomTapEnabled, ...props}: MapViewProps) {
  const native = useRef<Native>(null)
  useImperativeHandle<MapHandle, MapHandle>(ref, () => {
    const map = () => native.current!
    return {
      async getCamera() {
        const {center, zoom = 0, heading, pitch} = await map().getCamera()
        return {center, zoom, heading, pitch}
      },
      getMapBoundaries: () => map().getMapBoundaries(),
      animateCamera: (camera, options) => map().animateCamera(camera, options),
      fitToCoordinates: (coordinates, options) => map().fitToCoordinates([...coordinates], options),
    }
  })
  return (
    <Native
      ref={native}
      provider={hasKey ? PROVIDER_GOOGLE : undefined}
      mapType={hasKey ? 'standard' : 'none'}
      showsMyLocationButton={false}
      toolbarEnabled={false}
      rotateEnabled={false}
      pitchEnabled={false}
      moveOnMarkerPress={false}
      zoomTapEnabled={zoomTapEnabled}
      onMapReady={onMapReady}
      // A press on a marker arrives here as well.
      onPress={({nativeEvent}: MapPressEvent) => nativeEvent.action !== 'marker-press' && onPress?.(nativeEvent.coordinate)}
      {...props}
      onRegionChangeComplete={(region: Region, {isGesture}: Details) =>
        props.onRegionChangeComplete?.(region, {isGesture: isGesture ?? true})
      }
    >
      {!hasKey && <UrlTile urlTemplate={tiles.address} maximumZ={19} shouldReplaceMapContent />}
      {children}
    </Native>
  )
}

export const Marker = ({onPress, ...props}: MarkerProps) => (
  <NativeMarker {...(props as MapMarkerProps)} tappable={Boolean(onPress)} onPress={onPress && (() => onPress())} />
)

export const Circle = ({strokeColor = 'transparent', ...props}: CircleProps) => <NativeCircle strokeColor={strokeColor} {...props} />

export const Polygon = ({coordinates, strokeColor = 'transparent', ...props}: PolygonProps) => (
  <NativePolygon coordinates={[...coordinates]} strokeColor={strokeColor} {...props} />
)
