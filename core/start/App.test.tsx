import {render, screen} from '@testing-library/react'
import {App} from './App'

test('starts', () => {
  render(<App />)
  expect(screen.getByText(/Zorvani/)).toBeTruthy()
})
