import {act, fireEvent, render} from '@testing-library/react'
import type {GalleryItem} from '@/core/listing/gallery'
import {ThemeProvider} from '@zv/kit/styles/theme'
import {coverVideoPage} from './coverVideo'
import {Gallery} from './Gallery'

const WIDTH = 300
const pictures: GalleryItem[] = [1, 2, 3].map(id => ({id, mediaClass: 'image', url: `${id}.jpg`}))

beforeEach(() => {
  jest.useFakeTimers()
  Object.defineProperty(Element.prototype, 'clientWidth', {configurable: true, get: () => WIDTH})
  // Arrives at once, as a browser does in the end.
  Element.prototype.scrollTo = function (this: Element, options?: ScrollToOptions | number) {
    this.scrollLeft = (options as ScrollToOptions).left!
    this.dispatchEvent(new Event('scroll'))
  }
})
afterEach(() => jest.useRealTimers())

function draw(isFocused: boolean, medias = pictures) {
  const gallery = (isFocusedCard: boolean) => (
    <Gallery medias={medias} isFocusedCard={isFocusedCard} autoPlay autoPlayInterval={3000} coverVideoAutoPlay />
  )
  const {container, rerender} = render(gallery(isFocused), {wrapper: ThemeProvider})
  const pager = () => container.querySelector<HTMLElement>('[tabindex="-1"]')!
  const images = () => container.querySelectorAll('img')
  return {
    pager,
    fetched: () => images().length,
    /** The place after one more turn; all pictures come in time, unless the line is slow. */
    wait: (isSlow = false) => {
      if (!isSlow) images().forEach(image => fireEvent.load(image))
      act(() => jest.advanceTimersByTime(3100))
      return pager().scrollLeft / WIDTH
    },
    focus: (is: boolean) => rerender(gallery(is)),
  }
}

test('pictures move by themselves while the card is looked at, until somebody moves them', () => {
  const {pager, wait, focus} = draw(false)
  expect(wait()).toBe(0)
  focus(true)
  expect([wait(), wait(), wait()]).toEqual([1, 2, 0])
  pager().scrollLeft = 0.6 * WIDTH
  fireEvent.scroll(pager())
  pager().scrollLeft = WIDTH
  fireEvent.scroll(pager())
  expect([wait(), wait()]).toEqual([1, 1])
})

test('pictures that have not come are waited for', () => {
  const {wait} = draw(true)
  expect([wait(true), wait(true), wait(), wait(true), wait()]).toEqual([0, 0, 1, 1, 2])
})

test('the neighbours are fetched once a finger moves sideways, not when it presses', () => {
  const {pager, fetched} = draw(false)
  expect(fetched()).toBe(1)
  const touch = {identifier: 1, target: pager(), force: 1, pageX: 9, pageY: 9}
  fireEvent.touchStart(pager(), {touches: [touch], changedTouches: [touch]})
  expect(fetched()).toBe(1)
  pager().scrollLeft = 0.1 * WIDTH
  fireEvent.scroll(pager())
  expect(fetched()).toBe(3)
})

const embed = (address: string) => `<iframe src="${address}"></iframe>`

test.each([
  ['plays to its end before the pictures move on', [1, 0], [0, 0, 0, 2, 3]],
  ['makes way when it does not start', [], [0, 0, 1, 2, 3]],
])('a cover video of another site %s', async (_, [started, ended], pages) => {
  const video: GalleryItem = {id: 9, mediaClass: 'video', url: embed('https://x.example/1'), isFile: false, isCover: true}
  const {wait, pager} = draw(true, [video, ...pictures])
  await act(async () => {})
  const say = (info?: number) => {
    const source = pager().querySelector('iframe')?.contentWindow
    act(() => void window.dispatchEvent(new MessageEvent('message', {source, data: JSON.stringify({info})})))
  }
  say(started)
  const shown = [wait(), wait(), wait()]
  say(ended)
  expect([...shown, wait(), wait()]).toEqual(pages)
})

test.each([
  ['https://youtu.be/ab-C_1defgh', /^https:\/\/www.youtube.com\/embed\/ab-C_1defgh\?autoplay=1&mute=1&/],
  ['https://x.example/1?a=1&amp;autoplay=0', /^https:\/\/x.example\/1\?a=1&autoplay=1&mute=1&/],
  ['https://www.tiktok.com/player/v1/12', undefined],
  ['http://x.example/1', /^https:\/\/x.example\/1\?autoplay=1&/],
  ['javascript:alert(1)', undefined],
  ['https:// ', undefined],
])('the cover video at %s', (address, page) => {
  if (page) expect(coverVideoPage(embed(address))).toMatch(page)
  else expect(coverVideoPage(embed(address))).toBeUndefined()
})
