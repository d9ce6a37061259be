import {useEffect, useState} from 'react'
import {paced} from '@/platform/pace'

export const SLIDE_MS = paced(500)

/** Keeps a dialog on screen until it has slid away. `isIn` is where it should stand: it starts outside and goes in a moment later. */
export function useSlide(visible: boolean, withAnimation: boolean) {
  const [hasEntered, setEntered] = useState(false)
  useEffect(() => {
    if (visible === hasEntered) return
    if (!visible) {
      const gone = setTimeout(() => setEntered(false), SLIDE_MS)
      return () => clearTimeout(gone)
    }
    // The outside place must have been drawn once, or there is nothing to slide from.
    let frame = requestAnimationFrame(() => {
      frame = requestAnimationFrame(() => setEntered(true))
    })
    return () => cancelAnimationFrame(frame)
  }, [visible, hasEntered])

  return withAnimation ? {isShown: visible || hasEntered, isIn: visible && hasEntered} : {isShown: visible, isIn: visible}
}
