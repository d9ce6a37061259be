import library, {type Map as LeafletMap} from 'leaflet'
import 'leaflet/dist/leaflet.css'
import {useEffect, useImperativeHandle, useRef, useState} from 'react'
import {useColorScheme} from '@/platform/color-scheme'
import {geolocation, type Position} from '@/platform/location'
import {paced} from '@/platform/pace'
import {hasPermission, PermissionType} from '@/platform/permissions'
import {tiles} from '../tiles'
import type {Camera, Coordinate, EdgePadding, MapHandle, MapViewProps, Region} from '../types'
import {MapContext} from './MapContext'
import {Marker} from './shapes'

const DURATION = paced(500)
const NO_PADDING: EdgePadding = {top: 0, right: 0, bottom: 0, left: 0}

const pointOf = ({lat, lng}: {lat: number; lng: number}): Coordinate => ({latitude: lat, longitude: lng})

function regionOf(map: LeafletMap): Region {
  const bounds = map.getBounds()
  return {
    ...pointOf(map.getCenter()),
    latitudeDelta: bounds.getNorth() - bounds.getSouth(),
    longitudeDelta: bounds.getEast() - bounds.getWest(),
  }
}

/** A part of the ground that didn't come is asked for again, less and less often, for as long as it is in sight. */
function tryAgain(tile: HTMLImageElement) {
  const attempts = Number(tile.dataset.attempts ?? 0) + 1
  tile.dataset.attempts = String(attempts)
  setTimeout(
    () => {
      if (tile.isConnected) tile.src = `${tile.src}`
    },
    1000 * 2 ** attempts,
  )
}

const wantsCalm = () => matchMedia('(prefers-reduced-motion: reduce)').matches

export function BrowserMap({ref, initialCamera, children, showsUserLocation, ...props}: MapViewProps) {
  const place = useRef<HTMLDivElement>(null)
  const [map, setMap] = useState<LeafletMap>()
  const scheme = useColorScheme()
  const current = useRef(props)
  useEffect(() => void (current.current = props))

  const [{center, zoom}] = useState(initialCamera)
  useEffect(() => {
    const {minZoomLevel, maxZoomLevel = 19, scrollEnabled = true, zoomEnabled = true, zoomTapEnabled = true} = current.current
    const made = library.map(place.current!, {
      center: [center.latitude, center.longitude],
      zoom,
      minZoom: minZoomLevel,
      maxZoom: maxZoomLevel,
      // Fits exactly, as phones do.
      zoomSnap: 0,
      zoomControl: false,
      dragging: scrollEnabled,
      touchZoom: zoomEnabled,
      scrollWheelZoom: zoomEnabled,
      doubleClickZoom: zoomEnabled && zoomTapEnabled,
      keyboard: scrollEnabled,
      boxZoom: false,
      attributionControl: false,
    })

    let isGesture = false
    const byHand = () => (isGesture = true)
    made.on('dragstart', byHand)
    for (const touched of ['wheel', 'touchstart', 'dblclick', 'keydown'] as const)
      made.getContainer().addEventListener(touched, byHand, {passive: true})
    made.on('drag', () => current.current.onPanDrag?.())
    made.on('move', () => current.current.onRegionChange?.(regionOf(made)))
    made.on('moveend', () => {
      current.current.onRegionChangeComplete?.(regionOf(made), {isGesture})
      isGesture = false
    })
    made.on('click', ({latlng}) => current.current.onPress?.(pointOf(latlng)))

    // A map in a sheet or tab gets its size later, and another one when the phone is turned.
    const sized = new ResizeObserver(() => made.invalidateSize({animate: false}))
    sized.observe(place.current!)
    setMap(made)
    return () => {
      sized.disconnect()
      made.remove()
    }
  }, [center, zoom])

  useEffect(() => {
    if (!map) return undefined
    const ground = library
      .tileLayer(tiles.address(scheme), {maxZoom: map.getMaxZoom(), keepBuffer: 3})
      // Between two zooms the background would show between tiles.
      .on('tileloadstart', ({tile}) => Object.assign(tile.style, {width: '257px', height: '257px', mixBlendMode: 'normal'}))
      .on('tileerror', ({tile}) => tryAgain(tile))
      .addTo(map)
    return () => void ground.remove()
  }, [map, scheme])

  useImperativeHandle<MapHandle | null, MapHandle | null>(ref, () => (map ? handleOf(map) : null), [map])
  // Whoever hears it may move the map.
  useEffect(() => {
    if (map) current.current.onMapReady?.()
  }, [map])

  return (
    <div
      ref={place}
      role="region"
      aria-label={props['aria-label']}
      style={{position: 'absolute', inset: 0, background: 'none', fontFamily: 'inherit', fontSize: 10}}
    >
      {map && (
        <MapContext value={{library, map}}>
          {children}
          {showsUserLocation && <OwnPosition />}
        </MapContext>
      )}
    </div>
  )
}

function handleOf(map: LeafletMap) {
  return {
    getCamera: async (): Promise<Camera> => ({center: pointOf(map.getCenter()), zoom: map.getZoom(), heading: 0, pitch: 0}),
    getMapBoundaries: async () => {
      const bounds = map.getBounds()
      return {northEast: pointOf(bounds.getNorthEast()), southWest: pointOf(bounds.getSouthWest())}
    },
    animateCamera({center, zoom = map.getZoom()}: Partial<Camera>, {duration = DURATION} = {}) {
      const goal = center ? library.latLng(center.latitude, center.longitude) : map.getCenter()
      if (duration === 0 || wantsCalm()) map.setView(goal, zoom, {animate: false})
      else if (zoom === map.getZoom()) map.panTo(goal, {duration: duration / 1000})
      else map.flyTo(goal, zoom, {duration: duration / 1000})
    },
    fitToCoordinates(coordinates: readonly Coordinate[], {edgePadding = NO_PADDING, animated = true} = {}) {
      if (coordinates.length === 0) return
      const {top, right, bottom, left} = edgePadding
      const bounds = library.latLngBounds(coordinates.map(({latitude, longitude}) => [latitude, longitude]))
      map.fitBounds(bounds, {
        paddingTopLeft: [left, top],
        paddingBottomRight: [right, bottom],
        maxZoom: 17,
        animate: animated && !wantsCalm(),
      })
    },
  }
}

/** Nothing where the device doesn't tell. A map alone is no reason to ask. */
function OwnPosition() {
  const [position, setPosition] = useState<Position>()
  useEffect(() => {
    let isShown = true
    const find = async () => {
      if (!(await hasPermission(PermissionType.Location))) return
      const found = await geolocation.currentPosition()
      if (isShown) setPosition(found)
    }
    find().catch(() => {})
    return () => void (isShown = false)
  }, [])
  if (!position) return null
  const dot = {
    width: 16,
    height: 16,
    borderRadius: '50%',
    background: '#2F6FED',
    border: '3px solid white',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.4)',
  }
  return (
    <Marker coordinate={position} zIndex={1}>
      <div style={{boxSizing: 'content-box', ...dot}} />
    </Marker>
  )
}
