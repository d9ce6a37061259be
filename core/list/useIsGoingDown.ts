import {useState} from 'react'
import {type SharedValue, useAnimatedReaction, useSharedValue} from 'react-native-reanimated'
import {scheduleOnRN} from 'react-native-worklets'
import type {ScrollPosition} from './ScrollPosition.types'
import {startOf, turnOf} from './turnOf'

/** Whether somebody reads on, down a list. Another list begins afresh. */
export function useIsGoingDown(position: ScrollPosition, list = ''): boolean {
  const [listRead, setListRead] = useState<string>()
  const scrolled = position as SharedValue<number>
  const last = useSharedValue({list, turn: startOf(0)})
  useAnimatedReaction(
    () => scrolled.value,
    offset => {
      const before = last.value.list === list ? last.value.turn : startOf(offset)
      const turn = turnOf(before, offset)
      last.value = {list, turn}
      if (turn.isDown !== before.isDown) scheduleOnRN(setListRead, turn.isDown ? list : undefined)
    },
    [scrolled, list],
  )
  return listRead === list
}
