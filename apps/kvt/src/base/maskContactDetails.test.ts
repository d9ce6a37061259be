import {maskContactDetails} from './maskContactDetails'

test.each([
  ['Write to mei.ling+home@kelmora.example today', 'Write to ...@kelmora.example today'],
  ['Tour: https://tours.com.my/41?a=1 or www.tours.my.', 'Tour: https... or www.t....'],
  ['Call 012-345 6789 now', 'Call 012-34... now'],
  ['Call +60 12 345 6789', 'Call +60 12...'],
  ['Call (03) 2345 6789', 'Call (03) 2...'],
  ['Lot 1234567, RM 1,200,000, e.g. a 3.5-storey house', 'Lot 1234567, RM 1,200,000, e.g. a 3.5-storey house'],
  ['Built 2012 - 2015, 1200 - 1500 sqft', 'Built 2012 - 2015, 1200 - 1500 sqft'],
  ['Free 01.03.2026. RM2500-3000 a month. 1000-1200sf', 'Free 01.03.2026. RM2500-3000 a month. 1000-1200sf'],
  ['RM2500 - 9123.4567', 'RM2500 -...'],
])('%s', (text, masked) => expect(maskContactDetails(text)).toBe(masked))

test('nothing that a lister writes holds it up', () => {
  const before = performance.now()
  for (const piece of ['a.', 'a-', 'a@', '1        ', '1 \n', '+(', '1-a']) maskContactDetails(piece.repeat(3000))
  expect(performance.now() - before).toBeLessThan(1000)
})
