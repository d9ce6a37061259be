import {ActivityIndicator, StyleSheet, View} from 'react-native'
import {defaultWord} from '@/design-system/internal/defaultWords'
import {useVandra} from '@/design-system/theme/useVandra'

export function ResultLoadingIndicator() {
  const {color} = useVandra()
  return (
    <View style={styles.space}>
      <ActivityIndicator accessible accessibilityLabel={defaultWord('loading')} size="large" color={color('icon/active/primary')} />
    </View>
  )
}

const styles = StyleSheet.create({space: {flex: 1, alignItems: 'center', justifyContent: 'center'}})
