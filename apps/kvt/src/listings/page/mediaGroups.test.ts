/*
 * Checks the captions of tours: several get a room type or a number counted from one, a single
 * tour none.
 */
import {mediasOf} from './mediaGroups'

test('several tours are named by their rooms, one needs no name', () => {
  const captionsOf = (...rooms: (string | null)[]) =>
    mediasOf({attributes: {image360s: rooms.map(roomType => ({roomType, url: 'https://tours.example/1'}))}}).map(({caption}) => caption)
  expect(captionsOf('Kitchen', null)).toEqual(['Kitchen', 'Room 2'])
  expect(captionsOf('Kitchen')).toEqual([undefined])
})
