/*
 * Checks both edges of the campaign, to the second, at +08:00.
 */
import {isCampaign} from './isCampaign'

test.each([
  ['2021-11-30T23:59:59+08:00', false],
  ['2021-12-01T00:00:00+08:00', true],
  ['2021-12-31T23:59:59+08:00', true],
  ['2022-01-01T00:00:00+08:00', false],
])('at %s: %s', (time, isSo) => expect(isCampaign(Date.parse(time))).toBe(isSo))
