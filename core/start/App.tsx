import {Text, View} from 'react-native'
import {buildConfig} from '@/platform/build-config'

export function App() {
  return (
    <View>
      <Text>Zorvani {buildConfig.BUILD_PROFILE}</Text>
    </View>
  )
}
