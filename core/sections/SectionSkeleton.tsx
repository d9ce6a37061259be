import {View} from 'react-native'
import {themedStyles} from '@/design-system/theme/themedStyles'

/** Holds the place of a row of cards. */
export function SectionSkeleton() {
  const styles = useStyles()
  return (
    <View style={styles.section} aria-hidden>
      <View style={styles.title} />
      <View style={styles.cards}>
        <View style={styles.card} />
        <View style={styles.card} />
        <View style={styles.card} />
      </View>
    </View>
  )
}

const useStyles = themedStyles(({color}) => {
  const part = {backgroundColor: color('fill/neutral/primary')}
  return {
    section: {overflow: 'hidden', marginTop: 24, paddingLeft: 16},
    title: {width: 160, height: 20, marginTop: 4, marginBottom: 38, borderRadius: 10, ...part},
    cards: {flexDirection: 'row', gap: 8},
    card: {width: 128, height: 172, borderRadius: 16, ...part},
  }
})
