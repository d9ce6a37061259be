import {useEffect, useImperativeHandle, useRef, useState} from 'react'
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

export async function loadMap() {}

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

/** By then fonts and pictures are there. */
const DRAWN_MS = 1000

export function Marker({onPress, look, ...props}: MarkerProps) {
  const [drawn, setDrawn] = useState<string>()
  useEffect(() => {
    const timer = setTimeout(() => setDrawn(look), DRAWN_MS)
    return () => clearTimeout(timer)
  }, [look])
  return (
    <NativeMarker
      {...(props as MapMarkerProps)}
      tracksViewChanges={look === undefined || look !== drawn}
      tappable={Boolean(onPress)}
      onPress={onPress && (() => onPress())}
    />
  )
}

export const Circle = ({strokeColor = 'transparent', ...props}: CircleProps) => <NativeCircle strokeColor={strokeColor} {...props} />

export const Polygon = ({coordinates, strokeColor = 'transparent', ...props}: PolygonProps) => (
  <NativePolygon coordinates={[...coordinates]} strokeColor={strokeColor} {...props} />
)
