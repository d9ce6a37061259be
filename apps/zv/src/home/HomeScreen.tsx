import {useNavigation} from '@react-navigation/native'
import {View} from 'react-native'
import {Text} from '@/design-system/text/Text'
import {Touchable} from '../kit/base/touchable/Touchable'
import {ROUTES} from '../navigation/routes'

export function HomeScreen() {
  const navigation = useNavigation()
  return (
    <View style={{flex: 1, alignItems: 'center', justifyContent: 'center'}}>
      <Touchable onPress={() => navigation.navigate(ROUTES.SEARCH_OPTIONS_STACK, {startNewSearch: true})}>
        <Text>Search</Text>
      </Touchable>
    </View>
  )
}
