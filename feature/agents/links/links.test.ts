/*
 * Checks which hosts count as our own, which host is read from an address, and which social links
 * are kept.
 */
import {getDomain} from './getDomain'
import {getSocialLinks} from './getSocialLinks'
import {matchesDomainPattern} from './matchesDomainPattern'

// In login.maker.com.evil.example the part after the domain is .evil.example, neither empty nor a
// country ending, so it is refused.
test.each([
  ['maker.com', true],
  ['www.maker.com', true],
  ['www.maker.com.sg', true],
  ['login.maker.com.evil.example', false],
  ['maker.com.sg.evil.example', false],
  ['notmaker.com', false],
  ['maker.company', false],
  ['', false],
])('%s is a site of our own: %s', (host, isOwn) => {
  expect(matchesDomainPattern(host, 'maker.com')).toBe(isOwn)
})

test.each([
  ['https://www.ann.example/homes?a=b', 'www.ann.example'],
  ['ann.example/homes', 'ann.example'],
  ['://ann.example', 'ann.example'],
  [' two words ', ' two words '],
  ['', ''],
])('the domain of "%s" is "%s"', (address, domain) => {
  expect(getDomain(address)).toBe(domain)
})

test('links that lead to no web page are left out', () => {
  // The website is given first but expected last, as the result follows the table of sites.
  const links = getSocialLinks({website: 'www.ann.example', youtubeLink: 'https://video.example/ann', facebookLink: 'javascript:alert(1)'})
  expect(links.map(({id, url}) => `${id} ${url}`)).toEqual(['Youtube https://video.example/ann', 'link https://www.ann.example'])
})
