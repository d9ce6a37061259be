/*
 * Checks the text field and the search field through the DOM: focus, accessible names, border
 * colours, selection, the counter and the clear button. Most tests start from small builders that
 * take props or text, so that a rerender changes just that. Where focus or selection may settle
 * later, fake timers are run to the end before the result is read.
 */
import {act, fireEvent, render, screen} from '@testing-library/react'
import {SearchField} from './SearchField'
import {TextField, type TextFieldProps} from './TextField'

/**
 * The input is uncontrolled and no length is passed, so the counter knows nothing of "Home". The
 * title is the only source of the input's name.
 */
const field = (props: TextFieldProps = {}, onPress?: () => void) => (
  <TextField {...props}>
    <TextField.TitleLayout>
      <TextField.TitleLayout.Title>Name</TextField.TitleLayout.Title>
    </TextField.TitleLayout>
    <TextField.InputLayout testID="row" onPress={onPress}>
      <TextField.InputLayout.Text>RM</TextField.InputLayout.Text>
      <TextField.InputLayout.Input defaultValue="Home" />
    </TextField.InputLayout>
    <TextField.HelperLayout.Counter />
  </TextField>
)

// The click lands on the prefix and bubbles to the row, which focuses the input and then calls the
// handler once.
test('a press anywhere on the row leads to the input, which is called by its title', () => {
  const press = jest.fn()
  render(field({}, press))
  fireEvent.click(screen.getByText('RM'))
  expect(document.activeElement).toBe(screen.getByRole('textbox', {name: 'Name'}))
  expect(press).toHaveBeenCalledTimes(1)
})

// The columns are the name, the props, whether the input gets focus, and the border. The rows fix
// the precedence: error wins over disabled, and disabled wins over focus.
test.each<[string, TextFieldProps, boolean, string]>([
  ['normal', {}, false, 'rgb(115, 125, 135)'],
  ['focused', {}, true, 'rgb(40, 44, 46)'],
  ['disabled', {disabled: true}, true, 'rgb(193, 201, 210)'],
  ['in error', {error: true}, true, 'rgb(194, 0, 0)'],
  ['in error and disabled', {error: true, disabled: true}, false, 'rgb(194, 0, 0)'],
])('the border of a field that is %s', (_, props, focus, border) => {
  render(field(props))
  if (focus) fireEvent.focus(screen.getByRole('textbox'))
  expect(getComputedStyle(screen.getByTestId('row')).borderTopColor).toBe(border)
  expect(screen.getByRole<HTMLInputElement>('textbox').readOnly).toBe(Boolean(props.disabled))
})

// The timers run before the check, so that a blur which comes late would be noticed.
test('who has sent a text can go on typing, where the field says so', () => {
  jest.useFakeTimers()
  render(
    <TextField>
      <TextField.InputLayout.Input aria-label="Place" submitBehavior="submit" />
    </TextField>,
  )
  const input = screen.getByRole('textbox')
  act(() => input.focus())
  fireEvent.keyDown(input, {key: 'Enter'})
  act(() => jest.runAllTimers())
  jest.useRealTimers()
  expect(document.activeElement).toBe(input)
})

// The old text must be selected by the first key, before any timer has run. After "k" has replaced
// "Bedok", the timers must not select again, or the next letter would wipe out the first. A new
// focus does select the "k".
test('whoever types as soon as a field has the focus replaces its text, and keeps the first letter', () => {
  jest.useFakeTimers()
  render(
    <TextField>
      <TextField.InputLayout.Input aria-label="Place" defaultValue="Bedok" autoFocus selectTextOnFocus />
    </TextField>,
  )
  const input = screen.getByRole<HTMLInputElement>('textbox')
  const selected = () => input.value.slice(input.selectionStart!, input.selectionEnd!)
  fireEvent.keyDown(input, {key: 'k'})
  expect(selected()).toBe('Bedok')
  fireEvent.change(input, {target: {value: 'k'}})
  act(() => jest.runAllTimers())
  expect(selected()).toBe('')
  act(() => input.blur())
  act(() => input.focus())
  act(() => jest.runAllTimers())
  jest.useRealTimers()
  expect(selected()).toBe('k')
})

// Both numbers fall back to 0 when the caller passes none.
test('the counter shows what the caller counts', () => {
  const {rerender} = render(field())
  expect(screen.getByText('0/0')).toBeTruthy()
  rerender(field({currentLength: 12, maxLength: 50}))
  expect(screen.getByText('12/50')).toBeTruthy()
})

// With no input inside, the row is a combobox that Enter can press.
test('a search box without an input can be pressed by key, and cleared while it holds text', () => {
  const open = jest.fn()
  const clear = jest.fn()
  const box = (text: string) => (
    <SearchField currentLength={text.length}>
      <SearchField.InputLayout onPress={open}>
        <SearchField.InputLayout.ClearButton onPress={clear} />
      </SearchField.InputLayout>
    </SearchField>
  )
  const {rerender} = render(box('Bangsar'))
  const row = screen.getByRole('combobox')
  act(() => row.focus())
  fireEvent.keyDown(row, {key: 'Enter'})
  fireEvent.keyUp(row, {key: 'Enter'})
  expect(open).toHaveBeenCalledTimes(1)

  fireEvent.click(screen.getByRole('button', {name: 'Clear'}))
  // open is still at 1: a press on the clear button doesn't reach the row around it.
  expect([clear.mock.calls.length, open.mock.calls.length]).toEqual([1, 1])
  rerender(box(''))
  expect(screen.queryByRole('button')).toBeNull()
})
