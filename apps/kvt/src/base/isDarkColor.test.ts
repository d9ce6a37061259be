import {isDarkColor} from './isDarkColor'

test.each([
  ['#12355B', true],
  ['#FFC72C', false],
  ['#000', true],
  ['rgb(10, 66, 74)', true],
  ['12355B', false],
])('white can be read on %s: %s', (color, is) => expect(isDarkColor(color)).toBe(is))
