/*
 * Pins down which embed texts and video files lead to something playable, and how upright videos
 * are told apart. The first table checks the address taken from an embed, the second test the
 * players built from a whole answer, and the last table the shape of a video.
 */
import {embedAddress} from '@/core/text/embedAddress'
import {isUprightVideo} from '@/core/text/videoLinks'
import {answerOf} from '../testing/listingOf'
import {playersOf} from './viewer/playersOf'

test.each([
  ['<iframe width="560" src="https://tours.example/7?a=1&amp;b=2" allow="autoplay">', 'https://tours.example/7?a=1&b=2'],
  ['<iframe data-src="https://later.example/1" src="https://tours.example/7">', 'https://tours.example/7'],
  ['<iframe src="//tours.example/7">', 'https://tours.example/7'],
  ['<iframe src="http://tours.example/7">', 'https://tours.example/7'],
  ['<iframe src="javascript:alert(1)//https://">', undefined],
  ['<iframe src="data:text/html,hello">', undefined],
  ['<iframe src="whatsapp://send">', undefined],
  ['<script>alert(1)</script>', undefined],
  ['', undefined],
])('of %s only a page that comes over https loads', (text, address) => {
  expect(embedAddress(text)).toBe(address)
})

// The video with a file address gets no player, so its id is missing from the keys. Quotes in an
// address are escaped as %22, since a bare one would end the src attribute of the page built
// around the file.
test('each video is played by its site, or by a page around its file', () => {
  const players = playersOf(
    JSON.stringify(
      answerOf({
        media: {
          listingVideos: [
            {id: 1, embedHtml: '<iframe src="https://videos.example/embed/1">'},
            {id: 2, type: 'mp4', url: 'https://media.example/a"onerror="b.mp4'},
            {id: 3, type: 'mp4', url: 'file:///etc/hosts'},
          ],
          listingVirtualTours: [{id: 4, isConverted: true, converted: ['https://media.example/tour.mp4']}],
        },
      }),
    ),
  )
  expect([...players.keys()]).toEqual([1, 2, 4])
  expect(players.get(1)).toEqual({source: {uri: 'https://videos.example/embed/1?autoplay=1&mute=1'}, isUpright: false})
  const file = 'src="https://media.example/a%22onerror=%22b.mp4" controls autoplay playsinline'
  expect(players.get(2)).toEqual({
    source: {html: expect.stringContaining(`${file} style`)},
    silent: {html: expect.stringContaining(`${file} muted`)},
  })
})

// Width below height means upright, and a shorts link counts as upright without any sizes.
test.each([
  ['<iframe width="315" height="560" src="https://videos.example/1">', true],
  ['<iframe width="560" height="315" src="https://videos.example/1">', false],
  ['<iframe src="https://www.youtube.com/shorts/a1b2c3d4e5f">', true],
])('%s is upright: %p', (text, isUpright) => {
  expect(isUprightVideo(text)).toBe(isUpright)
})
