import type {ReactNode} from 'react'
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native'
import {Picture, type PictureSource} from '@/platform/picture'
import {Sky} from './Sky'
import type {SkyProps} from './Sky.types'
import {useTheme} from './theme'

const day: PictureSource = require('./city.svg')
const night: PictureSource = require('./cityByNight.svg')

interface CityProps extends Pick<SkyProps, 'scrollPosition'> {
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** Kelmora's town under a wide sky, in which there is room for words. */
export function City({scrollPosition, style, children}: CityProps) {
  const {isDarkMode} = useTheme()
  return (
    <View style={[styles.room, style]}>
      <Sky scrollPosition={scrollPosition} style={isDarkMode ? styles.night : styles.day}>
        <Picture source={isDarkMode ? night : day} priority="high" contentFit="cover" style={styles.city} />
      </Sky>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  room: {minHeight: 272},
  day: {backgroundColor: '#CFDDFF'},
  night: {backgroundColor: '#0D1430'},
  city: {position: 'absolute', right: 0, bottom: 0, left: 0, aspectRatio: 420 / 240, minWidth: '100%', maxHeight: 320},
})
