import {defaultWord} from '../internal/defaultWords'
import {useCarousel} from './CarouselContext'

/** One page back or forward: the press, whether there is a page to go to, and its name. */
export function useStep(direction: 'left' | 'right') {
  const {currentIndex, totalCount, loop, goToNext, goToPrev} = useCarousel()
  const isBack = direction === 'left'
  return {
    disabled: !loop && currentIndex === (isBack ? 0 : totalCount - 1),
    onPress: isBack ? goToPrev : goToNext,
    accessibilityRole: 'button' as const,
    accessibilityLabel: defaultWord(isBack ? 'previous_photo' : 'next_photo'),
  }
}
