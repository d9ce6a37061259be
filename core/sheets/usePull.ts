import {useRef, useState, type PointerEvent} from 'react'

/** How far a finger moves the grip until the sheet goes on to the next stop. */
const PULL = 60

/** For browsers: a grip that is pulled, how far it is at present, and the way it was pulled once it is let go. */
export function usePull(onRelease: (way: 'up' | 'down') => void) {
  const [pulled, setPulled] = useState(0)
  const start = useRef<number>(undefined)
  function release() {
    start.current = undefined
    setPulled(0)
    if (Math.abs(pulled) > PULL) onRelease(pulled > 0 ? 'down' : 'up')
  }
  const grip = {
    onPointerDown(event: PointerEvent<HTMLElement>) {
      // A held pointer would never reach a button on the grip.
      if ((event.target as HTMLElement).closest('button, [role=button]')) return
      event.currentTarget.setPointerCapture(event.pointerId)
      start.current = event.clientY
    },
    onPointerMove(event: PointerEvent) {
      if (start.current !== undefined) setPulled(event.clientY - start.current)
    },
    onPointerUp: release,
    onPointerCancel: release,
  }
  return {pulled, grip}
}
