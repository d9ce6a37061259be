/*
 * Runs eight spellings through the parser in one comparison, covering a known prefix, other
 * letters, no letters and no digits.
 */
import {extractLicensePrefixAndNumber} from './extractLicensePrefixAndNumber'

test('licences read as agents write them', () => {
  const licences = ['Ren 01234', 'PEA: 4410', 'e-123', 'Estate Agent 5566', 'cea123', 'E 12-345', '4321', ' ']
  // "Estate Agent" gives REA because its first letter alone matches E, and "E 12-345" keeps only
  // the first run of digits.
  expect(licences.map(licence => Object.values(extractLicensePrefixAndNumber(licence)).join(' '))).toEqual([
    'REN 01234',
    'PEA 4410',
    'REA 123',
    'REA 5566',
    'CEA 123',
    'REA 12',
    'REN 4321',
    'REN ',
  ])
})
