/*
 * Checks which names `IconConsumer` draws, and that the list starts with the font's own names.
 */
import {render} from '@testing-library/react'
import {ICONS_LIST} from './Icon'
import {IconConsumer} from './IconConsumer'
import glyphs from './icons.json'

const drawn = (name?: string) => render(<IconConsumer name={name} />).container.textContent

test('the font holds the glyphs in the order of their names, which aliases follow', () => {
  // A glyph's character is computed from its place in the list, so a shifted name would draw a
  // neighbour's picture.
  const names = Object.keys(glyphs)
  expect(ICONS_LIST.slice(0, names.length)).toEqual(names)
  expect(drawn('back')).toBe(drawn('zv-back-android'))
  expect(drawn('zv-whatsapp-color')).toBe(drawn('zv-whatsapp'))
})

// `toString` exists on every plain object, so a bare map lookup would find it.
test.each(['search', 'ZV-SEARCH', 'toString', undefined])('%s is no glyph and draws nothing', name => {
  expect(drawn(name)).toBe('')
})
