import {isPhone, phoneOf} from './phoneOf'

test.each([
  ['012-345 6789', {phoneCode: '+60', number: '123456789'}],
  ['+60 12 345 6789', {phoneCode: '+60', number: '123456789'}],
  ['+65 9001 0112', {phoneCode: '+65', number: '90010112'}],
  ['9123 4567', {phoneCode: '+65', number: '91234567'}],
  ['03-8000 1234', undefined],
  ['+44 20 7946 0000', undefined],
  ['12345', undefined],
])('the number %p is %p', (typed, phone) => expect(phoneOf(typed)).toEqual(phone))

test('whom nobody sends a code may have any number', () =>
  expect(['+44 20 7946 0000', '03-8000 1234', 'soon', '12'].map(isPhone)).toEqual([true, true, false, false]))
