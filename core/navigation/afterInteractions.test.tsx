import {afterInteractions} from './afterInteractions'

test('a transition that stands still holds nobody up for long', async () => {
  jest.useFakeTimers()
  class Transition {
    finished = new Promise(() => {})
  }
  Object.assign(globalThis, {CSSTransition: Transition})
  document.getAnimations = () => [new Transition() as unknown as Animation]
  const task = jest.fn()
  afterInteractions(task)
  await jest.advanceTimersByTimeAsync(500)
  expect(task).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(1000)
  expect(task).toHaveBeenCalledTimes(1)
  jest.useRealTimers()
})
