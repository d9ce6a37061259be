import {StyleSheet, Text} from 'react-native'
import {tiles} from './tiles'

/** Names who has made the ground, above what covers its lower edge. */
export const Attribution = ({bottom = 0}: {bottom?: number}) => <Text style={[styles.text, {bottom}]}>{tiles.attribution}</Text>

const styles = StyleSheet.create({
  text: {
    position: 'absolute',
    right: 0,
    // Over everything that is drawn on the map.
    zIndex: 1000,
    paddingStart: 5,
    // Maps may have round corners.
    paddingEnd: 10,
    pointerEvents: 'none',
    fontSize: 10,
    lineHeight: 15,
    color: '#333333',
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
  },
})
