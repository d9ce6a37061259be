/** @textSize 2 */
import 'expo'
import {NavigationContainer} from '@react-navigation/native'
import {createElement} from 'react'
import {AppRegistry} from 'react-native'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {createStack} from '@/core/navigation/stack/createStack'
import {Text} from '@/design-system/text/Text'
import {leave, phone, see} from '../../scripts/phone/person'
import {StickyContactBar} from './StickyContactBar'

afterEach(leave)

test('an agent’s name stays whole beside large texts', async () => {
  const props = {picture: null, text: 'Contact agent', children: createElement(Text, {numberOfLines: 1}, 'Rachel Cheng')}
  const Stack = createStack()
  const bar = createElement(Stack.Screen, {name: 'home', component: () => createElement(StickyContactBar, props)})
  const options = {screenOptions: {headerShown: false}, children: bar}
  const page = createElement(Stack.Navigator, options)
  const app = createElement(SafeAreaProvider, null, createElement(NavigationContainer, null, page))
  AppRegistry.registerComponent('bar', () => () => app)
  AppRegistry.runApplication('bar', {rootTag: 1 as never, initialProps: {}})
  for (const text of ['Rachel Cheng', 'Contact agent']) expect(phone.fabric.isCut(await see(text))).toBe(false)
})
