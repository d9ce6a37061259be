import {BlurView} from 'expo-blur'
import {StyleSheet} from 'react-native'

/** Blurs what lies behind its parent, up to an intensity of 100. */
export const Blur = ({intensity, borderRadius}: {intensity: number; borderRadius?: number}) => (
  <BlurView intensity={intensity} style={[StyleSheet.absoluteFill, {borderRadius}]} />
)
