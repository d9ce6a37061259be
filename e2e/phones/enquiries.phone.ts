import {back, gone, leave, phone, see, signIn, start, tap, type} from '../../scripts/phone/person'

afterEach(leave)

test('a guest calls the agent of a result, and finds them among their enquiries', async () => {
  start()
  await tap('My activities')
  await see('Log in to see your enquiries')
  await tap('Home')
  await tap(/^Search by/)
  await type('Tampines')
  await tap('Tampines')
  await tap('Contact agent')
  await tap('Call')

  await signIn()
  await see('We’re starting your call.')
  await gone('We’re starting your call.')

  // Nobody has answered: the other ways are still there.
  await see('Chat on WhatsApp')
  await back()
  await gone('Chat on WhatsApp')
  await back()
  await tap('My activities')
  await see(/^You called/)
  expect(phone.requests.filter(request => request.startsWith('tel:'))).toEqual([expect.stringMatching(/^tel:\+?65\d{8}$/)])
  expect(phone.problems).toEqual([])
})
