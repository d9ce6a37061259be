import {useEffect, useRef, type KeyboardEvent, type WheelEvent} from 'react'
import type {ScrollViewProps} from 'react-native'
import type {PagerEvents} from './usePagerEvents.types'

const REST_MS = 120

/** A browser reports neither drags nor rest: input events tell the one, silence the other. */
export const usePagerEvents = ({onMove, onSettle, onDrag}: PagerEvents): ScrollViewProps => {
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
  const touch = (touched: boolean) => () => {
    isTouched.current = touched
    awaitRest()
  }
  const inputs = {
    onWheel: (event: WheelEvent) => Math.abs(event.deltaX) > Math.abs(event.deltaY) && onDrag(),
    onKeyDown: (event: KeyboardEvent) => event.key.startsWith('Arrow') && onDrag(),
    onTouchMove: onDrag,
    onTouchStart: touch(true),
    onTouchEnd: touch(false),
    onTouchCancel: touch(false),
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
