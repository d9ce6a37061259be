import {act, renderHook} from '@testing-library/react'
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
