import {StyleSheet} from 'react-native'
import {Spinner} from '@/design-system/spinner/Spinner'
import {ToCome} from './ToCome'

/** Holds the place of what has no shape yet. */
export const Waiting = () => (
  <ToCome style={styles.place}>
    <Spinner />
  </ToCome>
)

const styles = StyleSheet.create({place: {flexGrow: 1, minHeight: 240, alignItems: 'center', justifyContent: 'center'}})
