/*
 * Checks that loading blocks presses by mouse and by keyboard, by trying the same events on an
 * idle button first.
 */
import {fireEvent, render, screen} from '@testing-library/react'
import {Button} from './Button'

test('a loading button cannot be pressed, whoever tries', () => {
  const send = jest.fn()
  const button = (loading: boolean) => (
    <Button loading={loading} onPress={send}>
      <Button.Text>Send</Button.Text>
    </Button>
  )
  const {rerender} = render(button(false))
  const press = () => {
    fireEvent.click(screen.getByRole('button', {name: 'Send'}))
    fireEvent.keyDown(screen.getByRole('button'), {key: 'Enter'})
    fireEvent.keyUp(screen.getByRole('button'), {key: 'Enter'})
  }
  press()
  // The idle round must give at least one press, or the loading round would prove nothing by
  // adding none.
  const pressesWhileIdle = send.mock.calls.length
  rerender(button(true))
  press()
  expect(pressesWhileIdle).toBeGreaterThan(0)
  expect(send).toHaveBeenCalledTimes(pressesWhileIdle)
})
