import {groundOf, isDarkColor} from './isDarkColor'

test.each([
  ['#12355B', true],
  ['#FFC72C', false],
  ['#000', true],
  ['rgb(10, 66, 74)', true],
  ['#FF0000', false],
  ['#7F7F7F', false],
  ['12355B', false],
])('white can be read on %s: %s', (color, is) => expect(isDarkColor(color)).toBe(is))

test.each([
  ['#12355B', {color: '#12355B', isDark: true}],
  ['#ffffff', undefined],
  ['12355B', undefined],
  [null, undefined],
])('a header of %s', (color, ground) => expect(groundOf(color)).toEqual(ground))
