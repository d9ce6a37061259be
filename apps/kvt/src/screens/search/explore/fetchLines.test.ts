/*
 * Checks linesOf on a small made-up network of two lines and four stations, given out of order on
 * purpose. The helpers build the least that linesOf reads.
 */
import {linesOf} from './fetchLines'

/**
 * Code K gets the long kind that is shortened to "KTM"; other codes become "LRT" in capitals.
 * Fields in `more` come last and so override the defaults.
 */
const stop = (routeCode: string, stopDisplaySequence: number, more = {}) => ({
  subType: routeCode === 'K' ? 'KTM Komuter' : 'lrt',
  isExternalStop: false,
  routeCode,
  routeColorCode: `#${routeCode}`,
  stopDisplaySequence,
  stopIsUnderConstruction: false,
  ...more,
})
const station = (title: string, ...stops: ReturnType<typeof stop>[]) => ({
  id: title,
  type: 'transportationStation',
  title,
  additionalInfo: {stops},
})
const route = (routeCode: string, routeDisplaySequence: number) => ({
  id: routeCode,
  title: routeCode,
  additionalInfo: {routeCode, routeColorCode: `#${routeCode}`, routeDisplaySequence},
})

test('lines and their stations come in order, each station once, with the ways to change', () => {
  const lines = linesOf({
    routes: [route('K', 2), route('L', 1)],
    stations: [
      station('Last', stop('L', 9, {stopIsUnderConstruction: true})),
      station('Loop', stop('L', 1), stop('L', 8)),
      station('Hub', stop('K', 1), stop('L', 5)),
      station('Across the road', stop('L', 3, {isExternalStop: true}), stop('K', 2)),
    ],
  })
  // L has sequence 1 and precedes K with 2. "Across the road" is external to L, so it is listed
  // under K alone.
  expect(lines.map(({id, stations}) => [id, ...stations.map(({title}) => title)])).toEqual([
    ['L', 'Loop', 'Hub', 'Last'],
    ['K', 'Hub', 'Across the road'],
  ])
  expect(lines[0].stations.map(({changes, isUnderConstruction}) => [changes, isUnderConstruction])).toEqual([
    [[], false],
    [[{name: 'KTM', color: '#K'}], false],
    [[], true],
  ])
})
