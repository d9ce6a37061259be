/*
 * Shows the ripple with its default look and with a larger, stronger and slower one. Both use the
 * same button style, and at 800 ms of spreading a few quick presses overlap, which shows several
 * circles at once.
 */
import {StyleSheet} from 'react-native'
import {Text} from '../text/Text'
import {TouchableRipple} from './TouchableRipple'

export const stories = [
  {
    title: 'Normal',
    render: () => (
      <TouchableRipple role="button" style={styles.button}>
        <Text>Press me anywhere</Text>
      </TouchableRipple>
    ),
  },
  {
    title: 'Slow and strong',
    render: () => (
      <TouchableRipple
        role="button"
        color="fill/success/primary"
        size={400}
        underlayOpacity={0.4}
        expansionDuration={800}
        style={styles.button}
      >
        <Text>Press me again and again</Text>
      </TouchableRipple>
    ),
  },
]

const styles = StyleSheet.create({button: {height: 96, alignItems: 'center', justifyContent: 'center'}})
