/** @product kvt */
import {back, leave, phone, see, start, tap} from '../../scripts/phone/person'

afterEach(leave)

test('from the results into a home, and links into a project and another home', async () => {
  start()
  await tap('Skip')
  await tap('Buy')
  await tap(/^RM.[\d,]+$/)
  await tap('Contact agent')
  await tap('View profile')
  await see(/^About /)
  await tap(/^For rent/)
  await back()
  await see('Contact agent')
  await back()

  const {my} = await (await fetch(`${phone.origin}/sandbox/homes`)).json()
  phone.emit('url', {url: `vedidazev://app/new-property/${my.anotherProject}`})
  await tap('3 floor plans')
  await see('10/14')
  await back()
  await tap('Open the map')
  await back()
  await tap('Change the loan in the calculator')
  await see('Loan term')
  await back()
  await tap('Type B4')
  await see('What you get')
  await back()
  await tap('See all details')
  await see('Developer’s licence and permits')
  await back()

  phone.emit('url', {url: `vedidazev://app/property/${my.verified}`})
  await see('Report this listing')
  expect(phone.problems).toEqual([])
}, 600_000)
