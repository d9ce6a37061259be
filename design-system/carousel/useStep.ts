import {useCarousel} from './CarouselContext'

/** One page back or forward: the press, whether there is a page to go to, and a name that needs no language: "3/7". */
export function useStep(direction: 'left' | 'right') {
  const {currentIndex, totalCount, loop, goToNext, goToPrev} = useCarousel()
  const isBack = direction === 'left'
  const target = (currentIndex + (isBack ? -1 : 1) + totalCount) % totalCount
  return {
    disabled: !loop && currentIndex === (isBack ? 0 : totalCount - 1),
    onPress: isBack ? goToPrev : goToNext,
    accessibilityRole: 'button' as const,
    accessibilityLabel: `${target + 1}/${totalCount}`,
  }
}
