import {fireEvent, render, screen} from '@testing-library/react'
import {type GestureResponderEvent, TextInput} from 'react-native'
import {Form} from './Form'

interface Press {
  pressedAt?: number
  typed?: string
}

test('who sends a wrong address with the return key is still in its field', async () => {
  const form = new Form({values: {email: 'nobody'}, check: () => ({email: 'No address'}), send: async () => {}})
  const {errorText: _, ...field} = form.text('email')
  render(<TextInput {...field} />)
  const input = screen.getByRole('textbox')
  input.focus()
  fireEvent.keyDown(input, {key: 'Enter'})
  await new Promise(done => setTimeout(done, 10))
  expect(form.errorOf('email')).toBe('No address')
  expect(document.activeElement).toBe(input)
})

test.each([
  ['touched before the form showed, though the app hears of it late', {pressedAt: 900}, false],
  ['touched before anybody can have read it', {pressedAt: 1700}, false],
  ['was made by somebody who has read it', {pressedAt: 1850}, true],
  ['was made by somebody who has typed', {pressedAt: 1100, typed: 'Hello'}, true],
  ['was a key’s or a screen reader’s', {}, true],
])('a press sends what stood there from the beginning, or not: it %s', async (_, {pressedAt, typed}: Press, isHeard) => {
  const draw = jest.spyOn(globalThis, 'requestAnimationFrame').mockReturnValue(0)
  const send = jest.fn(async () => {})
  const form = new Form({values: {message: 'Hi'}, check: () => ({}), send})
  form.show()
  // A busy device.
  const now = jest.spyOn(performance, 'now').mockReturnValue(1000)
  draw.mock.lastCall![0](1000)
  now.mockReturnValue(5000)
  if (typed) form.text('message').onChangeText(typed)
  const nativeEvent = pressedAt ? {detail: 1, timeStamp: pressedAt} : {detail: 0, timeStamp: 1100}
  await form.submit({nativeEvent} as unknown as GestureResponderEvent)
  expect(send).toHaveBeenCalledTimes(isHeard ? 1 : 0)
  jest.restoreAllMocks()
})
