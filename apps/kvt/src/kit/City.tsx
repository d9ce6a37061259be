import type {ReactNode} from 'react'
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native'
import {Picture, type PictureSource} from '@/platform/picture'
import {useTheme} from './theme'

const day: PictureSource = require('./city.svg')
const night: PictureSource = require('./cityByNight.svg')

/** Kelmora's town under a wide sky, in which there is room for words. */
export function City({style, children}: {style?: StyleProp<ViewStyle>; children: ReactNode}) {
  const {isDarkMode} = useTheme()
  return (
    <View style={[styles.sky, isDarkMode && styles.night, style]}>
      <Picture source={isDarkMode ? night : day} priority="high" contentFit="cover" style={styles.city} />
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  sky: {minHeight: 272, overflow: 'hidden', backgroundColor: '#CFDDFF'},
  night: {backgroundColor: '#0D1430'},
  city: {position: 'absolute', right: 0, bottom: 0, left: 0, aspectRatio: 420 / 240, maxHeight: 320},
})
