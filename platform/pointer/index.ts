import type {GestureResponderEvent} from 'react-native'

/** Whether people point with a mouse, which can't swipe. */
export const hasMouse = false

/** When the finger let go, on the clock of `performance.now()`: a busy app hears of it late. Nothing for a key or a screen reader. */
export const pressedAt = ({nativeEvent}: GestureResponderEvent): number | undefined => nativeEvent.timestamp
