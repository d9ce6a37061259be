import {useEffect} from 'react'
import {useCarousel} from './CarouselContext'
import {PROGRESS_ANIMATION_DURATION} from './constants'

/** Moves the carousel on after each cycle; a new page starts a new one. Tells whether a cycle runs. */
export function useAutoplay() {
  const {autoplay, isAutoplayInterrupted, currentIndex, totalCount, loop, goToNext} = useCarousel()
  const isAutoplaying = autoplay && !isAutoplayInterrupted && (loop || currentIndex < totalCount - 1)
  useEffect(() => {
    if (!isAutoplaying) return undefined
    const cycle = setTimeout(goToNext, PROGRESS_ANIMATION_DURATION)
    return () => clearTimeout(cycle)
  }, [isAutoplaying, currentIndex, goToNext])
  return isAutoplaying
}
