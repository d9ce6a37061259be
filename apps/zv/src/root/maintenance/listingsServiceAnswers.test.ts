/*
 * Checks that an answer after ten seconds, well within the thirty that the probe allows, still
 * counts as a working service.
 */
import {coreMembers} from '@zv/base/store/AppStore'
import {listingsServiceAnswers} from './listingsServiceAnswers'

test('a slow line is no maintenance', async () => {
  jest.useFakeTimers()
  // Rejecting on abort matters: a shorter time limit would end the request before the answer
  // comes.
  jest.spyOn(globalThis, 'fetch').mockImplementation(
    request =>
      new Promise((resolve, reject) => {
        ;(request as Request).signal.addEventListener('abort', reject)
        setTimeout(() => resolve(Response.json({listings: []})), 10_000)
      }),
  )
  const answers = listingsServiceAnswers(coreMembers.newStore())
  await jest.advanceTimersByTimeAsync(10_000)
  expect(await answers).toBe(true)
})
