import {View} from 'react-native'
import {ToCome} from '@/core/loading/ToCome'
import {themedStyles} from '@/design-system/theme/themedStyles'

/** Cards whose facts are not there yet, everything in its place. */
export function EnquirySkeletons() {
  const styles = useStyles()
  // The cards are hidden from screen readers, as empty shapes have nothing to say. A fixed set of
  // numbers can serve as keys because it never changes order.
  return (
    <ToCome style={styles.list}>
      {[0, 1, 2].map(card => (
        <View key={card} aria-hidden style={styles.card}>
          <View style={styles.row}>
            <View style={styles.picture} />
            <View style={styles.lines}>
              <View style={[styles.line, {width: '50%'}]} />
              <View style={[styles.line, {width: '90%'}]} />
              <View style={[styles.line, {width: '70%'}]} />
            </View>
          </View>
          <View style={[styles.line, {width: '60%'}]} />
          <View style={[styles.line, {width: '40%'}]} />
        </View>
      ))}
    </ToCome>
  )
}

/**
 * The picture has the same 104 by 78 as in the real card, so it doesn't jump when the facts come.
 * A change of size there belongs here too.
 */
const useStyles = themedStyles(({color, spacing, borderRadius}) => ({
  list: {gap: spacing('x4'), padding: spacing('x4')},
  card: {
    gap: spacing('x4'),
    height: 198,
    padding: spacing('x4'),
    borderWidth: 1,
    borderColor: color('fill/neutral/primary'),
    borderRadius: borderRadius('large'),
  },
  row: {flexDirection: 'row', gap: spacing('x3')},
  picture: {width: 104, height: 78, borderRadius: borderRadius('medium'), backgroundColor: color('fill/neutral/primary')},
  lines: {flex: 1, gap: spacing('x3')},
  line: {height: 16, borderRadius: borderRadius('small'), backgroundColor: color('fill/neutral/primary')},
}))
