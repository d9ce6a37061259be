import type {Animated} from 'react-native'

export type Progress = Animated.AnimatedInterpolation<number>

/** How far a card has come in: from 0, away, to 1, in place. */
export interface CardProgress {
  current?: Progress
  /** The progress of the card which is covering this one. */
  next?: Progress
}
