import {useRef} from 'react'
import {paced} from '@/platform/pace'

/** Two taps of a double tap lie closer together. */
export const DOUBLE_TAP_MS = paced(500)

/** Tells whether a press counts: the second one of a double tap doesn't. */
export function useSingleTap() {
  const pressedAt = useRef(-Infinity)
  return () => {
    const now = Date.now()
    if (now - pressedAt.current < DOUBLE_TAP_MS) return false
    pressedAt.current = now
    return true
  }
}
