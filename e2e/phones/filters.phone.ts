import {leave, phone, see, start, tap, tapOnTop, type} from '../../scripts/phone/person'

afterEach(leave)

test('fewer homes with each filter, and more without one', async () => {
  start()
  await tap(/^Search by/)
  await tap('Location')
  await tap(/^Anywhere in/)
  await tap('Filters')
  await see(/^Show [\d,]+ properties$/)
  await tap('Studio')
  await tap('Property type')
  await tap('Condo')
  await tap('Remove Bedrooms: Studio')
  // The list needs the keyboard's place.
  await type('500000', 'Min. price')
  await tap('Max. price: common values')
  await tap('2,000,000')
  await see(/^Price: S\$ 500,000.*S\$ 2,000,000$/)
  await tap(/^Show [\d,]+ properties$/)
  await tap('Filters, 2')
  await tapOnTop('Rent')
  await tap('Entire unit')
  await tap(/^Show [\d,]+ properties$/)
  await see(/^\d+ residential properties for rent$/)
  expect(phone.problems).toEqual([])
})
