import 'expo'
import {NavigationContainer, useNavigation} from '@react-navigation/native'
import {type ComponentType, createElement, useState} from 'react'
import {AppRegistry, Text} from 'react-native'
import {LiveView} from '@/design-system/internal/Live'
import {leave, phone, see, tap} from '../../../scripts/phone/person'
import {createStack} from './createStack'

afterEach(leave)

function open(components: Record<string, ComponentType>) {
  const Stack = createStack()
  const screens = Object.entries(components).map(([name, component]) => createElement(Stack.Screen, {key: name, name, component}))
  const stack = {screenOptions: {headerShown: false, animation: 'none'} as const, children: screens}
  AppRegistry.registerComponent('pages', () => () => createElement(NavigationContainer, null, createElement(Stack.Navigator, stack)))
  AppRegistry.runApplication('pages', {rootTag: 1 as never, initialProps: {}})
}

test('the second press of a double tap opens nothing on the page that the first one brought; a press after it counts', async () => {
  const page = (title: string, next: string) =>
    function Page() {
      const {navigate} = useNavigation<{navigate(name: string): void}>()
      return createElement(Text, {onPress: () => navigate(next)}, title)
    }
  open({
    first: page('To the second', 'second'),
    second: page('To the third', 'third'),
    third: page('The end', 'third'),
  })

  await tap('To the second')
  await tap('To the third', 100)
  await new Promise(done => setTimeout(done, 100))
  await see('To the third')
  await tap('To the third', 200)
  await see('The end')
})

test('what comes on a page below another one is said once somebody is back', async () => {
  let find = (_homes: string) => {}
  function Results() {
    const {navigate} = useNavigation<{navigate(name: string): void}>()
    const [homes, setHomes] = useState('2 homes')
    find = setHomes
    return createElement(LiveView, {role: 'status'}, createElement(Text, {onPress: () => navigate('home')}, homes))
  }
  function Home() {
    const {goBack} = useNavigation()
    return createElement(Text, {onPress: goBack}, 'A home')
  }
  open({results: Results, home: Home})
  const {length} = phone.announced
  await tap('2 homes')
  await see('A home')
  find('3 homes')
  await new Promise(done => setTimeout(done, 100))
  expect(phone.announced.slice(length)).toEqual(['2 homes'])
  await tap('A home')
  await see('3 homes')
  expect(phone.announced.slice(length)).toEqual(['2 homes', '3 homes'])
})
