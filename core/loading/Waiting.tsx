import {StyleSheet, View} from 'react-native'
import {defaultWord} from '@/design-system/internal/defaultWords'
import {Spinner} from '@/design-system/spinner/Spinner'

/** Holds the place of what has no shape yet. */
export const Waiting = () => (
  <View role="progressbar" aria-label={defaultWord('loading')} style={styles.place}>
    <Spinner />
  </View>
)

const styles = StyleSheet.create({place: {flexGrow: 1, minHeight: 240, alignItems: 'center', justifyContent: 'center'}})
