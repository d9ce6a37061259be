import type {Layer, Marker as LeafletMarker} from 'leaflet'
import {use, useEffect, useLayoutEffect, useRef, useState} from 'react'
import {createPortal} from 'react-dom'
import type {CircleProps, Coordinate, MarkerProps, PolygonProps} from '../types'
import {MapContext, type OpenMap} from './MapContext'

const CENTER = {x: 0.5, y: 0.5}

const pairOf = ({latitude, longitude}: Coordinate): [number, number] => [latitude, longitude]

export function Marker({coordinate, anchor: {x, y} = CENTER, zIndex = 0, opacity = 1, onPress, testID, children, ...props}: MarkerProps) {
  const {library, map} = use(MapContext)!
  const [place] = useState(() => document.createElement('div'))
  const marker = useRef<LeafletMarker>(null)
  const press = useRef(onPress)
  useEffect(() => void (press.current = onPress), [onPress])
  const isPressable = Boolean(onPress)
  const {'aria-label': label, 'aria-expanded': isExpanded} = props

  useLayoutEffect(() => {
    const icon = library.divIcon({html: place, className: '', iconSize: undefined})
    const made = library.marker([0, 0], {icon, interactive: isPressable, keyboard: isPressable})
    marker.current = made
    made.on('click', () => press.current?.())
    made.on('keydown', ({originalEvent}) => {
      if (originalEvent.key === 'Enter' || originalEvent.key === ' ') press.current?.()
    })
    made.addTo(map)
    return () => void made.remove()
  }, [library, map, place, isPressable])

  const {latitude, longitude} = coordinate
  useLayoutEffect(() => {
    marker.current!.setLatLng([latitude, longitude])
  }, [latitude, longitude, isPressable])

  useLayoutEffect(() => {
    // Pins are ordered by their place on the map as well; this outweighs it.
    marker.current!.setZIndexOffset(zIndex * 1000)
    marker.current!.setOpacity(opacity)
  }, [zIndex, opacity, isPressable])

  useLayoutEffect(() => {
    const element = marker.current!.getElement()!
    // Moved by its own size, beside where the library moves it to.
    Object.assign(element.style, {width: 'max-content', height: 'auto', margin: '0', translate: `${-100 * x}% ${-100 * y}%`})
    if (testID) element.dataset.testid = testID
    element.ariaHidden = isPressable ? null : 'true'
    element.ariaExpanded = isExpanded === undefined ? null : String(isExpanded)
  }, [testID, isPressable, isExpanded, x, y])

  // A button is called what it holds: that is read as a picture with this name, whatever texts it is made of.
  return createPortal(
    label ? (
      <div role="img" aria-label={label}>
        {children}
      </div>
    ) : (
      children
    ),
    place,
  )
}

/** Draws a shape anew when one of the facts has changed. */
function useShape(make: (open: OpenMap) => Layer, facts: unknown[]) {
  const open = use(MapContext)!
  useEffect(() => {
    const shape = make(open).addTo(open.map)
    return () => void shape.remove()
    // The facts say all that is drawn.
    // oxlint-disable-next-line react/exhaustive-deps
  }, [open, ...facts])
}

const paint = ({strokeWidth = 1, strokeColor, fillColor}: Pick<CircleProps, 'strokeWidth' | 'strokeColor' | 'fillColor'>) => ({
  interactive: false,
  stroke: Boolean(strokeColor) && strokeWidth > 0,
  weight: strokeWidth,
  color: strokeColor,
  fill: Boolean(fillColor),
  fillColor,
  // The colour brings its own.
  fillOpacity: 1,
})

export function Circle({center, radius, testID, ...look}: CircleProps) {
  useShape(
    ({library}) => library.circle(pairOf(center), {radius, className: testID, ...paint(look)}),
    [center.latitude, center.longitude, radius, look.strokeWidth, look.strokeColor, look.fillColor],
  )
  return null
}

export function Polygon({coordinates, testID, ...look}: PolygonProps) {
  useShape(
    ({library}) => library.polygon(coordinates.map(pairOf), {className: testID, ...paint(look)}),
    [JSON.stringify(coordinates), look.strokeWidth, look.strokeColor, look.fillColor],
  )
  return null
}
