import {cardsToDraw} from './cards'

test.each([
  ['opened', 'ab', 'ab', 'abc', 'abc'],
  ['closed: the top card slides away above the others', 'abc', 'abc', 'ab', 'abc'],
  ['several closed: covered ones go at once', 'abc', 'abc', 'a', 'ac'],
  ['replaced: the old card stays below until the new one is there', 'ab', 'ab', 'ac', 'abc'],
  ['all replaced, as by a link', 'abc', 'abc', 'de', 'cde'],
  ['opened while one still leaves', 'ab', 'a', 'ac', 'abc'],
  ['closed while one still leaves', 'abc', 'ab', 'a', 'abc'],
])('%s', (_, drawn, before, now, expected) => {
  expect(cardsToDraw(drawn.split(''), before.split(''), now.split('')).join('')).toBe(expected)
})
