import {back, forgetAll, gone, leave, phone, see, signIn, start, startAgain, tap, tapOnTop, type} from '../../scripts/phone/person'

afterEach(leave)

test('a guest signs in, and WhatsApp opens with the agent', async () => {
  start()
  await tap(/^Search by/)
  await type('Tampines')
  await tap('Tampines')
  await tap(/^S\$ [\d,]+$/)
  await tap('Contact agent')
  await tap('Chat on WhatsApp')
  expect(phone.announced.slice(-2)).toEqual([expect.stringMatching(/^[\d,]+ residential properties for sale$/), 'Contact agent'])

  await signIn()

  await see('Contact agent')
  const told = async () => (await (await fetch(`${phone.origin}/sandbox/enquiries`)).json()).enquiries
  while ((await told()).length === 0) await new Promise(done => setTimeout(done, 10))
  expect(await told()).toMatchObject([{enquiryType: 'WhatsApp', actionFrom: phone.OS.toUpperCase()}])
  const chats = phone.requests.filter(request => request.startsWith('whatsapp:'))
  expect(chats).toEqual([expect.stringMatching(/^whatsapp:\/\/send\?phone=65\d{8}&text=Hi/)])
  expect(phone.problems).toEqual([])
})

test('a link starts the app with an agent’s profile and a document that they have posted, and the next one leads on to results', async () => {
  phone.link = 'https://www.zorvani.example/sg/agent/510000'
  await startAgain()
  await tap('District report, third quarter')
  await see('1 / 4')
  await back()
  phone.emit('url', {url: 'https://www.zorvani.example/sg/condo-for-rent'})
  await see(/for rent$/)
  expect(phone.problems).toEqual([])
})

test('a home that stays hidden, and preferences that can’t be shared, are told while a sheet is open', async () => {
  await forgetAll()
  phone.link = 'https://www.zorvani.example/sg/listing/a-home-25000010'
  await startAgain()
  await tap('Contact agent')
  await tap('Call')
  await type('demo@zorvani.example', 'Email address')
  await tap('Continue')
  await type('welcome-home', 'Password')
  await tapOnTop('Log in')
  await tap('More options')
  await tap('Hide')
  await see(/^Why did you hide/)
  await tap('Close')
  await gone('Close')
  await tap('More options')
  await see('Unhide')
  phone.connect(false)
  await tap('Unhide')
  await tap('Contact agent')
  await see('Share with agents')
  await see(/^We couldn’t unhide this listing/)
  await tap('Share with agents')
  await see(/^We couldn’t change what agents see/)
  expect(phone.announced.at(-1)).toMatch(/^We couldn’t change what agents see/)
  phone.connect(true)
  expect(phone.problems).toEqual([])
})
