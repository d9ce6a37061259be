/*
 * Plays one start of the tracker on fake timers: a call before the first screen, a load that
 * fails, a second one that works, and an operation that throws.
 */
import {firstScreenIsUp} from '@/core/first-screen/firstScreen'
import {crashReporter} from '@/platform/crash-reporter'
import {createTracker, type Tracker} from './createTracker'

beforeAll(() => jest.useFakeTimers())
const settled = () => jest.advanceTimersByTimeAsync(10_000)

test('calls wait for the first screen, keep their order and time, and never fail', async () => {
  const told: unknown[] = []
  const reported = jest.spyOn(crashReporter, 'capture').mockImplementation()
  const load = jest.fn(async () => {
    if (load.mock.calls.length === 1) throw new Error('No connection')
    return {
      trackScreen: (name: string) => void told.push(name),
      trackSyncPreference() {
        throw new Error('Broken')
      },
      backdate: (moment?: Date) => void told.push(moment instanceof Date),
    } as unknown as Tracker
  })
  const tracker = createTracker(load)
  const {trackScreen} = tracker

  trackScreen('Home')
  await settled()
  expect(load).not.toHaveBeenCalled()

  firstScreenIsUp()
  await settled()
  expect(told).toEqual([])

  // After the failed load nothing tries again by itself. This call starts the second load, with
  // 'Home' still waiting ahead of it.
  tracker.trackSyncPreference()
  await settled()
  trackScreen('Search')
  // The flags come from backdate: a moment before each of the two waiting calls, then none.
  // 'Search' goes straight through.
  expect(told).toEqual([true, 'Home', true, false, 'Search'])
  expect(reported).toHaveBeenCalledTimes(1)
  expect(tracker.trackScreen).toBe(trackScreen)
})
