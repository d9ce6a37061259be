/*
 * Draws grey shapes where a listing's pictures and texts will stand while it loads. The picture
 * block takes its height from the same hook as the finished page, so the content needn't jump when
 * it arrives. The header is there from the start, and scrolling is off.
 */
import {ScrollView, View} from 'react-native'
import {ToCome} from '@/core/loading/ToCome'
import {PageHeader} from '@/core/navigation/PageHeader'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {usePictureHeight} from './usePictureHeight'

/** Holds the place of a listing's page. */
export function PageToCome() {
  const styles = useStyles()
  return (
    <View style={styles.page}>
      <PageHeader isOverPicture />
      <ToCome style={styles.page}>
        <ScrollView scrollEnabled={false}>
          <View style={[styles.picture, {height: usePictureHeight()}]} />
          <LinesToCome />
        </ScrollView>
      </ToCome>
    </View>
  )
}

/** Holds the place of what stands below the first facts. */
export function LinesToCome() {
  // Separate from the whole page, so the lines can also be used alone below facts that are already
  // known.
  const styles = useStyles()
  return (
    <View style={styles.lines}>
      {(['60%', '85%', '45%', '100%', '100%', '70%'] as const).map((width, line) => (
        <View key={line} style={[styles.line, {width}]} />
      ))}
    </View>
  )
}

const useStyles = themedStyles(({color, spacing, borderRadius}) => ({
  page: {flex: 1},
  picture: {backgroundColor: color('fill/neutral/primary')},
  lines: {gap: spacing('x4'), padding: spacing('x4')},
  line: {height: 20, borderRadius: borderRadius('xsmall'), backgroundColor: color('fill/neutral/primary')},
}))
