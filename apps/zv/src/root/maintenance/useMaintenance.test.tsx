/*
 * Checks how the hook treats answers that come out of order, with a schedule check that the test
 * answers by hand.
 */
import {act, renderHook} from '@testing-library/react'
import type {PropsWithChildren} from 'react'
import type {AppStore} from '@zv/base/store/AppStore'
import {StoreContext} from '@/core/store/StoreContext'
import {checkMaintenanceSchedule} from './checkMaintenanceSchedule'
import {useMaintenance} from './useMaintenance'

jest.mock('./checkMaintenanceSchedule')

test('a late yes does not cover an app that works again, and after a no nobody asks', async () => {
  // Keeps the resolver of each check in the order of asking, so answers[1] settles the second
  // check.
  const answers: ((isUnderMaintenance: boolean) => void)[] = []
  jest.mocked(checkMaintenanceSchedule).mockImplementation(() => new Promise(answer => answers.push(answer)))
  const wrapper = ({children}: PropsWithChildren) => <StoreContext value={{} as AppStore}>{children}</StoreContext>
  const {result} = renderHook(useMaintenance, {wrapper})
  const comeBack = () => act(async () => void window.dispatchEvent(new Event('online')))
  const answer = (check: number, isUnderMaintenance: boolean) => act(async () => answers[check](isUnderMaintenance))

  // Mounting has asked check 0, and this return asks check 1, while the first is still open.
  await comeBack()
  await answer(1, true)
  expect(result.current).toBe(true)
  await comeBack()
  await answer(2, false)
  // Check 0 is the oldest, and its yes comes after the no of check 2, so it must not count.
  await answer(0, true)
  expect(result.current).toBe(false)
  // Mounting and two returns make three checks; this third return must add none.
  await comeBack()
  expect(answers).toHaveLength(3)
})
