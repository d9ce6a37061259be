import 'expo'
import {NavigationContainer, useNavigation} from '@react-navigation/native'
import {createElement} from 'react'
import {AppRegistry, Pressable, Text} from 'react-native'
import {createStack} from '@/core/navigation/stack/createStack'
import {leave, phone, see, tap} from '../../scripts/phone/person'
import {Form} from './Form'
import {usePersonalForm} from './usePersonalForm'

afterEach(leave)

test('a finger sends a form that it finds ready once somebody can have read it, however late a busy phone hears; a screen reader does at once', async () => {
  const sent: string[] = []
  const Stack = createStack()
  const Home = () => {
    const {navigate} = useNavigation<{navigate(name: string): void}>()
    return createElement(Text, {onPress: () => navigate('enquiry')}, 'Write')
  }
  const Enquiry = () => {
    const {goBack} = useNavigation()
    const send = async ({message}: {message: string}) => {
      sent.push(message)
      goBack()
    }
    const form = usePersonalForm(() => new Form({values: {message: 'Hi'}, check: () => ({}), send}))
    return createElement(Pressable, {onPress: form.submit, accessibilityLabel: 'Send'}, createElement(Text, null, 'Send'))
  }
  const screens = Object.entries({home: Home, enquiry: Enquiry}).map(([name, component]) =>
    createElement(Stack.Screen, {key: name, name, component}),
  )
  const stack = {screenOptions: {headerShown: false, animation: 'none'} as const, children: screens}
  AppRegistry.registerComponent('form', () => () => createElement(NavigationContainer, null, createElement(Stack.Navigator, stack)))
  AppRegistry.runApplication('form', {rootTag: 1 as never, initialProps: {}})

  await tap('Write')
  await see('Send')
  await new Promise(done => setTimeout(done, 900))
  await tap('Send', 600)
  await new Promise(done => setTimeout(done, 100))
  expect(sent).toEqual([])
  await tap('Send')
  await see('Write')
  expect(sent).toEqual(['Hi'])

  await tap('Write')
  phone.fabric.emit(await see('Send'), 'topClick', {})
  await see('Write')
  expect(sent).toHaveLength(2)
})
