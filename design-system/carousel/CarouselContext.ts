import {createStrictContext} from '../internal/createStrictContext'

export interface CarouselState {
  currentIndex: number
  totalCount: number
  loop: boolean
  autoplay: boolean
  /** True from the first drag on: who has touched the carousel keeps it. */
  isAutoplayInterrupted: boolean
  goTo: (index: number, animated?: boolean) => void
  goToNext: () => void
  goToPrev: () => void
}

export const [, useCarousel, CarouselContext] = createStrictContext<CarouselState>(
  'useCarousel must be used within a <Carousel> component.',
)
