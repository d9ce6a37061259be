import {
  back,
  gone,
  leave,
  makeTrouble,
  phone,
  see,
  signIn,
  start,
  startAgain,
  takeCall,
  tap,
  tapOnTop,
  type,
  typeCode,
  until,
} from '../../scripts/phone/person'

afterEach(leave)

test('a start in a tunnel, a call in the middle of an enquiry, and a login that runs out before it is sent, and under a heart', async () => {
  phone.connect(false)
  start()
  await see(/^Search by/)
  phone.connect(true)
  await see('Latest projects')

  await tap(/^Search by/)
  await type('Tampines')
  await tap('Tampines')
  await tap(/^S\$ [\d,]+$/)
  await tap('Contact agent')
  await tap('Send enquiry')
  await signIn()
  await type('Can I see it on Sunday?', 'Message')
  await takeCall()
  await tap(/\+65/)
  await type('Singap', 'Country or code')
  await tap(/^Singapore/)
  await type('91234567', 'Mobile number')
  await makeTrouble({expiredToken: true, refusedRefresh: true})
  await tapOnTop('Send enquiry')
  await typeCode()
  await see('Your login has run out. Log in again to go on where you were.')
  await makeTrouble()
  await signIn()
  await see('Your enquiry is on its way.')
  const letters = await (await fetch(`${phone.origin}/sandbox/messages`)).json()
  expect(letters.at(-1).text).toMatch(/^Can I see it on Sunday\?/)

  await back()
  await makeTrouble({expiredToken: true, refusedRefresh: true})
  await tap('Add to shortlist')
  await see('You’ve been logged out')
  expect(phone.announced).not.toContainEqual(expect.stringMatching(/^We couldn’t/))
  await makeTrouble()
  await tapOnTop('Log in')
  await signIn()
  await see('Remove from shortlist')
  expect(phone.problems).toEqual([])
})

test('nobody gets to the app beneath a notice of maintenance, and everybody once that is over', async () => {
  const hours = (count: number) => new Date(Date.now() + count * 3_600_000).toISOString()
  const announce = (window: object) => fetch(`${phone.origin}/sandbox/configuration`, {method: 'POST', body: JSON.stringify(window)})
  await announce({maintenanceStartDateTime: hours(-1), maintenanceEndDateTime: hours(1)})
  await startAgain()
  await see('We’ll be back soon')
  await gone(/^Search by/)
  phone.emit('url', {url: 'https://www.zorvani.example/sg/listing/a-home-25000010'})
  await until(() => phone.fabric.views().some(view => phone.fabric.textOf(view) === 'Contact agent'), 'The link opens nothing')
  if (phone.OS === 'android') {
    phone.emit('hardwareBackPress')
    await until(() => phone.isLeft, 'The way back leads to a page that nobody sees')
  }
  await announce({})
  await takeCall()
  await see('Contact agent')
  expect(phone.problems).toEqual([])
})
