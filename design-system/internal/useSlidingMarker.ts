import {useCallback, useEffect, useRef, useState} from 'react'

export type Place = {readonly x: number; readonly width: number}

export const SLIDE_MS = 300

/**
 * Where the marker under a row of tabs stands. Every tab reports its place to `register`; draw the marker at `place`
 * with a `TransitionView` and it slides by itself. There is no place until the selected tab has been measured, so
 * the marker's first picture is right. Places follow every layout change, and a new but equal list of tabs changes nothing.
 *
 * `slideTo` is for rows that move first and report afterwards: `arrived` runs once the marker is there, and never when
 * another slide, a new selection or the row's end came first.
 */
export function useSlidingMarker(selected: string | undefined) {
  const [places, setPlaces] = useState<Readonly<Record<string, Place>>>({})
  const [target, setTarget] = useState<{id: string; from: string | undefined}>()
  const arrival = useRef<ReturnType<typeof setTimeout>>(undefined)

  const register = useCallback((id: string, {x, width}: Place) => {
    setPlaces(known => (known[id]?.x === x && known[id]?.width === width ? known : {...known, [id]: {x, width}}))
  }, [])

  const slideTo = useCallback(
    (id: string, arrived: () => void) => {
      clearTimeout(arrival.current)
      setTarget({id, from: selected})
      arrival.current = setTimeout(arrived, SLIDE_MS)
    },
    [selected],
  )

  useEffect(() => () => clearTimeout(arrival.current), [selected])

  // A pressed tab keeps the marker until the selection changes.
  const marked = target && target.from === selected ? target.id : selected
  return {marked, place: marked === undefined ? undefined : places[marked], places, register, slideTo}
}
