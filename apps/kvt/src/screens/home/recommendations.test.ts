import {searchIn} from './recommendations'

const place = {
  id: 'A1',
  title: 'Cheras',
  locationLevel: 3,
  associateLocations: [{locationLevel: 1, name: {displayName: {enGB: 'Selangor'}}}],
}

test.each([
  ['sale', 'buy', 'combined'],
  ['rent', 'rent', null],
  ['new', 'buy', 'new'],
] as const)('a place for %s', (channel, wanted, microChannelCombination) => {
  expect(searchIn(place, channel)).toMatchObject({
    place: [{placeId: 'A1', title: 'Cheras'}],
    suggestion: [{multilanguagePlace: {enGB: {level1: 'Selangor', level3: 'Cheras'}}}],
    filters: {channel: wanted, microChannelCombination},
  })
})
