import {BlurView} from 'expo-blur'
import {StyleSheet} from 'react-native'
import type {BlurBehind} from './blurBehind.types'

export const blurBehind: BlurBehind = intensity => ({layer: <BlurView intensity={intensity} style={StyleSheet.absoluteFill} />})
