// Draws the lines and stations of each market as a plan, from the market data: npm run networks
import {writeFileSync} from 'node:fs'
import {fileURLToPath} from 'node:url'
import type {Market} from '@/core/market-data/types'
import {graphOf, type Point} from './graph.ts'
import {placeNames} from './labels.ts'
import {layOut, minus, size} from './layout.ts'

/** Between two stations, so that their names have room. */
const RIDE = 46
const MARGIN = {x: 110, y: 60}
const LINE_WIDTH = 6
const CORNER = 14

/** The starts that led to the clearest plans. */
const seeds: Record<Market, number> = {sg: 6, my: 5, th: 3}

/** Lines on one track run side by side. */
function besideTrack(track: Point[], offset: number) {
  const isBackward = track.at(-1)!.x + track.at(-1)!.y * 0.3 < track[0].x + track[0].y * 0.3
  const sideways = track.slice(1).map((to, index) => {
    const way = minus(to, track[index])
    const length = size(way) * (isBackward ? -1 : 1)
    return {x: -way.y / length, y: way.x / length}
  })
  return track.map(({x, y}, index) => {
    const [one, other] = [sideways[index - 1] ?? sideways[index], sideways[index] ?? sideways[index - 1]]
    const reach = offset / (1 + one.x * other.x + one.y * other.y)
    return {x: x + (one.x + other.x) * reach, y: y + (one.y + other.y) * reach}
  })
}

const round = (value: number) => Math.round(value * 10) / 10
const textOf = ({x, y}: Point) => `${round(x)} ${round(y)}`

function pathOf(points: Point[]) {
  const towards = (from: Point, to: Point) => {
    const way = minus(to, from)
    const share = Math.min(CORNER / size(way), 0.5)
    return {x: from.x + way.x * share, y: from.y + way.y * share}
  }
  const bends = points
    .slice(1, -1)
    .map((bend, index) => `L${textOf(towards(bend, points[index]))}Q${textOf(bend)} ${textOf(towards(bend, points[index + 2]))}`)
  return `M${textOf(points[0])}${bends.join('')}L${textOf(points.at(-1)!)}`
}

const dataOf = (file: string) => import(`../../core/market-data/${file}.ts`)
const {futureStations} = await dataOf('futureStations')

for (const market of ['sg', 'my', 'th'] as const) {
  const {stationLines} = await dataOf(`stations/${market}`)
  const {stops, tracks} = graphOf(market, stationLines, futureStations[market])
  const layout = layOut(stops, tracks, {seed: seeds[market]})
  const {sides, clashes} = placeNames(stops, layout, RIDE)

  const places = [...layout.places.values()]
  const [left, top] = [Math.min(...places.map(({x}) => x)), Math.min(...places.map(({y}) => y))]
  const onPaper = ({x, y}: Point) => ({x: (x - left) * RIDE + MARGIN.x, y: (y - top) * RIDE + MARGIN.y})
  const end = onPaper({x: Math.max(...places.map(({x}) => x)), y: Math.max(...places.map(({y}) => y))})

  const paths: Record<string, string> = {}
  for (const {lines, path} of layout.stretches) {
    lines.forEach((line, index) => {
      const beside = besideTrack(path.map(onPaper), (index - (lines.length - 1) / 2) * LINE_WIDTH)
      paths[line] = (paths[line] ?? '') + pathOf(beside)
    })
  }
  const stations = Object.fromEntries(
    [...layout.places].map(([id, place]) => [id, [...Object.values(onPaper(place)).map(Math.round), sides.get(id)!]]),
  )
  const plan = {width: Math.round(end.x + MARGIN.x), height: Math.round(end.y + MARGIN.y), lines: paths, stations}
  writeFileSync(fileURLToPath(new URL(`../../core/market-data/networks/${market}.json`, import.meta.url)), `${JSON.stringify(plan)}\n`)
  console.log(`${market}: ${places.length} stations, ${clashes.length} names in each other’s way`)
}
