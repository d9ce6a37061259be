import {StyleSheet, View} from 'react-native'

/** Holds the place of a row of cards. */
export const SectionSkeleton = () => (
  <View style={styles.section} aria-hidden>
    <View style={styles.title} />
    <View style={styles.cards}>
      <View style={styles.card} />
      <View style={styles.card} />
      <View style={styles.card} />
    </View>
  </View>
)

const part = {backgroundColor: '#EFF1F5'}

const styles = StyleSheet.create({
  section: {overflow: 'hidden', marginTop: 24, paddingLeft: 16},
  title: {width: 160, height: 20, marginTop: 4, marginBottom: 38, borderRadius: 10, ...part},
  cards: {flexDirection: 'row', gap: 8},
  card: {width: 128, height: 172, borderRadius: 16, ...part},
})
