/*
 * Draws three placeholder cards of four bars each while the kept searches are loading. The cards
 * are hidden from screen readers, and `cardId`, if given, goes on each of them.
 */
import {View} from 'react-native'
import {injectGroupId} from '@/core/automation/injectViewId'
import {ToCome} from '@/core/loading/ToCome'
import {themedStyles} from '@/design-system/theme/themedStyles'

/** Searches that are not there yet, everything in its place. */
export function KeptSearchSkeletons({cardId}: {cardId?: string}) {
  const styles = useStyles()
  return (
    <ToCome style={styles.list}>
      {[0, 1, 2].map(card => (
        <View key={card} aria-hidden style={styles.card} {...injectGroupId(cardId)}>
          <View style={[styles.line, {width: '70%', height: 20}]} />
          <View style={styles.line} />
          <View style={[styles.line, {width: '40%'}]} />
          <View style={[styles.line, {width: 96, height: 32, marginTop: 16}]} />
        </View>
      ))}
    </ToCome>
  )
}

/**
 * A bar starts as `line`, 16 high and stretched to the width of the card. Inline styles come later
 * in the array and win, so the first bar is 20 high and 70% wide.
 */
const useStyles = themedStyles(({color, spacing, borderRadius}) => ({
  list: {gap: spacing('x4'), padding: spacing('x4')},
  card: {
    gap: spacing('x3'),
    padding: spacing('x4'),
    borderWidth: 1,
    borderColor: color('border/active/secondary'),
    borderRadius: borderRadius('large'),
  },
  line: {height: 16, borderRadius: borderRadius('small'), backgroundColor: color('fill/neutral/primary')},
}))
