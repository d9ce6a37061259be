/*
 * Draws two grey card shapes, each a picture with four bars of text, to stand in for listings
 * while they load. They are hidden from screen readers, since they say nothing.
 */
import {View} from 'react-native'
import {ToCome} from '@/core/loading/ToCome'
import {usePictureLimit} from '@/core/pictures/usePictureLimit'
import {themedStyles} from '@/design-system/theme/themedStyles'

/** Homes that are not there yet, everything in its place. */
export function SavedListingsToCome() {
  const styles = useStyles()
  // Comes after the picture's own style, so it wins wherever both set the same property.
  const limit = usePictureLimit()
  return (
    <ToCome style={styles.list}>
      {[0, 1].map(card => (
        <View key={card} aria-hidden style={styles.card}>
          <View style={[styles.picture, limit]} />
          <View style={styles.text}>
            <View style={[styles.line, {width: '55%', height: 24}]} />
            <View style={[styles.line, {width: '35%'}]} />
            <View style={[styles.line, {width: '70%'}]} />
            <View style={[styles.line, {width: '45%'}]} />
          </View>
        </View>
      ))}
    </ToCome>
  )
}

/**
 * The card clips what it holds, which rounds the picture's upper corners without a radius on the
 * picture. A bar is 16 high unless a later style says otherwise, as the first one does with 24.
 */
const useStyles = themedStyles(({color, spacing, borderRadius}) => {
  const radius = borderRadius('large')
  return {
    list: {gap: spacing('x4'), padding: spacing('x4')},
    card: {borderWidth: 1, borderColor: color('fill/neutral/tertiary'), borderRadius: radius, overflow: 'hidden'},
    picture: {aspectRatio: 4 / 3, backgroundColor: color('fill/neutral/primary')},
    text: {gap: spacing('x3'), padding: spacing('x4')},
    line: {height: 16, borderRadius: borderRadius('small'), backgroundColor: color('fill/neutral/primary')},
  }
})
