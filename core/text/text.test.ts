/*
 * Pins down what the text helpers of this folder return: hidden contact details, decoded entities,
 * grouped numbers, judged input and embedded video addresses. Most tests are tables whose rows
 * pair an input with the result expected of it, so a new case is usually a new row. The functions
 * are called directly, without a screen or a container. One piece of state is shared: the market
 * in `buildConfig`, which the test of LINE ids changes and sets again before it ends.
 */
import {buildConfig} from '@/platform/build-config'
import {replaceLeadText, transformListingTitle, unescapeHtml} from './masking'
import {asNumber, formatAmount, formatThousands, isRangeInputValid, thousandSeparator} from './numbers'
import {commonRegexp as older} from './older/commonRegexp'
import {isAlphabeticalOnly, isCountryDialCodeMatch, isEmailValid} from './validation'
import {convertUrlToEmbedHtml, embeddedSource, extractSrc, extractVideoID} from './videoLinks'
import {capitalizeEveryWord, removeLocaleHtmlTag} from './words'

// The first character of a number or address stays and a fixed run of asterisks follows, so the
// mask doesn't tell how long the hidden part was. Areas and year ranges have as many digits as a
// phone number, as in "1200 - 1500", and must come through whole.
test.each([
  ['Call +65 9123 4567 now', 'Call +6***** now'],
  ['Call 91234567 now', 'Call 9***** now'],
  ['(65) 9123-4567', '6*****'],
  ['Write to jane.tan@mail.com.sg today', 'Write to j***@**** today'],
  ['See https://www.homes.com.sg/sale?id=1 first', 'See www.h***** first'],
  ['3 bedrooms, 1200 sqft', '3 bedrooms, 1200 sqft'],
  ['Units of 1200 - 1500 sqft, call 9123 4567', 'Units of 1200 - 1500 sqft, call 9*****'],
  ['Built 2019-2020 1200 sqft', 'Built 2019-2020 1200 sqft'],
  ['ขนาด 1200-1500 ตร.ม.', 'ขนาด 1200-1500 ตร.ม.'],
  ['Call 9123-4567', 'Call 9*****'],
  ['4RM FLAT, MASTER RM 9123-4567', '4RM FLAT, MASTER RM 9*****'],
  ['CALL TO CONFIRM 9123-4567', 'CALL TO CONFIRM 9*****'],
])('contact details in "%s" are hidden', (content, masked) => {
  expect(replaceLeadText({content})).toBe(masked)
})

/**
 * Dates, a price range and an area in one text. It must stay untouched by itself, and it also
 * stands before real phone numbers further down.
 */
const rental = 'Available from 01-03-2026. Rent RM2500-3000 a month, 1000-1200sf'

test.each([
  rental,
  'Free 1-3-2026 - 28-2-2027 (or from 2026-04-01)',
  'S$3500 - 4000 for 3 rooms (1000-1200sf)',
  'RM 2500 - 3000, 1000-1200 SQFT',
  'RM 6500 - 7500',
  'ว่าง 01-03-2569 เช่า ฿15000-20000 หรือ 15000-20000 บาท',
])('"%s" holds no phone number', content => {
  expect(replaceLeadText({content})).toBe(content)
})

/**
 * The keys only sort the list: the test flattens it and tries all the numbers under the same
 * configured market. "03-2019 2020" and "03-2026-1234" begin like a month and a year and still
 * have to be hidden.
 */
const phoneNumbers = {
  sg: ['91234567', '9123 4567', '6123-4567', '+65 8123 4567', '+6591234567', '(65) 9123-4567'],
  my: ['0123456789', '012-345 6789', '+6012-345 6789', '60123456789', '011-1234 5678', '03-2019 2020', '03-2026-1234', '04-123 4567'],
  th: ['0812345678', '081-234-5678', '081 234 5678', '+66 81 234 5678', '02-123-4567', '053-123456'],
}

test.each(Object.values(phoneNumbers).flat())('nobody reads the phone number %s', number => {
  // Without separators, a number that was merely regrouped would still be found.
  const bare = (text: string) => text.replaceAll(/[-+() ]/g, '')
  // Each lead-in puts other digits or a dash close to the number. "S$2500-" followed by "91234567"
  // could pass for a price range, which would leave the number readable.
  for (const before of ['Call ', `${rental}. `, 'From 01-03-2026 ', 'RM2500 - ', 'S$2500-', '฿15000 ', '1000-1200sf ', '2017-2018, ']) {
    const shown = replaceLeadText({content: `${before}${number} now`})
    // Up to three digits may be left over behind the asterisks.
    expect(shown).toMatch(/\*{5}\d{0,3} now$/)
    // Six digits from the third on must not survive together: "234567" for "91234567". The first
    // ones are left out of the check because a mask may show the start.
    expect(bare(shown)).not.toContain(bare(number).slice(2, 8))
  }
})

test('LINE ids are hidden in Thailand, where people use them', () => {
  const content = 'Call 9123 4567 or Line ID: ann99'
  expect(replaceLeadText({content})).toBe('Call 9***** or Line ID: ann99')
  // The market is read at each call, so the function imported above answers differently from here
  // on.
  buildConfig.COUNTRY = 'th'
  expect(replaceLeadText({content})).not.toContain('ann99')
  // The dot and the underscore belong to the id, so no piece of it is left behind the mask.
  expect(replaceLeadText({content: 'Line ID: ann.home_99 today'})).toBe('Line ID ***** today')
  // The object is the same one for the whole file, so the tests below would otherwise run under
  // the Thai rules.
  buildConfig.COUNTRY = 'sg'
})

test('entities are decoded once, the ampersand first', () => {
  // "&amp;lt;" turns into "&lt;" and then into "<", which works only while the ampersand goes
  // first. "&amp;amp;" stops at "&amp;", because the ampersand has had its only turn.
  expect(unescapeHtml('&amp;lt;b&gt; A &amp;amp; B &#8211; &#39;C&#39;')).toBe("<b> A &amp; B – 'C'")
  expect(transformListingTitle('Sea view &amp; pool, 91234567')).toBe('Sea view & pool, 9*****')
  expect(transformListingTitle(undefined)).toBe('')
})

// The number 0 is falsy and gives null, while the text "0" is truthy and stays. Digits behind the
// point are never grouped.
test.each([
  [1234567, '1,234,567'],
  ['1234.5678', '1,234.5678'],
  [0, null],
  ['0', '0'],
  ['', null],
])('thousandSeparator(%p) is %p', (value, text) => {
  expect(thousandSeparator(value)).toBe(text)
})

test('amounts are grouped afresh while they are typed', () => {
  // The old comma goes first, "12345" is left, and grouping starts again from the right.
  expect(formatAmount('1,2345')).toBe('12,345')
  expect(formatAmount('')).toBe('')
})

// Without decimals the fraction is cut off, not rounded: 1234.57 gives 1,234. An empty text and
// "Any" are no numbers and come back as they were.
test.each([
  ['1234.57', false, '1,234'],
  ['1234.57', true, '1,234.57'],
  ['', false, ''],
  ['Any', false, 'Any'],
])('formatThousands(%p), decimals %s, is %p', (value, keepDecimals, text) => {
  expect(formatThousands(value, 'en-SG', keepDecimals)).toBe(text)
})

// `Number(' ')` would be 0, so a blank text has to be caught before it is converted. A real 0 must
// not be taken for a missing value.
test.each([
  ['5', 5],
  ['1.29', 1.29],
  ['5+', undefined],
  [' ', undefined],
  [null, undefined],
  [0, 0],
])('asNumber(%p) is %p', (value, number) => {
  expect(asNumber(value)).toBe(number)
})

test('a range is wrong only when both sides contradict each other', () => {
  // The sides are compared as numbers; as texts, "900" would come after "1000".
  expect([isRangeInputValid('900', '1000'), isRangeInputValid('1000', '900'), isRangeInputValid('1000', '')]).toEqual([true, false, true])
})

test.each([
  ['jane.tan+home@mail.com.sg', true],
  ['jane@agency.online', true],
  ['jane@mail', false],
  ['jane..tan@mail.com', false],
  ['jane tan@mail.com', false],
])('%s is an e-mail address: %s', (text, valid) => {
  expect(isEmailValid(text)).toBe(valid)
})

// A pattern with nested repeats never comes back from this one.
test('a long address that is still being typed is judged', () => {
  // 162 characters stand before the at sign and 135 after it, with no dot in the domain, so the
  // pattern has to give up on a long text.
  expect(isEmailValid(`${'firstname.lastname'.repeat(9)}@${'longcompanyname'.repeat(9)}`)).toBe(false)
})

test('names, calling codes and links are read as people write them', () => {
  const names = ["Raj s/o O'Neil-Lim", 'สมศักดิ์ ใจดี', 'José D’Souza Jr.', '李', 'Tan Mei Ling (Chen Meiling)', 'Lim Ah Kow @ Hassan']
  // Filtering for the rejected names makes a failure print exactly those. "@" passes in the last
  // name because it has a space on both sides.
  expect(names.filter(name => !isAlphabeticalOnly(name))).toEqual([])
  expect(['R2D2', 'me@mail', 'Ann <ann>', ' '].filter(isAlphabeticalOnly)).toEqual([])
  expect([isCountryDialCodeMatch('+65', '65'), isCountryDialCodeMatch('+65', 60), isCountryDialCodeMatch('+65', null)]).toEqual([
    true,
    false,
    false,
  ])
  expect(removeLocaleHtmlTag('<en>Somsak</en><th>สมศักดิ์</th>', 'th')).toBe('สมศักดิ์')
  expect(removeLocaleHtmlTag('Somsak', 'th')).toBe('Somsak')
  expect(capitalizeEveryWord('no saved searches')).toBe('No Saved Searches')
  // This pattern takes an id of any length and stops at the question mark.
  expect(extractVideoID('<iframe src="https://www.youtube.com/embed/ab-C_1?rel=0">')).toBe('ab-C_1')
  expect('081-234-5678'.match(older.countryCode.th)?.[0]).toBe('081-234-5678')
})

/**
 * The id has exactly 11 characters, the length that the YouTube pattern asks for.
 */
const embed = 'https://www.youtube.com/embed/ab-C_1defgh'

// Null is kept for a YouTube host without a full id, as with "short". "notyoutube.com" fails the
// host check, which wants a dot or nothing before the name, and a text that is no address has no
// host at all; both come back unchanged.
test.each([
  ['https://www.youtube.com/watch?v=ab-C_1defgh&t=9', embed],
  ['https://m.youtube.com/watch?app=desktop&v=ab-C_1defgh', embed],
  ['https://youtu.be/ab-C_1defgh?si=x', embed],
  ['<iframe width="9" src="https://www.youtube.com/shorts/ab-C_1defgh"></iframe>', embed],
  ['https://www.youtube.com/watch?v=short', null],
  ['https://player.vimeo.com/video/12', 'https://player.vimeo.com/video/12'],
  ['https://notyoutube.com/embed/ab-C_1defgh', 'https://notyoutube.com/embed/ab-C_1defgh'],
  ['no address', 'no address'],
])('"%s" is embedded as %s', (text, address) => {
  expect(convertUrlToEmbedHtml(text)).toBe(address)
})

// The space required before "src" passes over "data-src", and the search can't run past the end of
// a tag, so a frame without a source gives way to the next one.
test.each([
  ["<iframe data-src='later' src='now' title='a'>", 'now'],
  ['<iframe title="a"></iframe><iframe src="now">', 'now'],
  ['<img src="now">', null],
])('what the frame in %s loads', (html, src) => {
  expect(extractSrc(html)).toBe(src)
})

test('a player may leave out how it is fetched', () => {
  // The entity is decoded, and the address without a scheme gets "https:".
  expect(embeddedSource('<iframe src="//tours.example/1?a=1&amp;b=2">')).toBe('https://tours.example/1?a=1&b=2')
  expect(embeddedSource('https://tours.example/1.mp4')).toBeUndefined()
})
