import type {Account} from '@kvt/user/account'
import {isPhone, phoneOf, withoutCode} from './phoneOf'
import {isVerified} from './profile'

test.each([
  ['012-345 6789', {phoneCode: '+60', number: '123456789'}],
  ['+60 12 345 6789', {phoneCode: '+60', number: '123456789'}],
  ['60123456789', {phoneCode: '+60', number: '123456789'}],
  ['0060 12-345 6789', {phoneCode: '+60', number: '123456789'}],
  ['\u202a012–345 6789\u202c', {phoneCode: '+60', number: '123456789'}],
  ['+65 9001 0112', {phoneCode: '+65', number: '90010112'}],
  ['9123 4567', {phoneCode: '+65', number: '91234567'}],
  ['03-8000 1234', undefined],
  ['+44 20 7946 0000', undefined],
  ['12345', undefined],
])('the number %p is %p', (typed, phone) => expect(phoneOf(typed)).toEqual(phone))

test.each([
  ['012-345 6789', '012-345 6789'],
  ['+60123456789', '123456789'],
  ['(+60) 12-345 6789', '12-345 6789'],
  ['60 12-345 6789', '12-345 6789'],
  ['00-60 12-345 6789', '12-345 6789'],
  ['+60 (0)12-345 6789', '(0)12-345 6789'],
  ['+6 012-345 6789', '012-345 6789'],
  ['(+6)012-345 6789', '012-345 6789'],
  ['6 012-345 6789', '012-345 6789'],
  ['+65 9001 0112', '9001 0112'],
  ['9165 0112', '9165 0112'],
  ['6512 3456', '6512 3456'],
  ['\u202a+60–12–345 6789\u202c', '12-345 6789'],
])('the number %p is %p within its country', (typed, number) => expect(withoutCode(typed)).toBe(number))

test('a number that was proved is known again, however it is written', () => {
  const account = {phone: '012-345 6789', phoneCode: '+60', isPhoneVerified: true} as Account
  expect(['+60123456789', '12 345 6789', '012 345 6780'].map(typed => isVerified(typed, account))).toEqual([true, true, false])
})

test('whom nobody sends a code may have any number', () =>
  expect(['+44 20 7946 0000', '03-8000 1234', 'soon', '12'].map(isPhone)).toEqual([true, true, false, false]))
