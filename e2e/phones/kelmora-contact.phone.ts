/** @product kvt */
import {gone, leave, phone, scrollTo, see, signIn, start, tap, tapOnTop, type, typeCode, until} from '../../scripts/phone/person'

afterEach(leave)

const chats = () => phone.requests.filter(request => request.startsWith('whatsapp:'))

test('a guest writes to an agent, and WhatsApp opens with another one and with our own people, who answer for a project', async () => {
  start()
  await tap('Skip')
  await tap('Place, building or station')
  await type('bangs')
  await tap(/^Bangsar$/)
  await tapOnTop('Search')
  await tap('Contact')
  await type('Mei', 'Your name')
  await type('code@zorvani.example', 'Email address')
  await type('0123456789', 'Mobile number')
  await tap('Send to agent')
  await see('Who can the agent reply to?')
  await signIn()
  await tap('Continue')
  await typeCode()
  await see('Your enquiry is on its way')
  await gone('Your enquiry is on its way')

  await tap(/^RM [\d,]+$/)
  await tap('Contact agent')
  await tap('View profile')
  await see(/^About /)
  scrollTo(300)
  const isSign = () => phone.fabric.views().some(({props}) => props.accessibilityLabel === 'WhatsApp')
  await until(isSign, 'The bar below the profile doesn’t fold')
  await tap('WhatsApp')
  await until(() => chats().length === 1, 'No chat with the agent opens')

  const {my} = await (await fetch(`${phone.origin}/sandbox/homes`)).json()
  phone.emit('url', {url: `vedidazev://app/new-property/${my.anotherProject}`})
  await see('3 floor plans')
  await tap('WhatsApp')
  await until(() => chats().length === 2, 'No chat about the project opens')
  expect(chats()).toEqual([expect.stringMatching(/phone=601\d+&text=Hi/), expect.stringMatching(/phone=603\d+&text=Hi.*Ref%20ID/)])
  expect(phone.problems).toEqual([])
})
