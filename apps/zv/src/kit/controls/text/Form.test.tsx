import {act, fireEvent, screen} from '@testing-library/react'
import {renderInKit} from '../../testing/renderInKit'
import {SignUp} from './Form.stories'

const field = (name: string) => screen.getByRole('textbox', {name})
const fill = (name: string, value: string) => fireEvent.change(field(name), {target: {value}})
const press = () => act(async () => void fireEvent.click(screen.getByText('Sign up')))
/** What a screen reader tells of the field that has the focus. */
function heard() {
  const input = document.activeElement!
  const description = document.getElementById(input.getAttribute('aria-describedby') ?? '')
  return [input.getAttribute('aria-label'), input.getAttribute('aria-invalid'), description?.textContent]
}

test('a form says what is wrong where it is wrong, and no sooner than it helps', async () => {
  const send = jest.fn(async () => {})
  renderInKit(<SignUp send={send} />)
  fill('E-mail', 'ann')
  expect(screen.queryByText(/Please/)).toBeNull()
  fireEvent.blur(field('E-mail'))
  expect(screen.getByText('Please enter a valid e-mail address')).toBeTruthy()
  expect(screen.queryByText('Please enter your name')).toBeNull()

  await press()
  expect(heard()).toEqual(['Name', 'true', 'Please enter your name'])
  fill('Name', 'Ann')
  fireEvent.keyDown(field('Name'), {key: 'Enter'})
  expect(heard()).toEqual(['E-mail', 'true', 'Please enter a valid e-mail address'])

  fill('E-mail', 'taken@example.com')
  expect(heard()).toEqual(['E-mail', 'false', ''])
  await press()
  expect(heard()).toEqual(['E-mail', 'true', 'This address has an account already'])
  expect(send).toHaveBeenCalledTimes(1)
})

test('it is sent once, keeps what was typed when that fails, and may be sent again', async () => {
  const ends: ((error?: Error) => void)[] = []
  const send = jest.fn(() => new Promise<void>((resolve, reject) => ends.push(error => (error ? reject(error) : resolve()))))
  renderInKit(<SignUp send={send} />)
  fill('Name', 'Ann')
  fill('E-mail', 'ann@example.com')
  await press()
  fireEvent.keyDown(field('E-mail'), {key: 'Enter'})
  expect(send).toHaveBeenCalledTimes(1)
  await act(async () => ends[0](new Error('down')))
  expect(screen.getByRole('alert').textContent).toMatch(/Please try again/)

  await act(async () => void fireEvent.keyDown(field('E-mail'), {key: 'Enter'}))
  await act(async () => ends[1]())
  expect(screen.getByText('Welcome, Ann')).toBeTruthy()
})
