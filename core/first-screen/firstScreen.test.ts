import {afterFirstScreen, firstScreenIsUp, screenNeeds} from './firstScreen'

test('the rest waits for what the first screen needs, but not for a service that never answers', async () => {
  jest.useFakeTimers()
  const rest = jest.fn()
  void afterFirstScreen().then(rest)
  void screenNeeds(new Promise(resolve => setTimeout(resolve, 1000)))
  void screenNeeds(new Promise(() => {}))
  firstScreenIsUp()
  await jest.advanceTimersByTimeAsync(2000)
  expect(rest).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(2000)
  expect(rest).toHaveBeenCalled()
})

test('later, too, nothing begins while somebody waits for the page that they opened', async () => {
  const rest = jest.fn()
  void screenNeeds(new Promise(resolve => setTimeout(resolve, 1000)))
  void afterFirstScreen().then(rest)
  await jest.advanceTimersByTimeAsync(900)
  expect(rest).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(500)
  expect(rest).toHaveBeenCalled()
})
