import {isEmail, isPassword} from './validation'

test.each([
  ['mei.ling+home@mail.kelmora-homes.com.my', true],
  ['a_b+-c@d.co', true],
  ['mei..ling@kelmora.my', false],
  ['.mei@kelmora.my', false],
  ['mei@kelmora', false],
  ['mei@kelmora.m', false],
  ['mei@kelmora.my1', false],
  ['mei ling@kelmora.my', false],
])('%s is an address: %s', (text, is) => expect(isEmail(text)).toBe(is))

test('a long text without an end is no address within a moment', () => {
  const before = performance.now()
  for (const text of ['a'.repeat(3000), `a@${'b.'.repeat(1500)}`, `a@${'b-'.repeat(1500)}`]) expect(isEmail(text)).toBe(false)
  expect(performance.now() - before).toBeLessThan(1000)
})

test.each([
  ['Kuala 1 é', true],
  ['kuala123', false],
  ['KUALA123', false],
  ['Kualalum', false],
  ['Kuala12', false],
])('%s is a password: %s', (text, is) => expect(isPassword(text)).toBe(is))
