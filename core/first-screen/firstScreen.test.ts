import {afterFirstScreen, firstScreenIsUp, firstScreenNeeds} from './firstScreen'

test('the rest waits for what the first screen needs, but not for a service that never answers', async () => {
  jest.useFakeTimers()
  const rest = jest.fn()
  void afterFirstScreen().then(rest)
  void firstScreenNeeds(new Promise(resolve => setTimeout(resolve, 1000)))
  void firstScreenNeeds(new Promise(() => {}))
  firstScreenIsUp()
  await jest.advanceTimersByTimeAsync(2000)
  expect(rest).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(2000)
  expect(rest).toHaveBeenCalled()
})
