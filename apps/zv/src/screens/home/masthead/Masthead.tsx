import {StyleSheet, View} from 'react-native'
import {Picture, type PictureSource} from '@/platform/picture'

const street: PictureSource = require('./street.svg')

/** The large picture of the home page. */
export function Masthead() {
  return (
    <View style={styles.frame}>
      <Picture source={street} priority="high" style={StyleSheet.absoluteFill} />
    </View>
  )
}

const styles = StyleSheet.create({
  // Square on phones; on a wide window it would leave room for nothing else.
  frame: {aspectRatio: 1, maxHeight: 420, marginHorizontal: 16, borderRadius: 24, overflow: 'hidden', backgroundColor: '#FFF1ED'},
})
