import {useEffect, useRef} from 'react'
import type {Scroller} from '../map/FullMap'

/** First the map moves, then the list. */
const SCROLL_AFTER_MS = 300

/** Brings the chosen place into sight; every row tells where it stands. */
export function useScrollToSelected(selectedId: string | null | undefined, scroller?: Scroller) {
  const offsets = useRef(new Map<string, number>())
  useEffect(() => {
    if (!selectedId) return
    const timer = setTimeout(() => scroller?.current?.scrollTo({y: offsets.current.get(selectedId) ?? 0, animated: true}), SCROLL_AFTER_MS)
    return () => clearTimeout(timer)
  }, [selectedId, scroller])
  return (id: string, y: number) => offsets.current.set(id, y)
}
