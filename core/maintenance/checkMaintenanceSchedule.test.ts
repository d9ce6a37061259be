import {FeatureHelper} from '@/platform/remote-config'
import {checkMaintenanceSchedule} from './checkMaintenanceSchedule'

const hours = (count: number) => new Date(Date.now() + count * 3_600_000).toISOString()

test('a time without a zone is the market’s, wherever the phone is', async () => {
  const inSingapore = (hoursAhead: number) => new Date(Date.now() + (8 + hoursAhead) * 3_600_000).toISOString().slice(0, 19)
  const times: Partial<Record<string, string>> = {maintenanceStartDateTime: inSingapore(-1), maintenanceEndDateTime: inSingapore(1)}
  jest.spyOn(FeatureHelper, 'getStringValue').mockImplementation(async key => times[key] ?? '')
  expect(await checkMaintenanceSchedule(async () => true)).toBe(true)
})

test('who doesn’t ask before the window goes on until it begins', async () => {
  jest.spyOn(FeatureHelper, 'getStringValue').mockImplementation(async key => hours(key === 'maintenanceStartDateTime' ? 1 : 2))
  expect(await checkMaintenanceSchedule(async () => false, {beforeWindow: false})).toBe(false)
})

test.each([
  ['none is announced', '', hours(1), 0, 'works', false, false],
  ['it goes on', hours(-1), hours(1), 0, 'works', true, false],
  ['it is to come and the service works', hours(1), hours(2), 0, 'works', false, true],
  ['it is to come and the service is down', hours(1), hours(2), 0, 'is down', true, true],
  ['it should be over and the service fails', hours(-3), hours(-1), 2, 'fails', true, true],
  ['it should be over and the service works', hours(-3), hours(-1), 2, 'works', false, true],
  ['it is long over', hours(-9), hours(-5), 2, 'is down', false, false],
  ['it ends at no date', hours(-1), 'soon', 2, 'is down', false, false],
])('when %s', async (_, start, end, buffer, service, expected, isAsked) => {
  jest.spyOn(FeatureHelper, 'getStringValue').mockImplementation(async key => (key === 'maintenanceStartDateTime' ? start : end))
  jest.spyOn(FeatureHelper, 'getIntValue').mockResolvedValue(buffer)
  const probe = jest.fn(async () => {
    if (service === 'fails') throw new Error()
    return service === 'works'
  })
  expect([await checkMaintenanceSchedule(probe), probe.mock.calls.length > 0]).toEqual([expected, isAsked])
})
