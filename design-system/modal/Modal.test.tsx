import {act, fireEvent, render, screen} from '@testing-library/react'
import {createRef} from 'react'
import {Modal, type ModalHandle} from './Modal'

beforeEach(() => void jest.useFakeTimers())
afterEach(() => void jest.useRealTimers())

const mask = () => document.querySelector('[aria-hidden=true]')!
const isOpen = () => screen.queryByText('Card') !== null

test.each([
  [true, false],
  [false, true],
])('a press beside the card or the Escape key, when that may close it (%s)', (pressMaskToDismiss, staysOpen) => {
  const ref = createRef<ModalHandle>()
  render(
    <Modal ref={ref} pressMaskToDismiss={pressMaskToDismiss}>
      <Modal.Header.Title>Card</Modal.Header.Title>
    </Modal>,
  )
  // The second press of the double tap that opened it.
  fireEvent.click(mask())
  expect(isOpen()).toBe(true)
  jest.advanceTimersByTime(400)
  fireEvent.click(mask())
  expect(isOpen()).toBe(staysOpen)

  act(() => ref.current!.open())
  fireEvent.keyUp(document, {key: 'Escape'})
  expect(isOpen()).toBe(staysOpen)

  act(() => ref.current!.close())
  expect(isOpen()).toBe(false)
})
