import type {ReactNode} from 'react'
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native'
import {Picture, type PictureSource} from '@/platform/picture'

const city: PictureSource = require('./city.svg')

/** Kelmora's town under a wide sky, in which there is room for words. */
export const City = ({style, children}: {style?: StyleProp<ViewStyle>; children: ReactNode}) => (
  <View style={[styles.sky, style]}>
    <Picture source={city} priority="high" contentFit="cover" style={styles.city} />
    {children}
  </View>
)

const styles = StyleSheet.create({
  sky: {minHeight: 272, overflow: 'hidden', backgroundColor: '#CFDDFF'},
  city: {position: 'absolute', right: 0, bottom: 0, left: 0, aspectRatio: 420 / 240, maxHeight: 320},
})
