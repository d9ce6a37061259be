/*
 * Checks that `readDeal` trims the picture addresses of a whole deal, and gives undefined for an
 * error, null, a text, or a deal that lacks a picture or a web link.
 */
import {readDeal} from './featuredDeals'

const deal = {
  projectName: 'Akasia Cyber',
  projectImage: 'https://a.example/b.jpg"',
  developerLogo: 'https://a.example/c.png"',
  CTAURL: 'https://ads.example/click',
}

test('both pictures lose the character that the server adds', () => {
  expect(readDeal(deal)).toMatchObject({projectImage: 'https://a.example/b.jpg', developerLogo: 'https://a.example/c.png', dealTag: ''})
})

test.each([
  ['an error', {error: 'No such unit', code: 400}],
  ['nothing', null],
  ['a text', 'deal'],
  ['a deal without a picture', {...deal, projectImage: undefined}],
  ['a link to another app', {...deal, CTAURL: 'tel:999'}],
])('%s is no deal', (_, answer) => expect(readDeal(answer)).toBeUndefined())
