import {fireEvent, render, screen} from '@testing-library/react'
import {Pressable, Text} from 'react-native'
import {Modal} from '.'
import {whenUncovered} from './windows'

// What jsdom lacks: nothing inert takes the focus.
const {focus} = HTMLElement.prototype
HTMLElement.prototype.focus = function (options) {
  if (!this.closest('[inert]')) focus.call(this, options)
}

const leave = jest.fn()
const sheet = (name: string, isLeaving = false) => (
  <Modal key={name} aria-label={name} isLeaving={isLeaving} onRequestClose={() => leave(name)}>
    <Pressable role="button">
      <Text>{`Close ${name}`}</Text>
    </Pressable>
  </Modal>
)
const page = (...sheets: React.ReactNode[]) => (
  <>
    <button>Open</button>
    <input />
    {sheets}
  </>
)
const focused = () => document.activeElement!.textContent
const isInert = (text: string) => screen.getByText(text).closest('[inert]') !== null

test('a window has the keyboard to itself, and none of it from the moment it leaves', () => {
  const {rerender} = render(page())
  screen.getByText('Open').focus()
  rerender(page(sheet('menu')))
  expect([focused(), isInert('Open'), isInert('Close menu')]).toEqual(['Close menu', true, false])
  rerender(page(sheet('menu'), sheet('question')))
  expect([focused(), isInert('Close menu')]).toEqual(['Close question', true])
  fireEvent.keyUp(document, {key: 'Escape'})
  expect(leave.mock.calls).toEqual([['question']])

  // The lower one goes first.
  rerender(page(sheet('menu', true), sheet('question')))
  expect(focused()).toBe('Close question')
  rerender(page(sheet('menu', true), sheet('question', true)))
  expect([focused(), isInert('Open'), isInert('Close menu'), isInert('Close question')]).toEqual(['Open', false, true, true])
  fireEvent.keyUp(document, {key: 'Escape'})
  expect(leave).toHaveBeenCalledTimes(1)
})

test('a field of the page that a window has opened has the focus once that leaves', () => {
  const {rerender} = render(page(sheet('menu')))
  const field = screen.getByRole('textbox')
  whenUncovered(() => field.focus())
  expect(focused()).toBe('Close menu')
  rerender(page(sheet('menu', true)))
  expect(document.activeElement).toBe(field)
})

test('what somebody does in a window is no press and no pull of what has opened it', () => {
  const [press, pull, hear] = [jest.fn(), jest.fn(), jest.fn()]
  render(
    <div onTouchStart={pull}>
      <Pressable onPress={press}>
        <Modal>
          <Text>Only a word</Text>
        </Modal>
      </Pressable>
    </div>,
  )
  const events = ['click', 'touchStart', 'keyDown', 'keyUp'] as const
  for (const event of events) document.addEventListener(event.toLowerCase(), hear, {once: true})
  const word = screen.getByText('Only a word')
  for (const event of events) fireEvent[event](word, {key: 'Enter', changedTouches: [{identifier: 0}]})
  expect([press, pull, hear].map(({mock}) => mock.calls.length)).toEqual([0, 0, events.length])
})
