import {StyleSheet, View} from 'react-native'
import {Text} from '@/design-system/text/Text'

/** Black or white, whichever is easier to read on a colour. */
function inkOn(color: string) {
  const [red, green, blue] = [1, 3, 5].map(start => (parseInt(color.slice(start, start + 2), 16) / 255) ** 2.2)
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue > 0.18 ? '#000000' : '#FFFFFF'
}

/** A short code on its own colour, as lines of trains have. */
export const ColorBadge = ({color, children}: {color: string; children: string}) => (
  <View style={[styles.badge, {backgroundColor: color}]}>
    <Text typography="label/s" style={{color: inkOn(color)}}>
      {children}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  badge: {alignItems: 'center', justifyContent: 'center', minWidth: 36, height: 24, borderRadius: 4, paddingHorizontal: 6},
})
