import {answerOf} from '../testing/listingOf'
import {embedAddress} from '@/core/text/embedAddress'
import {playersOf} from './viewer/playersOf'

test.each([
  ['<iframe width="560" src="https://tours.example/7?a=1&amp;b=2" allow="autoplay">', 'https://tours.example/7?a=1&b=2'],
  ['<iframe data-src="https://later.example/1" src="https://tours.example/7">', 'https://tours.example/7'],
  ['<iframe src="//tours.example/7">', 'https://tours.example/7'],
  ['<iframe src="http://tours.example/7">', undefined],
  ['<iframe src="javascript:alert(1)//https://">', undefined],
  ['<iframe src="data:text/html,hello">', undefined],
  ['<iframe src="whatsapp://send">', undefined],
  ['<script>alert(1)</script>', undefined],
  ['', undefined],
])('of %s only a page that comes over https loads', (text, address) => {
  expect(embedAddress(text)).toBe(address)
})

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
  expect(players.get(1)).toEqual({uri: 'https://videos.example/embed/1'})
  expect(players.get(2)).toEqual({html: expect.stringContaining('src="https://media.example/a%22onerror=%22b.mp4" ')})
})
