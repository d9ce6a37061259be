import {useEffect, useRef} from 'react'
import type {PoiCategoryKey} from '@/core/places/poiCategories'
import {paced} from '@/platform/pace'
import type {Scroller} from '../map/FullMap'

/** First the map moves, then the list. */
const SCROLL_AFTER_MS = paced(300)

/** A list of another category begins at its top, and the chosen place comes into sight; every row tells where it stands. */
export function useScrollToSelected(category: PoiCategoryKey, selectedId: string | null | undefined, scroller?: Scroller) {
  useEffect(() => scroller?.current?.scrollTo({y: 0, animated: false}), [category, scroller])
  const offsets = useRef(new Map<string, number>())
  useEffect(() => {
    if (!selectedId) return
    const timer = setTimeout(() => scroller?.current?.scrollTo({y: offsets.current.get(selectedId) ?? 0, animated: true}), SCROLL_AFTER_MS)
    return () => clearTimeout(timer)
  }, [selectedId, scroller])
  return (id: string, y: number) => offsets.current.set(id, y)
}
