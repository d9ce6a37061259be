import type {GestureResponderEvent} from 'react-native'

/** Whether people point with a mouse, which can't swipe. */
export const hasMouse = Boolean(globalThis.matchMedia?.('(hover: hover) and (pointer: fine)').matches)

/** When the finger let go, on the clock of `performance.now()`: a busy app hears of it late. Nothing for a key or a screen reader. */
export function pressedAt({nativeEvent}: GestureResponderEvent): number | undefined {
  const {detail, timeStamp} = nativeEvent as unknown as MouseEvent
  // Without a pointer it clicks no times.
  return detail ? timeStamp : undefined
}
