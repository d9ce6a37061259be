import {useCardAnimation} from '@react-navigation/stack'
import type {CardProgress} from './CardProgress'

/** How far the card around a component has come in. */
export function useCardProgress(): CardProgress {
  const {current, next} = useCardAnimation()
  return {current: current.progress, next: next?.progress}
}
