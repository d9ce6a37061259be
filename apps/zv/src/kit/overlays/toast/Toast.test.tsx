/*
 * Tests the toast store and its host together: how one toast replaces another, how long it stays,
 * where the keyboard goes and how high it stands. The store is a module variable, so a toast still
 * up at the end of one test is there when the next one begins. Timers are fake, and time passes
 * through wait.
 */
import {act, fireEvent, screen} from '@testing-library/react'
import {showFooter} from '@/core/navigation/footer'
import {renderInKit} from '../../testing/renderInKit'
import {Toast} from './Toast'
import {ToastHost} from './ToastHost'

jest.useFakeTimers()

/**
 * Wrapped in act so that React has drawn what the timers changed before the next assertion.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms))

test('one toast at a time, each told when it has gone', () => {
  const gone: string[] = []
  const show = (message: string, visibilityTime?: number) =>
    act(() => Toast.show({props: {message}, visibilityTime, onHide: () => gone.push(message)}))
  renderInKit(<ToastHost />)
  show('first')
  // Showing the second hides the first, which calls its onHide at once, without any time passing.
  show('second', 3000)
  expect(screen.queryByText('first')).toBeNull()
  expect(gone).toEqual(['first'])
  wait(2999)
  expect(gone).toEqual(['first'])
  wait(1)
  // The step before ends the 3000 ms and starts the leaving. This one outlasts the movement, after
  // which the store is empty and the text is gone.
  wait(1000)
  expect(gone).toEqual(['first', 'second'])
  expect(screen.queryByText('second')).toBeNull()
})

test('a toast waits for who is on its button', () => {
  const undo = jest.fn()
  renderInKit(<ToastHost />)
  act(() => Toast.show({props: {message: 'Deleted', buttonList: [{title: 'Undo', onPress: undo}]}}))
  const button = screen.getByRole('button', {name: 'Undo'})
  act(() => button.focus())
  // Far beyond the default time of 4000 ms, yet the focused button must still be there to click.
  wait(60_000)
  fireEvent.click(button)
  expect(undo).toHaveBeenCalledTimes(1)
  act(() => button.blur())
  // Once the focus has left, a toast with a button still stands after 9 seconds and is gone by 11.
  wait(9000)
  expect(screen.getByText('Deleted')).toBeTruthy()
  wait(2000)
  expect(screen.queryByText('Deleted')).toBeNull()
})

test('the next Tab leads to what a toast offers, and another one back', () => {
  renderInKit(
    <>
      <button type="button">Remove</button>
      <button type="button">Further down</button>
      <ToastHost />
    </>,
  )
  const remove = screen.getByRole('button', {name: 'Remove'})
  act(() => remove.focus())
  act(() => Toast.show({props: {message: 'Removed', actionButton: {title: 'Undo'}}}))
  // fireEvent sends the key event but does not move the focus as a browser would, so any change of
  // focus here comes from the code under test. That is why the third Tab stays on Remove: the
  // toast is offered once.
  const tab = () => act(() => void fireEvent.keyDown(document.activeElement!, {key: 'Tab'}))
  tab()
  expect(document.activeElement?.textContent).toBe('Undo')
  tab()
  expect(document.activeElement).toBe(remove)
  tab()
  expect(document.activeElement).toBe(remove)
})

test('a toast stands above the foot of the screen in front, whichever of two screens reports first', () => {
  renderInKit(<ToastHost />)
  // The status element is drawn even without a toast, and its parent carries the bottom offset.
  const bottom = () => getComputedStyle(screen.getByRole('status').parentElement!).bottom
  let leaveTabs = () => {}
  let leaveFilters = () => {}
  act(() => void (leaveTabs = showFooter(61)))
  act(() => void (leaveFilters = showFooter(90)))
  // The first footer goes after the second has come, and must not take the second one's 90 with
  // it.
  act(leaveTabs)
  expect(bottom()).toBe('90px')
  act(leaveFilters)
  expect(bottom()).toBe('0px')
})
