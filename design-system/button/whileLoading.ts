/** A loading button takes no press: not from a finger, nor from a key or a screen reader, which pay no heed to pointer events. */
export const whileLoading = {
  onPress: undefined,
  onPressIn: undefined,
  onPressOut: undefined,
  onLongPress: undefined,
  foregroundColor: undefined,
  'aria-busy': true,
} as const

export const noPointer = {pointerEvents: 'none'} as const
