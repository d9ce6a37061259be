import {leave, phone, see, start, tap, tapOnTop, type} from '../../scripts/phone/person'

afterEach(leave)

test('around a home on the map: to a station, and on to a place of one’s own, which is deleted again', async () => {
  start()
  await tap('More')
  await tap('Developer options')
  await tap('verified on the map')
  await tap('Trains')
  await tap('Show list')
  await tap('Sengkang')
  await see('3 min · 200 m')

  await tap('Add a place')
  await type('raffles')
  await tap(/^Raffles Place Station$/)
  await tap('Work')
  await tap('Save')
  await tap('Change Work')
  await tap('Delete')
  await see('Delete this place?')
  await tapOnTop('Delete')
  await see('Place deleted')
  await tap('Close the map')
  await see('verified on the map')
  expect(phone.problems).toEqual([])
})
