import {useEffect, useRef} from 'react'
import type {HostInstance} from 'react-native'
import {useCarousel} from './CarouselContext'

/** Of pages that can be pressed only the one in sight is a stop of the Tab key. Arrow keys turn the pages, and take the focus along. */
export function useTabStop(page: number) {
  const isInSight = useCarousel().currentIndex === page
  const ref = useRef<HostInstance>(null)
  useEffect(() => {
    const element = ref.current as HTMLElement | null
    if (isInSight && element && pagesAround(element)?.contains(document.activeElement)) element.focus({preventScroll: true})
  }, [isInSight])
  return {ref, tabIndex: isInSight ? (0 as const) : (-1 as const)}
}

function pagesAround(element: HTMLElement | null) {
  while (element && element.scrollWidth <= element.clientWidth) element = element.parentElement
  return element
}
