import {useEffect, useRef, type KeyboardEvent, type TouchEvent, type WheelEvent} from 'react'
import type {ScrollViewProps} from 'react-native'
import type {PagerEvents} from './usePagerEvents.types'

const REST_MS = 120

/** A browser reports neither drags nor rest: input events tell the one, silence the other. */
export const usePagerEvents = ({onMove, onSettle, onDrag, onTouch}: PagerEvents): ScrollViewProps => {
  const offset = useRef(0)
  const isTouched = useRef(false)
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(rest.current), [])

  const awaitRest = () => {
    clearTimeout(rest.current)
    rest.current = setTimeout(() => {
      if (!isTouched.current) onSettle(offset.current)
    }, REST_MS)
  }
  const touch = ({target}: TouchEvent) => {
    isTouched.current = true
    onTouch()
    const touch = new AbortController()
    const letGo = () => {
      touch.abort()
      isTouched.current = false
      awaitRest()
    }
    // A loop takes the touched page out of the tree, and then nobody but the page hears of the finger.
    for (const end of ['touchend', 'touchcancel']) target.addEventListener(end, letGo, touch)
  }
  const inputs = {
    onWheel: (event: WheelEvent) => Math.abs(event.deltaX) > Math.abs(event.deltaY) && onDrag(),
    onKeyDown: (event: KeyboardEvent) => event.key.startsWith('Arrow') && onDrag(),
    onTouchMove: onDrag,
    // Pages that move on by themselves would take the focus along.
    onFocus: onDrag,
    onTouchStart: touch,
  }
  return {
    ...(inputs as object),
    onScroll: ({nativeEvent}) => {
      offset.current = nativeEvent.contentOffset.x
      onMove(offset.current)
      awaitRest()
    },
  }
}
