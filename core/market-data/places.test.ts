import {regions as my} from './places/my'
import {estates, regions as sg} from './places/sg'
import {regions as th} from './places/th'
import {propertyTypes as myTypes} from './propertyTypes/my'
import {propertyTypes as sgTypes} from './propertyTypes/sg'
import {propertyTypes as thTypes} from './propertyTypes/th'
import {stationLines as myLines} from './stations/my'
import {stationLines as sgLines} from './stations/sg'
import {stationLines as thLines} from './stations/th'

const markets = [
  {market: 'sg', regions: sg, lines: sgLines, types: sgTypes, lat: [1.2, 1.5], lon: [103.6, 104.1], districts: 28},
  {market: 'my', regions: my, lines: myLines, types: myTypes, lat: [0.8, 7.4], lon: [99.6, 119.3], districts: 162},
  {market: 'th', regions: th, lines: thLines, types: thTypes, lat: [5.6, 20.5], lon: [97.3, 105.7], districts: 928},
] as const

describe.each(markets)('$market', ({regions, lines, types, lat, lon, districts, market}) => {
  const places = regions.flatMap(region => region.districts.flatMap(district => [district, ...district.areas]))
  const stations = lines.flatMap(line => line.stations)

  test('every place has its own code and lies in the country', () => {
    expect(regions.flatMap(region => region.districts)).toHaveLength(districts)
    const codes = [...regions, ...places].map(({code}) => code)
    expect(codes.filter((code, index) => codes.indexOf(code) !== index)).toEqual([])
    const astray = [...places, ...stations, ...(market === 'sg' ? estates : [])].filter(
      place => place.lat < lat[0] || place.lat > lat[1] || place.lon < lon[0] || place.lon > lon[1],
    )
    expect(astray).toEqual([])
  })

  test('a station is one place on all its lines, and no id is part of another', () => {
    const ids = [...new Set(stations.map(({poiId}) => poiId))]
    expect(ids.filter(id => ids.some(other => other !== id && other.includes(id)))).toEqual([])
    const spots = new Set(stations.map(({poiId, lat: y, lon: x}) => `${poiId} ${y} ${x}`))
    expect(spots.size).toBe(ids.length)
    const codes = stations.map(({code}) => code)
    if (market === 'sg') expect(codes.filter((code, index) => codes.indexOf(code) !== index)).toEqual([])
  })

  test('no two property types of a group share a code', () => {
    const codes = types.flatMap(group => group.types.map(({code}) => `${group.code} ${code}`))
    expect(new Set(codes).size).toBe(codes.length)
  })
})

test('Thai places and stations have Thai names', () => {
  const named = [
    ...th,
    ...th.flatMap(({districts}) => districts.flatMap(district => [district, ...district.areas])),
    ...thLines.flatMap(({stations}) => stations),
  ]
  expect(named.filter(({name}) => !/^[\u0e00-\u0e7f]/.test(name.th ?? ''))).toEqual([])
})
