/*
 * Runs what listers and renters type through the link builders, the message parameters and the
 * preferences, and compares the results with exact values. WhatsApp links are parsed and read by
 * parameter, since each carries the time of its making. The market decides how a number without a
 * country code is completed: two tables set it for each row, while the first counts on "sg".
 */
import {buildConfig} from '@/platform/build-config'
import {callLink, isMobileNumber, lineChatLink, mailLink, webLink, whatsappChatLink} from './contactLinks'
import {leadMessageParams, removeUrlQueryParams} from './leadMessage'
import {sharedPreferences} from './sharedPreferences'

// In "*31#9001 0112,,5" two digits are too few for a number, so it begins behind "#" and ends at
// the comma. "(+66) 080 010 0112" loses the 0 behind 66 for the chat only.
test.each([
  ['+65 9001-0112', 'tel:+6590010112', '6590010112'],
  ['(+66) 080 010 0112', 'tel:+660800100112', '66800100112'],
  ['080-010 0112', 'tel:0800100112', '800100112'],
  ['00 65 1234', 'tel:00651234', '651234'],
  ['*31#9001 0112,,5', 'tel:90010112', '6590010112'],
  ['9001 0112 / 9001 0113', 'tel:90010112', '6590010112'],
  ['On request', '', ''],
  [undefined, '', ''],
])('the number %p can be called and chatted with', (number, call, chat) => {
  expect(callLink(number)).toBe(call)
  expect(new URL(whatsappChatLink({phoneNo: number})).searchParams.get('phone')).toBe(chat)
})

test.each([
  ['sg', '9001 0112', '6590010112'],
  ['sg', '6590010112', '6590010112'],
  ['sg', '+60 12-345 6789', '60123456789'],
  ['my', '012-345 6789', '60123456789'],
  ['my', '60 12-345 6789', '60123456789'],
  ['my', '12-345 6789', '60123456789'],
  ['my', '11-2345 6789', '601123456789'],
  ['my', '+1 212 555 0112', '12125550112'],
  ['my', '0065 9001 0112', '6590010112'],
  ['th', '080 010 0112', '66800100112'],
  ['th', '80 010 0112', '66800100112'],
  ['th', '+66 80 010 0112', '66800100112'],
] as const)('in %s a chat with %s goes to %s', (country, number, chat) => {
  // The country is looked up at each call, so replacing it after the import is enough.
  jest.replaceProperty(buildConfig, 'COUNTRY', country)
  expect(new URL(whatsappChatLink({phoneNo: number})).searchParams.get('phone')).toBe(chat)
})

// Numbers are completed first, then judged by what follows the code: "6334 0112" becomes
// 6563340112, and no mobile number there goes on with 6. There is no rule for 44, so that one
// passes.
test.each([
  ['sg', '+65 9001 0112', true],
  ['sg', '6334 0112', false],
  ['sg', '+66 2 001 0112', false],
  ['my', '012-345 6789', true],
  ['my', '03-345 6789', false],
  ['th', '080 010 0112', true],
  ['th', '+44 20 7946 0000', true],
  ['th', 'On request', false],
] as const)('in %s a text message reaches %s: %s', (country, number, isReached) => {
  jest.replaceProperty(buildConfig, 'COUNTRY', country)
  expect(isMobileNumber(number)).toBe(isReached)
})

test('a message reaches the chat whole', () => {
  // Unencoded, "&" would begin another parameter and "#" would end the query.
  const text = 'Hi & hello?\nhttps://x.example/1#a=b'
  expect(new URL(whatsappChatLink({phoneNo: '651234', text})).searchParams.get('text')).toBe(text)
})

test('what a lister typed stays within its place in the link', () => {
  expect(lineChatLink(' @ann.home ')).toBe('https://line.me/R/ti/p/~@ann.home')
  expect(lineChatLink('../../x?to=1#2')).toBe('https://line.me/R/ti/p/~..%2F..%2Fx%3Fto%3D1%232')
  expect(mailLink('ann@x.example?bcc=all@y.example', {subject: 'A & B'})).toBe(
    'mailto:ann@x.example%3Fbcc%3Dall@y.example?subject=A%20%26%20B',
  )
})

// An "@" in the host is turned down, because the browser would go to what stands behind it.
test.each([
  ['https://ann.example/homes?a=b', 'https://ann.example/homes?a=b'],
  [' www.ann.example ', 'https://www.ann.example'],
  ['ann.example:8080/homes', 'https://ann.example:8080/homes'],
  ['javascript:alert(1.5)', ''],
  ['mailto:ann@x.example', ''],
  ['https://known.example@other.example', ''],
  ['intent://x.example#Intent;end', ''],
  ['ask me', ''],
  [undefined, ''],
])('the page at %p opens as %p', (address, link) => {
  expect(webLink(address)).toBe(link)
})

test.each([
  ['https://x.example/1?from=app#map', 'https://x.example/1#map'],
  ['/1?from=app', ''],
  ['', ''],
  [undefined, ''],
])('the address %p is passed on as %p', (url, shared) => {
  expect(removeUrlQueryParams(url)).toBe(shared)
})

test('a message tells a long title by its beginning, and an address whole', () => {
  const told = (title: string) =>
    leadMessageParams({agentName: 'Ann & Co', typeCode: 'SALE', title, price: 'S$ 1'}, (_, params) => String(params?.name))
  // This title has exactly 22 characters and stays. One more gets it cut to 22 with dots added,
  // while the address of 24 is kept whole for its digits.
  expect(told('Twenty-two letters, ok')).toEqual({name: 'Ann & Co', type: 'Sale', title: 'Twenty-two letters, ok', price: 'S$ 1'})
  expect(told('Twenty-two letters, ok!').title).toBe('Twenty-two letters, ok...')
  expect(told('656A Toa Payoh Street 51').title).toBe('656A Toa Payoh Street 51')
})

test('preferences hold what was told, and nothing else', () => {
  // No children and no pets are answers and stay; '' and null are left out.
  const renting = {budgetMin: '', budgetMax: '3500', occupantAdults: '2', occupantChildren: 0, hasPets: false, leaseTerm: null}
  expect(sharedPreferences(renting)).toEqual({maxPrice: '3500', occupantAdults: 2, occupantChildren: 0, hasPets: false})
  expect(sharedPreferences()).toEqual({})
})
