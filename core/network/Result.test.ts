import {failure, Loading, succeededOr, success} from './Result'

test('the fallback stands in for a missing value, not for an empty one', () => {
  expect([success(null), success(), Loading, failure(new Error())].map(result => succeededOr(result, 5))).toEqual([5, 5, 5, 5])
  expect([0, false, ''].map(value => succeededOr(success(value), 5))).toEqual([0, false, ''])
})
