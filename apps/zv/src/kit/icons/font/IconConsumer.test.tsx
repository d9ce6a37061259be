import {render} from '@testing-library/react'
import glyphMap from './generated/glyphMap.json'
import {ICONS_LIST} from './Icon'
import {IconConsumer} from './IconConsumer'

const drawn = (name?: string) => render(<IconConsumer name={name} />).container.textContent

test('every name has a glyph of the font, aliases that of another name', () => {
  const glyphs = new Set(Object.values(glyphMap).map(code => String.fromCodePoint(code)))
  expect(glyphs.size).toBe(Object.keys(glyphMap).length)
  expect(ICONS_LIST.filter(name => !glyphs.has(drawn(name)!))).toEqual([])
  expect(drawn('back')).toBe(drawn('zv-back-android'))
  expect(drawn('zv-whatsapp-color')).toBe(drawn('zv-whatsapp'))
})

test.each(['search', 'ZV-SEARCH', 'toString', undefined])('%s is no glyph and draws nothing', name => {
  expect(drawn(name)).toBe('')
})
