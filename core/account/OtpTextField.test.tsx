import {act, fireEvent, render, screen} from '@testing-library/react'
import {OtpTextField} from './OtpTextField'

test.each([
  ['a further digit', '12', '123', '123'],
  ['a code with a gap', '', '123 456', '123456'],
  ['a whole message', '', '123456 is your code. It is valid for 10 minutes.', '123456'],
  ['a message behind a wrong code', '111111', '111111Your code for 2 devices: 123456', '123456'],
  ['the first digit after a wrong code', '111111', '1111112', '2'],
  ['that digit where a finger has put the caret', '111111', '1211111', '2'],
  ['the last digit there', '12345', '192345', '123459'],
  ['a code behind digits typed before', '12', '12345678', '345678'],
  ['a code that the phone fills in over them', '15', '123415', '123415'],
  ['a digit taken back', '111111', '11111', '11111'],
])('takes %s', (_, value, text, code) => {
  const onValueChange = jest.fn()
  render(<OtpTextField label="Code" value={value} onValueChange={onValueChange} />)
  fireEvent.change(screen.getByLabelText('Code'), {target: {value: text}})
  expect(onValueChange).toHaveBeenCalledWith(code)
})

test('a press on any box leaves the caret behind the last digit', () => {
  render(<OtpTextField label="Code" value="123" onValueChange={() => {}} />)
  const field = screen.getByLabelText<HTMLInputElement>('Code')
  act(() => field.focus())
  field.setSelectionRange(1, 1)
  fireEvent.select(field)
  expect(field.selectionStart).toBe(3)
})

test('whoever presses Enter before the last digit goes on typing', async () => {
  render(<OtpTextField label="Code" value="123" onValueChange={() => {}} />)
  const field = screen.getByLabelText('Code')
  act(() => field.focus())
  fireEvent.keyDown(field, {key: 'Enter'})
  await new Promise(done => setTimeout(done, 10))
  expect(document.activeElement).toBe(field)
})
