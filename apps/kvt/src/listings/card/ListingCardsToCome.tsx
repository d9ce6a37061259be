import {View} from 'react-native'
import {ToCome} from '@/core/loading/ToCome'
import {themedStyles} from '@/design-system/theme/themedStyles'

/** Holds the place of the first cards of a list. */
export function ListingCardsToCome() {
  const styles = useStyles()
  return (
    <ToCome>
      {[0, 1].map(card => (
        <View key={card} style={styles.card}>
          <View style={styles.picture} />
          <View style={[styles.line, {width: '45%'}]} />
          <View style={[styles.line, {width: '70%'}]} />
          <View style={[styles.line, {width: '55%'}]} />
        </View>
      ))}
    </ToCome>
  )
}

const useStyles = themedStyles(({color, spacing, borderRadius}) => ({
  card: {gap: spacing('x3'), paddingHorizontal: spacing('x4'), paddingBottom: spacing('x8')},
  picture: {aspectRatio: 3 / 2, borderRadius: borderRadius('medium'), backgroundColor: color('fill/neutral/primary')},
  line: {height: 16, borderRadius: borderRadius('xsmall'), backgroundColor: color('fill/neutral/primary')},
}))
