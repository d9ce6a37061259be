import {gone, leave, phone, see, start, tap, type} from '../../scripts/phone/person'

afterEach(leave)

test('somebody finds an agent by name, learns what “verified” means, and opens the profile', async () => {
  start()
  await tap('More')
  await tap('Find agents')
  await type('Teo', 'Name or agency')
  await tap('Search for “Teo”')
  await tap('Verified agent')
  await see('This agent is who they say they are')
  await tap('Close')
  await gone('This agent is who they say they are')
  await tap(/ Teo$/)
  await see(/^About /)
  expect(phone.problems).toEqual([])
})
