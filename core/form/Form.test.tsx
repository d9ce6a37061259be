import {fireEvent, render, screen} from '@testing-library/react'
import {TextInput} from 'react-native'
import {Form} from './Form'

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

test('what stands in a form that has just come up is sent once somebody can have read it, or has typed', async () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(0)
  const send = jest.fn(async () => {})
  const open = () => {
    const form = new Form({values: {message: 'Hi'}, check: () => ({}), send})
    form.show()
    return form
  }
  const [read, typed] = [open(), open()]
  now.mockReturnValue(600)
  await read.submit()
  expect(send).not.toHaveBeenCalled()
  typed.text('message').onChangeText('Hello')
  await typed.submit()
  expect(send).toHaveBeenCalledTimes(1)
  now.mockReturnValue(900)
  await read.submit()
  expect(send).toHaveBeenCalledTimes(2)
  now.mockRestore()
})
