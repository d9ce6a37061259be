import {act, fireEvent, render, screen} from '@testing-library/react'
import {createRef} from 'react'
import {Modal, type ModalHandle} from './Modal'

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
  fireEvent.click(mask())
  expect(isOpen()).toBe(staysOpen)

  act(() => ref.current!.open())
  fireEvent.keyUp(document, {key: 'Escape'})
  expect(isOpen()).toBe(staysOpen)

  act(() => ref.current!.close())
  expect(isOpen()).toBe(false)
})
