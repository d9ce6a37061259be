import {readShortListing, type ShortListingAnswer} from '@/core/listing/readShortListing'
import {roomsOf} from './roomsOf'

const sizes = (beds: number, text?: string) => ({bedrooms: {value: beds, text}, bathrooms: {value: 2}, extrarooms: {value: 1}})

test.each<[string, Partial<ShortListingAnswer>, string]>([
  ['a flat', {sizes: sizes(3), propertyUnit: {parkingSpaces: 1}}, 'beds 3+1, baths 2, parking 1'],
  ['a room', {sizes: sizes(-1, 'Room Rental')}, 'beds Room Rental'],
  ['a room that comes without a text', {sizes: sizes(-1)}, 'beds room'],
  ['a studio', {sizes: sizes(0, 'Studio')}, ''],
  ['an office', {isCommercial: true, sizes: sizes(2), propertyUnit: {parkingSpaces: 4}}, 'parking 4'],
  ['a home of which nothing is told', {sizes: null, propertyUnit: null}, ''],
])('the card of %s counts its rooms', (_, listing, counted) => {
  const rooms = roomsOf(readShortListing({id: 7, ...listing}), key => key)
  expect(rooms.map(room => room.join(' ')).join(', ')).toBe(counted)
})
