import {View} from 'react-native'
import {usePictureLimit} from '@/core/pictures/usePictureLimit'
import {themedStyles} from '@/design-system/theme/themedStyles'

/** A card whose facts are not there yet, of the same height and with everything in its place. */
export function CardSkeleton() {
  const styles = useStyles()
  const limit = usePictureLimit()
  return (
    <View style={styles.frame} aria-hidden>
      <View style={styles.banner}>
        <View style={styles.photo} />
        <View style={styles.name} />
      </View>
      <View style={[styles.picture, limit]} />
      <View style={styles.details}>
        <View style={[styles.line, styles.price]} />
        <View style={[styles.line, styles.facts]} />
        <View style={[styles.line, styles.title]} />
        <View style={[styles.line, styles.address]} />
      </View>
    </View>
  )
}

const useStyles = themedStyles(({color, spacing, borderRadius}) => {
  const part = {backgroundColor: color('fill/neutral/primary')}
  return {
    frame: {
      overflow: 'hidden',
      marginHorizontal: spacing('x4'),
      marginVertical: spacing('x2'),
      borderRadius: borderRadius('large'),
      borderWidth: 1,
      borderColor: color('fill/neutral/primary'),
      backgroundColor: color('fill/neutral/secondary'),
    },
    banner: {flexDirection: 'row', alignItems: 'center', gap: 12, height: 64, paddingHorizontal: 12},
    photo: {width: 48, height: 48, borderRadius: 24, ...part},
    name: {width: '40%', height: 14, borderRadius: 7, ...part},
    picture: {aspectRatio: 4 / 3, ...part},
    details: {height: 176, padding: spacing('x4'), gap: 16},
    line: {height: 16, borderRadius: 8, ...part},
    price: {width: '45%', height: 24, borderRadius: 12},
    facts: {width: '80%'},
    title: {width: '55%'},
    address: {width: '65%'},
  }
})
