import {useState} from 'react'
import {useCarousel} from '@/design-system/carousel/CarouselContext'

type Turn = 'high' | 'low'

/**
 * How soon a page is wanted: at once in sight, less so when a swipe would bring it, and otherwise not yet. It stays as it was at first,
 * since phones load a picture again when its priority changes.
 */
export function useTurn(index: number, isNextWanted = true): Turn | undefined {
  const away = Math.abs(index - useCarousel().currentIndex)
  const turn: Turn | undefined = away === 0 ? 'high' : away === 1 && isNextWanted ? 'low' : undefined
  const [first, setFirst] = useState(turn)
  if (turn && !first) setFirst(turn)
  return first
}
