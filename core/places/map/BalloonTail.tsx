import {StyleSheet, View} from 'react-native'
import {useVandra} from '@/design-system/theme/useVandra'

/** Points from a card on the map to what it tells of. */
export function BalloonTail() {
  const {color} = useVandra()
  return <View style={[styles.tail, {borderTopColor: color('fill/neutral/secondary')}]} />
}

const styles = StyleSheet.create({
  tail: {borderWidth: 12, borderBottomWidth: 0, borderColor: 'transparent', marginTop: -1},
})
