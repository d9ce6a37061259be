/** @textSize 2 */
import 'expo'
import {createElement} from 'react'
import {AppRegistry} from 'react-native'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {Text} from '@/design-system/text/Text'
import {leave, phone, see} from '../../scripts/phone/person'
import {StickyContactBar} from './StickyContactBar'

afterEach(leave)

test('an agent’s name stays whole beside large texts', async () => {
  const props = {picture: null, text: 'Contact agent', children: createElement(Text, {numberOfLines: 1}, 'Rachel Cheng')}
  AppRegistry.registerComponent('bar', () => () => createElement(SafeAreaProvider, null, createElement(StickyContactBar, props)))
  AppRegistry.runApplication('bar', {rootTag: 1 as never, initialProps: {}})
  for (const text of ['Rachel Cheng', 'Contact agent']) expect(phone.fabric.isCut(await see(text))).toBe(false)
})
