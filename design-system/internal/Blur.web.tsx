import {StyleSheet, View, type ViewStyle} from 'react-native'

/** Blurs what lies behind its parent, up to an intensity of 100. */
export const Blur = ({intensity, borderRadius = 0}: {intensity: number; borderRadius?: number}) => (
  <View style={[StyleSheet.absoluteFill, {borderRadius, backdropFilter: `blur(${intensity / 5}px)`} as ViewStyle]} />
)
