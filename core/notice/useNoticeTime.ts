import {type ComponentRef, useEffect, useEffectEvent, useRef, useState} from 'react'
import type {View, ViewProps} from 'react-native'
import {useComesNext} from './useComesNext'

/** To hear what can still be done, find it, and press it. */
const ACTION_MS = 10_000

interface NoticeTime {
  /** The next notice has its own time. */
  notice: unknown
  ms: number
  hasAction: boolean
  onEnd: () => void
}

/** Ends a notice after a while, but never while somebody has gone to its button by keyboard. */
export function useNoticeTime({notice, ms, hasAction, onEnd}: NoticeTime) {
  const ref = useRef<ComponentRef<typeof View>>(null)
  const [held, setHeld] = useState<unknown>()
  const end = useEffectEvent(onEnd)
  const isHeld = Boolean(notice) && held === notice
  useEffect(() => {
    if (!notice || isHeld) return
    const timer = setTimeout(() => end(), hasAction ? Math.max(ms, ACTION_MS) : ms)
    return () => clearTimeout(timer)
  }, [notice, isHeld, ms, hasAction])
  useComesNext(ref, hasAction ? notice : undefined)
  const onFocus: ViewProps['onFocus'] = ({target}) => setHeld((target as Partial<Element>).matches?.(':focus-visible') ? notice : undefined)
  return {ref, onFocus, onBlur: () => setHeld(undefined)}
}
