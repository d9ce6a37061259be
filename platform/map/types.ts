import type {ReactNode, Ref} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'

export interface Coordinate {
  latitude: number
  longitude: number
}

export interface Camera {
  center: Coordinate
  zoom: number
  heading: number
  pitch: number
}

/** What is in sight: its middle, and how many degrees it spans. */
export interface Region extends Coordinate {
  latitudeDelta: number
  longitudeDelta: number
}

export interface Bounds {
  northEast: Coordinate
  southWest: Coordinate
}

export interface EdgePadding {
  top: number
  right: number
  bottom: number
  left: number
}

export interface MapHandle {
  getCamera(): Promise<Camera>
  getMapBoundaries(): Promise<Bounds>
  /** What the new camera leaves out stays as it is. */
  animateCamera(camera: Partial<Camera>, options?: {duration?: number}): void
  fitToCoordinates(coordinates: readonly Coordinate[], options?: {edgePadding?: EdgePadding; animated?: boolean}): void
}

export interface MapViewProps {
  ref?: Ref<MapHandle>
  initialCamera: Camera
  minZoomLevel?: number
  maxZoomLevel?: number
  style?: StyleProp<ViewStyle>
  testID?: string
  'aria-label'?: string
  /** How much of the lower edge lies below something else. */
  coveredBelow?: number
  scrollEnabled?: boolean
  zoomEnabled?: boolean
  zoomTapEnabled?: boolean
  showsTraffic?: boolean
  showsBuildings?: boolean
  /** A dot where the device is, once it may be asked. */
  showsUserLocation?: boolean
  onMapReady?: () => void
  onRegionChange?: (region: Region) => void
  /** Once the map stands still. `isGesture` when a person moved it. */
  onRegionChangeComplete?: (region: Region, details: {isGesture: boolean}) => void
  onPanDrag?: () => void
  /** Beside all markers. */
  onPress?: (coordinate: Coordinate) => void
  /** Markers, circles and polygons. */
  children?: ReactNode
}

export interface MarkerProps {
  coordinate: Coordinate
  /** Which point of the content stands on the coordinate, from its top left corner; its middle by default. */
  anchor?: {x: number; y: number}
  zIndex?: number
  opacity?: number
  identifier?: string
  /** Said by screen readers. A marker without a press is decoration and says nothing. */
  'aria-label'?: string
  /** Whether what a press opens is open. */
  'aria-expanded'?: boolean
  testID?: string
  onPress?: () => void
  /** Says how the content looks. Phones draw it as a picture: anew when this changes, and all the time without it. */
  look?: string
  children?: ReactNode
}

interface ShapeProps {
  strokeWidth?: number
  strokeColor?: string
  fillColor?: string
  testID?: string
}

export interface CircleProps extends ShapeProps {
  center: Coordinate
  /** In metres. */
  radius: number
}

export interface PolygonProps extends ShapeProps {
  coordinates: readonly Coordinate[]
}
