import {StyleSheet, View} from 'react-native'

/** Darkens the top of a picture, so that the signs of its buttons stand out. */
export const PictureShade = () => <View style={styles.shade} />

const styles = StyleSheet.create({
  shade: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    height: 80,
    pointerEvents: 'none',
    backgroundImage: 'linear-gradient(rgba(0, 0, 0, 0.66), rgba(4, 5, 6, 0))',
  },
})
