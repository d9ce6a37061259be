import {StyleSheet, View} from 'react-native'
import {Button} from '@/design-system/button/Button'
import {LiveView} from '@/design-system/internal/Live'
import {Text} from '@/design-system/text/Text'

/** What makes the app behave out of the ordinary, so that nobody looks for a fault in vain. */
export const OnNow = ({lines, onEnd}: {lines: string[]; onEnd: () => Promise<void>}) => (
  <LiveView role="status" style={styles.row}>
    <View style={styles.words}>
      <Text typography="label/s">On now</Text>
      {lines.map(line => (
        <Text key={line} typography="body/xs" numberOfLines={2}>
          {line}
        </Text>
      ))}
    </View>
    <Button small type="secondary" onPress={() => void onEnd()}>
      <Button.Text>Back to normal</Button.Text>
    </Button>
  </LiveView>
)

const styles = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'center', gap: 12}, words: {flex: 1}})
