/*
 * Shows a back and an on arrow over the carousel where there is a mouse and more than one page. It
 * has to be rendered inside a Carousel, whose context the hooks read.
 */
import {CarouselArrow} from '@/core/pictures/pages/CarouselArrow'
import {useCarousel} from '@/design-system/carousel/CarouselContext'
import {useStep} from '@/design-system/carousel/useStep'
import {hasMouse} from '@/platform/pointer'

/** Turns the pages for those who can't swipe. */
export function Arrows() {
  const {totalCount} = useCarousel()
  const back = useStep('left')
  const on = useStep('right')
  // Stands after the hooks, since React needs them called in the same order on every render.
  if (!hasMouse || totalCount < 2) return null
  return (
    <>
      <CarouselArrow direction="left" {...back} />
      <CarouselArrow {...on} />
    </>
  )
}
