import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native'

/** A control that touches pass through only shows its state: keys must not press it either. */
export const pressOf = (onPress: () => void, pointerEvents: unknown, style: StyleProp<ViewStyle>) =>
  (pointerEvents ?? StyleSheet.flatten(style)?.pointerEvents) === 'none' ? {onPress: undefined, tabIndex: -1 as const} : {onPress}
