import type {ViewStyle} from 'react-native'

/** Ground and border of a button in colours of the caller's. */
export const painted = ({fill, edge}: {fill?: string; edge?: string}, disabled = false): ViewStyle => ({
  backgroundColor: fill,
  borderWidth: edge ? 1 : 0,
  borderColor: edge,
  opacity: disabled ? 0.4 : 1,
})
