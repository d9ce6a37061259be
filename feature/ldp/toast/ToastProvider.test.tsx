/*
 * Checks, on fake timers, how long a message stays and which of several mounted providers shows
 * it.
 */
import {act, render, screen} from '@testing-library/react'
import {ToastProvider} from './ToastProvider'
import {ToastService} from './ToastService'

jest.mock('react-native-safe-area-context', () => ({useSafeAreaInsets: () => ({bottom: 0})}))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const texts = () => screen.queryAllByRole('status').map(({textContent}) => textContent)
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds))

test('a message stays four seconds, and the next one may follow', () => {
  render(<ToastProvider />)
  act(() => ToastService.show({text: 'Reported', onHide: () => ToastService.show({text: 'Thank you', duration: 100})}))
  // At 4300 the message is already fading but still mounted; it goes at 4400, given fades of 200.
  wait(4300)
  expect(texts()).toEqual(['Reported'])
  wait(200)
  expect(texts()).toEqual(['Thank you'])
  // The second message needs two fades and its own 100, which makes 500.
  wait(500)
  expect(texts()).toEqual([])
})

test('messages go to the page on top, also after another one has closed', () => {
  const {container: below} = render(<ToastProvider />)
  const above = render(<ToastProvider />)
  act(() => ToastService.show({text: 'above'}))
  expect([below.textContent, above.container.textContent]).toEqual(['', 'above'])
  // Unmounting takes the upper page off the stack, so the next message reaches the one below.
  above.unmount()
  act(() => ToastService.show({text: 'below'}))
  expect(below.textContent).toBe('below')
})
