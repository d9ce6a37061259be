import 'expo'
import {createElement, createRef} from 'react'
import {AppRegistry, Text} from 'react-native'
import {gone, leave, see} from '../../scripts/phone/person'
import {GestureRoot} from '../start/GestureRoot'
import {Sheet} from './Sheet'
import {SheetHost} from './SheetHost'
import type {SheetHandle, SheetProps} from './types'

afterEach(leave)

const wait = (ms: number) => new Promise(done => setTimeout(done, ms))
const SLIDE_MS = 1500

test('a sheet ends as it was last asked to, however soon that was', async () => {
  const handle = createRef<SheetHandle<string>>()
  const onDismiss = jest.fn()
  const props: SheetProps<string> = {
    ref: handle,
    'aria-label': 'Sheet',
    onDismiss,
    children: ({data}) => createElement(Text, {style: {height: 200}}, data),
  }
  const sheet = createElement(Sheet<string>, props)
  AppRegistry.registerComponent(
    'sheet',
    () => () => createElement(GestureRoot, null, createElement(SheetHost, null, createElement(Text, null, 'Page'), sheet)),
  )
  AppRegistry.runApplication('sheet', {rootTag: 1 as never, initialProps: {}})
  while (!handle.current) await wait(10)
  const {present, dismiss} = handle.current

  for (const pause of [0, 50, SLIDE_MS]) {
    present('First')
    await wait(pause)
    dismiss()
    await wait(pause / 10)
    present('Second')
    await wait(SLIDE_MS)
    await see('Second')
    // For a screen reader, the page is gone meanwhile.
    await gone('Page')
    expect(onDismiss).not.toHaveBeenCalled()
    dismiss()
    await gone('Second')
    expect(onDismiss).toHaveBeenCalledTimes(1)
    await see('Page')

    present('Third')
    await wait(pause)
    dismiss()
    await wait(SLIDE_MS)
    await gone('Third')
    onDismiss.mockClear()
  }
})
