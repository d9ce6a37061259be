import {fireEvent, screen} from '@testing-library/react'
import './radioKeys'

const radio = (name: string) => screen.getByRole('radio', {name})

beforeEach(() => {
  const radios = ['One', 'Two', 'Three'].map(name => `<div role="radio" tabindex="0" aria-checked="${name === 'Two'}">${name}</div>`)
  document.body.innerHTML = `<button>Before</button><div role="radiogroup">${radios.join('')}</div><button>After</button>`
})

test('arrows lead through a group of radios, round its ends', () => {
  radio('Two').focus()
  for (const [key, name] of [
    ['ArrowDown', 'Three'],
    ['ArrowRight', 'One'],
    ['ArrowUp', 'Three'],
  ]) {
    fireEvent.keyDown(document.activeElement!, {key})
    expect(document.activeElement).toBe(radio(name))
  }
})

test('the Tab key comes to what is chosen, and goes on behind the group', async () => {
  fireEvent.keyDown(screen.getByText('Before'), {key: 'Tab'})
  radio('One').focus()
  expect(document.activeElement).toBe(radio('Two'))
  fireEvent.keyDown(radio('Two'), {key: 'Tab'})
  expect(screen.getAllByRole('radio').map(({tabIndex}) => tabIndex)).toEqual([-1, 0, -1])
  await new Promise(done => setTimeout(done))
  expect(screen.getAllByRole('radio').map(({tabIndex}) => tabIndex)).toEqual([0, 0, 0])
})
