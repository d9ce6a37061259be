import {useCallback, useLayoutEffect, useRef, useState} from 'react'
import type {HostInstance} from 'react-native'
import {paced} from '@/platform/pace'

type Place = {readonly x: number; readonly width: number}
type Places = Readonly<Record<string, Place>>

export const SLIDE_MS = paced(300)

/**
 * Where the marker under a row of tabs stands. Spread `tab(id)` on every tab, give `measure` to their common parent as
 * `onLayout`, and draw the marker at `place` with a `TransitionView`, which makes it slide. The marker is in the right
 * place from the first picture on and follows every change of size; a new but equal list of tabs changes nothing.
 */
export function useSlidingMarker(selected: string | undefined) {
  const tabs = useRef(new Map<string, HostInstance>())
  const [places, setPlaces] = useState<Places>({})

  // All of them at once: a browser doesn't tell when a tab only moves.
  const measure = useCallback(() => {
    const measured = Object.fromEntries([...tabs.current].map(([id, tab]) => [id, {x: tab.offsetLeft, width: tab.offsetWidth}]))
    setPlaces(known => (JSON.stringify(known) === JSON.stringify(measured) ? known : measured))
  }, [])
  useLayoutEffect(measure, [measure])

  const tab = (id: string) => ({
    ref: (node: HostInstance | null) => {
      if (node) tabs.current.set(id, node)
      else tabs.current.delete(id)
    },
    onLayout: measure,
  })

  return {place: selected === undefined ? undefined : places[selected], places, measure, tab}
}
