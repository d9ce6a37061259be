import {StyleSheet, View} from 'react-native'
import {Text} from '@/design-system/text/Text'

/** Names a page that is still to come. */
export function UnbuiltScreen({name}: {name: string}) {
  return (
    <View style={styles.page}>
      <Text typography="label/l" color="text/active/primary">
        {name}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, alignItems: 'center', justifyContent: 'center'},
})
