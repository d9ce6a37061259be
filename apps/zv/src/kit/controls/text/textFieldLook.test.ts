import {Light} from '../../styles/colors'
import {textInputLook} from './textFieldLook'

test.each([
  ['default', false, undefined, 1, 'zv_grey_medium'],
  ['default', true, undefined, 2, 'zv_black'],
  ['default', true, 'Too short', 1, 'zv_orange'],
  ['default', false, '', 1, 'zv_orange'],
  ['teal', false, undefined, 1, 'zv_white'],
  ['teal', true, undefined, 2, 'zv_white'],
  ['teal', false, 'Too short', 2, 'zv_orange'],
] as const)('border of a %s field, focused %p, with the error %p', (theme, isFocused, error, borderWidth, color) => {
  expect(textInputLook(theme, Light, {isFocused, error, editable: true}).border).toEqual({borderWidth, borderColor: Light[color]})
})
