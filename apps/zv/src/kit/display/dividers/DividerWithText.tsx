import {StyleSheet, View} from 'react-native'
import {Divider} from '@/design-system/divider/Divider'
import {Text} from '@/design-system/text/Text'

/** A line around a word, such as the "or" between two ways. */
export const DividerWithText = ({text}: {text: string}) => (
  <View style={styles.row}>
    <Divider style={styles.line} />
    <Text typography="body/xs" color="text/active/secondary">
      {text}
    </Text>
    <Divider style={styles.line} />
  </View>
)

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12},
  line: {flex: 1},
})
