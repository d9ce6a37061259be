import {back, gone, leave, phone, see, start, tap, type} from '../../scripts/phone/person'

afterEach(leave)

test('from a place to its homes, into one, its details and pictures, and back', async () => {
  start()
  await tap(/^Search by/)
  await type('Tampines')
  await tap('Tampines')
  await see(/^\d+ residential properties for sale$/)

  await tap(/^S\$ [\d,]+$/)
  await tap('See all details')
  await see(/on the lease$/)
  await back()
  await tap(/^Photo 1/)
  await see('Close')
  await back()

  phone.connect(false)
  await back()
  await tap(/^S\$ [\d,]+$/)
  await back()
  await back()
  await gone('Search results')
  expect(phone.problems).toEqual([])
}, 600_000)
