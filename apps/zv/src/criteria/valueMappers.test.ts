import {mapAvailability, mapBeds, mapLeaseTerms, mapSort, mapSortReversed, reverseMapAvailability} from './valueMappers'

test.each([
  [['2', '3'], 30, 90, ['2', '3']],
  [['0', '2'], -1, 60, ['0', '1', '2']],
  [['3', '4'], 60, -1, ['4', '3']],
  [['4'], 90, -1, ['4']],
  [['1'], -1, 30, ['0', '1']],
])('availability %j is the window from %i to %i days, which reads as %j', (keys, minAvailabilityFrom, maxAvailabilityTo, readBack) => {
  const window = {minAvailabilityFrom, maxAvailabilityTo}
  expect(mapAvailability(keys)).toEqual(window)
  expect(reverseMapAvailability(window)).toEqual(readBack)
})

test('no known availability is no window', () => {
  expect([mapAvailability([]), mapAvailability(['9']), mapAvailability(['9', '8'])]).toEqual([
    {},
    {},
    {minAvailabilityFrom: -1, maxAvailabilityTo: -1},
  ])
})

test.each([
  ['room', ['2'], ['-1']],
  ['ent', undefined, ['1', '2', '3', '4']],
  ['ent', ['2,3'], ['2', '3']],
  ['all', undefined, undefined],
])('rental type "%s" with beds %j asks for %j', (rentalType, beds, expected) => {
  expect(mapBeds(rentalType, beds, [{code: '1'}, {code: '2'}, {code: '3,4'}])).toEqual(expected)
})

test('three years or more are all years up to twenty, each once', () => {
  const {lease_term: terms} = mapLeaseTerms(['3MoreYR', '5YR'])
  expect(terms).toHaveLength(18)
  expect(terms?.slice(0, 4)).toEqual(['5YR', '3YR', '4YR', '6YR'])
  expect([mapLeaseTerms('2YR'), mapLeaseTerms([])]).toEqual([{lease_term: ['2YR']}, {}])
})

test.each(['date_new_to_old', 'date_old_to_new', 'price_high_to_low', 'psf_low_to_high'])(
  'the order "%s" survives the way there and back',
  code => {
    const {sort = '', order} = mapSort(code)
    expect(mapSortReversed(sort, order)).toBe(code)
  },
)
