import {useEffect, useImperativeHandle, useRef, useState} from 'react'
import {type LayoutChangeEvent, Platform, StyleSheet, useWindowDimensions, View} from 'react-native'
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
import {mapsKey} from '@/platform/build-config/mapsKey'
import {useColorScheme} from '@/platform/color-scheme'
import {Attribution} from './Attribution'
import {nightStyle} from './nightStyle'
import {tiles} from './tiles'
import type {Camera, CircleProps, Coordinate, MapHandle, MapViewProps, MarkerProps, PolygonProps, Region} from './types'

export type * from './types'

// The usual ground needs a key; without one it is made of our own tiles.
const hasKey = Boolean(mapsKey) && !buildConfig.MAP_TILES

/** Whether traffic can be shown. */
export const hasTraffic = hasKey

const isApple = Platform.OS === 'ios' && !hasKey

/** A strip across the map. Apple's map knows no zoom, only how many degrees it spans. */
function regionOf({center, zoom}: Pick<Camera, 'center' | 'zoom'>, width: number): Region {
  const longitudeDelta = (360 * width) / (256 * 2 ** zoom)
  return {...center, longitudeDelta, latitudeDelta: longitudeDelta / 8}
}

export async function loadMap() {}

export function MapView({
  ref,
  children,
  style,
  testID,
  initialCamera,
  'aria-label': label,
  coveredBelow = 0,
  onMapReady,
  onPress,
  zoomTapEnabled,
  ...props
}: MapViewProps) {
  const native = useRef<Native>(null)
  const window = useWindowDimensions()
  const scheme = useColorScheme()
  const width = useRef(window.width)
  const [first] = useState(() => (isApple ? {initialRegion: regionOf(initialCamera, window.width)} : {initialCamera}))
  useImperativeHandle<MapHandle, MapHandle>(ref, () => {
    const map = () => native.current!
    async function zoomInSight() {
      const {northEast, southWest} = await map().getMapBoundaries()
      return Math.log2((360 * width.current) / (256 * (northEast.longitude - southWest.longitude)))
    }
    async function zoomTo(zoom: number, center?: Coordinate, duration?: number) {
      const region = regionOf({zoom, center: center ?? (await map().getCamera()).center}, width.current)
      native.current?.animateToRegion(region, duration)
    }
    return {
      async getCamera() {
        const {center, zoom, heading, pitch} = await map().getCamera()
        return {center, zoom: zoom ?? (await zoomInSight()), heading, pitch}
      },
      getMapBoundaries: () => map().getMapBoundaries(),
      animateCamera({center, zoom, ...angles}, options) {
        if (isApple && zoom !== undefined) void zoomTo(zoom, center, options?.duration)
        else map().animateCamera({center, zoom, ...angles}, options)
      },
      fitToCoordinates: (coordinates, options) => map().fitToCoordinates(coordinates.map(pointOf), options),
    }
  })
  return (
    <View style={style} testID={testID}>
      <Native
        ref={native}
        style={StyleSheet.absoluteFill}
        mapPadding={{top: 0, right: 0, bottom: coveredBelow, left: 0}}
        provider={hasKey ? PROVIDER_GOOGLE : undefined}
        mapType={hasKey ? 'standard' : 'none'}
        userInterfaceStyle={scheme}
        customMapStyle={scheme === 'dark' ? nightStyle : []}
        showsMyLocationButton={false}
        toolbarEnabled={false}
        rotateEnabled={false}
        pitchEnabled={false}
        moveOnMarkerPress={false}
        zoomTapEnabled={zoomTapEnabled}
        accessibilityLabel={label}
        {...first}
        onLayout={({nativeEvent}: LayoutChangeEvent) => (width.current = nativeEvent.layout.width)}
        onMapReady={onMapReady}
        // A press on a marker arrives here as well.
        onPress={({nativeEvent}: MapPressEvent) => nativeEvent.action !== 'marker-press' && onPress?.(nativeEvent.coordinate)}
        {...props}
        onRegionChangeComplete={(region: Region, {isGesture}: Details) =>
          props.onRegionChangeComplete?.(region, {isGesture: isGesture ?? true})
        }
      >
        {!hasKey && <UrlTile key={scheme} urlTemplate={tiles.address(scheme)} maximumZ={19} shouldReplaceMapContent />}
        {children}
      </Native>
      {!hasKey && <Attribution bottom={coveredBelow} />}
    </View>
  )
}

/** The native side takes nothing else: places and homes know more of themselves. */
const pointOf = ({latitude, longitude}: Coordinate): Coordinate => ({latitude, longitude})

/** By then fonts and pictures are there. */
const DRAWN_MS = 1000

export function Marker({onPress, look, 'aria-label': label, 'aria-expanded': _browsers, ...props}: MarkerProps) {
  const [drawn, setDrawn] = useState<string>()
  useEffect(() => {
    const timer = setTimeout(() => setDrawn(look), DRAWN_MS)
    return () => clearTimeout(timer)
  }, [look])
  return (
    <NativeMarker
      {...(props as MapMarkerProps)}
      accessibilityLabel={label}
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
