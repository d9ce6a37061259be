import {gone, leave, phone, readOn, see, start, startAgain, tap, type} from '../../scripts/phone/person'

afterEach(leave)

test('the UI suite of others finds what there is to press by its id, also within views that have one themselves', async () => {
  phone.build.IS_AUTOMATION_UTILS_ENABLED = 'true'
  start()
  await tap('searchBarContainer')
  await type('Tampines')
  await tap('suggestionText')
  await tap('filterButton')
  await see('priceDropDown')
  await tap('backButton')
  await tap('contactAgentCTA')
  await tap('enquireButton')
  await see('emailTextBox')
  expect(phone.problems).toEqual([])
})

test('it also finds what more there is to press on an agent of a list', async () => {
  phone.build.IS_AUTOMATION_UTILS_ENABLED = 'true'
  start()
  await tap('moreTab')
  await tap('findAgentTab')
  await type('Teo', 'searchTextBox')
  await tap('Search for “Teo”')
  await tap('Verified agent')
  await see('This agent is who they say they are')
  await tap('verifiedAgentModal-closeButton')
  await gone('verifiedAgentModal-title')
  expect(phone.problems).toEqual([])
})

test('it logs in with a code', async () => {
  phone.build.IS_AUTOMATION_UTILS_ENABLED = 'true'
  start()
  await tap('profileButton')
  await tap('login')
  await type('code@zorvani.example')
  await tap('Continue')
  await see('otpField-5')
  // The fields are there before the service has sent anything.
  await see(/^Send a new code in/)
  const messages = await (await fetch(`${phone.origin}/sandbox/messages`)).json()
  await type(messages.at(-1).text, 'otpField-0')
  await gone('otpField-0')
  expect(phone.problems).toEqual([])
})

test('it finds tabs, and what they lead to, by their labels', async () => {
  phone.build.IS_AUTOMATION_UTILS_ENABLED = 'true'
  start()
  await tap('searchBarContainer')
  await tap('searchByTab')
  await see('byDistrict')
  await tap('savedTab')
  await gone('byDistrict')
  await tap('backButton')
  await tap('moreTab')
  await tap('Developer options')
  await see('verified')
  await tap('PROJECT_INSIGHT_SCREEN')
  await tap('projectInsight-1')
  await tap('accordion-header-school')
  await see('primarySchool-list')
  await tap('projectInsight-2')
  await tap('rentTab')
  await see('price-bed--1')
  expect(phone.problems).toEqual([])
})

test('it takes a filter off past sales', async () => {
  phone.build.IS_AUTOMATION_UTILS_ENABLED = 'true'
  phone.link = 'https://www.zorvani.example/sg/listing/a-home-25000003'
  await startAgain()
  await see('Property details')
  await readOn()
  await tap('Price history')
  await tap('filterChipItem-0')
  await gone('filterChipItem-0')
  expect(phone.problems).toEqual([])
})
