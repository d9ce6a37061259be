import 'expo'
import {createElement, createRef, Fragment, type ReactNode} from 'react'
import {AppRegistry, Text} from 'react-native'
import {gone, leave, phone, see} from '../../scripts/phone/person'
import {GestureRoot} from './GestureRoot'
import {Sheet} from './Sheet'
import {SheetHost} from './SheetHost'
import type {SheetHandle, SheetProps} from './types'

afterEach(leave)

const wait = (ms: number) => new Promise(done => setTimeout(done, ms))
const SLIDE_MS = 1500

async function open(within?: ReactNode) {
  const handle = createRef<SheetHandle<string>>()
  const onDismiss = jest.fn()
  const props: SheetProps<string> = {
    ref: handle,
    'aria-label': 'Sheet',
    onDismiss,
    children: ({data}) => createElement(Fragment, null, createElement(Text, {style: {height: 200}}, data), within),
  }
  const sheet = createElement(Sheet<string>, props)
  AppRegistry.registerComponent(
    'sheet',
    () => () => createElement(GestureRoot, null, createElement(SheetHost, null, createElement(Text, null, 'Page'), sheet)),
  )
  AppRegistry.runApplication('sheet', {rootTag: 1 as never, initialProps: {}})
  while (!handle.current) await wait(10)
  return {...handle.current, onDismiss}
}

test('a press beside a sheet closes it, but not the second one of the double tap that opened it', async () => {
  const {present, onDismiss} = await open()
  const beside = () => phone.fabric.views().find(({props, children}) => props.accessible === false && !children.length)?.family
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now())
  present('First')
  while (!beside()) await wait(10)
  phone.fabric.touch(beside()!, 100)
  now.mockRestore()
  await wait(SLIDE_MS)
  await see('First')
  expect(onDismiss).not.toHaveBeenCalled()
  phone.fabric.touch(beside()!)
  await gone('First')
})

test('a sheet ends as it was last asked to, however soon that was', async () => {
  const {present, dismiss, onDismiss} = await open()
  for (const pause of [0, 50, SLIDE_MS]) {
    present('First')
    await wait(pause)
    dismiss()
    await wait(pause / 10)
    // On a busy machine the first one is gone by now.
    onDismiss.mockClear()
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

test('a sheet that opens from within another lies over it, and is all that a screen reader knows', async () => {
  const inner = createRef<SheetHandle<string>>()
  const props: SheetProps<string> = {
    ref: inner,
    'aria-label': 'Inner',
    children: ({data}) => createElement(Text, {style: {height: 100}}, data),
  }
  const {present, dismiss} = await open(createElement(Sheet<string>, props))
  present('First')
  await see('First')
  await wait(SLIDE_MS)
  inner.current!.present('Second')
  await gone('First')
  await wait(SLIDE_MS)
  await see('Second')
  inner.current!.dismiss()
  await gone('Second')
  await see('First')
  await gone('Page')
  dismiss()
  await see('Page')
})
