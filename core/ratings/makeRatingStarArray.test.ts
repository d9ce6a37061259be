import {makeRatingStarArray} from './makeRatingStarArray'

test.each([
  [4.24, 'full full full full none'],
  [4.25, 'full full full full half'],
  [4.75, 'full full full full full'],
  [0.2, 'none none none none none'],
  [0.25, 'half none none none none'],
  [7, 'full full full full full'],
  [-1, 'none none none none none'],
  [NaN, 'none none none none none'],
])('%d of 5 is %s', (rating, stars) => {
  expect(makeRatingStarArray(rating).join(' ')).toBe(stars)
})
