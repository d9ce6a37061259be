import {getJavaScriptToInject} from './playerScript'

declare global {
  interface Window {
    ReactNativeWebView?: {postMessage(text: string): void}
    playVideo?: () => void
  }
}

function inject() {
  const script = document.createElement('script')
  script.textContent = getJavaScriptToInject()
  document.body.append(script)
}

test('a page moves its video, also one that comes later, and tells of it once', async () => {
  jest.useFakeTimers()
  const postMessage = jest.fn()
  window.ReactNativeWebView = {postMessage}
  inject()
  window.playVideo!()
  inject()

  const video = document.createElement('video')
  const play = jest.fn(() => Promise.reject(new Error('Nobody has touched the page')))
  Object.assign(video, {play, pause: jest.fn()})
  document.body.append(video)
  await jest.advanceTimersByTimeAsync(1000)
  expect([play.mock.calls.length, video.muted]).toEqual([1, true])

  for (const event of ['playing', 'pause', 'ended']) video.dispatchEvent(new Event(event))
  expect(postMessage.mock.calls.flat()).toEqual(['videoPlaying', 'videoPaused', 'videoEnded'])
})
