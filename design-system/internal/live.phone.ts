import 'expo'
import {createElement, useState} from 'react'
import {AppRegistry, Text} from 'react-native'
import {leave, phone, see} from '../../scripts/phone/person'
import {LiveView} from './Live'

afterEach(leave)

test.each([
  ['news', {role: 'status' as const}, ['S$ 1', 'S$ 2']],
  ['a value that was there before', {'aria-live': 'polite' as const}, ['S$ 2']],
])('%s', async (_, props, said) => {
  let change = (_price: string) => {}
  function Price() {
    const [price, setPrice] = useState('S$ 1')
    change = setPrice
    return createElement(LiveView, props, createElement(Text, null, price))
  }
  const {length} = phone.announced
  AppRegistry.registerComponent('price', () => Price)
  AppRegistry.runApplication('price', {rootTag: 1 as never, initialProps: {}})
  await see('S$ 1')
  change('S$ 2')
  await see('S$ 2')
  expect(phone.announced.slice(length)).toEqual(said)
})
