import {useEffect, useRef, useState} from 'react'
import {SLIDE_MS} from '@/design-system/internal/useSlidingMarker'

/**
 * For a row that moves its marker first and reports afterwards, so that what the report draws doesn't stop the slide:
 * `arrived` runs once the marker is there, and never when another slide, a new selection or the row's end came first.
 */
export function useArrival<Id extends string>(selected: Id | undefined) {
  const [target, setTarget] = useState<{id: Id; from: Id | undefined}>()
  const arrival = useRef<ReturnType<typeof setTimeout>>(undefined)

  const slideTo = (id: Id, arrived: () => void) => {
    clearTimeout(arrival.current)
    setTarget({id, from: selected})
    arrival.current = setTimeout(arrived, SLIDE_MS)
  }
  useEffect(
    () => () => {
      clearTimeout(arrival.current)
      // The press has had its say: the selection may come back to where it was.
      setTarget(undefined)
    },
    [selected],
  )
  // A pressed tab keeps the marker until the selection changes.
  return {marked: target && target.from === selected ? target.id : selected, slideTo}
}
