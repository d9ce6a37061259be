/*
 * Checks masking on whole strings, then how allowed values and skipped kinds keep details
 * readable.
 */
import {applyMaskingRN, applyMaskingToString} from './applyMasking'

// Some rows must come back unchanged: seven digits are no phone number, and ranges are passed
// over. Of fourteen digits the first thirteen match, so the final 4 stays.
test.each([
  ['Call 90020112 today', 'Call 9***** today'],
  ['+65 9002 0112', '+6*****'],
  ['(65) 9002-0112', '6*****'],
  ['Unit 1234567', 'Unit 1234567'],
  ['12345678901234', '1*****4'],
  ['me@rooms.example.com for more', 'm*****@***** for more'],
  ['See rooms.com.sg/list now', 'See www.r***** now'],
  ['Line ID: ann88 or mail', 'Line ID******* or mail'],
  ['Line @ann88', 'Line*******'],
  ['LineId ann88', 'LineId*******'],
  ['ไอดีไลด์ ann88', 'ไอดีไลด์*******'],
  ['Better than Otherhomes . SG here', 'Better than ***** here'],
  ['Homes of 1200 - 1500 sqft built 2019-2020', 'Homes of 1200 - 1500 sqft built 2019-2020'],
  ['Two\r\nlines\rhere', 'Two\nlines\nhere'],
])('"%s" is shown as "%s"', (text, shown) => {
  expect(applyMaskingToString(text)).toBe(shown)
})

test('what is allowed, or not looked for, stays readable', () => {
  const text = 'a@b.com 9002 0112'
  // The allowed entry covers the address although its case differs, and phones are skipped.
  expect(applyMaskingToString(text, ['Write to A@B.com'], ['phone'])).toBe(text)
  expect(
    applyMaskingRN(text)
      .segments.filter(({isMasked}) => isMasked)
      .map(({maskingType}) => maskingType),
  ).toEqual(['email', 'phone'])
})
