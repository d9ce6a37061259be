/*
 * Checks that touchables count repeated and nested presses as they should. The timers are fake, so
 * the throttle's wait can be skipped without slowing the test.
 */
import {act, fireEvent, screen} from '@testing-library/react'
import {Text} from 'react-native'
import {renderInKit} from '../../testing/renderInKit'
import {Touchable} from './Touchable'

jest.useFakeTimers()

test('a double tap on a throttled button counts once', () => {
  const press = jest.fn()
  renderInKit(<Touchable withThrottle onPress={press} />)
  fireEvent.click(screen.getByRole('button'))
  fireEvent.click(screen.getByRole('button'))
  expect(press).toHaveBeenCalledTimes(1)
  // By now the throttle has let go, so the next click counts as a fresh press.
  act(() => jest.advanceTimersByTime(1000))
  fireEvent.click(screen.getByRole('button'))
  expect(press).toHaveBeenCalledTimes(2)
})

test('a press inside a pressable card is the inner control alone, unless that is disabled', () => {
  const card = jest.fn()
  const heart = jest.fn()
  // Only `disabled` differs between the two draws, and the mocks keep their counts from one to the
  // next.
  const draw = (disabled: boolean) => (
    <Touchable onPress={card}>
      <Touchable disabled={disabled} onPress={heart}>
        <Text>Save</Text>
      </Touchable>
    </Touchable>
  )
  const {rerender} = renderInKit(draw(false))
  fireEvent.click(screen.getByText('Save'))
  expect([card.mock.calls.length, heart.mock.calls.length]).toEqual([0, 1])
  rerender(draw(true))
  fireEvent.click(screen.getByText('Save'))
  // The heart stays at 1 while the card goes from 0 to 1: a disabled inner control leaves the
  // press to the card.
  expect([card.mock.calls.length, heart.mock.calls.length]).toEqual([1, 1])
})
