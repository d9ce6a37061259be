import {useState} from 'react'
import {type SharedValue, useAnimatedReaction} from 'react-native-reanimated'
import {scheduleOnRN} from 'react-native-worklets'
import type {ScrollPosition} from './ScrollPosition.types'

/** Whether something is scrolled further than `limit`; it is drawn again only when that changes. */
export function useIsPast(position: ScrollPosition, limit: number): boolean {
  const [isPast, setPast] = useState(false)
  const scrolled = position as SharedValue<number>
  useAnimatedReaction(
    () => scrolled.value > limit,
    (now, before) => {
      if (now !== before) scheduleOnRN(setPast, now)
    },
    [scrolled, limit],
  )
  return isPast
}
