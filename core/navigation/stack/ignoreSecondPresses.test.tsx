import {createEvent, fireEvent} from '@testing-library/react'
import './ignoreSecondPresses'

let now = 0
const heard = jest.fn()
const [page, next] = ['page', 'next'].map(name => {
  const element = document.createElement('main')
  element.innerHTML = '<button></button><textarea></textarea>'
  for (const type of ['click', 'keydown']) element.addEventListener(type, () => heard(name))
  return document.body.appendChild(element)
})

// jsdom moves nothing.
let slides = false
Element.prototype.getAnimations = () => (slides ? [{} as Animation] : [])

function send(type: 'click' | 'keyDown', on: Element, pause: number, details: object) {
  const event = createEvent[type](on, details)
  Object.defineProperty(event, 'timeStamp', {value: (now += pause)})
  fireEvent(on, event)
}
const click = (on: Element, pause: number, x = 0) =>
  send('click', on.firstElementChild!, pause, {detail: 1, clientX: 100 + x, clientY: 100})
const key = (on: Element, pause: number, name: string, repeat = false) => send('keyDown', on, pause, {key: name, repeat})

beforeEach(() => {
  now += 10_000
  page.removeAttribute('inert')
  heard.mockClear()
})
const open = () => page.setAttribute('inert', '')

test.each([
  ['the second of a double tap', 150, 5, false],
  ['a press elsewhere, as soon as the page can be seen', 20, 120, true],
  ['a press on the same place, once it was seen', 400, 0, true],
])('%s', (_, pause, x, counts) => {
  click(page, 0)
  open()
  click(next, pause, x)
  expect(heard.mock.calls.flat()).toEqual(counts ? ['page', 'next'] : ['page'])
})

test('a page that comes with an answer takes no second press on a button that has changed while it waited', () => {
  click(page, 0)
  page.firstElementChild!.replaceWith(document.createElement('button'))
  open()
  slides = true
  click(next, 400)
  expect(heard.mock.calls.flat()).toEqual(['page'])
  slides = false
  click(next, 50)
  expect(heard.mock.calls.flat()).toEqual(['page', 'next'])
})

test('who is back where they pressed may press again at once', () => {
  click(page, 0)
  open()
  page.removeAttribute('inert')
  click(page, 50)
  expect(heard).toHaveBeenCalledTimes(2)
})

test('a key that is held or pressed twice presses once; who types in between means it', () => {
  const [button, text] = page.children
  key(button, 0, 'Enter')
  key(button, 500, 'Enter', true)
  expect(heard).toHaveBeenCalledTimes(1)
  open()
  key(next, 600, 'Enter')
  expect(heard).toHaveBeenCalledTimes(2)

  page.removeAttribute('inert')
  key(button, 1000, 'Enter')
  open()
  key(next, 100, 'Enter')
  expect(heard).toHaveBeenCalledTimes(3)
  key(next, 50, '5')
  key(next, 50, 'Enter')
  expect(heard).toHaveBeenCalledTimes(5)

  key(text, 1000, 'Enter')
  key(text, 500, 'Enter', true)
  expect(heard).toHaveBeenCalledTimes(7)
})
