import {back, leave, phone, see, start, tap, tapUntil} from '../../scripts/phone/person'

afterEach(leave)

test('from results over the map into its clusters, to a pin and its home, and back to the pin', async () => {
  // The map would begin with the few homes around the user.
  phone.permission = 'denied'
  start()
  await tap(/^Search by/)
  await tap('Location')
  await tap(/^Anywhere in/)
  await tap('Map view')
  await see(/^[\d,]+ listings in this area$/)

  const price = /^S\$[\d.]+[KM]?$/
  await tapUntil(price, /^\d+ listings$/)
  await tap(price)
  const card = /^\d+ listings? at /
  await see(card)
  await tap(/^S\$ [\d,]+$/)
  await see('Property details')
  await back()
  await see(card)
  expect(phone.problems).toEqual([])
})

test('from the new launches below their map to one of them, and back to the list', async () => {
  start()
  await tap('New launches')
  await tap('Map view')
  await see(/^\d+ listings in this area$/)
  await tap(/^S\$ [\d,]+$/)
  await see('Property details')
  await back()
  await see(/^\d+ listings in this area$/)
  await tap('Close')
  await tap('Show list')
  await see(/^S\$ [\d,]+$/)
  expect(phone.problems).toEqual([])
})
