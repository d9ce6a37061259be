/*
 * Checks how agentMobileOf brings differently written numbers into one international form.
 */
import {agentMobileOf} from './contactAtoms'

// '6590 0201' has only eight digits, so its 65 isn't taken for the country's code and another is
// put before it.
test.each([
  [{mobile: '+65 9002-0112', mobileCountry: '65'}, '+6590020112'],
  [{mobile: '(+65) 9002-0112', mobileCountry: '65'}, '+6590020112'],
  [{mobile: '6590 0201', mobileCountry: '65'}, '+6565900201'],
  [{mobile: '6590020112', mobileCountry: '65'}, '+6590020112'],
  [{mobile: '012-345 6789', mobileCountry: '+60'}, '+60123456789'],
  [{mobile: '080 020 0112', mobileCountry: '66'}, '+66800200112'],
  [{mobile: '*31#', mobileCountry: '65'}, ''],
  [{}, ''],
])('%j is called at %p', (contact, number) => {
  expect(agentMobileOf(contact)).toBe(number)
})
