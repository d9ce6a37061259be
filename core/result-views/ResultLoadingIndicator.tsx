import {ActivityIndicator, StyleSheet, View} from 'react-native'

export function ResultLoadingIndicator() {
  return (
    <View style={styles.space}>
      <ActivityIndicator size="large" />
    </View>
  )
}

const styles = StyleSheet.create({space: {flex: 1, alignItems: 'center', justifyContent: 'center'}})
