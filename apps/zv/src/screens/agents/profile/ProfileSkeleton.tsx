/*
 * Draws grey shapes in the rough outline of an agent's page while the page itself is loading. It
 * takes no props, as nothing about the agent is known yet.
 */
import {View} from 'react-native'
import {ToCome} from '@/core/loading/ToCome'
import {themedStyles} from '@/design-system/theme/themedStyles'

/** An agent's page that is on its way. */
export function ProfileSkeleton() {
  const styles = useStyles()
  return (
    <ToCome style={styles.page}>
      <View style={styles.backdrop} />
      <View style={styles.photo} />
      <View style={[styles.line, {width: '50%', height: 24}]} />
      <View style={[styles.line, {width: '70%'}]} />
      <View style={[styles.line, {width: '90%', height: 56, marginTop: 16}]} />
      <View style={[styles.line, {width: '90%', height: 200, marginTop: 16}]} />
    </ToCome>
  )
}

/**
 * A line is 16 high unless the styles after it in the array say otherwise, as later entries win.
 * The photo is pulled up by 60, but the gap of the page comes between it and the backdrop, so it
 * overlaps by less than that.
 */
const useStyles = themedStyles(({color, spacing, borderRadius}) => ({
  page: {flex: 1, alignItems: 'center', gap: spacing('x3'), backgroundColor: color('surface')},
  backdrop: {alignSelf: 'stretch', height: 120, backgroundColor: color('fill/neutral/primary')},
  photo: {
    width: 96,
    height: 96,
    marginTop: -60,
    borderWidth: 4,
    borderColor: color('surface'),
    borderRadius: borderRadius('full'),
    backgroundColor: color('fill/neutral/primary'),
  },
  line: {height: 16, borderRadius: borderRadius('small'), backgroundColor: color('fill/neutral/primary')},
}))
