import {useNavigation} from '@react-navigation/native'
import {StyleSheet, View} from 'react-native'
import {Button} from '@/design-system/button/Button'
import {Text} from '@/design-system/text/Text'
import {isDeveloperBuild} from '../developer/isDeveloperBuild'
import {ROUTES} from './routes'

/** Names a page that is still to come. */
export function UnbuiltScreen({name}: {name: string}) {
  const navigation = useNavigation()
  return (
    <View style={styles.page}>
      <Text typography="label/l" color="text/neutral/primary">
        {name}
      </Text>
      {isDeveloperBuild && (
        <Button type="tertiary" onPress={() => navigation.navigate(ROUTES.DEVELOPER_OPTIONS)}>
          <Button.Text>Developers’ page</Button.Text>
        </Button>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16},
})
