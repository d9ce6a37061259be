import {StyleSheet, View} from 'react-native'

/** Points from a card on the map to what it tells of. */
export const BalloonTail = () => <View style={styles.tail} />

const styles = StyleSheet.create({
  tail: {borderWidth: 12, borderBottomWidth: 0, borderColor: 'transparent', borderTopColor: 'white', marginTop: -1},
})
