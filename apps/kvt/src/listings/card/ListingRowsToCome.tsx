import {View} from 'react-native'
import {ToCome} from '@/core/loading/ToCome'
import {themedStyles} from '@/design-system/theme/themedStyles'

/** Holds the place of the first rows of a list of homes that are known already. */
export function ListingRowsToCome() {
  const styles = useStyles()
  return (
    <ToCome>
      {[0, 1, 2, 3, 4].map(row => (
        <View key={row} style={styles.row}>
          <View style={styles.picture} />
          <View style={styles.lines}>
            {(['50%', '80%', '65%'] as const).map(width => (
              <View key={width} style={[styles.line, {width}]} />
            ))}
          </View>
        </View>
      ))}
    </ToCome>
  )
}

const useStyles = themedStyles(({color, spacing, borderRadius}) => ({
  row: {flexDirection: 'row', gap: spacing('x3'), paddingVertical: spacing('x3'), paddingHorizontal: spacing('x4')},
  picture: {width: 120, height: 100, borderRadius: borderRadius('small'), backgroundColor: color('fill/neutral/primary')},
  lines: {flex: 1, gap: spacing('x3'), paddingTop: spacing('x1')},
  line: {height: 16, borderRadius: borderRadius('xsmall'), backgroundColor: color('fill/neutral/primary')},
}))
