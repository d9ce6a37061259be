import {useCallback, useEffect, useRef, useState, type ComponentRef} from 'react'
import type {LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView} from 'react-native'
import type {Section} from './sectionList'

/** Fills the first window. */
const FIRST_DRAWN = 5
/** Further sections are drawn until they reach this many windows below the top edge. */
const REACH = 2
/** A movement that a tab has started is over when the page has been still for so long. */
const STILL_MS = 150

/**
 * Draws the sections one after another, only as far as the user may see next, and knows which one is at the top.
 * They lie without gaps, so their heights tell where each begins: a browser doesn't say when something merely moves.
 */
export function useSectionScroll(sections: readonly Section[]) {
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null)
  const heights = useRef(new Map<string, number>())
  const view = useRef({offset: 0, window: 0, header: 0})
  /** Where a tab is taking the page. */
  const goal = useRef<string>(undefined)
  const stillness = useRef<ReturnType<typeof setTimeout>>(undefined)
  const [drawn, setDrawn] = useState(FIRST_DRAWN)
  const [top, setTop] = useState<{section?: string; isPastFirst: boolean}>({section: sections[0]?.name, isPastFirst: false})

  /** Undefined while a section above has not been laid out. */
  const beginningOf = useCallback(
    (name: string) => {
      let beginning = 0
      for (const section of sections) {
        if (section.name === name) return beginning
        beginning += heights.current.get(section.name) ?? NaN
      }
      return NaN
    },
    [sections],
  )

  const look = useCallback(() => {
    const {offset, window, header} = view.current
    const edge = offset + header
    const section = goal.current ?? sections.findLast(({name}) => beginningOf(name) <= edge + 1)?.name
    const isPastFirst = edge + 1 >= beginningOf(sections[1]?.name)
    setTop(known => (known.section === section && known.isPastFirst === isPastFirst ? known : {section, isPastFirst}))

    // Each section that is drawn reports its height, which leads here again.
    const next = sections.findIndex(({name}) => !heights.current.has(name))
    if (next >= 0 && beginningOf(sections[next].name) < offset + REACH * window) setDrawn(count => Math.max(count, next + 1))
  }, [sections, beginningOf])
  useEffect(look, [look])

  const untilStill = () => {
    clearTimeout(stillness.current)
    stillness.current = setTimeout(() => (goal.current = undefined), STILL_MS)
  }
  useEffect(() => () => clearTimeout(stillness.current), [])

  const moveToGoal = () => {
    const beginning = beginningOf(goal.current ?? '')
    if (Number.isNaN(beginning)) return
    scroller.current?.scrollTo({y: Math.max(0, beginning - view.current.header), animated: true})
    untilStill()
  }

  return {
    drawn: sections.slice(0, drawn),
    top,
    goTo(name: string) {
      goal.current = name
      setDrawn(count => Math.max(count, sections.findIndex(section => section.name === name) + 1))
      moveToGoal()
      look()
    },
    onSectionHeight(name: string, height: number) {
      heights.current.set(name, height)
      moveToGoal()
      look()
    },
    onHeaderLayout({nativeEvent}: LayoutChangeEvent) {
      view.current.header = nativeEvent.layout.height
    },
    scrollProps: {
      ref: scroller,
      scrollEventThrottle: 16,
      onLayout({nativeEvent}: LayoutChangeEvent) {
        view.current.window = nativeEvent.layout.height
        look()
      },
      onScroll({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) {
        view.current.offset = nativeEvent.contentOffset.y
        if (goal.current !== undefined) untilStill()
        look()
      },
    },
  }
}
