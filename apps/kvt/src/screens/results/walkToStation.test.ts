import type {Listing} from '@kvt/listings/Listing'
import {walkToStation} from './walkToStation'

const station = (name: string, lat: number) => ({poiId: name, code: name, name: {en: name}, lat, lon: 101.7})
const home = (address: Listing['address']): Listing => ({id: '1', address})

test.each<[string, Listing['address'], string | undefined]>([
  ['the nearest of several', {lat: 3.1, lng: 101.7}, '9 min (650 m) walk to Near'],
  ['one next door', {lat: 3.105, lng: 101.7}, '1 min (50 m) walk to Near'],
  ['one far away', {lat: 3.0, lng: 101.7}, '187 min (14.0 km) walk to Near'],
  ['none from a home whose place is hidden', {lat: 3.1, lng: 101.7, hideMarker: true}, undefined],
  ['none from a home without a place', {}, undefined],
])('a card tells the walk to %s', (_, address, text) =>
  expect(walkToStation(home(address), [station('Far', 3.3), station('Near', 3.105)])).toBe(text),
)
