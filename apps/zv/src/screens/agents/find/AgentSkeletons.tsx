/*
 * Draws six placeholder rows inside ToCome for the results list to show while it loads. Each has
 * the outline of an agent's row: a round photo and two lines of different length.
 */
import {View} from 'react-native'
import {ToCome} from '@/core/loading/ToCome'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {ROW_HEIGHT} from './AgentRow'

/** Agents who are still on their way. */
export function AgentSkeletons() {
  const styles = useStyles()
  // The rows say nothing, so aria-hidden keeps each of them from screen readers.
  return (
    <ToCome>
      {[0, 1, 2, 3, 4, 5].map(row => (
        <View key={row} aria-hidden style={styles.row}>
          <View style={styles.photo} />
          <View style={styles.lines}>
            <View style={[styles.line, {width: '50%'}]} />
            <View style={[styles.line, {width: '80%'}]} />
          </View>
        </View>
      ))}
    </ToCome>
  )
}

/**
 * ROW_HEIGHT and the photo of 72 are the measures of AgentRow; changed on one side alone, the
 * content would jump when agents replace the placeholders.
 */
const useStyles = themedStyles(({color, spacing, borderRadius}) => ({
  row: {flexDirection: 'row', alignItems: 'center', gap: spacing('x4'), height: ROW_HEIGHT, paddingHorizontal: spacing('x4')},
  photo: {width: 72, height: 72, borderRadius: borderRadius('full'), backgroundColor: color('fill/neutral/primary')},
  lines: {flex: 1, gap: spacing('x3')},
  line: {height: 16, borderRadius: borderRadius('small'), backgroundColor: color('fill/neutral/primary')},
}))
