import {useEffect, useRef, type ComponentRef} from 'react'
import type {HostInstance, LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView} from 'react-native'
import {whenIdle} from '@/platform/idle'

/** Left of a chip that was scrolled to, and so much of its neighbour shows that the row seems to go on. */
const MARGIN = 16
const NEIGHBOUR = 40

/** Brings the selected chip of a row into view once the app has a moment, unless it is in view already. */
export function useScrollToSelected(options: readonly {selected?: boolean}[], isOn: boolean) {
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null)
  const chips = useRef<(HostInstance | null)[]>([])
  const view = useRef({x: 0, width: 0})

  useEffect(() => {
    if (!isOn) return
    let isLive = true
    whenIdle(() => {
      const selected = options.findIndex(option => option.selected)
      const chip = chips.current[selected]
      if (!isLive || !chip) return
      const {x, width} = view.current
      const end = chip.offsetLeft + chip.offsetWidth + (selected < options.length - 1 ? NEIGHBOUR : 0)
      if (chip.offsetLeft < x || end > x + width) scroller.current?.scrollTo({x: chip.offsetLeft - MARGIN})
    }, 500)
    return () => {
      isLive = false
    }
  }, [options, isOn])

  return {
    chip: (index: number) => (node: HostInstance | null) => {
      chips.current[index] = node
    },
    row: {
      ref: scroller,
      scrollEventThrottle: 100,
      onLayout: ({nativeEvent}: LayoutChangeEvent) => void (view.current.width = nativeEvent.layout.width),
      onScroll: ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => void (view.current.x = nativeEvent.contentOffset.x),
    },
  }
}
