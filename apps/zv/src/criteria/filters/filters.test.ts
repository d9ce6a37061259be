/*
 * Checks the small functions behind the filter rows: the rules that show or hide a row, the
 * default choice put into a list, and the texts for a range. They work on plain arguments; the
 * translations, needed for the range texts, are loaded first.
 */
import {initializeI18n, t} from '@/core/i18n/older/t'
import {checkVisibilityCondition} from './checkVisibilityCondition'
import {addDefaultValue} from './choices'
import {formatRangeValue, getRangeDisplayValue} from './rangeTexts'

beforeAll(() => initializeI18n('en-SG'))

const rule = (leftOperand: string, operation: 'contains' | 'equals' | 'not_null', rightOperand: string, isVisible = true) => ({
  leftOperand,
  operation,
  rightOperand,
  isVisible,
})

// A list is searched by whole entries, so '1' is not found in ['3', '12'], but a text is searched
// by character, so 'N' is found in 'NL'. A missing value equals nothing, not even the text
// 'undefined'.
test.each([
  ['one of a list', rule('beds', 'contains', '3'), true],
  ['no part of an entry', rule('beds', 'contains', '1'), false],
  ['a character of a text', rule('type', 'contains', 'N'), true],
  ['a switch by its name', rule('newProject', 'equals', 'true'), true],
  ['what is not set', rule('price', 'equals', 'undefined'), false],
  ['what is set', rule('type', 'not_null', ''), true],
])('a row may depend on %s', (_, condition, isVisible) => {
  const params = {beds: ['3', '12'], type: 'NL', newProject: true}
  expect(checkVisibilityCondition(params, [condition], false)).toBe(isVisible)
})

test('the first rule that holds decides, or the last when all are checked', () => {
  // For type 'N' without a price, the first two rules hold and the third does not.
  const rules = [rule('type', 'not_null', '', false), rule('type', 'equals', 'N', true), rule('price', 'not_null', '', false)]
  // The fallback is the opposite of the expected result here and below, so a rule must have
  // decided.
  expect(checkVisibilityCondition({type: 'N'}, rules, true)).toBe(false)
  expect(checkVisibilityCondition({type: 'N'}, rules, false, true)).toBe(true)
})

test('a choice for any of them does not change the list that it joins', () => {
  const list = [{code: 'all', description: 'All'}]
  expect(addDefaultValue(list, 'All')).toEqual([{code: '-1', description: 'All'}])
  expect(list[0].code).toBe('all')
})

// Zero counts as an open side, and years get no thousands separator.
test.each([
  ['minprice', 1_500_000, undefined, 'From S$ 1,500,000'],
  ['maxprice', undefined, 2000, 'Up to S$ 2,000'],
  ['mintop', 2015, 2020, 'S$ 2015 - S$ 2020'],
  ['maxtop', undefined, 2020, 'Until S$ 2020'],
  ['maxtop', 0, undefined, 'Any - Any'],
])('a range of %s from %p to %p reads "%s"', (attribute, minimum, maximum, text) => {
  const [from, to] = [minimum, maximum].map(value => formatRangeValue({value, attribute, prefix: 'S$'}))
  expect(getRangeDisplayValue(from, to, t, attribute)).toBe(text)
})
