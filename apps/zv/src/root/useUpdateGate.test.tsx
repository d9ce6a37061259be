import {act, renderHook} from '@testing-library/react'
import {connectivity} from '@/platform/connectivity'
import {AppMetricsModule} from '@/platform/metrics'
import {updates} from '@/platform/updates'
import {useUpdateGate} from './useUpdateGate'

const fails = async () => {
  throw new Error('no')
}

async function pass(service: Partial<typeof updates>, isConnected = true) {
  jest.useFakeTimers()
  Object.assign(
    updates,
    {isEnabled: true, check: jest.fn(async () => ({isAvailable: false})), download: jest.fn(), reload: jest.fn()},
    service,
  )
  jest.spyOn(connectivity, 'fetch').mockResolvedValue({isConnected, isInternetReachable: isConnected, type: 'unknown'})
  const measured = AppMetricsModule.recorded.length
  const states: string[] = []
  const {unmount} = renderHook(() => {
    const state = useUpdateGate()
    if (states.at(-1) !== state) states.push(state)
  })
  for (const time of [50, 10_000]) await act(() => jest.advanceTimersByTimeAsync(time))
  unmount()
  return [
    states.join(' '),
    AppMetricsModule.recorded
      .slice(measured)
      .map(({name}) => name)
      .join(),
  ]
}

test.each([
  ['updates are off', {isEnabled: false}, 'ready', ''],
  ['there is none', {}, 'checking ready', 'updateCheck'],
  ['the check fails', {check: fails}, 'checking ready', ''],
  ['the service does not answer', {check: () => new Promise<never>(() => {})}, 'checking ready', 'updateCheck'],
  [
    'the download fails',
    {check: async () => ({isAvailable: true}), download: () => new Promise<never>((_, reject) => setTimeout(reject, 100))},
    'checking updating ready',
    '',
  ],
  [
    'there is one',
    {check: async () => ({isAvailable: true}), reload: () => new Promise<never>(() => {})},
    'checking updating',
    'updateDownload',
  ],
])('when %s', async (_, service, states, metrics) => {
  expect(await pass(service)).toEqual([states, metrics])
})

test('nobody is asked without a connection', async () => {
  const check = jest.fn()
  expect(await pass({check}, false)).toEqual(['checking ready', ''])
  expect(check).not.toHaveBeenCalled()
})
