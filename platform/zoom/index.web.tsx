/*
 * Enlarges the picture by giving its element a larger size inside a scrolling frame, so that the
 * browser does the moving. One effect holds the scale and the listeners for clicks and touches,
 * and both lead to `zoomTo`. It runs only while the picture is in sight, and whenever it ends, the
 * picture is back at its first size.
 */
import {useEffect, useEffectEvent, useRef, type CSSProperties} from 'react'
import type {ZoomProps} from './types'
import {fitted, LARGEST, TAPPED} from './zoom'

/** Two taps are no further apart. */
const TAPS_MS = 300

interface Point {
  clientX: number
  clientY: number
}

/** Enlarges a picture between two fingers, by two taps or a double click. The browser scrolls it then, and the pager at its edge. */
export function Zoom({width, height, aspectRatio, isInSight, onTap, children}: ZoomProps) {
  const frame = useRef<HTMLDivElement>(null)
  const content = useRef<HTMLDivElement>(null)

  // Calls the latest `onTap` without being a dependency of the effect, which would otherwise start
  // over and lose the zoom.
  const tellTap = useEffectEvent(() => onTap?.())

  useEffect(() => {
    if (!isInSight) return undefined
    const picture = fitted(width, height, aspectRatio)
    const [place, {style}] = [frame.current!, content.current!]
    let scale = 1

    /** Zooms around a point that stays where it is. */
    function zoomTo(next: number, {clientX, clientY}: Point) {
      const {left, top} = place.getBoundingClientRect()
      const before = scale
      const scrolled = (at: number, offset: number, size: number, room: number) => {
        const beginning = (factor: number) => Math.max(0, (room - size * factor) / 2)
        // Takes off the empty margin before the picture, scales the rest and adds the new margin.
        // For a picture of 200 in a room of 300, a tap at 100 from scale 1 to 2.5 gives (100 - 50)
        // × 2.5 + 0 - 100 = 25.
        return ((at + offset - beginning(before)) / before) * next + beginning(next) - at
      }
      const x = scrolled(clientX - left, place.scrollLeft, picture.width, width)
      const y = scrolled(clientY - top, place.scrollTop, picture.height, height)
      scale = next
      // At scale 1 the content fills the whole place; above it, it has the picture's own size, so
      // nobody scrolls into empty margins.
      style.width = next === 1 ? '100%' : `${picture.width * next}px`
      style.height = next === 1 ? '100%' : `${picture.height * next}px`
      // Only after the new size is set, since a browser scrolls no further than the content
      // reaches.
      place.scrollTo(x, y)
    }

    let single: ReturnType<typeof setTimeout> | undefined
    const tap = (event: MouseEvent) => {
      // A waiting timer means that a first tap came less than `TAPS_MS` ago. The second cancels
      // it, so a double tap never counts as a single one.
      const isSecond = single !== undefined
      clearTimeout(single)
      single = undefined
      if (isSecond) zoomTo(scale > 1 ? 1 : TAPPED, event)
      else
        single = setTimeout(() => {
          single = undefined
          tellTap()
        }, TAPS_MS)
    }

    let spread = 0
    const pinch = (event: TouchEvent) => {
      if (event.touches.length !== 2) return void (spread = 0)
      // The browser would enlarge the whole screen, buttons and all.
      event.preventDefault()
      const [one, other] = event.touches
      const now = Math.hypot(one.clientX - other.clientX, one.clientY - other.clientY)
      const middle = {clientX: (one.clientX + other.clientX) / 2, clientY: (one.clientY + other.clientY) / 2}
      // A touchstart only measures, so a distance left from an earlier pinch is never used. From
      // 50 to 100 apart, the scale doubles.
      if (spread && event.type === 'touchmove') zoomTo(Math.max(1, Math.min(LARGEST, (scale * now) / spread)), middle)
      spread = now
    }

    const listening = new AbortController()
    place.addEventListener('click', tap, listening)
    // Without `passive: false` a browser may ignore `preventDefault`.
    place.addEventListener('touchstart', pinch, {signal: listening.signal, passive: false})
    place.addEventListener('touchmove', pinch, {signal: listening.signal, passive: false})
    return () => {
      listening.abort()
      clearTimeout(single)
      // The next run begins with a scale of 1, and the size has to agree with it.
      style.width = style.height = '100%'
    }
  }, [isInSight, width, height, aspectRatio])

  return (
    <div ref={frame} style={{...styles.frame, width, height}}>
      <div ref={content} style={styles.content}>
        {children}
      </div>
    </div>
  )
}

const styles = {
  frame: {display: 'flex', overflow: 'auto', scrollbarWidth: 'none', touchAction: 'pan-x pan-y'},
  content: {position: 'relative', flexShrink: 0, width: '100%', height: '100%', margin: 'auto'},
} satisfies Record<string, CSSProperties>
