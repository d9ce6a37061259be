/*
 * Draws four grey bars and a grey box where the words and the picture of a home will be.
 */
import {View} from 'react-native'
import {themedStyles} from '@/design-system/theme/themedStyles'

/** Has the shape of the card that is to come. */
export function MapCardSkeleton() {
  const styles = useStyles()
  return (
    <View style={styles.card}>
      <View style={styles.info}>
        {(['45%', '80%', '70%', '55%'] as const).map(width => (
          <View key={width} style={[styles.line, {width}]} />
        ))}
      </View>
      <View style={styles.picture} />
    </View>
  )
}

/**
 * Padding, gap and the picture of 148 by 126 repeat those of MapCard. They have to change with it,
 * or the row jumps when the home arrives.
 */
const useStyles = themedStyles(({color, spacing, borderRadius}) => ({
  card: {flexDirection: 'row', gap: spacing('x3'), paddingHorizontal: spacing('x4'), paddingVertical: spacing('x3')},
  info: {flex: 1, gap: spacing('x3'), paddingTop: spacing('x2')},
  line: {height: 14, borderRadius: borderRadius('small'), backgroundColor: color('fill/neutral/primary')},
  picture: {width: 148, height: 126, borderRadius: borderRadius('medium'), backgroundColor: color('fill/neutral/primary')},
}))
