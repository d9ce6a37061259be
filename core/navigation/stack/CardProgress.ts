import type {Animated} from 'react-native'

export type Progress = Animated.AnimatedInterpolation<number>

/** From 0, away, to 1, in place. */
export interface CardProgress {
  current?: Progress
  /** That of the card which is covering this one. */
  next?: Progress
}
