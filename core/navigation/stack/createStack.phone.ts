import 'expo'
import {NavigationContainer, useNavigation} from '@react-navigation/native'
import {createElement} from 'react'
import {AppRegistry, Text} from 'react-native'
import {leave, see, tap} from '../../../scripts/phone/person'
import {createStack} from './createStack'

afterEach(leave)

test('the second press of a double tap opens nothing on the page that the first one brought; a press after it counts', async () => {
  const Stack = createStack()
  const page = (title: string, next: string) =>
    function Page() {
      const {navigate} = useNavigation<{navigate(name: string): void}>()
      return createElement(Text, {onPress: () => navigate(next)}, title)
    }
  const screens = [
    {name: 'first', component: page('To the second', 'second')},
    {name: 'second', component: page('To the third', 'third')},
    {name: 'third', component: page('The end', 'third')},
  ].map(screen => createElement(Stack.Screen, {key: screen.name, ...screen}))
  const stack = {screenOptions: {headerShown: false, animation: 'none'} as const, children: screens}
  AppRegistry.registerComponent('pages', () => () => createElement(NavigationContainer, null, createElement(Stack.Navigator, stack)))
  AppRegistry.runApplication('pages', {rootTag: 1 as never, initialProps: {}})

  await tap('To the second')
  await tap('To the third', 100)
  await new Promise(done => setTimeout(done, 100))
  await see('To the third')
  await tap('To the third', 200)
  await see('The end')
})
