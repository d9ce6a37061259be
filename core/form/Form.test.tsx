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
