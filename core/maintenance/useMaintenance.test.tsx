import {act, renderHook} from '@testing-library/react'
import {FeatureHelper} from '@/platform/remote-config'
import {checkMaintenanceSchedule} from './checkMaintenanceSchedule'
import {useMaintenance} from './useMaintenance'

jest.mock('./checkMaintenanceSchedule')

test('a late yes does not cover an app that works again, and after a no nobody asks', async () => {
  const answers: ((isUnderMaintenance: boolean) => void)[] = []
  jest.mocked(checkMaintenanceSchedule).mockImplementation(() => new Promise(answer => answers.push(answer)))
  const {result} = renderHook(() => useMaintenance(async () => true))
  const comeBack = () => act(async () => void window.dispatchEvent(new Event('online')))
  const answer = (check: number, isUnderMaintenance: boolean) => act(async () => answers[check](isUnderMaintenance))

  await comeBack()
  await answer(1, true)
  expect(result.current).toBe(true)
  await comeBack()
  await answer(2, false)
  await answer(0, true)
  expect(result.current).toBe(false)
  await comeBack()
  expect(answers).toHaveLength(3)
})

test('maintenance that ends early is over for who waits, too', async () => {
  jest.useFakeTimers()
  const fetched = jest.spyOn(FeatureHelper, 'fetchAndActivate').mockResolvedValue()
  jest.mocked(checkMaintenanceSchedule).mockImplementation(async () => fetched.mock.calls.length === 0)
  const {result} = renderHook(() => useMaintenance(async () => true))
  await act(() => jest.advanceTimersByTimeAsync(1000))
  expect(result.current).toBe(true)
  await act(() => jest.advanceTimersByTimeAsync(60_000))
  expect(result.current).toBe(false)
  await act(() => jest.advanceTimersByTimeAsync(600_000))
  expect(fetched).toHaveBeenCalledTimes(1)
  jest.useRealTimers()
})
